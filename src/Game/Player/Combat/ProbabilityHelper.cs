/*
 * Rolls a whole number from 1 upwards and succeeds when it isn't above the given chance, which is
 * why a chance of 0 can't win.
 */
using System.Numerics;
using Quellor.Game.Foundation;

namespace Quellor.Game.Player.Combat;

/// <summary>Chances in ten-thousandths: 0 never happens, 10000 always does.</summary>
public static class ProbabilityHelper
{
    public static int RandomRange() => Util.RandomRange(1, 10001);

    public static int RandomRangeHundredThousand() => Util.RandomRange(1, 100001);

    public static bool Chance(BigInteger probability) => RandomRange() <= probability;

    public static bool Chance(float probability) => RandomRange() <= probability;

    public static bool Chance(int probability) => RandomRange() <= probability;

    /// <summary>
    /// Ten times finer than Chance: 500 means 0.5% here but 5% there, so the two scales mustn't be
    /// mixed.
    /// </summary>
    public static bool ChangeInHundredThousandProbability(float probability) => RandomRangeHundredThousand() <= probability;
}
