/*
 * Draws from the gacha machines in a full game visit and compares what came out with what the rest
 * of the game recorded: purse, gear, relics, jewels and behaviour counts. GachaViewModel does the
 * drawing, and its last argument decides whether the draw is free (true) or must be paid (false).
 * The random source in Util is static and shared, so the test that seeds it relies on Dispose to
 * put the usual one back.
 */
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Shop;

public sealed class DrawTests : IDisposable
{
    readonly Visit _game = new();

    /// <summary>
    /// Asked of the visit each time, so that after ComeBack the draws go through the visit's
    /// current model.
    /// </summary>
    GachaViewModel Draws => _game.Get<GachaViewModel>();

    public void Dispose()
    {
        Util.Rng = Random.Shared;
        _game.Dispose();
    }

    [Fact]
    public void A_draw_is_paid_granted_counted_and_kept()
    {
        var model = Draws.GetGachaInfo(GachaType.Reel);
        // An empty purse gives an empty result rather than an exception.
        Assert.Empty(Draws.EquipmentGacha(model, 0, false));
        // Seven more than the price, so that the balance afterwards shows that exactly the price
        // was taken.
        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.VeskoCoin, model.Options[0].Price + 7);
        var before = Spares();

        var results = Draws.EquipmentGacha(model, 0, false);

        Assert.Equal(model.Options[0].IterationCount, results.Count);
        Assert.All(results, result => Assert.InRange(result.ItemGlobalIndex, 2000, 2028));
        Assert.Equal(before + results.Sum(result => result.Amount), Spares());
        Assert.Equal(7, _game.Coins);
        Assert.Equal(results.Count, _game.Counts.GetBehaviourValue(TrackingType.Gacha, CustomIdentifierType.Equipment));
        var kind = results[0].ItemGlobalIndex;
        Assert.Equal(
            results.Where(result => result.ItemGlobalIndex == kind).Sum(result => result.Amount), _game.Counts.GetBehaviourValue(TrackingType.GetEquipmentForGacha, $"{kind}"));
        _game.ComeBack();
        Assert.Equal(results.Count, Draws.GetGachaInfo(GachaType.Reel).TotalExp);
        // Amounts were summed before the return, draws are counted here; both hold only if the
        // amounts add up to one per draw.
        Assert.Equal(before + results.Count, Spares());

        // An owned piece counts as one besides its spare copies, so a first copy that only makes
        // the piece owned isn't missed.
        double Spares() => _game.Get<EquipmentViewModel>().GetEquipmentsByType(EquipmentType.Reel).Sum(piece => piece.Amount + (piece.IsOwned ? 1 : 0));
    }

    [Fact]
    public void Levels_rise_with_draws_and_each_pays_its_reward_once()
    {
        var model = Draws.GetGachaInfo(GachaType.Artifact);
        Assert.Null(Draws.ReceiveLevelReward(model));
        // The free draws that follow run until the experience reaches this row's need. A batch may
        // overshoot it, which is why the rest is compared below instead of being taken as 0.
        var first = GachaLevel.Manager.First(row => row.GachaType == GachaType.Artifact);
        while (model.TotalExp < first.RequireExp) Draws.ArtifactGacha(model, 0, true);

        Assert.Equal(2, model.Level);
        Assert.Equal(model.TotalExp - first.RequireExp, model.Exp);
        var held = Held();
        Assert.Equal(first.RewardItemGlobalIndex, Draws.ReceiveLevelReward(model)?.ItemGlobalIndex);
        Assert.Equal(held + 1, Held());
        Assert.Null(Draws.ReceiveLevelReward(model));

        double Held() => _game.Get<ArtifactViewModel>().Artifacts.Values.Single(relic => relic.GlobalIndex == first.RewardItemGlobalIndex).Amount;
    }

    [Fact]
    public void A_held_ticket_is_spent_before_currency()
    {
        var model = Draws.GetGachaInfo(GachaType.Artifact);
        var purse = _game.Get<ItemViewModel>();
        purse.VariateCurrency(CurrencyType.EnergyOfLife, 1e6);
        // Without a ticket each button stands for the option of its own number, however much
        // currency is held.
        Assert.Equal([0, 1, 2], Enumerable.Range(0, 3).Select(button => Draws.GetOption(model, button)));
        purse.VariateCurrency(CurrencyType.ArtifactGacha10Ticket, 1);

        // With the ticket held, button 1 leads to another option, so the index has to be asked for
        // before drawing; once the ticket is spent it is 1 again.
        var option = Draws.GetOption(model, 1);
        Assert.Equal(10, Draws.ArtifactGacha(model, option, false).Count);

        Assert.Equal((0, 1e6), (purse.GetCurrencyAmount(CurrencyType.ArtifactGacha10Ticket), purse.GetCurrencyAmount(CurrencyType.EnergyOfLife)));
        Assert.Equal(1, Draws.GetOption(model, 1));
    }

    /// <summary>Ten thousand jewels: what the popup promises is what the bottles hold.</summary>
    [Fact]
    public void Jewels_come_with_the_odds_that_are_shown()
    {
        Util.Rng = new Random(7);
        var model = Draws.GetGachaInfo(GachaType.ConstellationJewelry);
        // Counts are doubles so that the shares below aren't cut by whole-number division; grade 1
        // is kept at index 0.
        var (grades, all) = (new double[5], 0.0);
        while (all < 10000)
            foreach (var result in Draws.ConstellationJewelryGacha(model, 2, true))
            {
                grades[ConstellationJewelry.Manager.Single(row => row.GlobalIndex == result.ItemGlobalIndex).Grade - 1]++;
                all++;
            }

        // Chances are given in ten-thousandths, so all grades together must make 10000.
        var shown = _game.Get<ConstellationViewModel>().GetConstellationJewelryProbInfo();
        Assert.Equal(10000, shown.Sum());
        for (var grade = 0; grade < 5; grade++)
        {
            // For a chance of 0.1 and 10000 jewels one deviation is 0.003, so shares from 0.088 to
            // 0.112 pass. The fixed seed makes the outcome the same in each run.
            var chance = shown[grade] / 10000.0;
            // Four deviations to either side.
            Assert.InRange(grades[grade] / all, chance - 4 * Math.Sqrt(chance * (1 - chance) / all), chance + 4 * Math.Sqrt(chance * (1 - chance) / all));
        }
        Assert.Equal(all, _game.Get<ConstellationViewModel>().AllOfJewelryModel().Sum(jewel => jewel.Amount));
    }
}
