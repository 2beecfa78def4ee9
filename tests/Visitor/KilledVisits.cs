using System.Globalization;
using System.Text.Json.Nodes;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Visitor;

/// <summary>
/// The game is killed again and again, in the middle of whatever a player may do. Each start must find all but the last seconds, and
/// nobody may be paid twice.
/// </summary>
sealed class KilledVisits(string? screen, string folder)
{
    /// <summary>Three seconds between two saves, and the time to write one, on a computer that has much else to do.</summary>
    static readonly TimeSpan LastSeconds = TimeSpan.FromSeconds(12);

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    /// <summary>Of the picture between title and deck.</summary>
    static readonly SKColor Morning = new(255, 227, 176);

    /// <summary>What can be bought only once: its place in the save, and its name.</summary>
    static readonly (int Index, string Id)[] Packages =
        [(10001, "115_package_starter"), .. Enumerable.Range(1, 13).Select(chapter => (10700 + chapter, $"chapter_{chapter:00}")), .. Enumerable.Range(1, 11).Select(chapter => (10800 + chapter, $"hardchapter_{chapter:00}"))];

    readonly Random _dice = new();
    readonly SortedDictionary<string, int> _windows = [];
    DateTime _read;
    readonly List<double> _lost = [];
    int _ordered, _claims;

    public void Play(int kills)
    {
        TsvTableData.Load();
        WholeSave? before = null;
        for (var kill = 1; kill <= kills; kill++)
        {
            before = Visit(before);
            if (kill % 10 == 0) Console.WriteLine($"{DateTime.Now:T} {kill} kills, {_claims} goals, {_ordered} packages; lost on average {_lost.Average():0.0} s of play, {_lost.Max():0.0} s at most");
        }
        Console.WriteLine($"{kills} kills survived; {_claims} goals claimed and {Settle()} packages bought, each paid once. Windows: {string.Join(", ", _windows.Select(window => $"{window.Key} {window.Value}"))}");
    }

    WholeSave Visit(WholeSave? before)
    {
        using var game = new RunningGame(screen, folder, isDeveloper: true);
        game.Hands.Resize(960, 540);
        var player = new Wanderer(game.Hands, _dice);
        if (before is null) FirstVisits.SignUp(game, folder);
        if (before is not null && _dice.Next(10) == 0)
        {
            Thread.Sleep(_dice.Next(3000));
            return End(game, before, begun: null);
        }
        var start = DateTime.UtcNow;
        FirstVisits.SetSail(game);
        game.Until("the game saves", Patience, () => File.GetLastWriteTimeUtc(Path.Combine(folder, "Generation")) > start);
        var begun = DateTime.UtcNow;
        if (before is { IsTripUnderWay: false } && _ordered == CountBought(before)) Expect("Not found again", WholeSave.Read(folder).Differences(before));

        game.Until("the deck is there", Patience, () => !game.Hands.Sees(288, 40, Morning));
        Thread.Sleep(1000);
        if (before is null)
        {
            game.Until("the first fish bites", Patience, () => SavedCounts.Read(folder).Fish > 0);
            player.Command("SkipTutorial", "Currency 100000", "UnlockFish 40", "Level 40");
            Thread.Sleep(LastSeconds);
        }
        player.Command("SkipTutorial", "UnlockNewActivity", "OpenContents");
        var isDark = false;
        using var powerCut = new Timer(_ =>
        {
            isDark = true;
            game.Kill();
        }, null, _dice.Next(1, 15_000), Timeout.Infinite);
        try
        {
            if (_ordered < Packages.Length && _dice.Next(4) == 0)
            {
                _ordered++;
                player.Command($"FakeOrder {Packages[_ordered - 1].Id}");
            }
            while (!isDark) player.Wander();
        }
        catch (VisitException) when (isDark || game.HasLeft)
        {
            // There is no window to press any more. Some find the way out by themselves.
        }
        return End(game, before, begun);
    }

    WholeSave End(RunningGame game, WholeSave? before, DateTime? begun)
    {
        game.Kill();
        game.CheckErrors();
        var end = DateTime.UtcNow;
        var save = WholeSave.Read(folder);
        if (begun is { } since) Note(end - (save.LastSeen > since ? save.LastSeen : since));
        if (before is not null) Expect("Lost", save.Losses(before));
        Expect("Delivered twice", Packages.Where(package => save.CountBought(package.Index) > 1).Select(package => package.Id));
        ReadEvents(before?.Goal ?? 0);
        return save;
    }

    /// <summary>A last visit that nobody disturbs brings all that was paid for.</summary>
    int Settle()
    {
        using (var game = new RunningGame(screen, folder))
        {
            FirstVisits.SetSail(game);
            Thread.Sleep(LastSeconds);
            game.Close();
        }
        // Some orders never reached the server, for want of power.
        var orders = JsonNode.Parse(File.ReadAllText(Path.Combine(folder, "server.json")))!["Accounts"]![0]!["Orders"]!.AsArray();
        var paid = Packages.Count(package => orders.Any(order => (string?)order!["ProductId"] == package.Id));
        var arrived = CountBought(WholeSave.Read(folder));
        return arrived == paid ? paid : throw new VisitException($"{paid} packages were paid for, {arrived} have arrived");
    }

    static int CountBought(WholeSave save) => Packages.Sum(package => save.CountBought(package.Index));

    /// <param name="reached">The main quest's goal at the end of the visit before: those before it were paid.</param>
    void ReadEvents(int reached)
    {
        // The last line may have been cut short.
        foreach (var line in File.ReadLines(Path.Combine(folder, "events.jsonl")).Where(line => line.EndsWith('}')))
        {
            var happened = JsonNode.Parse(line)!;
            if (happened["time"]!.GetValue<DateTime>() is var time && time <= _read) continue;
            _read = time;
            if ((string?)happened["event"] == "#open_window") Count((string)happened["properties"]!["#name"]!);
            if ((string?)happened["event"] != "#mission_done") continue;
            _claims++;
            var goal = int.Parse((string)happened["properties"]!["#mission_id"]!, CultureInfo.InvariantCulture);
            if (goal < reached) throw new VisitException($"Goal {goal + 1} was paid twice");
        }
    }

    /// <param name="lost">Play that isn't in the save.</param>
    void Note(TimeSpan lost)
    {
        _lost.Add(lost.TotalSeconds);
        if (lost > LastSeconds) throw new VisitException($"{lost.TotalSeconds:0.0} s of play are lost");
    }

    void Count(string window) => _windows[window] = _windows.GetValueOrDefault(window) + 1;

    static void Expect(string fault, IEnumerable<string> found)
    {
        var all = string.Join(", ", found);
        if (all.Length > 0) throw new VisitException($"{fault}: {all}");
    }
}
