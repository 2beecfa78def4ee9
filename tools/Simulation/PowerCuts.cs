/*
 * Starts the game as a child process, kills it after a random while and reads the save it left,
 * until the wanted number of kills is reached or a fault is found. Run calls Visit for one such
 * life, then points ManagedBundleSystem.Default at the same folder; Books reads its sums through
 * that static, so the swap must come first. Each Books is checked against the one before it, and
 * its Seconds becomes the start time of the next visit.
 */
using System.Diagnostics;
using System.Globalization;
using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Simulation;

/// <summary>
/// Kills the game again and again while it fights a great monster or empties the great tanks, and checks the books of what is on the
/// disk each time. Fails on the first thing lost or paid twice.
/// </summary>
public sealed class PowerCuts(string place, TextWriter output)
{
    static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(120);

    readonly string _folder = Directory.CreateTempSubdirectory("quellor-dark").FullName;
    readonly Random _dice = new();

    public bool Run(int times)
    {
        TsvTableData.Load();
        Books? before = null;
        string? fault = null;
        var kill = 0;
        while (kill < times && fault is null)
        {
            Visit(kill++, before?.Seconds ?? 0);
            ManagedBundleSystem.Default = new ManagedBundleSystem(EasyFile.In(_folder));
            var isWhole = BundleHelper.TestLoad();
            var now = new Books(place);
            // With no earlier books a failed TestLoad is let pass, and the sums are checked
            // against zero.
            fault = isWhole || before is null ? now.Check(before) : $"lost {string.Join(", ", ManagedBundleSystem.Default.Lost)}";
            before = now;
        }
        output.WriteLine($"{place}: {kill} kills, {before}. {fault ?? "Sound."}");
        if (fault is null) Directory.Delete(_folder, recursive: true);
        else output.WriteLine($"The save: {_folder}");
        return fault is null;
    }

    /// <summary>Each process has one game; this one dies in any moment of it.</summary>
    void Visit(int seed, double start)
    {
        // The kill number serves as seed, so each visit gets another one; "R" and the invariant
        // culture carry the seconds over without rounding.
        string[] arguments = [DarkVisit.Word, place, _folder, seed.ToString(CultureInfo.InvariantCulture), start.ToString("R", CultureInfo.InvariantCulture)];
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, arguments) { RedirectStandardOutput = true })!;
        // A game that ends without a word gives null here and is rejected below; one that stays
        // silent for 120 s ends in a TimeoutException.
        var said = game.StandardOutput.ReadLineAsync().WaitAsync(LongestStart).GetAwaiter().GetResult();
        if (said != DarkVisit.Begun) throw new InvalidOperationException($"The game doesn't start: {said}");
        // Waits 200 to 3999 ms, drawn from an unseeded Random, so the moments of death differ from
        // run to run.
        Thread.Sleep(_dice.Next(200, 4000));
        if (game.HasExited) throw new InvalidOperationException($"The game has ended by itself with {game.ExitCode}");
        game.Kill();
        // Kill only asks for the end; the save is read once the process is gone.
        game.WaitForExit();
    }

    /// <summary>What must agree in every save, whichever files it is spread over.</summary>
    sealed class Books
    {
        readonly string _place;
        readonly double _paid, _due, _trips;

        public Books(string place)
        {
            _place = place;
            var time = Bundle<TimeBundle>();
            Seconds = (time.LastSeen - SimulatedTime.Start.UtcDateTime).TotalSeconds;
            var kraken = ContentType.SaveUsKraken;
            if (place == DarkVisit.Tanks)
            {
                var tanks = Bundle<NewAquariumBundle>().bundleSet;
                // What still lies in the tanks counts as paid, so collecting it moves the amount
                // to the purse without changing the sum.
                var lying = tanks.SelectMany(tank => tank.objectRewards).Where(pile => pile.globalIndex == (int)DarkVisit.Marked).Sum(pile => pile.itemAmount)
                    + tanks.SelectMany(tank => tank.fishRewards).Where(gift => gift.itemGlobalIndex == (int)DarkVisit.Marked).Sum(gift => gift.itemAmount);
                (_paid, _due) = (Held(DarkVisit.Marked) + lying, Held(DarkVisit.Counter));
                return;
            }
            var run = Bundle<SecretSeaSetBundle>().runBundle;
            var token = (int)CurrencyType.MorayPoint;
            // Dues of the run count beside the purse only while gameMode is not 0.
            _paid = Held(CurrencyType.MorayPoint) + (run.gameMode == 0 ? 0 : run.dues.Where(due => due.globalIndex == token).Sum(due => due.amount));
            // The ticket of a trip that has brought nothing yet will come back.
            _trips = DarkVisit.Tickets - Held(CurrencyType.KrakenTicket) - (run.gameMode != 0 && !run.isEarned ? 1 : 0);
            foreach (var level in Bundle<SaveUsBundle>().kraken.levelBundleSet)
            {
                var row = KrakenReward.Manager.First(row => row.Group == kraken && row.Stage == level.stage);
                var health = Math.Truncate(KrakenBossInfo.Manager.GetItemByStageWithGroup(level.stage, kraken).Health);
                // Damage pays by its share of the health: with 2 clears, half the health gone and
                // a reward of 100, 250 is due.
                if (row.DamageRewardGlobalIndex == token) _due += row.DamageRewardAmount * (level.clearCount + level.totalDamage / health);
                if (row.ClearRewardGlobalIndex == token) _due += row.ClearRewardAmount * level.clearCount;
                for (var i = 0; i < row.FirstRewardPercents.Count; i++)
                    if (level.hasObtainHealthRewards[i] && row.FirstRewardGlobalIndexes[i] == token) _due += row.FirstRewardAmounts[i];
            }
        }

        /// <summary>Of simulated time since the first start.</summary>
        public double Seconds { get; }

        /// <summary>Each trip rounds down what it pays.</summary>
        public string? Check(Books? before)
        {
            // Only the growth since the last kill counts: if due grows by 10.6 and paid by 10,
            // missing is 0.6. Below zero, more was paid than was due.
            var missing = _due - _paid - (before is null ? 0 : before._due - before._paid);
            // Each new trip may lose up to one token to rounding, the tanks none; the 0.001
            // further down absorbs floating-point error.
            var rounded = _place == DarkVisit.Tanks ? 0 : _trips - (before?._trips ?? 0);
            if (missing < -0.001) return string.Create(CultureInfo.InvariantCulture, $"{-missing:0.##} paid twice");
            return missing > rounded + 0.001 ? string.Create(CultureInfo.InvariantCulture, $"{missing:0.##} lost") : null;
        }

        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{_paid:0} paid{(_trips > 0 ? $" on {_trips} trips" : "")} in {Seconds / 3600:0.0} hours of play");

        static T Bundle<T>() where T : VersionedBundle => ManagedBundleSystem.Default.GetBundle<T>()!;

        static double Held(CurrencyType type) => Bundle<CurrencyBundle>().Load(type)?.amountValue ?? 0;
    }
}
