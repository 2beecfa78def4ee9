using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Foundation;
using Quellor.Game.Player.Items;
using R3;

namespace Quellor.Simulation;

/// <summary>
/// Plays for a long time, travels about meanwhile and sails on trips against the clock. Fails on the first stall or error line, and when memory keeps growing.
/// </summary>
public sealed class Soak(SimulatedGame game, TextWriter output)
{
    const int SecondsBetweenLooks = 10;
    /// <summary>Nobody waits that long for a fish, whatever happened.</summary>
    const int LongestWait = 300;
    const long AllowedGrowth = 2 << 20;

    int _lastFish, _trips;

    /// <summary>Looks until the ship sails home from a trip; 0 at home.</summary>
    int _looksAway;
    string? _fault;

    public bool Run(double hours)
    {
        ConfigHelper.ShowEffectToggleValue = ConfigHelper.ShowDamageFloatingToggleValue = true;
        using var complaints = new Complaints(line => _fault ??= line);
        var now = 0;
        using var fish = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Subscribe(_ => _lastFish = now);
        var player = new Player(game);
        var atFirst = 0L;
        game.StartFishing();
        for (now = SecondsBetweenLooks; now <= hours * 3600 && _fault is null; now += SecondsBetweenLooks)
        {
            game.Run(SecondsBetweenLooks);
            player.Look();
            if (_looksAway > 0 && --_looksAway == 0) game.Manager.ReturnToNormalModeAsync().Forget();
            else if (_looksAway == 0 && Util.RandomRange(0, 60) == 0) SailOut();
            else if (Util.RandomRange(0, 100) == 0) Travel();
            if (now - _lastFish > LongestWait) _fault = $"no fish for {now - _lastFish} s, in {game.Manager.CurrentMode.CurrentState}";
            if (now % 3600 != 0) continue;

            var memory = GC.GetTotalMemory(true);
            var at = game.Get<ProgressViewModel>().CurrentProgressData;
            output.WriteLine($"{now / 3600,4} h  map {at.Map} stage {at.Stage}  {_trips} trips  {memory / 1048576.0:0.0} MB");
            if (now == 3600) atFirst = memory;
            if (memory - atFirst > AllowedGrowth) _fault = "memory keeps growing";
        }
        output.WriteLine(_fault is null ? "Sound." : $"After {now} s: {_fault}");
        return _fault is null;
    }

    /// <summary>To any great monster or secret sea, and home again before the end or long after it.</summary>
    void SailOut()
    {
        var purse = game.Get<ICurrencyManageable>();
        var (monsters, seas) = (SaveUsStartup.MonstersOf(game.Scene).ToArray(), game.Get<SecretSeas>().All);
        var place = Util.RandomRange(0, monsters.Length + seas.Count);
        if (place < monsters.Length)
        {
            purse.VariateCurrency(monsters[place].Ticket, 1);
            game.Get<EventEnteringUseCase>().ExecuteAsync(monsters[place].GameMode, monsters[place].ChosenStage, null, monsters[place].Ticket, 1).Forget();
        }
        else
        {
            var sea = seas[place - monsters.Length];
            purse.VariateCurrency(sea.Fee.Type, (double)sea.Fee.Amount);
            game.Get<SecretSeaEnteringUseCase>().ExecuteAsync(sea).Forget();
        }
        _trips++;
        _looksAway = Util.RandomRange(2, 13);
    }

    /// <summary>Back to where the new fish are, or to any sea, and sometimes impatiently.</summary>
    void Travel()
    {
        var highest = game.Get<ProgressViewModel>().HighestMap;
        var map = Util.RandomRange(0, 2) == 0 ? highest : Util.RandomRange(1, highest + 1);
        for (var presses = Util.RandomRange(1, 3); presses > 0; presses--) game.Manager.ForceMapChangeAsync(map, Util.RandomRange(1, 40)).Forget();
    }
}
