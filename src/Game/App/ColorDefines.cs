using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.App;

/// <summary>Colours that mean something: gain and loss, angler and fish, the grades.</summary>
public static class ColorDefines
{
    public static readonly SKColor NegativeColor = new(255, 89, 77);

    public static SKColor GetColorByItemGradeType(ItemGradeType grade) =>
        ItemGradeColor.Manager.Single(row => row.ItemGrade == grade).ColorCode.HexadecimalToColor();

    /// <summary>A licence grade has the colour of the item grade of the same name.</summary>
    public static SKColor GetColorByLicenceAbilityGradeType(LicenceAbilityGradeType grade) =>
        GetColorByItemGradeType(Enum.Parse<ItemGradeType>(grade.ToString()));
}
