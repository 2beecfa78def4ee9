using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Shop.Offers;
using Quellor.Game.Start;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;
using Quellor.Wire;

namespace Quellor.Game.Tests.Ui;

/// <summary>Popups that offer something, or bring news, in a visit with its real view models.</summary>
public sealed class OfferPopupTests : IDisposable
{
    readonly Visit _visit = new();
    readonly SingleNavigation _navigation;

    public OfferPopupTests()
    {
        GameStart.RegisterViews();
        // Preferences outlive a visit, and other tests write them too.
        (ConfigHelper.ContentOpened, ConfigHelper.PopupedUnlockHardMap) = (false, true);
        _navigation = Screens.Add(_visit.Loop, name =>
            name is nameof(Popup.ConfirmPopup) or nameof(Popup.ContentOpenPopup) or nameof(Popup.OfflineRewardPopup) or nameof(Popup.AskConfirmPopup) or nameof(Popup.GiftFilmPopup)
                ? Screens.Make(name, _visit.Scene) : new Blank());
        _visit.Loop.Step(0);
        _navigation.PushAsync<ViewController>(new Configuration.Builder().SetName(nameof(Page.LobbyPage)).Build()).Forget();
        _visit.Loop.Run(1);
    }

    public void Dispose() => _visit.Dispose();

    [Fact]
    public async Task An_impatient_player_sells_once()
    {
        var relic = _visit.Get<ArtifactViewModel>().Artifacts.Values.First();
        _visit.Get<GetItemUseCase>().Execute(new ItemBase(relic.GlobalIndex, 10));
        var answer = Ask(ConfirmType.SellItem, new SellableItemModel(new InventoryItemModel(relic), 7));
        var sell = Answers()[^1];
        _visit.Loop.ClickOn(sell);
        _visit.Loop.ClickOn(sell);
        _visit.Loop.Run(1);

        Assert.Equal(DialogResult.Ok, (await answer).Result);
        Assert.Equal(3, relic.Amount);
        Assert.Equal(7.0 * relic.ArtifactTableData.SellPrice, _visit.Get<ItemViewModel>().GetCurrencyAmount(relic.ArtifactTableData.SellCurrencyType));
    }

    [Theory]
    [InlineData("115_package_starter", false)]
    [InlineData("chapter_01", true)]
    public void Turning_a_package_down_leads_to_the_wild_sea_that_waited(string product, bool follows)
    {
        _visit.Get<ProgressViewModel>().GotoNormalModeSpecificStage(2, 1, 1);
        Ask(ConfirmType.NoticeInAppPackage, Quellor.Game.MasterData.Shop.Manager.GetItemByProductId(product));
        NavigationHelper.BackKey();
        _visit.Loop.Run(1);
        Assert.Equal(follows ? nameof(Popup.MapOpenPopup_Hard) : nameof(Page.LobbyPage), _navigation.GetTopViewName());
    }

