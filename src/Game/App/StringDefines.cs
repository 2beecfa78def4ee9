using System.Globalization;
using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.App;

/// <summary>How levels, grades, amounts and bonuses are written on every screen.</summary>
public static class StringDefines
{
    public static string ToFullLevelString(int level) => LocalizeHelper.FromDescription("DESC_LEVEL", level);

    /// <summary>"BB" for <see cref="ItemGradeType.Bb"/>.</summary>
    public static string ToItemGradeString(ItemGradeType grade) => grade.ToString().ToUpperInvariant();

    /// <summary>Ten-thousandths as a percentage: "1,250.5%".</summary>
    public static string ToAbilityPercentName(BigInteger value) =>
        ((double)value / 100).ToString("#,0.##", CultureInfo.InvariantCulture) + "%";

    public static string ToInventoryItemAmountString(double amount) => amount > Constants.MAX_INVENTORY_AMOUNT
        ? $"{Constants.MAX_INVENTORY_AMOUNT}+"
        : amount.ToString("N0", CultureInfo.InvariantCulture);
}
