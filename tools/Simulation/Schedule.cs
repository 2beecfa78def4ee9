namespace Quellor.Simulation;

/// <summary>When somebody with a life of their own has the game open. The first evening begins at hour 0.</summary>
static class Schedule
{
    const int Day = 86400;

    /// <summary>Hours of each day at which the game is opened and closed: an evening, and a while around noon.</summary>
    static readonly (double From, double To)[] Sittings = [(0, 3), (17, 18)];

    /// <summary>Seconds from now until the game is opened again; 0 while it is open.</summary>
    public static int Away(int second)
    {
        var hour = second % Day / 3600.0;
        foreach (var (from, to) in Sittings)
        {
            if (hour < from) return (int)((from - hour) * 3600);
            if (hour < to) return 0;
        }
        return Day - second % Day;
    }

    /// <summary>Seconds until the next look: eager at first, now and then later.</summary>
    public static int UntilNextLook(int second) => second switch
    {
        < 1800 => 15,
        < 3600 => 30,
        < 10800 => 60,
        _ => 300,
    };
}
