using Quellor.Engine.Injection;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Start;

/// <summary>The numbers that tune the game's feel; each feature reads its own record.</summary>
public static class GameSettings
{
    public static void InstallBindings(Container container)
    {
        Install(new PointStringSetting());
        container.BindInstance(new FishSetting());
    }

    /// <summary>Numbers are written all over the game: this one record is read by nobody again.</summary>
    internal static void Install(PointStringSetting setting)
    {
        (BigIntegerExtension.NumericLength, BigIntegerExtension.DecimalPointLength) = (setting.NumberOfDigitsForPointStr, setting.NumberOfDigitsForDecimalPoint);
        ItemHelper.ToPointStringCurrencyType = setting.UsePointStrInThisCurrencyTypes;
    }
}
