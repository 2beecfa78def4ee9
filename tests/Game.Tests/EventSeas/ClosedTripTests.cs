/*
 * Breaks off a trip in mid-fight and checks what the next two starts of the game find. Each test
 * plays until some damage is done, notes the expected amounts and calls Rescue, which chooses the
 * folder the later games start from. After a normal close that is the same folder, saved as the
 * game is disposed; after a power cut it is a copy taken while the game was still running. The
 * first new start has to settle the trip, and the second must not pay again.
 */
using Quellor.Engine.Loop;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Storage;
using Quellor.Simulation;

namespace Quellor.Game.Tests.EventSeas;

/// <summary>The player closes the window in the middle of a fight, or the power fails, and he comes back.</summary>
public sealed class ClosedTripTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("closed-trip").FullName;
    /// <summary>
    /// Set by Rescue. It equals _folder after a normal close, so Dispose deletes a second folder
    /// only after a power cut.
    /// </summary>
    string _rescued = "";

    public void Dispose()
    {
        Directory.Delete(_folder, true);
        if (_rescued != _folder) Directory.Delete(_rescued, true);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_great_monster_stays_worn_down_and_pays_once(bool isPowerCut)
    {
        double damage, tickets, prizes;
        using (var game = Start())
        {
            var monster = game.Get<SaveUsKrakenViewModel>();
            // The entry isn't awaited, because it moves on only while the loop runs, which
            // RunUntil sees to.
            game.Get<EventEnteringUseCase>().ExecuteAsync(monster.GameMode, monster.ChosenStage, null, monster.Ticket, 1).Forget();
            var stage = monster.GetCurrentStageModel();
            // So little is missing to the first prize that any blow wins it.
            stage.TotalDamage = Math.Ceiling(stage.MaxHealth * stage.ThresholdAt(0)) - 1;
            RunUntil(game, () => monster.Damage > 0);
            (damage, tickets) = (stage.TotalDamage, monster.Tickets);
            // The balance is read while the trip is still open and the prize unpaid, so the prize
            // is added to get what the next start must show.
            prizes = game.Get<ICurrencyManageable>().GetCurrencyAmount(CurrencyType.VeskoCoin) + stage.ThresholdReward(0).ItemAmount;
            // Called inside the using block, so that a power cut copies the files before the game
            // is disposed and can save anything more.
            Rescue(isPowerCut);
        }
        for (var start = 0; start < 2; start++)
        {
            using var next = Start(_rescued);
            var kraken = next.Get<SaveUsKrakenViewModel>();
            Assert.Equal((damage, tickets), (kraken.GetCurrentStageModel().TotalDamage, kraken.Tickets));
            Assert.Equal(prizes, next.Get<ICurrencyManageable>().GetCurrencyAmount(CurrencyType.VeskoCoin));
            // The first start reports the broken trip, with false because the ticket is not
            // returned: the blow has won something. The second start has nothing left to report.
            Assert.Equal(start == 0 ? (GameMode.SaveUsKraken, false) : null, next.Get<EventRunViewModel>().Interrupted);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_record_counts_and_is_paid_once(bool isPowerCut)
    {
        CurrencyVo reward;
        double before;
        using (var game = Start())
        {
            var sea = game.Get<SecretSeaMonstersOfSeaViewModel>();
            game.Get<SecretSeaEnteringUseCase>().ExecuteAsync(sea).Forget();
            RunUntil(game, () => sea.CumulativeDamage > 0);
            (reward, before) = (sea.currentReward, game.Get<ICurrencyManageable>().GetCurrencyAmount(sea.RewardType));
            Rescue(isPowerCut);
        }
        for (var start = 0; start < 2; start++)
        {
            using var next = Start(_rescued);
            Assert.Equal([reward], next.Get<SecretSeaMonstersOfSeaViewModel>().BestRewards);
            // The reward is added to the balance from before the break, and the second start must
            // show the same sum.
            Assert.Equal(before + (double)reward.Amount, next.Get<ICurrencyManageable>().GetCurrencyAmount(reward.Type));
        }
    }

    /// <summary>After a power cut there is only what was on the disk in the middle of the trip.</summary>
    void Rescue(bool isPowerCut)
    {
        _rescued = _folder;
        if (!isPowerCut) return;
        // Save and Flush come before the copying, so that the progress so far is in the files when
        // they are copied.
        ManagedBundleSystem.Default.Save();
        ManagedBundleSystem.Default.Flush();
        _rescued = Directory.CreateTempSubdirectory("power-cut").FullName;
        foreach (var file in Directory.GetFiles(_folder, "*", SearchOption.AllDirectories))
        {
            // The relative path keeps subfolders, so the copy has the same layout as the folder.
            var copy = Path.Combine(_rescued, Path.GetRelativePath(_folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    SimulatedGame Start(string? folder = null)
    {
        var game = new SimulatedGame(folder: folder ?? _folder);
        game.StartFishing();
        game.Run(3);
        return game;
    }

    /// <summary>
    /// Plays second by second until the condition holds. After 60 seconds the test fails instead of
    /// looping on.
    /// </summary>
    static void RunUntil(SimulatedGame game, Func<bool> isSo)
    {
        for (var seconds = 0; !isSo(); seconds++)
        {
            Assert.True(seconds < 60);
            game.Run(1);
        }
    }
}
