/*
 * Turns kilograms into the player's unit, which is read from ConfigHelper at each call, so a text
 * made earlier keeps its old unit.
 */
using System.Globalization;
using Quellor.Game.App.Settings;

namespace Quellor.Game.App.Texts;

public enum WeightUnitType
{
    Kg, Pound,
}

/// <summary>The weight of fish in the unit that the player has chosen.</summary>
public static class WeightUnitHelper
{
    public const string InvalidWeightString = "-";

    const double PoundsPerKilogram = 2.20462;

    public static double ConvertWeightValue(double kilograms) =>
        ConfigHelper.WeightUnitType == WeightUnitType.Pound ? kilograms * PoundsPerKilogram : kilograms;

    /// <summary>
    /// 10 kilograms give "22.05 lb" or "10.00 kg"; the invariant culture keeps the decimal point in
    /// every language.
    /// </summary>
    public static string ToWeightString(double kilograms) => string.Create(CultureInfo.InvariantCulture,
        $"{ConvertWeightValue(kilograms):F2} {(ConfigHelper.WeightUnitType == WeightUnitType.Pound ? "lb" : "kg")}");
}
