using Quellor.LocalServer.Data;

namespace Quellor.LocalServer.League;

/// <param name="FishIndex">Of the heaviest catch; -1 for damage, -2 for levels.</param>
readonly record struct Record(double Score, int FishIndex);

/// <summary>
/// The other anglers' records on every board. They advance about as a player does who fishes each day: a new sea a day or two, and the
/// heavier fish the more often they have met its kind.
/// </summary>
sealed class Rivals(GameTables tables)
{
    public const int WildSeas = 2000;

    const int CatchesADay = 3;

    /// <summary>A catch is reported in hundredths of a kilogram.</summary>
    const double ToScore = 100;

    readonly Rival[] _all = [.. Enumerable.Range(0, RivalNames.Count).Select(number => new Rival(number))];

    /// <summary>Everybody who has a record on the board at that time of its season.</summary>
    public IEnumerable<(Rival Rival, Record Record)> On(int board, Season season, DateTimeOffset time, Harbour harbour)
    {
        var opened = harbour.Opened;
        foreach (var rival in _all)
        {
            var record = board switch
            {
                Season.Levels => Level(rival, time, opened),
                Season.OceanRuler => Strongest(rival, season, time, harbour),
                _ => Heaviest(rival, board % 10000, season, time, opened),
            };
            if (record.Score > 0) yield return (rival, record);
        }
    }

    static Record Level(Rival rival, DateTimeOffset time, DateTimeOffset opened) =>
        rival.DaysPlayed(time - opened) is > 0 and var days ? new(Math.Floor(1 + 60 * Math.Pow(days, 0.87) * rival.Eagerness), -2) : default;

    /// <summary>
    /// Everybody has one fight a day. Once a player of the game has fought, the others are as good as the player was the day before, give
    /// or take: a few five times as strong, most a good deal weaker.
    /// </summary>
    static Record Strongest(Rival rival, Season season, DateTimeOffset time, Harbour harbour)
    {
        var best = default(Record);
        foreach (var (day, number) in season.Days)
        {
            var dice = new Dice(rival.Number, Season.OceanRuler, number);
            var fight = day.AddDays(dice[0]);
            if (fight > time) break;
            var strength = rival.DaysPlayed(fight - harbour.Opened) * rival.Eagerness;
            if (strength < 0.4 || dice[1] > rival.Eagerness) continue;
            var usual = harbour.BestBefore(number) is > 0 and var players ? players * 0.024 * Math.Pow(100, rival.Eagerness) : 250_000 * Math.Pow(strength, 2.9);
            var damage = Math.Floor(usual * (0.7 + 0.6 * dice[2]));
            if (damage > best.Score) best = new(damage, -1);
        }
        return best;
    }

    /// <summary>The heaviest of the season's catches there. A day's catches are the same for the boards of its week and month.</summary>
    Record Heaviest(Rival rival, int water, Season season, DateTimeOffset time, DateTimeOffset opened)
    {
        var best = default(Record);
        foreach (var (day, number) in season.Days)
            for (var i = 0; i < CatchesADay; i++)
            {
                var dice = new Dice(rival.Number, water, number, i);
                var moment = day.AddDays(dice[0]);
                if (moment > time || rival.DaysPlayed(moment - opened) is not (> 0 and var played)) continue;
                var record = Catch(rival, water, played, dice);
                if (record.Score > best.Score) best = record;
            }
        return best;
    }

    Record Catch(Rival rival, int water, double played, Dice dice)
    {
        var sea = water % WildSeas;
        // Five seas on the first day, the eleventh in the second week. The wild ones are for those who are two seas further.
        var beyond = 1 + 4.5 * Math.Pow(played, 0.35) * (0.8 + 0.2 * rival.Eagerness) - sea - (water > WildSeas ? 2 : 0);
        if (beyond < 0 || dice[1] > rival.Eagerness * 0.7 / (1 + 0.3 * beyond)) return default;
        var kind = dice[2] switch { < 0.45 => 2, < 0.8 => 1, _ => 0 };
        FishRow[] fish = [.. tables.FishBySea[sea].Where(fish => fish.Kind == kind)];
        if (fish.Length == 0) return default;
        var caught = fish[dice.Choose(3, fish.Length)];
        var met = 1 + Math.Min(60, played * rival.Eagerness * 1.5);
        var most = 1 + 0.1 * sea + 2 * Math.Log(met);
        return new(Math.Floor(caught.Weight * (0.4 + (most - 0.4) * Math.Sqrt(dice[4])) * ToScore), caught.GlobalIndex);
    }
}
