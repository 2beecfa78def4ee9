using Quellor.Engine.Loop;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Simulation;

namespace Quellor.Game.Tests.EventSeas;

/// <summary>The player closes the window in the middle of a fight, and comes back.</summary>
public sealed class ClosedTripTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("closed-trip").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void A_great_monster_stays_worn_down()
    {
        double damage, tickets;
        using (var game = Start())
        {
            var monster = game.Get<SaveUsKrakenViewModel>();
            game.Get<EventEnteringUseCase>().ExecuteAsync(monster.GameMode, monster.ChosenStage, null, monster.Ticket, 1).Forget();
            RunUntil(game, () => monster.Damage > 0);
            (damage, tickets) = (monster.Damage, monster.Tickets);
        }
        using var next = Start();
        var kraken = next.Get<SaveUsKrakenViewModel>();
        Assert.Equal((damage, tickets), (kraken.GetCurrentStageModel().TotalDamage, kraken.Tickets));
        Assert.Equal((GameMode.SaveUsKraken, false), next.Get<EventRunViewModel>().Interrupted);
    }

    [Fact]
    public void A_record_counts_and_is_paid_once()
    {
        CurrencyVo reward;
        double before;
        using (var game = Start())
        {
            var sea = game.Get<SecretSeaMonstersOfSeaViewModel>();
            game.Get<SecretSeaEnteringUseCase>().ExecuteAsync(sea).Forget();
            RunUntil(game, () => sea.CumulativeDamage > 0);
            (reward, before) = (sea.currentReward, game.Get<ICurrencyManageable>().GetCurrencyAmount(sea.RewardType));
        }
        for (var start = 0; start < 2; start++)
        {
            using var next = Start();
            Assert.Equal([reward], next.Get<SecretSeaMonstersOfSeaViewModel>().BestRewards);
            Assert.Equal(before + (double)reward.Amount, next.Get<ICurrencyManageable>().GetCurrencyAmount(reward.Type));
        }
    }

    SimulatedGame Start()
    {
        var game = new SimulatedGame(folder: _folder);
        game.StartFishing();
        game.Run(3);
        return game;
    }

    static void RunUntil(SimulatedGame game, Func<bool> isSo)
    {
        for (var seconds = 0; !isSo(); seconds++)
        {
            Assert.True(seconds < 60);
            game.Run(1);
        }
    }
}
