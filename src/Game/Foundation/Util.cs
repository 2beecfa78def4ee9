namespace Quellor.Game.Foundation;

/// <summary>Dice and small tests on values.</summary>
public static partial class Util
{
    /// <summary>All chance of the game comes from here; give it a seed to play the same run twice.</summary>
    public static Random Rng { get; set; } = Random.Shared;

    /// <summary>A whole number from min up to, but not including, max.</summary>
    public static int RandomRange(int min, int max) => min >= max ? min : Rng.Next(min, max);

    /// <summary>Heads or tails.</summary>
    public static bool RandomBool() => Rng.Next(2) == 0;

    public static float RandomRange(float min, float max) => min + Rng.NextSingle() * (max - min);

    public static T Choice<T>(IReadOnlyList<T> values) => values[Rng.Next(values.Count)];

    /// <summary>The position of a weight, drawn in proportion to it. Never one without weight, unless none has any: then 0.</summary>
    public static int RandomPercentageList(IReadOnlyList<float> weights)
    {
        var roll = Rng.NextDouble() * weights.Sum(weight => (double)weight);
        var passed = 0.0;
        var last = 0;
        for (var i = 0; i < weights.Count; i++)
        {
            if (weights[i] <= 0) continue;
            passed += weights[i];
            last = i;
            if (roll < passed) break;
        }
        return last;
    }

    /// <summary>The same for weights in ten-thousandths. Only their proportions count, so they need not sum up to 10000.</summary>
    public static int RandomPerTenThousandSignList(IEnumerable<int> weights) =>
        RandomPercentageList([.. weights.Select(weight => (float)weight)]);

    public static bool Any<T>(T target, params ReadOnlySpan<T> candidates)
    {
        foreach (var candidate in candidates)
            if (EqualityComparer<T>.Default.Equals(target, candidate)) return true;
        return false;
    }

    public static int FloatToInt(float value) => (int)MathF.Floor(value);

    /// <summary>"99" for 99.9: a bar says 100 only when it is full.</summary>
    public static string PercentValueToString(float value) => FormattableString.Invariant($"{MathF.Floor(value):0}");

    /// <summary>"99%" for 0.999.</summary>
    public static string PartToPercent(float part) => PercentValueToString(part * 100) + "%";

    /// <summary>Coloured, for labels that read tags.</summary>
    /// <param name="colorCode">RRGGBB or RRGGBBAA.</param>
    public static string CombineTextWithColorCode(string colorCode, string text) => text.AddTag("color", "#" + colorCode);

    /// <summary>False when a Korean consonant or vowel stands alone, outside a syllable.</summary>
    public static bool CheckHangul(string input) => !input.Any(letter => letter is >= '\u3130' and <= '\u318F');
}
