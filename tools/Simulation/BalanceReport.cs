/*
 * Plays one game for a number of simulated hours and prints a table of its progress. Run
 * alternates between time away and stretches of play, as Schedule says, lets the Player look for
 * purchases after each, and writes a line when IsDue finds that a mark was passed. Catches arrive
 * through a subscription that lives as long as Run. They and the fight frames pile up in fields
 * that WriteLine clears, so a line covers only the time since the one before.
 */
using System.Diagnostics;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using R3;

namespace Quellor.Simulation;

/// <summary>Lives with the game and writes a line now and then: how far, how rich, how strong, and what was bought since the line before.</summary>
public sealed class BalanceReport(SimulatedGame game, TextWriter output)
{
    /// <summary>
    /// Minutes of game time that ask for a line: each of the first fifteen, then sparser marks up
    /// to 18 hours (1080).
    /// </summary>
    static readonly int[] Minutes = [.. Enumerable.Range(1, 15), 20, 25, 30, 35, 40, 45, 50, 55, 60, 75, 90, 120, 150, 180, 1080];

    readonly Player _player = new(game);
    readonly Stopwatch _watch = Stopwatch.StartNew();
    int _caught, _lost, _fightFrames;

    public void Run(double hours)
    {
        output.WriteLine("     time  map-stage  goal  won lost  fight    gold  coins   attack   health  level  nothing new  bought");
        using var counting = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Subscribe(message => Count(message.IsCatch));
        game.StartFishing();
        var (end, growths, lastGrowth, longestWait, written) = ((int)(hours * 3600), 0, 0, 0, 0);
        for (var second = 0; second < end;)
        {
            if (Schedule.Away(second) is > 0 and var away)
            {
                game.BeAway(away);
                second += away;
                // Time away doesn't count as waiting for a purchase, so the wait starts anew on
                // return.
                lastGrowth = second;
            }
            else
            {
                var seconds = Schedule.UntilNextLook(second);
                Play(seconds);
                second += seconds;
            }
            _player.Look();
            if (_player.Growths > growths) (growths, lastGrowth) = (_player.Growths, second);
            longestWait = Math.Max(longestWait, second - lastGrowth);
            // A jump over several marks gives a single line: from 3000 to 7300 seconds it passes
            // 55, 60, 75, 90 and 120 minutes at once.
            if (!IsDue(written, second)) continue;
            WriteLine(written = second, longestWait);
            longestWait = 0;
        }
        output.WriteLine($"{hours:0.#} h in {_watch.Elapsed.TotalSeconds:0.0} s");
    }

    /// <summary>Often at first, then once a day.</summary>
    static bool IsDue(int before, int now) => now / 86400 > before / 86400 || Array.Exists(Minutes, minute => before < minute * 60 && now >= minute * 60);

    void Play(int seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Run(1 / 60.0);
            if (game.Manager.CurrentMode.CurrentState == FishingFsmState.InFighting) _fightFrames++;
        }
    }

    void WriteLine(int second, int longestWait)
    {
        var at = game.Get<ProgressViewModel>().CurrentProgressData;
        var purse = game.Get<ICurrencyManageable>();
        var abilities = game.Get<ICharacterAbilityManager>().GetAbilities();
        var time = TimeSpan.FromSeconds(second);
        // Seconds of fighting per fish caught or lost: 1800 frames and 6 fish give 5.0. Max keeps
        // a stretch without fish from dividing by zero.
        var fight = _fightFrames / 60.0 / Math.Max(1, _caught + _lost);
        output.WriteLine(
            $"{(int)time.TotalHours,6}:{time.Minutes:00}  {at.Map,5}-{at.Stage,-4}{_player.Goal,5}{_caught,5}{_lost,5}{fight,5:0.0} s"
            + $"{purse.GetCurrencyAmount(CurrencyType.Gold).ToPointString(),8}{purse.GetCurrencyAmount(CurrencyType.VeskoCoin).ToPointString(),7}"
            + $"{abilities[AbilityType.AttackDamage].ToPointString(),9}{abilities[AbilityType.Health].ToPointString(),9}"
            + $"{game.Get<Game.Player.AccountViewModel>().AccountData.Level,7}{longestWait,11} s  "
            + string.Join(", ", _player.Bought.OrderByDescending(kind => kind.Value).Select(kind => $"{kind.Key} {kind.Value}")));
        // Growths is left alone, because Run compares it with the highest count it has seen.
        _player.Bought.Clear();
        (_caught, _lost, _fightFrames) = (0, 0, 0);
    }

    void Count(bool isCatch)
    {
        if (isCatch) _caught++;
        else
        {
            _lost++;
            _player.Losses++;
        }
    }
}
