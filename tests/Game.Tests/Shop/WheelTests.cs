/*
 * Tests the wheel's draws, its coins and its free clips inside a game visit. Spin charges, draws
 * and grants in one go and returns the places drawn, so nothing is left to do when the wheel is
 * shown turning. The day's coins and clips come through TimeManager, whose daily refresh the
 * second test sets off by hand.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Shop.Wheel;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Shop;

public sealed class WheelTests : IDisposable
{
    readonly Visit _visit = new();

    RouletteViewModel Wheel => _visit.Get<RouletteViewModel>();
    double Coins => _visit.Get<ItemViewModel>().GetCurrencyAmount(CurrencyType.RouletteCoin);

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void What_was_drawn_is_in_the_save_before_the_wheel_turns()
    {
        Assert.Equal(20, Coins);
        // Twenty coins are too few for this many: nothing is drawn and nothing is taken.
        Assert.Empty(Wheel.Spin(RouletteViewModel.Many));
        Assert.Equal(20, Coins);

        var purse = _visit.Get<ItemViewModel>();
        // Makes 100 together with the 20 from the start, just the price, as the 0 further down
        // shows.
        purse.VariateCurrency(CurrencyType.RouletteCoin, 80);
        // Several fields may pay the same currency; without Distinct the dictionary would throw on
        // the second one.
        var before = Wheel.Fields.Select(field => (CurrencyType)field.RewardGlobalIndex).Distinct().ToDictionary(type => type, purse.GetCurrencyAmount);
        var drawn = Wheel.Spin(RouletteViewModel.Many);
        Assert.Equal(RouletteViewModel.Many, drawn.Length);
        // Leaves directly after the draw, so only what Spin itself has kept can be found again.
        _visit.ComeBack();

        purse = _visit.Get<ItemViewModel>();
        Assert.Equal(0, Coins);
        // Adds up the fields drawn for each currency: a field of 50 drawn twice has to bring 100.
        Assert.All(before, owned => Assert.Equal(
            owned.Value + drawn.Select(place => Wheel.Fields[place]).Where(field => field.RewardGlobalIndex == (int)owned.Key).Sum(field => field.RewardAmount), purse.GetCurrencyAmount(owned.Key)));
    }

    [Fact]
    public void A_day_brings_coins_and_clips_anew_however_many_were_missed()
    {
        var clips = _visit.Get<AdsManager>();
        const AdsType Clip = AdsType.rv_reward_roulette_freecoin;
        var earned = 0;
        // Nine tries earn four times, since a day has four clips; the rest must not call the
        // reward.
        for (var i = 0; i < 9; i++) clips.Show(Clip, coolTimeSeconds: 0, () => earned++);
        Assert.Equal((4, 0), (earned, clips.GetLeftToday(Clip)));

        _visit.Get<TimeManager>().Refresh(RefreshDurationType.Monthly);
        // The turn of a month alone brings neither coins nor clips; only the daily refresh does.
        Assert.Equal((20, 0), (Coins, clips.GetLeftToday(Clip)));
        _visit.Get<TimeManager>().Refresh(RefreshDurationType.Daily);
        Assert.Equal((40, 4), (Coins, clips.GetLeftToday(Clip)));

        clips.Show(Clip, coolTimeSeconds: 300, () => earned++);
        clips.Show(Clip, coolTimeSeconds: 300, () => earned++);
        // Four from before and one now: the second clip falls within the 300 seconds of waiting.
        Assert.Equal(5, earned);
    }
}
