/*
 * Simulates weeks of visits by one kind of player and reports how progress and currencies develop.
 * For each visit of the Habit, Run builds a new SimulatedGame on the same folder, so progress
 * passes on through the save, while this object carries the diary, the counters and the total play
 * time. Play steps the frames and lets the Player buy, EndDay turns the counters into a DayLine
 * and resets most of them, and Judge ends the run with lists of days and currencies that stand
 * out. One Harbour serves all visits.
 */
using Quellor.Game.App.Messages;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.States;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using R3;

namespace Quellor.Simulation;

/// <summary>
/// Weeks of somebody's life with the game: it is opened and closed as they have time, and the days between pass. Writes a line a day,
/// and now and then what every currency came to.
/// </summary>
/// <param name="folder">Holds the save, the settings and the server's data, and is theirs alone.</param>
public sealed class Month(Habit habit, int seed, string folder, TextWriter output)
{
    const int FirstHour = 3600, LatestFights = 100;

    /// <summary>Days after which all currencies are listed.</summary>
    static readonly int[] Milestones = [1, 3, 7, 14, 28];

    readonly List<DayLine> _days = [];
    /// <summary>Of monsters that haven't come yet.</summary>
    HashSet<CurrencyType> _closed = [];
    /// <summary>
    /// What News.Of gave at the last EndDay, against which the next one finds what is new.
    /// </summary>
    Dictionary<string, int> _known = [];
    /// <summary>
    /// Totals of each currency at the end of the last day; the difference to the diary is what
    /// today brought and cost.
    /// </summary>
    Dictionary<CurrencyType, (double In, double Out)> _before = [];
    /// <summary>
    /// Seconds of the latest fights, at most LatestFights of them. EndDay doesn't clear it, so the
    /// average reaches across days.
    /// </summary>
    readonly Queue<double> _fights = [];
    int _caught, _lost, _fightFrames, _goals, _growths;
    /// <summary>
    /// All three in seconds of play, summed over the visits; the time between visits isn't in them.
    /// </summary>
    double _played, _lastGrowth, _longestWait;

    public Diary Diary { get; } = new();

    /// <summary>The first hour, and then each day.</summary>
    public IReadOnlyList<DayLine> Days => _days;

    /// <summary>How far somebody was at its end.</summary>
    /// <param name="Fight">Seconds of a fight, lately.</param>
    /// <param name="Coins">Star coins earned.</param>
    /// <param name="Goals">Of the main quest, and lasting achievements.</param>
    /// <param name="LongestWait">Seconds of play without anything to buy.</param>
    public sealed record DayLine(string Name, int Map, int Stage, int Goal, int Level, double Fight, double LostShare, double Coins, int Goals, double LongestWait, string News);

    public void Run(int days)
    {
        var harbour = new Harbour(folder);
        output.WriteLine($"{habit.Name}, seed {seed}");
        output.WriteLine("           sea      goal level  fight  lost  coins  goals  waited  new");
        var visits = habit.Visits(days).ToArray();
        for (var i = 0; i < visits.Length; i++)
        {
            var (from, to) = visits[i];
            // Each visit has a seed of its own that repeats from run to run: seed 3 gives 3000,
            // then 3001. The game is disposed at the end of the pass, before the next visit opens
            // the same folder, so all that reads it has to happen in here.
            using var game = new SimulatedGame(seed * 1000 + i, folder: folder, harbour: harbour, start: from);
            using var catches = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Subscribe(message => Count(message.IsCatch));
            var player = new Player(game, Diary, habit);
            if (i > 0) player.ComeBack();
            game.StartFishing();
            Play(game, player, to - from, isFirst: i == 0);
            // Remembers the purse, so that Diary.Open can book what changes until the next visit
            // under "time".
            Diary.Close(game);
            // Replaced after each visit, so Judge sees the state of the last one and doesn't list
            // currencies of monsters that are still closed.
            _closed = [.. SaveUsStartup.MonstersOf(game.Scene).Where(monster => !game.Get<ViewContentManager>().GetOpenState(monster.ContentType)).SelectMany(monster => new[] { monster.Ticket, monster.Token })];
            var day = from / Habit.Day + 1;
            // The day counts from 1 but the division from 0, so the test holds when the next visit
            // falls on a later day. On day 2, a next visit at 147,600 seconds gives 1 and the day
            // goes on; one at 172,800 gives 2 and ends it.
            if (i + 1 == visits.Length || visits[i + 1].From / Habit.Day >= day) EndDay(game, player, $"day {day}", Milestones.Contains(day) || i + 1 == visits.Length);
        }
        Judge();
    }

