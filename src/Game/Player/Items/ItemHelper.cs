using System.Globalization;
using Quellor.Art.Gear;
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Items;

/// <summary>Pictures, names and amounts of items.</summary>
public static class ItemHelper
{
    /// <summary>A description that isn't in force yet is drawn this faint.</summary>
    public const float AlphaOnDescriptionText = 0.6f;

    /// <summary>Currencies that grow without bound: their amounts are written short.</summary>
    public static List<CurrencyType> ToPointStringCurrencyType { get; } = [CurrencyType.Gold];

    public static string ToCurrencyString(CurrencyType type, double amount) => ToPointStringCurrencyType.Contains(type)
        ? amount.ToShortString()
        : amount.ToString("N0", CultureInfo.InvariantCulture);

    public static Icon? GetCurrencySprite(CurrencyType type) => GetCurrencySprite(TableExtension.GetCurrencyByCurrencyType(type));

    public static Icon? GetCurrencySprite(Currency row) => Pictures.Find(row.IconIndex);

    public static Icon? GetItemIconSprite(int globalIndex) => Pictures.Find(TableExtension.GetBaseTableByGlobalIndex(globalIndex) switch
    {
        Equipment row => row.IconName,
        Artifact row => row.IconIndex,
        Currency row => row.IconIndex,
        CharacterSkill row => row.IconIndex,
        ConstellationJewelry row => row.IconName,
        _ when TableExtension.GetTableNameByGlobalIndex(globalIndex) == TableName.CharacterAvatar =>
            CharacterAvatar.Manager.Single(row => row.GlobalIndex == globalIndex).IconName,
        _ => null,
    });

    public static string GetTranslatedItemName(int globalIndex) => TableExtension.GetBaseTableByGlobalIndex(globalIndex) is Equipment gear ? NameOf(gear)
        : TableExtension.GetTableNameIndexByGlobalIndex(globalIndex) is { Length: > 0 } term ? LocalizeHelper.FromName(term) : "";

    /// <summary>"Frost rod": the letter of the grade gives gear its family.</summary>
    public static string NameOf(Equipment row) => LocalizeHelper.FromDescription(
        $"DESC_GEAR_{row.EquipmentType}", LocalizeHelper.FromName($"NAME_GEAR_{GearLook.All[(int)row.ItemGrade].Family}"));

    public static string GetTranslatedItemObtain(int globalIndex, double amount) =>
        LocalizeHelper.FromDescription("DESC_GET_CURRENCY", GetTranslatedItemName(globalIndex), amount);

    /// <summary>Says that there is too little of a currency.</summary>
    public static string GetLocalizedLackDescription(CurrencyType type) =>
        LocalizeHelper.FromDescription("DESC_LACK_CURRENCY", LocalizeHelper.FromName(TableExtension.GetCurrencyByCurrencyType(type).NameIndex));
}