    [Fact]
    public void News_of_open_contents_wait_for_the_lobby_and_come_together()
    {
        var news = new ContentOpenNews();
        _visit.Scene.Inject(news);
        _visit.Loop.Stage.Add(news);
        _visit.Loop.Step(0);
        NavigationHelper.PushPopup(Popup.MessagePopup);
        _visit.Loop.Run(1);
        foreach (var content in new[] { ContentType.License, ContentType.ProskillUpgrade, ContentType.SecretSeaFishingContest }) _visit.Contents.OpenContentFromTutorial(content);
        _visit.Loop.Run(1);
        Assert.Equal(nameof(Popup.MessagePopup), _navigation.GetTopViewName());

        NavigationHelper.BackKey();
        _visit.Loop.Run(1);
        Assert.Equal(nameof(Popup.ContentOpenPopup), _navigation.GetTopViewName());
        // The contest has a picture of its own.
        Assert.Equal(2, NavigationHelper.GetViewController<ContentOpenPopupController>(Popup.ContentOpenPopup)!.CardCount);

        // Nobody sells anything right after news.
        NavigationHelper.GetViewController<ContentOpenPopupController>(Popup.ContentOpenPopup)!.OnClickClose();
        _visit.Loop.Run(1);
        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());
    }

    [Fact]
    public void Of_many_news_three_are_told_by_name()
    {
        ContentType[] opened = [ContentType.Artifact, ContentType.SecretSea, ContentType.Shop, ContentType.SeasonPass, ContentType.Aquarium, ContentType.License];
        NavigationHelper.PushPopup(Popup.ContentOpenPopup, NavigationHelper.SpawnParam(ContentOpenPopupController.ContentsParamKey, opened));
        _visit.Loop.Run(1);
        Assert.Equal(3, NavigationHelper.GetViewController<ContentOpenPopupController>(Popup.ContentOpenPopup)!.CardCount);
    }

    [Fact]
    public void Packages_are_offered_in_calm_moments_far_apart_and_once()
    {
        var desk = new OfferDesk();
        _visit.Scene.Inject(desk);
        _visit.Loop.Stage.Add(desk);
        _visit.Contents.SetOpenState(ContentType.Shop, true);
        Play(Interruptions.Rest - 100);
        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());

        // Somebody reads a message; it isn't followed by an offer at once.
        NavigationHelper.PushPopup(Popup.MessagePopup);
        Play(200);
        Assert.Equal(nameof(Popup.MessagePopup), _navigation.GetTopViewName());
        NavigationHelper.BackKey();
        _visit.Loop.Run(5);
        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());
        _visit.Loop.Run(30);
        Assert.Equal(nameof(Popup.ConfirmPopup), _navigation.GetTopViewName());

        NavigationHelper.BackKey();
        Play(Interruptions.Rest - 100);
        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());
        Assert.Null(desk.FindOffer());

        // The next sea has a package of its own.
        _visit.Get<ProgressViewModel>().GotoNormalModeSpecificStage(2, 1, 1);
        Assert.Equal("chapter_01", desk.FindOffer()?.TableData.ProductId);
        Play(200);
        Assert.Equal(nameof(Popup.ConfirmPopup), _navigation.GetTopViewName());

        void Play(double seconds)
        {
            _visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, seconds);
            _visit.Loop.Run(30);
        }
    }

    [Fact]
    public void The_first_wild_sea_is_told_of_in_a_calm_moment()
    {
        var desk = new OfferDesk();
        _visit.Scene.Inject(desk);
        _visit.Loop.Stage.Add(desk);
        _visit.Contents.SetOpenState(ContentType.Shop, true);
        var progress = _visit.Get<ProgressViewModel>();
        progress.GotoNormalModeSpecificStage(1, int.MaxValue, progress.WaveCount);
        while (progress.HighestMap == 1) progress.NextWave();
        NavigationHelper.BackKey();
        _visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, Interruptions.Rest);
        _visit.Loop.Run(30);
        Assert.Equal(nameof(Popup.MapOpenPopup_Hard), _navigation.GetTopViewName());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_the_clip_costs_half_unless_the_card_for_life_is_held(bool hasCard)
    {
        MediationHelper.Ads = new Clips(true);
        _visit.Get<ProgressViewModel>().GotoNormalModeSpecificStage(1, 4, 1);
        _visit.Get<OfflineRewardViewModel>().StackLogOffReward(3600);
        var earned = _visit.Get<OfflineRewardViewModel>().OfflineRewardData.GoldRewardAmount;
        NavigationHelper.PushPopup(Popup.OfflineRewardPopup);
        _visit.Loop.Run(1);
        if (hasCard) _visit.Get<SavingPotAndVIPController>().Take(new Vipinfo { ForeverCard = true });
        _visit.Loop.ClickOn(Answers(Popup.OfflineRewardPopup)[^1]);
        _visit.Loop.Run(1);
        if (!hasCard)
        {
            _visit.Loop.ClickOn(Answers(Popup.AskConfirmPopup)[0]);
            _visit.Loop.Run(1);
        }
        MediationHelper.Ads = new NoAds();

        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());
        Assert.Equal(earned * (hasCard ? 2 : 1), _visit.Get<ItemViewModel>().GetCurrencyAmount(CurrencyType.Gold), 6);
    }

    [Fact]
    public async Task Enter_gives_the_main_answer_and_both_ends_of_a_popup_are_recorded()
    {
        var events = new Events();
        AnalyticsHelper.SetupService();
        TapDBHelper.Init(events);
        var answer = Ask(ConfirmType.Notice, new NoticeParameter("Title", "Text", true));
        _visit.Loop.Keys.Press(Key.Enter);
        _visit.Loop.Run(1);

        Assert.Equal(DialogResult.Ok, (await answer).Result);
        Assert.Equal(["#open_window", "#close_window"], events.Names.Distinct());
    }

    [Theory]
    [InlineData(AdsType.rv_reward_gacha_reel, false)]
    [InlineData(AdsType.rv_reward_gacha_lure, true)]
    public void A_clip_that_fails_earns_nothing_and_can_be_tried_again(AdsType ad, bool works)
    {
        var events = new Events();
        TapDBHelper.Init(events);
        MediationHelper.Ads = new Clips(works);
        var (ads, earned) = (_visit.Get<AdsManager>(), 0);
        ads.Show(ad, 60, () => earned++);
        _visit.Loop.Run(0.2);
        MediationHelper.Ads = new NoAds();

        Assert.Equal(works, earned == 1);
        Assert.Equal(works, ads.GetRemainCoolTime(ad) > 0);
        Assert.Equal(["#watch_ad"], events.Names);
    }

    [Fact]
    public void The_gull_is_seen_once_a_visit_and_always_pays_once()
    {
        (MediationHelper.Ads, Worker.WorksAtOnce) = (new GullsGift(), true);
        var (ads, paid) = (_visit.Get<AdsManager>(), new List<AdsType>());

        Ask(AdsType.rv_reward_buff_atkX2);
        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());
        Ask(AdsType.rv_reward_shop_freeVC_1000);
        Assert.Equal(nameof(Popup.GiftFilmPopup), _navigation.GetTopViewName());
        Assert.Equal([AdsType.rv_reward_buff_atkX2], paid);

        _visit.Loop.ClickOn(NavigationHelper.GetViewController<PopupController>(Popup.GiftFilmPopup)!.CloseButton!);
        _visit.Loop.Run(1);
        Ask(AdsType.rv_reward_shop_freeVC_2000);
        (MediationHelper.Ads, Worker.WorksAtOnce) = (new NoAds(), false);

        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());
        Assert.Equal([AdsType.rv_reward_buff_atkX2, AdsType.rv_reward_shop_freeVC_1000, AdsType.rv_reward_shop_freeVC_2000], paid);

        void Ask(AdsType ad)
        {
            ads.Show(ad, 0, () => paid.Add(ad));
            _visit.Loop.Run(1);
        }
    }

    [Fact]
    public async Task Each_purchase_is_recorded_as_an_order_and_each_kind_of_clip_has_a_name()
    {
        var events = new Events();
        TapDBHelper.Init(events);
        var shop = _visit.Get<ShopViewModel>();
        await shop.PurchaseAsync(shop.Products.First(product => product.TableData.PurchaseType == PurchaseType.Currency));
        Assert.Equal(["#order_init"], events.Names);
        foreach (var ad in Enum.GetValues<AdsType>()) AnalyticsHelper.Log(ad);
    }

    Task<PopupResponse> Ask(ConfirmType type, object param)
    {
        var answer = NavigationHelper.WaitForPopPushPopupAsync(Popup.ConfirmPopup, NavigationHelper.SpawnParam(ConfirmPopupController.ConfirmPopupParamKey, new ConfirmPopupParameter(type, param)));
        _visit.Loop.Run(1);
        return answer;
    }

    List<PaperButton> Answers(Popup popup = Popup.ConfirmPopup)
    {
        var buttons = new List<PaperButton>();
        Collect(NavigationHelper.GetViewController<PopupController>(popup)!);
        return buttons;

        void Collect(Engine.Objects.SceneObject at)
        {
            if (at is PaperButton { Active: true } button and not CloseButton) buttons.Add(button);
            foreach (var child in at.Children) Collect(child);
        }
    }

    sealed class Blank : PopupController;

    sealed class Clips(bool works) : AdvertisementMediationBehaviour
    {
        protected override void OnInitialize() => IsReady = true;

        protected override void OnLoad(PlacementDesc placement) => OnRewardedVideoLoadedEvent(placement.Id);

        protected override void ShowRewardedAd(string placementId)
        {
            if (works) OnRewardedVideoReceivedRewardEvent(placementId);
            OnRewardedVideoClosedEvent(placementId);
        }
    }

    sealed class Events : IEventSink
    {
        public List<string> Names { get; } = [];

        public void SetUser(string userId, string name) { }

        public void Track(GameEvent gameEvent) => Names.Add(gameEvent.EventName);
    }
}