    void Play(SimulatedGame game, Player player, double seconds, bool isFirst)
    {
        var clock = game.Loop.Clock;
        var before = _played;
        // The wait for something to buy starts anew with each visit.
        _lastGrowth = _played;
        // Tested only between looks, so a visit can run over by up to one interval, five minutes
        // at most.
        while (clock.UnscaledTime < seconds)
        {
            for (var frame = Habit.UntilNextLook(_played) * 60; frame > 0; frame--)
            {
                game.Run(1 / 60.0);
                if (game.Manager.CurrentMode.CurrentState == FishingFsmState.InFighting) _fightFrames++;
            }
            player.Look();
            // Worked out before _played moves on, so it is true at a single look: the first at
            // which the first visit has reached 3600 seconds.
            var hourIsOver = isFirst && _played < FirstHour && clock.UnscaledTime >= FirstHour;
            _played = before + clock.UnscaledTime;
            if (Diary.Growths > _growths) (_growths, _lastGrowth) = (Diary.Growths, _played);
            _longestWait = Math.Max(_longestWait, _played - _lastGrowth);
            if (hourIsOver) EndDay(game, player, "1 hour", isMilestone: true);
        }
    }

    void EndDay(SimulatedGame game, Player player, string name, bool isMilestone)
    {
        var known = News.Of(game);
        // News is what has risen above its last reported value. A thing that reaches 1 shows its
        // name alone; one that goes from 2 to 3 shows its name and 3.
        var news = known.Where(thing => thing.Value > _known.GetValueOrDefault(thing.Key)).Select(thing => thing.Value == 1 ? thing.Key : $"{thing.Key} {thing.Value}").ToArray();
        // Day 1 includes the first hour, because _before stays empty until the second line is
        // written. Goals, losses and the longest wait start over after that hour.
        var coins = Diary.Flows[CurrencyType.VeskoCoin].In - _before.GetValueOrDefault(CurrencyType.VeskoCoin).In;
        var at = game.Get<Game.Fishing.Progress.ProgressViewModel>().CurrentProgressData;
        var fights = Math.Max(1, _caught + _lost);
        // Average throws on an empty sequence, so DefaultIfEmpty makes it 0 while no fight has
        // ended.
        var line = new DayLine(
            name, at.Map, at.Stage, player.Goal, game.Get<Game.Player.AccountViewModel>().AccountData.Level, _fights.DefaultIfEmpty().Average(), (double)_lost / fights,
            coins, Diary.Goals - _goals, _longestWait, string.Join(", ", news));
        _days.Add(line);
        output.WriteLine($"{name,-8}{line.Map,5}-{line.Stage,-5}{line.Goal,6}{line.Level,6}{line.Fight,5:0.0} s{line.LostShare,6:0%}{line.Coins,7:0}{line.Goals,7}{line.LongestWait,6:0} s  {line.News}");
        // Has to come before _before is replaced, since the columns for today are differences from
        // it.
        if (isMilestone) WriteCurrencies(game);
        (_known, _goals, _longestWait, _caught, _lost) = (known, Diary.Goals, 0, 0, 0);
        // The hour belongs to the day, too.
        if (_days.Count > 1) _before = Diary.Flows.ToDictionary(flow => flow.Key, flow => (flow.Value.In, flow.Value.Out));
    }

