using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Items;

/// <summary>Pictures, names and amounts of items.</summary>
public static class ItemHelper
{
    static readonly ItemGradeType[] PlainGrounds = [ItemGradeType.B, ItemGradeType.S, ItemGradeType.Rr, ItemGradeType.U, ItemGradeType.L];

    /// <summary>A description that isn't in force yet is drawn this faint.</summary>
    public const float AlphaOnDescriptionText = 0.6f;

    const double InFull = double.PositiveInfinity, Thousand = 1000;

    /// <summary>Amounts of these get a letter from a thousand on.</summary>
    public static IReadOnlyCollection<CurrencyType> ToPointStringCurrencyType { get; set; } = new PointStringSetting().UsePointStrInThisCurrencyTypes;

    /// <summary>Exact enough to see each catch in the purse.</summary>
    public static string ToCurrencyString(CurrencyType type, double amount) => IsPointed(type) ? amount.ToPointString() : amount.ToShortString(InFull);

    /// <summary>The same in three figures, for small places.</summary>
    public static string ToShortString(int globalIndex, double amount) => IsPointed((CurrencyType)globalIndex) ? amount.ToShortString(Thousand) : amount.ToShortString();

    /// <summary>On buttons, rounded up: whoever seems to have enough can pay.</summary>
    public static string ToPriceString(CurrencyType type, double amount) => IsPointed(type) ? amount.ToPriceString(Thousand) : amount.ToPriceString();

    static bool IsPointed(CurrencyType type) => ToPointStringCurrencyType.Contains(type);

    /// <summary>Of what the sea pays. Experience is no currency: it goes as none.</summary>
    public static Icon GetGainSprite(CurrencyType type) => type == CurrencyType.None ? RewardIcons.Experience : GetCurrencySprite(type)!;

    public static Icon? GetCurrencySprite(CurrencyType type) => GetCurrencySprite(TableExtension.GetCurrencyByCurrencyType(type));

    public static Icon? GetCurrencySprite(Currency row) => Pictures.Find(row.IconIndex);

    public static Icon? GetItemIconSprite(int globalIndex) => Pictures.Find(TableExtension.GetTableIconIndexByGlobalIndex(globalIndex));

    /// <summary>0 for letters with something that was bought, 1 for all others.</summary>
    public static Icon GetMailIconSprite(int index) => index == 0 ? MenuIcons.Shop : MenuIcons.Mail;

    public static string GetTranslatedItemName(int globalIndex) => TableExtension.GetBaseTableByGlobalIndex(globalIndex) switch
    {
        Equipment gear => NameOf(gear),
        ConstellationJewelry jewelry => NameOf(jewelry),
        _ when TableExtension.GetTableNameIndexByGlobalIndex(globalIndex) is { Length: > 0 } term => LocalizeHelper.FromName(term),
        _ => "",
    };

    /// <summary>"Frost rod": each grade has a name of its own.</summary>
    public static string NameOf(Equipment row) => LocalizeHelper.FromDescription(
        $"DESC_GEAR_{row.EquipmentType}", LocalizeHelper.FromName($"NAME_GEAR_{row.ItemGrade}"));

    /// <summary>The colour that an item stands on, wherever it is shown. What has no grade keeps one of its own, so that a row isn't all one colour.</summary>
    public static ItemGradeType GroundOf(int globalIndex) => TableExtension.GetBaseTableByGlobalIndex(globalIndex) switch
    {
        Equipment equipment => equipment.ItemGrade,
        ConstellationJewelry jewelry => GroundOf(jewelry),
        _ => PlainGrounds[globalIndex % PlainGrounds.Length],
    };

    /// <summary>Jewels borrow the colours of gear: one band for each of their grades.</summary>
    public static ItemGradeType GroundOf(ConstellationJewelry row) => row.Grade switch
    {
        1 => ItemGradeType.C,
        2 => ItemGradeType.Aaa,
        3 => ItemGradeType.Rr,
        4 => ItemGradeType.Uu,
        _ => ItemGradeType.Ggg,
    };

    /// <summary>"Shining Star Jewel"</summary>
    public static string NameOf(ConstellationJewelry row) => LocalizeHelper.FromDescription(
        "DESC_JEWEL_NAME", LocalizeHelper.FromName($"NAME_GEMS_GRADE_{row.Grade:0000}"), LocalizeHelper.FromName($"NAME_GEMS_{1000 + row.GroupIndex}"));

    public static string GetTranslatedItemObtain(int globalIndex, double amount) =>
        LocalizeHelper.FromDescription("DESC_GET_CURRENCY", GetTranslatedItemName(globalIndex), ToShortString(globalIndex, amount));

    /// <summary>Says that there is too little of a currency.</summary>
    public static string GetLocalizedLackDescription(CurrencyType type) =>
        LocalizeHelper.FromDescription("DESC_LACK_CURRENCY", LocalizeHelper.FromName(TableExtension.GetCurrencyByCurrencyType(type).NameIndex));
}
