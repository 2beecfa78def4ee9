/*
 * Spends tickets on secret seas and on invaders. Both compare the player's strength with
 * Diary.LastTrips to choose between a real trip and a skip that brings the rewards without
 * sailing. Sail and FightInvaders start the trips, and Accompany sees them through and brings the
 * ship home. Game time passes only through Run, so waiting means stepping the game, which Until
 * does with a time limit.
 */
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Simulation;

/// <summary>Spends every ticket. Whoever has grown since the last trip sails again; otherwise the ticket brings what that trip brought.</summary>
public sealed partial class Player
{
    const double LongestWay = 30, LongestTrip = 90, WorthAnotherTrip = 1.5;

    /// <summary>
    /// Attack damage alone decides whether a trip is worth sailing again.
    /// </summary>
    double Strength => (double)_game.Get<ICharacterAbilityManager>().GetAbilities()[AbilityType.AttackDamage];

    void SailToSecretSeas()
    {
        foreach (var sea in _game.Get<SecretSeas>().All)
        {
            if (!HasScreen(sea.ContentType)) continue;
            // Of the monsters each takes tickets of its own.
            var places = sea.ContentType == ContentType.SecretSeaMonstersOfSea ? Enumerable.Range(1, sea.Count) : [0];
            foreach (var place in places) Spend(sea, place);
        }
    }

    /// <summary>
    /// With 0 for only, the highest open stage is meant and a skip may go to a better paying one;
    /// any higher number fixes the place.
    /// </summary>
    void Spend(SecretSeaViewModelBase sea, int only)
    {
        for (var trips = 0; trips < 10; trips++)
        {
            var place = only > 0 ? only : sea.OpenedCount;
            sea.Choose(place);
            // Checked after Choose, so that tickets and fee are those of the chosen place.
            if (sea.Tickets < (int)sea.Fee.Amount) return;
            if (HasGrownSince($"{sea.Mode} {place}"))
            {
                if (!Sail(sea, place)) return;
                continue;
            }
            // Rewards can be read only for the chosen stage, so the search chooses each in turn
            // and the outer call then sets the winner. If stages 1 to 3 paid 40, 90 and 70, stage
            // 2 is chosen. At least one stage must be open.
            if (only == 0) sea.Choose(Enumerable.Range(1, place).MaxBy(stage => { sea.Choose(stage); return sea.BestRewards.Sum(reward => (double)reward.Amount); }));
            // A skip that brings nothing is replaced by a real trip, and if that fails too, the
            // sea is left.
            if (_game.Get<SecretSeaSkipUseCase>().Execute(sea, _game.Get<SecretSeaSkipUseCase>().MostOf(sea)).Count == 0 && !Sail(sea, place)) return;
        }
    }

    /// <summary>
    /// A trip never made counts as strength 0, so any strength is enough. After a trip at 100, 150
    /// is too little and 151 will do.
    /// </summary>
    bool HasGrownSince(string trip) => Strength > WorthAnotherTrip * Diary.LastTrips.GetValueOrDefault(trip);

    bool Sail(SecretSeaViewModelBase sea, int place)
    {
        if (_game.Manager.CurrentMode.Mode != GameMode.Normal) return false;
        sea.Choose(place);
        // Written before the outcome is known, so a failed trip isn't repeated until the strength
        // has grown. The key must be built as in Spend.
        Diary.LastTrips[$"{sea.Mode} {place}"] = Strength;
        Note($"trip {sea.Mode}", grows: false);
        return Accompany(_game.Get<SecretSeaEnteringUseCase>().ExecuteAsync(sea));
    }

    void FightInvaders()
    {
        foreach (var monster in SaveUsStartup.MonstersOf(_game.Scene))
        {
            if (!HasScreen(monster.ContentType)) continue;
            while (monster.Tickets > 0)
            {
                monster.ChooseStage(monster.OpenLevel);
                var (stage, trip) = (monster.GetCurrentStageModel(), $"{monster.GameMode} {monster.OpenLevel}");
                // Level 1 is tried whatever the strength, as no earlier stage could be skipped.
                // The strength is recorded only after a weak run: with 800 health left, damage of
                // 79 is below a tenth and sends the next tickets to an earlier stage, while 80
                // lets the player try again.
                if (stage.ClearCount == 0 && (monster.OpenLevel == 1 || HasGrownSince(trip)))
                {
                    Note($"trip {monster.GameMode}", grows: false);
                    if (!Accompany(_game.Get<EventEnteringUseCase>().ExecuteAsync(monster.GameMode, monster.ChosenStage, null, monster.Ticket, 1))) break;
                    // With more than ten such trips to go, an earlier stage pays better.
                    if (stage.ClearCount == 0 && monster.LastRun is { } run && run.Damage < (stage.MaxHealth - stage.TotalDamage) / 10) Diary.LastTrips[trip] = Strength;
                    continue;
                }
                // Reached only when the open stage is cleared or lies above level 1, so a cleared
                // stage is expected to exist; Last would throw without one.
                monster.ChooseStage(monster.Stages.Last(one => one.ClearCount > 0).Stage);
                if (_game.Get<SaveUsMonsterSkipUseCase>().Execute(monster, monster.Tickets).Count == 0) break;
            }
            while (monster.CanTurnTile) Diary.Do("bingo", () => _game.Get<SaveUsBingoOpenUseCase>().Execute(monster));
        }
    }

    /// <summary>Out, until it is over, and home again.</summary>
    bool Accompany(Task way)
    {
        if (!Until(LongestWay, () => way.IsCompleted) || _game.Manager.CurrentMode is not EventModeManagerBase trip) return false;
        // The result is ignored on purpose: over or not, the trip is broken off after this time
        // and the ship goes home.
        Until(LongestTrip, () => trip.IsOver);
        trip.MissFish();
        _game.Run(2);
        var home = _game.Manager.ReturnToNormalModeAsync();
        // The end of the task isn't enough. The next trip may start only from normal mode, so that
        // mode and its fighting state are awaited as well.
        return Until(LongestWay, () => home.IsCompleted && _game.Manager.CurrentMode is { Mode: GameMode.Normal, CurrentState: FishingFsmState.InFighting });
    }

    bool Until(double seconds, Func<bool> isReached)
    {
        // The condition is tested before each step, so nothing passes if it already holds. A limit
        // of 30 seconds allows 120 steps, and the return tests once more after the last.
        for (; seconds > 0 && !isReached(); seconds -= 0.25) _game.Run(0.25);
        return isReached();
    }
}