    void WriteCurrencies(SimulatedGame game)
    {
        var goal = game.Get<AchievementViewModel>().GetMainAchievementProgressModel;
        output.WriteLine($"    waits for {goal.InProgressAchievement.TrackingType} {goal.InProgressAchievement.CustomIdentifierType}, {goal.ProgressValue:0} of {goal.RequireProgressValue:0}");
        output.WriteLine($"    {string.Join(", ", game.Get<EquipmentViewModel>().EquippedEquipments.Values.OfType<EquipmentModel>().Select(piece => $"{piece.EquipmentType} {piece.EquipmentTableData.ItemGrade}, level {piece.Level} of {piece.MaxLevel}"))}");
        output.WriteLine($"    {"",-28}{"today",9}{"spent",9}{"in all",9}{"spent",9}{"held",9}  from; for");
        foreach (var (type, flow) in Diary.Flows.Where(flow => flow.Value.In > 0))
        {
            var (income, spent) = _before.GetValueOrDefault(type);
            output.WriteLine($"    {type,-28}{Short(flow.In - income),9}{Short(flow.Out - spent),9}{Short(flow.In),9}{Short(flow.Out),9}{Short(game.Get<ICurrencyManageable>().GetCurrencyAmount(type)),9}  {Largest(flow.Sources, flow.In)}; {Largest(flow.Uses, flow.Out)}");
        }

        // Names the parts above a fiftieth of the whole, largest first: of 1000, 20 is left out
        // and 21 is shown. If nothing was spent no part passes, so nothing is divided by zero.
        static string Largest(Dictionary<string, double> parts, double all) =>
            string.Join(", ", parts.Where(part => part.Value > all / 50).OrderByDescending(part => part.Value).Select(part => $"{part.Key} {part.Value / all:0%}"));
    }

    /// <summary>What no player should have to live with.</summary>
    void Judge()
    {
        // The first day has its hour.
        var days = _days.Where((_, i) => i != 1).ToArray();
        output.WriteLine($"Days without a goal: {List(days.Where(day => day.Goals == 0).Select(day => day.Name))}");
        output.WriteLine($"Days with nothing new: {List(days.Where(day => day.News.Length == 0).Select(day => day.Name))}");
        // Leaves out rows without an inventory type and whatever belongs to monsters still closed.
        var given = Currency.Manager.Where(row => row.InventoryItemType != InventoryItemType.None).Select(row => row.CurrencyType).Except(_closed).ToArray();
        output.WriteLine($"Never given: {List(given.Where(type => Diary.Flows[type].In == 0))}");
        output.WriteLine($"Never spent: {List(given.Where(type => Diary.Flows[type] is { In: > 0, Out: 0 }))}");
        // Compares what is held with 14 times the average income per line, and the first hour is a
        // line, too. After 28 days there are 29: of 100 earned, 60 held is more than 100 / 29 *
        // 14, about 48, and is listed.
        output.WriteLine($"More held than two weeks bring: {List(given.Where(type => Diary.Flows[type] is var flow && flow.In - flow.Out > flow.In / _days.Count * 14))}");
        output.WriteLine();

        static string List<T>(IEnumerable<T> things) => string.Join(", ", things) is { Length: > 0 } list ? list : "none";
    }

    /// <summary>
    /// From a million on, one decimal and a power of ten: 1,234,567 becomes 1.2e6.
    /// </summary>
    static string Short(double amount) => amount < 1e6 ? $"{amount:0}" : $"{amount:0.0e0}";

    void Count(bool isCatch)
    {
        // Play counts fight frames until a fish is caught or lost, so 300 of them make a fight of
        // 5 seconds. The count then starts again for the next fish.
        _fights.Enqueue(_fightFrames / 60.0);
        if (_fights.Count > LatestFights) _fights.Dequeue();
        _fightFrames = 0;
        if (isCatch) _caught++;
        else
        {
            _lost++;
            // Kept in the diary as well, apart from _lost, which EndDay resets.
            Diary.Losses++;
        }
    }
}
