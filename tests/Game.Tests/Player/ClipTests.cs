/*
 * Plays rewarded clips through the static MediationHelper.Ads and checks who is paid, when, and
 * what the lobby shows meanwhile. The tests that play a clip choose a provider, ask for the clip
 * through a popup or AdsManager, and run the loop so that popups and callbacks can settle. They
 * put NoAds back afterwards, since the provider is shared beyond the test.
 */
using Quellor.Game.App;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Foundation;
using Quellor.Game.Lobby.Away;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Tests.Services.Analytics;
using Quellor.Simulation;
using Quellor.Wire;

namespace Quellor.Game.Tests.Player;

/// <summary>Clips and what they earn, and what takes their place.</summary>
public sealed class ClipTests : IDisposable
{
    readonly LobbyWithPopups _lobby = new();

    public void Dispose() => _lobby.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_the_clip_costs_half_unless_the_card_for_life_is_held(bool hasCard)
    {
        MediationHelper.Ads = new Clips(true);
        _lobby.Visit.Get<ProgressViewModel>().GotoNormalModeSpecificStage(1, 4, 1);
        _lobby.Visit.Get<OfflineRewardViewModel>().StackLogOffReward(3600);
        // Read before the popup pays it out; a new game holds no gold, so the purse can be
        // compared with this amount directly.
        var earned = _lobby.Visit.Get<OfflineRewardViewModel>().OfflineRewardData.GoldRewardAmount;
        NavigationHelper.PushPopup(Popup.OfflineRewardPopup);
        _lobby.Visit.Loop.Run(1);
        // The card comes while the popup is already open, so the answer has to go by what is held
        // at the click.
        if (hasCard) _lobby.Visit.Get<SavingPotAndVIPController>().Take(new Vipinfo { ForeverCard = true });
        _lobby.Visit.Loop.ClickOn(LobbyWithPopups.Answers(Popup.OfflineRewardPopup)[^1]);
        _lobby.Visit.Loop.Run(1);
        // Without the card, leaving opens a question that must be confirmed before the single
        // amount is paid; with it the double amount comes at once.
        if (!hasCard)
        {
            _lobby.Visit.Loop.ClickOn(LobbyWithPopups.Answers(Popup.AskConfirmPopup)[0]);
            _lobby.Visit.Loop.Run(1);
        }
        MediationHelper.Ads = new NoAds();

        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
        Assert.Equal(earned * (hasCard ? 2 : 1), _lobby.Visit.Get<ItemViewModel>().GetCurrencyAmount(CurrencyType.Gold), 6);
    }

    [Theory]
    [InlineData(AdsType.rv_reward_gacha_reel, false)]
    [InlineData(AdsType.rv_reward_gacha_lure, true)]
    public void A_clip_that_fails_earns_nothing_and_can_be_tried_again(AdsType ad, bool works)
    {
        var events = new Events();
        TapDBHelper.Init(events);
        MediationHelper.Ads = new Clips(works);
        var (ads, earned) = (_lobby.Visit.Get<AdsManager>(), 0);
        ads.Show(ad, 60, () => earned++);
        _lobby.Visit.Loop.Run(0.2);
        MediationHelper.Ads = new NoAds();

        Assert.Equal(works, earned == 1);
        // The wait starts with the reward, so a failed clip leaves none, while #watch_ad is logged
        // either way.
        Assert.Equal(works, ads.GetRemainCoolTime(ad) > 0);
        Assert.Equal(["#watch_ad"], events.Names);
    }

    [Fact]
    public void The_gull_is_seen_once_a_visit_and_always_pays_once()
    {
        (MediationHelper.Ads, Worker.WorksAtOnce) = (new GullsGift(), true);
        var (ads, paid) = (_lobby.Visit.Get<AdsManager>(), new List<AdsType>());

        Ask(AdsType.rv_reward_buff_atkX2);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
        // The second clip brings up the gull's popup, and its reward is held back while that is
        // open.
        Ask(AdsType.rv_reward_shop_freeVC_1000);
        Assert.Equal(nameof(Popup.GiftFilmPopup), _lobby.TopView);
        Assert.Equal([AdsType.rv_reward_buff_atkX2], paid);

        _lobby.Visit.Loop.ClickOn(NavigationHelper.GetViewController<PopupController>(Popup.GiftFilmPopup)!.CloseButton!);
        _lobby.Visit.Loop.Run(1);
        // With the film seen once, this clip pays without opening the popup again.
        Ask(AdsType.rv_reward_shop_freeVC_2000);
        (MediationHelper.Ads, Worker.WorksAtOnce) = (new NoAds(), false);

        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
        Assert.Equal([AdsType.rv_reward_buff_atkX2, AdsType.rv_reward_shop_freeVC_1000, AdsType.rv_reward_shop_freeVC_2000], paid);

        void Ask(AdsType ad)
        {
            ads.Show(ad, 0, () => paid.Add(ad));
            _lobby.Visit.Loop.Run(1);
        }
    }

    [Fact]
    public void Each_kind_of_clip_has_a_name()
    {
        // There is nothing to assert: the test fails if Log throws for one of the kinds.
        foreach (var ad in Enum.GetValues<AdsType>()) AnalyticsHelper.Log(ad);
    }

    sealed class Clips(bool works) : AdvertisementMediationBehaviour
    {
        protected override void OnInitialize() => IsReady = true;

        protected override void OnLoad(PlacementDesc placement) => OnRewardedVideoLoadedEvent(placement.Id);

        protected override void ShowRewardedAd(string placementId)
        {
            // The reward is reported before the closing; a clip that fails reports the closing
            // alone.
            if (works) OnRewardedVideoReceivedRewardEvent(placementId);
            OnRewardedVideoClosedEvent(placementId);
        }
    }
}
