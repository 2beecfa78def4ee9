using System.Globalization;
using Quellor.Engine;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Texts;
using Quellor.Wire;

namespace Quellor.Game.Shop.Activities;

/// <param name="GlobalIndex">0: one of several, which chance decides.</param>
public readonly record struct ActivityItem(int GlobalIndex, string Amount);

/// <param name="Aim">The progress that reaches it.</param>
public sealed record ActivityStep(int Aim, ActivityItem[] Items);

/// <summary>Something that is being celebrated, and how far the player is in it.</summary>
/// <param name="Start">Local time, like the end.</param>
public sealed record Activity(ActivitiesType Type, DateTime Start, DateTime End, int Progress, ActivityStep[] Steps)
{
    const int DrawsInRound = 2;

    public bool IsRunning => Start <= TimeHelper.Now && TimeHelper.Now <= End;
    public int Reached => Steps.Count(step => step.Aim <= Progress);

    /// <summary>Nothing when the server's words make no sense.</summary>
    public static Activity? Read(ActivitiesResponse said)
    {
        try
        {
            var counters = (said.ActDetail ?? "").Split(';').Select(Number).ToArray();
            return new(said.ActType, said.StartTime.ToLocalTime(), said.StopTime.ToLocalTime(), counters[said.ActType == ActivitiesType.NiuDan ? DrawsInRound : 0],
                [.. (said.Rewards ?? []).Select(step => new ActivityStep(step.Aim, [.. (step.Rewards ?? "").Split(';').Select(ReadItem)]))]);
        }
        catch (Exception error) when (error is FormatException or OverflowException or IndexOutOfRangeException)
        {
            Log.Error(nameof(Activity), $"{said.ActType} can't be read: {said.ActDetail}");
            return null;
        }
    }

    static ActivityItem ReadItem(string text)
    {
        var parts = text.Split('+');
        return new(parts[0].Contains('|') ? 0 : Number(parts[0]), Number(parts[1]).ToShortString());
    }

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
