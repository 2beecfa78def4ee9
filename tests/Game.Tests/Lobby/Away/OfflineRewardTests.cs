/*
 * Checks how seconds of absence become a reward, and that a reward is neither lost nor paid twice.
 * StackLogOffReward adds an absence to what is waiting, and GetOffLineRewardUseCase pays it out
 * and empties it. The tests sail to stage 4 first, because without progress there is nothing to
 * earn.
 */
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Lobby.Away;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Tests.Lobby.Away;

public sealed class OfflineRewardTests : IDisposable
{
    const int Hour = 3600;

    readonly Visit _visit = new();

    OfflineRewardViewModel Offline => _visit.Get<OfflineRewardViewModel>();

    public void Dispose() => _visit.Dispose();

    /// <summary>
    /// 299 seconds are four whole minutes and pay nothing, 359 are cut down to five, and 20 hours
    /// are 1200 minutes, cut to 720.
    /// </summary>
    [Theory]
    [InlineData(299, 0)]
    [InlineData(300, 5)]
    [InlineData(359, 5)]
    [InlineData(20 * Hour, 720)]
    public void Whole_minutes_are_paid_from_five_up_to_half_a_day(int seconds, int minutes)
    {
        SailTo(4);
        Offline.StackLogOffReward(seconds);
        // At this stage a paid minute brings ten, so 720 minutes give 7200.
        Assert.Equal(10 * minutes, Offline.OfflineRewardData.EnergyOfLifeRewardAmount);
        Assert.Equal(minutes > 0, Offline.OfflineRewardData.ExistLogOffReward);
    }

    [Fact]
    public void A_newcomer_gets_nothing()
    {
        Offline.StackLogOffReward(8 * Hour);
        Assert.False(Offline.OfflineRewardData.ExistLogOffReward);
    }

    [Fact]
    public void What_was_not_collected_waits_through_a_restart_and_is_paid_once()
    {
        SailTo(4);
        Offline.StackLogOffReward(8 * Hour);
        _visit.ComeBack();
        Offline.StackLogOffReward(6 * Hour);
        var waiting = Offline.OfflineRewardData;
        // Eight and six hours make fourteen, but the half-day limit holds for the sum too.
        Assert.Equal(12 * Hour, waiting.CalcedSeconds);

        // The second press finds an empty reward, so the gold stays at twice the waiting amount.
        for (var press = 0; press < 2; press++) _visit.Get<GetOffLineRewardUseCase>().Execute(2);
        Assert.Equal(waiting.GoldRewardAmount * 2, _visit.Get<ItemViewModel>().GetCurrencyAmount(CurrencyType.Gold), 6);
        Assert.Equal(0, Offline.OfflineRewardData.CalcedSeconds);
    }

    [Fact]
    public void A_crash_before_the_pay_is_saved_leaves_the_reward_to_be_collected()
    {
        SailTo(4);
        Offline.StackLogOffReward(8 * Hour);
        _visit.ComeBack();
        var waiting = Offline.OfflineRewardData;
        _visit.Get<GetOffLineRewardUseCase>().Execute(1);
        _visit.Crash();
        Assert.Equal(0, _visit.Get<ItemViewModel>().GetCurrencyAmount(CurrencyType.Gold));
        // Pay and emptied reward are lost together; if just one of them survived, the player would
        // be paid twice or not at all.
        Assert.Equal(waiting, Offline.OfflineRewardData);
    }

    void SailTo(int stage) => _visit.Get<ProgressViewModel>().GotoNormalModeSpecificStage(1, stage, 1);
}
