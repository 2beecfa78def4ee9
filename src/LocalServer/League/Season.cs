namespace Quellor.LocalServer.League;

/// <summary>
/// The time in which a board counts. All seasons close a minute before midnight, UTC: the game tells the hour that follows.
/// </summary>
readonly record struct Season(DateTimeOffset Opening, DateTimeOffset Closing)
{
    public const int OceanRuler = 1000, Levels = 2000;

    const int FirstOfDay = 10000, FirstOfMonth = 20000;

    static readonly TimeSpan LastMinute = TimeSpan.FromMinutes(1);

    /// <summary>Each day with its number, which no other day has.</summary>
    public IEnumerable<(DateTimeOffset Day, int Number)> Days
    {
        get
        {
            for (var day = Opening; day < Closing; day = day.AddDays(1)) yield return (day, DayOf(day));
        }
    }

    /// <summary>The number of the day, which begins a minute early.</summary>
    public static int DayOf(DateTimeOffset time) => (int)((time + LastMinute).UtcTicks / TimeSpan.TicksPerDay) - 1;

    /// <summary>The board's season at that time. Boards of all seas close with the week.</summary>
    public static Season At(int board, DateTimeOffset time)
    {
        var today = new DateTimeOffset((time.UtcDateTime + LastMinute).Date, TimeSpan.Zero);
        var (first, next) = board switch
        {
            >= FirstOfMonth => (today.AddDays(1 - today.Day), today.AddDays(1 - today.Day).AddMonths(1)),
            >= FirstOfDay => (today, today.AddDays(1)),
            _ => (Monday(today), Monday(today).AddDays(7)),
        };
        return new(first - LastMinute, next - LastMinute);
    }

    static DateTimeOffset Monday(DateTimeOffset day) => day.AddDays(-((int)day.DayOfWeek + 6) % 7);
}
