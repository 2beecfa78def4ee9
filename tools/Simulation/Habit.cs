namespace Quellor.Simulation;

/// <summary>When somebody has the game open, and how they play it. Nobody here pays with money.</summary>
/// <param name="First">Hours of the first day, which begins with the first start of the game.</param>
/// <param name="Usual">Hours of each later day.</param>
/// <param name="WatchesClips">For coins, spins and cheers.</param>
public sealed record Habit(string Name, (double From, double To)[] First, (double From, double To)[] Usual, bool WatchesClips)
{
    public const int Day = 86400;

    /// <summary>A long evening, and a while around noon.</summary>
    public static readonly Habit Diligent = new("diligent", [(0, 3), (17, 18)], [(0, 3), (17, 18)], WatchesClips: true);

    /// <summary>Three quarters of an hour in the evening and half an hour at noon.</summary>
    public static readonly Habit Casual = new("casual", [(0, 1.5)], [(0, 0.75), (17, 17.5)], WatchesClips: true);

    /// <summary>Comes once a day for twenty minutes, and never for a clip.</summary>
    public static readonly Habit Daily = new("daily", [(0, 1)], [(0, 1 / 3.0)], WatchesClips: false);

    /// <summary>As diligent, but without a single clip: shows what clips are worth.</summary>
    public static readonly Habit Clipless = Diligent with { Name = "clipless", WatchesClips = false };

    public static IReadOnlyList<Habit> All { get; } = [Diligent, Casual, Daily];

    /// <summary>Visits of so many days, in seconds since the first start.</summary>
    public IEnumerable<(int From, int To)> Visits(int days)
    {
        for (var day = 0; day < days; day++)
            foreach (var (from, to) in day == 0 ? First : Usual)
                yield return (day * Day + (int)(from * 3600), day * Day + (int)(to * 3600));
    }

    /// <summary>Seconds of play until the next look at what can be bought: eager at first, now and then later.</summary>
    public static int UntilNextLook(double played) => played switch
    {
        < 1800 => 15,
        < 3600 => 30,
        < 10800 => 60,
        _ => 300,
    };
}
