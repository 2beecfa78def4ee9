/*
 * Tests entry, fight and return for the scene's monsters, all in one running game. Sail arms the
 * angler at random, enters, waits for an end or forces one, checks tickets and pay, and goes home.
 * The first problem stays in _fault, whether it comes from a check, a wait that ran out or an
 * error in the log, and once it is set no further trip begins. Run returns true only if there was
 * none.
 */
using System.Globalization;
using Quellor.Engine.Loop;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;

namespace Quellor.Simulation;

/// <summary>
/// Sails to each great monster again and again: wins, loses, runs out of time, leaves or changes its mind in any second. Fails on the
/// first stall, error line, or ticket that didn't become exactly one trip.
/// </summary>
public sealed class MonsterTrips(SimulatedGame game, TextWriter output)
{
    /// <summary>
    /// In seconds of game time. LongestTrip also marks a trip that is to end by itself, so it must
    /// stay above the 75 seconds that bound an early leave.
    /// </summary>
    const double LongestWayOut = 30, LongestTrip = 90, LongestWayHome = 40;

    readonly Dictionary<EventEnd, int> _ends = [];
    string? _fault;

    public bool Run(int times)
    {
        using var complaints = new Complaints(line => _fault ??= line);
        game.StartFishing();
        game.Run(5);
        foreach (var monster in SaveUsStartup.MonstersOf(game.Scene))
        {
            _ends.Clear();
            // The test that ends the loop still counts up, hence trip - 1 below: after a fault on
            // the third trip this is 4. A fault from before the first trip is reported as trip 0.
            var trip = 0;
            while (trip++ < times && _fault is null) Sail(monster);
            output.WriteLine($"{monster.ContentType}: {string.Join(", ", _ends.OrderBy(end => end.Key).Select(end => $"{end.Key} {end.Value}"))}");
            if (_fault is null) continue;
            output.WriteLine($"Trip {trip - 1}: {_fault}");
            break;
        }
        return _fault is null;
    }

    void Sail(SaveUsBaseViewModel monster)
    {
        var purse = game.Get<ICurrencyManageable>();
        Arm(monster);
        if (monster.Tickets == 0) purse.VariateCurrency(monster.Ticket, 1);
        // Taken after the top-up, so the checks below see only what the trip itself changed.
        var (tickets, tokens) = (monster.Tickets, purse.GetCurrencyAmount(monster.Token));
        var entry = game.Get<EventEnteringUseCase>().ExecuteAsync(monster.GameMode, monster.ChosenStage, null, monster.Ticket, 1);
        if (!Until(LongestWayOut, () => entry.IsCompleted, "the way out")) return;
        if (game.Manager.CurrentMode is not EventModeManagerBase trip)
        {
            _fault ??= "the trip didn't begin";
            return;
        }
        // Another one may have come due on the way.
        if (monster.Tickets < tickets - 1 || monster.Tickets > tickets || !game.Get<EventRunViewModel>().IsUnderWay) _fault ??= $"{tickets} tickets became {monster.Tickets}";

        // About one trip in three is broken off at a random moment within 75 seconds. The others
        // get the full time and have to end by themselves.
        var leavesAfter = Util.RandomRange(0, 3) == 0 ? Util.RandomRange(0f, 75f) : LongestTrip;
        for (var seconds = 0.0; seconds < leavesAfter && !trip.IsOver; seconds += 0.5) game.Run(0.5);
        // In about one trip of twenty a change of map is asked for, without waiting for it, just
        // before the trip is ended and judged.
        if (Util.RandomRange(0, 20) == 0) game.Manager.ForceMapChangeAsync(1, 1).Forget();
        if (leavesAfter < LongestTrip) trip.MissFish();
        else if (!trip.IsOver) _fault ??= $"no end, in {trip.CurrentState}";
        // Whoever ends it again ends nothing.
        trip.MissFish();
        _ends[trip.End] = _ends.GetValueOrDefault(trip.End) + 1;
        // Without a LastRun this is null, which no amount equals, so a missing record is reported
        // as well.
        var paid = monster.LastRun?.Rewards.Where(reward => reward.ItemGlobalIndex == (int)monster.Token).Sum(reward => reward.ItemAmount);
        if (purse.GetCurrencyAmount(monster.Token) - tokens != paid) _fault ??= string.Create(CultureInfo.InvariantCulture, $"owed {paid}, paid {purse.GetCurrencyAmount(monster.Token) - tokens}");

        game.Run(Util.RandomRange(0f, 4f));
        game.Manager.ReturnToNormalModeAsync().Forget();
        // Normal mode alone isn't enough: the next trip may start only once the angler is fighting
        // again. The result can be ignored, because Run reads _fault.
        Until(LongestWayHome, () => game.Manager.CurrentMode is { Mode: GameMode.Normal, CurrentState: Game.Fishing.States.FishingFsmState.InFighting }, "the way home");
    }

    /// <summary>Sometimes the angler is up to the monster, sometimes one blow is enough, and sometimes it is the other way round.</summary>
    void Arm(SaveUsBaseViewModel monster)
    {
        // The upper bound is exclusive, so this draws from 1 to OpenLevel.
        monster.ChooseStage(Util.RandomRange(1, monster.OpenLevel + 1));
        var stage = monster.GetCurrentStageModel();
        var isStrong = Util.RandomRange(0, 3) > 0;
        var abilities = game.Get<ICharacterAbilityManager>().GetAbilities();
        abilities.SetStaticAbilityValue(AbilityType.Health, AbilityAllocator.EnemyBase, isStrong ? 1_000_000_000 : 0, AbilityRefType.Number);
        // The weak angler is given zero explicitly, because the value of an earlier strong trip
        // would otherwise stay. A strong one gets between a twentieth and a 399th of the monster's
        // health.
        abilities.SetStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.EnemyBase, isStrong ? new System.Numerics.BigInteger(stage.MaxHealth / Util.RandomRange(20, 400)) : 0, AbilityRefType.Number);
    }

    bool Until(double seconds, Func<bool> isReached, string what)
    {
        // Looks before each half second of play, so 30 seconds allow sixty looks.
        for (var left = seconds; left > 0; left -= 0.5)
        {
            if (isReached()) return true;
            game.Run(0.5);
        }
        _fault ??= $"{what} takes for ever, in {game.Manager.CurrentMode.Mode} {game.Manager.CurrentMode.CurrentState}";
        return false;
    }
}
