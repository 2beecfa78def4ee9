using Quellor.LocalServer.Data;

namespace Quellor.LocalServer.League;

/// <summary>What the other anglers go by: how old the harbour is, and how strong its players are.</summary>
sealed class Harbour(ServerStore store)
{
    /// <summary>Longer ones come from a wrong date, before or after, and nobody fishes for years in between.</summary>
    static readonly TimeSpan LongestAbsence = TimeSpan.FromDays(60);

    const int MostFeats = 60;

    public DateTimeOffset Opened => store.Data.Opened;

    /// <summary>Once, with the first player.</summary>
    public void Open(DateTimeOffset now)
    {
        var data = store.Data;
        if (data.LastSeen != default) return;
        data.Opened = data.Accounts.Select(account => new DateTimeOffset(DateTime.SpecifyKind(account.CreatedAt, DateTimeKind.Utc))).DefaultIfEmpty(now).Min();
        data.LastSeen = data.Opened;
    }

    /// <summary>Keeps the harbour's age when the date jumps. The caller saves with the next change.</summary>
    public void Follow(DateTimeOffset now)
    {
        var data = store.Data;
        var age = data.LastSeen - data.Opened;
        var passed = now - data.LastSeen;
        if (passed > LongestAbsence) passed = LongestAbsence;
        // A date that was ahead and is put right takes back just what it brought.
        if (passed < -LongestAbsence) passed = -LongestAbsence;
        // A harbour too young for that was opened by the wrong date, and keeps its age.
        if (age + passed >= TimeSpan.Zero) age += passed;
        (data.Opened, data.LastSeen) = (now - age, now);
    }

    /// <summary>A player has fought the Ocean ruler. The caller saves.</summary>
    public void Note(double damage, DateTimeOffset now)
    {
        var feats = store.Data.Feats;
        if (feats.Count > 0 && feats.Values.Max() >= damage) return;
        feats[Season.DayOf(now)] = damage;
        if (feats.Count > MostFeats) feats.Remove(feats.Keys.Min());
    }

    /// <summary>The strongest fight before that day; 0 for none. It doesn't change any more.</summary>
    public double BestBefore(int day) => store.Data.Feats.Where(feat => feat.Key < day).Select(feat => feat.Value).DefaultIfEmpty().Max();
}
