/*
 * Holds the amounts earned during an absence and turns them into text and back. Write and Parse
 * must keep the same five numbers in the same order.
 */
using System.Globalization;

namespace Quellor.Game.Lobby.Away;

/// <summary>What the ship has caught while the player was away.</summary>
/// <param name="CalcedSeconds">Of absence, paid already in the amounts.</param>
public readonly record struct OfflineRewardData(
    double CalcedSeconds, double GoldRewardAmount, double ExpRewardAmount, double EnergyOfLifeRewardAmount, double TransStoneRewardAmount)
{
    public bool ExistLogOffReward => GoldRewardAmount != 0 || ExpRewardAmount != 0 || TransStoneRewardAmount != 0;

    public static OfflineRewardData Parse(string text)
    {
        // A part that can't be read, or isn't finite, becomes 0 and keeps its place: 60|x|5|0|0
        // still gives 60 seconds and 5 experience.
        var numbers = text.Split('|').Select(number => double.TryParse(number, CultureInfo.InvariantCulture, out var value) && double.IsFinite(value) ? value : 0).ToArray();
        // Any other count of parts gives a reward of zeros.
        return numbers.Length == 5 ? new(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4]) : default;
    }

    /// <summary>
    /// The invariant culture keeps the decimal point the same on each computer, and R lets the
    /// number be read back exactly.
    /// </summary>
    public string Write() => string.Create(CultureInfo.InvariantCulture,
        $"{CalcedSeconds:R}|{GoldRewardAmount:R}|{ExpRewardAmount:R}|{EnergyOfLifeRewardAmount:R}|{TransStoneRewardAmount:R}");
}
