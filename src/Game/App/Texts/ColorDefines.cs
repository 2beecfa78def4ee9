using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.App.Texts;

/// <summary>Colours that mean something: gain and loss, angler and fish, the grades.</summary>
public static class ColorDefines
{
    public const string PlayerColorCode = "77C317";
    public const string FishColorCode = "F32530";
    public const string PositiveColorCode = "96F465";
    public const string NegativeColorCode = "FF1B2A";
    public const string CountColorCode = "8BFFA3";

    public static readonly SKColor PositiveColor = new(128, 255, 115);
    public static readonly SKColor NegativeColor = new(255, 89, 77);
    public static readonly SKColor DisableColor = new(191, 191, 191);

    /// <summary>Of a health bar: full, half empty, nearly empty.</summary>
    public static readonly IReadOnlyList<string> HealthGageColorCodePerHealth = ["77C317", "FFC300", "E0211B"];

    public static string ApplyCountColorCode(string text) => Util.CombineTextWithColorCode(CountColorCode, text);

    public static SKColor GetColorByItemGradeType(ItemGradeType grade) =>
        ItemGradeColor.Manager.Single(row => row.ItemGrade == grade).ColorCode.HexadecimalToColor();

    /// <summary>A licence grade has the colour of the item grade of the same name.</summary>
    public static SKColor GetColorByLicenceAbilityGradeType(LicenceAbilityGradeType grade) =>
        GetColorByItemGradeType(Enum.Parse<ItemGradeType>(grade.ToString()));
}
