/*
 * Stress-tests secret sea trips by driving the simulated game's loop in fixed steps. Run warms the
 * game up, then calls Sail for each trip until the count is reached or a fault is recorded. Sail
 * enters the sea, plays or breaks off the trip and returns to normal mode, checking each stage.
 * Play is what moves time on, so a started task is followed by Play, not awaited.
 */
using System.Numerics;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.Fishing.States;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;

namespace Quellor.Simulation;

/// <summary>
/// Sails to one secret sea again and again, with anglers weak and strong, and sails home at any moment. Fails on the first trip that
/// doesn't end, isn't paid once, or doesn't lead home.
/// </summary>
public sealed class TripMarathon(SimulatedGame game, TextWriter output)
{
    /// <summary>Twenty frames a second are enough for the rules.</summary>
    const double Step = 1 / 20.0;
    /// <summary>
    /// Limits in simulated seconds, not real ones: at 20 steps a second, 30 is about 600 steps and
    /// 90 about 1800.
    /// </summary>
    const int LongestWay = 30, LongestTrip = 90;

    readonly SortedDictionary<EventEnd, int> _ends = [];
    /// <summary>
    /// Assigned only with ??=, so the first fault is the one reported and later ones that follow
    /// from it are dropped.
    /// </summary>
    string? _fault;

    public bool Run(GameMode mode, int trips)
    {
        using var complaints = new Complaints(line => _fault ??= line);
        var sea = game.Get<SecretSeas>().Of(mode) ?? throw new ArgumentOutOfRangeException(nameof(mode), mode, "no secret sea");
        game.StartFishing();
        // The condition is never met, so this runs the full four seconds before the first trip.
        Play(4, () => false);
        var (trip, score) = (0, 0.0);
        for (; trip < trips && _fault is null; trip++)
        {
            Sail(sea);
            score += (double)sea.Score;
        }
        // Math.Max keeps the average at 0.0 when no trip was run, instead of dividing zero by
        // zero.
        output.WriteLine($"{mode}: {trip} trips, {string.Join(", ", _ends.Select(end => $"{end.Key} {end.Value}"))}, on average {score / Math.Max(1, trip):0.0}. {_fault ?? "Sound."}");
        return _fault is null;
    }

    void Sail(SecretSeaViewModelBase sea)
    {
        var purse = game.Get<ICurrencyManageable>();
        // The random exponent spreads strength evenly by magnitude, from 20 (exponent 0) through
        // 200 (1) up to about 20000 (3).
        var strength = new BigInteger(20 * Math.Pow(10, Util.RandomRange(0f, 3f)));
        game.Get<ICharacterAbilityManager>().GetAbilities().SetStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.EnemyBase, strength, AbilityRefType.Number);
        sea.Choose(Util.RandomRange(1, sea.OpenedCount + 1));
        if (sea.Tickets < 1) purse.VariateCurrency(sea.Fee.Type, 1);
        // Read after the top-up, so the comparison on arrival sees only what entering took.
        var (tickets, fee) = (sea.Tickets, (int)sea.Fee.Amount);

        var entry = game.Get<SecretSeaEnteringUseCase>().ExecuteAsync(sea);
        if (!Play(LongestWay, () => entry.IsCompleted) || game.Manager.CurrentMode is not EventModeManagerBase trip)
        {
            _fault ??= "the ship never arrived";
            return;
        }
        if (sea.Tickets != tickets - fee) _fault ??= "the ticket wasn't taken once";
        // Some trips are broken off after a random time, so not having ended is no fault here; the
        // others must end by themselves within LongestTrip.
        if (Util.RandomRange(0, 4) == 0) Play(Util.RandomRange(0f, 60f), () => trip.IsOver);
        else if (!Play(LongestTrip, () => trip.IsOver)) _fault ??= $"no end, in {trip.CurrentState}";
        // Sometimes waits for Idle, so that the way home is tried both from rest and from whatever
        // state the trip stopped in.
        if (Util.RandomRange(0, 2) == 0) Play(4, () => trip.CurrentState == FishingFsmState.Idle);
        trip.MissFish();
        _ends[trip.End] = _ends.GetValueOrDefault(trip.End) + 1;
        if (game.Get<EventRunViewModel>().IsUnderWay) _fault ??= "the trip isn't settled";

        var home = game.Manager.ReturnToNormalModeAsync();
        if (!Play(LongestWay, () => home.IsCompleted) || game.Manager.CurrentMode.Mode != GameMode.Normal) _fault ??= "the way home never ended";
    }

    /// <returns>Whether it came to what was waited for.</returns>
    bool Play(double seconds, Func<bool> until)
    {
        // The condition is tested before each step and once more on return, so one already met
        // costs no step and one met by the last step still counts.
        for (var left = seconds; left > 0 && !until(); left -= Step) game.Loop.Step(Step);
        return until();
    }
}
