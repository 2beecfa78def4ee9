using System.Diagnostics;
using Quellor.Game.App;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Growth.Abilities;
using Quellor.Game.Growth.Items;
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Simulation;

/// <summary>Plays and writes a line now and then: how far, how rich, how strong, and what was bought since the line before.</summary>
public sealed class BalanceReport(SimulatedGame game, TextWriter output)
{
    const int SecondsBetweenLooks = 10;

    static readonly int[] Minutes = [1, 2, 3, 4, 5, 7, 10, 15, 20, 25, 30, 40, 50, 60, 90, 120, 180, 240, 360, 480, 720, 1080, 1440];

    readonly Player _player = new(game);
    readonly Stopwatch _watch = Stopwatch.StartNew();
    int _caught, _lost;

    public void Run(double hours)
    {
        output.WriteLine("    time  map-stage  caught  lost        gold  coins      attack      health  level  longest wait  bought");
        using var counting = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Subscribe(message => Count(message.IsCatch));
        game.StartFishing();
        var (end, growths, lastGrowth, longestWait) = ((int)(hours * 3600), 0, 0, 0);
        for (var second = SecondsBetweenLooks; second <= end; second += SecondsBetweenLooks)
        {
            game.Run(SecondsBetweenLooks);
            _player.Act();
            if (_player.Growths > growths) (growths, lastGrowth) = (_player.Growths, second);
            longestWait = Math.Max(longestWait, second - lastGrowth);
            if (!IsDue(second)) continue;
            WriteLine(second, longestWait);
            longestWait = 0;
        }
        output.WriteLine($"{hours:0.#} h of play in {_watch.Elapsed.TotalSeconds:0.0} s");
    }

    /// <summary>Often at first, then once a day.</summary>
    static bool IsDue(int second) => second % 60 == 0 && (Array.IndexOf(Minutes, second / 60) >= 0 || second % 86400 == 0);

    void WriteLine(int second, int longestWait)
    {
        var at = game.Get<ProgressViewModel>().CurrentProgressData;
        var purse = game.Get<ICurrencyManageable>();
        var abilities = game.Get<ICharacterAbilityManager>().GetAbilities();
        var time = TimeSpan.FromSeconds(second);
        output.WriteLine(
            $"{(int)time.TotalHours,5}:{time.Minutes:00}  {at.Map,5}-{at.Stage,-4}{_caught,7}{_lost,6}{purse.GetCurrencyAmount(CurrencyType.Gold).ToPointString(),12}"
            + $"{purse.GetCurrencyAmount(CurrencyType.VeskoCoin).ToPointString(),7}{abilities[AbilityType.AttackDamage].ToPointString(),12}"
            + $"{abilities[AbilityType.Health].ToPointString(),12}{game.Get<Game.Account.AccountViewModel>().AccountData.Level,7}{longestWait,12} s  "
            + string.Join(", ", _player.Bought.OrderByDescending(kind => kind.Value).Select(kind => $"{kind.Key} {kind.Value}")));
        _player.Bought.Clear();
        (_caught, _lost) = (0, 0);
    }

    void Count(bool isCatch)
    {
        if (isCatch) _caught++;
        else _lost++;
    }
}
