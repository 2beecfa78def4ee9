/*
 * Runs a lobby visit through LobbyWithPopups and checks which popup or page is on top after given
 * stretches of game time. Some tests ask a confirm popup directly; others inject a ContentOpenNews
 * or an OfferDesk into the scene, add it to the stage and let the loop decide when it speaks. Time
 * passes only through Loop.Run and Loop.Step, while longer play is feigned by raising the
 * PlaySeconds count. What is seen is read from TopView, or counted in the news popup by
 * CountNamed.
 */
using Quellor.Engine.Input;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Offers;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Tests.Services.Analytics;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Ui;

/// <summary>Popups that offer something, or bring news, in a visit with its real view models.</summary>
public sealed class OfferPopupTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test and disposes it afterwards, so
    /// progress, counts and open popups do not pass from one test to the next through this visit.
    /// </summary>
    readonly LobbyWithPopups _lobby = new();

    public void Dispose() => _lobby.Dispose();

    /// <summary>
    /// Ten pieces are given and seven are on sale, so one sale leaves 10 - 7 = 3 and pays seven
    /// times the price. Both clicks are made before the answer is awaited; if the second were taken
    /// as another sale, the amount or the currency would differ.
    /// </summary>
    [Fact]
    public async Task An_impatient_player_sells_once()
    {
        var relic = _lobby.Visit.Get<ArtifactViewModel>().Artifacts.Values.First();
        _lobby.Visit.Get<GetItemUseCase>().Execute(new ItemBase(relic.GlobalIndex, 10));
        var answer = _lobby.Ask(ConfirmType.SellItem, new SellableItemModel(new InventoryItemModel(relic), 7));
        // The last of the popup's answers is the one that sells, as the Ok result below confirms.
        var sell = LobbyWithPopups.Answers()[^1];
        _lobby.Visit.Loop.ClickOn(sell);
        _lobby.Visit.Loop.ClickOn(sell);
        _lobby.Visit.Loop.Run(1);

        Assert.Equal(DialogResult.Ok, (await answer).Result);
        Assert.Equal(3, relic.Amount);
        Assert.Equal(7.0 * relic.ArtifactTableData.SellPrice, _lobby.Visit.Get<ItemViewModel>().GetCurrencyAmount(relic.ArtifactTableData.SellCurrencyType));
    }

    /// <summary>
    /// Both cases stand at the same place in the progress, so only the product decides. Turning
    /// down chapter_01 brings up the map popup, while turning down the starter package leaves the
    /// lobby on top.
    /// </summary>
    [Theory]
    [InlineData("115_package_starter", false)]
    [InlineData("chapter_01", true)]
    public void Turning_a_package_down_leads_to_the_wild_sea_that_waited(string product, bool follows)
    {
        // Map 2 has to be reached before the package is asked about; otherwise there would be no
        // news of a wild sea to wait behind the popup.
        _lobby.Visit.Get<ProgressViewModel>().GotoNormalModeSpecificStage(2, 1, 1);
        _lobby.Ask(ConfirmType.NoticeInAppPackage, Quellor.Game.MasterData.Shop.Manager.GetItemByProductId(product));
        NavigationHelper.BackKey();
        _lobby.Visit.Loop.Run(1);
        Assert.Equal(follows ? nameof(Popup.MapOpenPopup_Hard) : nameof(Page.LobbyPage), _lobby.TopView);
    }

    /// <summary>
    /// Three contents open while a message covers the lobby, and a second later the message is
    /// still on top. Once it is closed, a single popup brings the news. Its row holds two entries
    /// for the three contents, because the contest is not shown in the row.
    /// </summary>
    [Fact]
    public void News_of_open_contents_wait_for_the_lobby_and_come_together()
    {
        var news = new ContentOpenNews();
        _lobby.Visit.Scene.Inject(news);
        _lobby.Visit.Loop.Stage.Add(news);
        _lobby.Visit.Loop.Step(0);
        NavigationHelper.PushPopup(Popup.MessagePopup);
        _lobby.Visit.Loop.Run(1);
        foreach (var content in new[] { ContentType.License, ContentType.ProskillUpgrade, ContentType.SecretSeaFishingContest }) _lobby.Visit.Contents.OpenContentFromTutorial(content);
        _lobby.Visit.Loop.Run(1);
        Assert.Equal(nameof(Popup.MessagePopup), _lobby.TopView);

        NavigationHelper.BackKey();
        _lobby.Visit.Loop.Run(1);
        Assert.Equal(nameof(Popup.ContentOpenPopup), _lobby.TopView);
        // The contest has a picture of its own.
        Assert.Equal(2, CountNamed());

        // Nobody sells anything right after news.
        NavigationHelper.GetViewController<ContentOpenPopupController>(Popup.ContentOpenPopup)!.OnClickClose();
        _lobby.Visit.Loop.Run(1);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
    }

    /// <summary>
    /// A place taken for a boss holds the news back, here for ten seconds. After Leave there is
    /// still a pause: nothing has come after five seconds, but the popup is there after seven.
    /// </summary>
    [Fact]
    public void News_of_open_contents_wait_until_a_great_fish_is_landed_and_admired()
    {
        var news = new ContentOpenNews();
        _lobby.Visit.Scene.Inject(news);
        _lobby.Visit.Loop.Stage.Add(news);
        _lobby.Visit.Loop.Step(0);
        var place = _lobby.Visit.Get<NewsPlace>();
        // The place is taken before the content opens; the other way round, the news could come up
        // before the boss has its claim.
        place.TakeForBoss();
        _lobby.Visit.Contents.OpenContentFromTutorial(ContentType.License);
        _lobby.Visit.Loop.Run(10);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);

        place.Leave();
        _lobby.Visit.Loop.Run(5);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
        _lobby.Visit.Loop.Run(2);
        Assert.Equal(nameof(Popup.ContentOpenPopup), _lobby.TopView);
    }

    /// <summary>
    /// Six contents open, but Ranking has been visited already, so five are news. Three fill the
    /// popup and the other two follow as toast notes, during which the lobby has to stay on top.
    /// </summary>
    [Fact]
    public void Of_many_news_three_are_told_together_and_the_others_follow_without_stopping_anybody()
    {
        var news = new ContentOpenNews();
        _lobby.Visit.Scene.Inject(news);
        _lobby.Visit.Loop.Stage.Add(news);
        _lobby.Visit.Loop.Step(0);
        // One of them was found before there were any news.
        _lobby.Visit.Counts.AddBehaviourValue(TrackingType.OpenUi, $"{(int)ContentType.Ranking}", 1);
        foreach (var content in new[] { ContentType.Artifact, ContentType.SecretSea, ContentType.Shop, ContentType.Ranking, ContentType.Aquarium, ContentType.License })
            _lobby.Visit.Contents.OpenContentFromTutorial(content);
        _lobby.Visit.Loop.Run(1);
        Assert.Equal(3, CountNamed());
        NavigationHelper.BackKey();

        var told = new List<string>();
        // Looks once a second for a hundred seconds. A note that stays for several looks is listed
        // once, by its text, so the list keeps the order in which the notes first appeared.
        for (var i = 0; i < 100; i++)
        {
            _lobby.Visit.Loop.Run(1);
            Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
            if (ToastMessagePopupController.Instance!.GetInChildren<ToastNote>() is { } note && !told.Contains(note.Text)) told.Add(note.Text);
        }
        Assert.Equal(2, told.Count);
        // What can be bought comes last.
        Assert.Contains(LobbyDoors.NameOf(ContentType.Shop), told[1]);
        // Notes use up the news just as the popup does, so nothing may be left over at the end.
        Assert.False(_lobby.Visit.Contents.HasNews.Value);
    }

    /// <summary>
    /// Follows the rest between two offers: 100 short of Interruptions.Rest nothing comes, and 200
    /// more pass the mark. An open message still holds the offer back, and after it is closed the
    /// lobby stays quiet for at least five seconds. The rest begins anew once an offer was made.
    /// </summary>
    [Fact]
    public void Packages_are_offered_in_calm_moments_far_apart_and_once()
    {
        var desk = new OfferDesk();
        _lobby.Visit.Scene.Inject(desk);
        _lobby.Visit.Loop.Stage.Add(desk);
        _lobby.Visit.Contents.SetOpenState(ContentType.Shop, true);
        Play(Interruptions.Rest - 100);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);

        // Somebody reads a message; it isn't followed by an offer at once.
        NavigationHelper.PushPopup(Popup.MessagePopup);
        Play(200);
        Assert.Equal(nameof(Popup.MessagePopup), _lobby.TopView);
        NavigationHelper.BackKey();
        _lobby.Visit.Loop.Run(5);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
        _lobby.Visit.Loop.Run(30);
        Assert.Equal(nameof(Popup.ConfirmPopup), _lobby.TopView);

        NavigationHelper.BackKey();
        Play(Interruptions.Rest - 100);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
        // Null means that nothing is left to offer: the package just turned down is not proposed a
        // second time.
        Assert.Null(desk.FindOffer());

        // The next sea has a package of its own.
        _lobby.Visit.Get<ProgressViewModel>().GotoNormalModeSpecificStage(2, 1, 1);
        // The desk already knows its next offer here, yet the popup has to wait until the rest has
        // passed: Rest - 100 was played since the last one, and the next 200 complete it.
        Assert.Equal("chapter_01", desk.FindOffer()?.TableData.ProductId);
        Play(200);
        Assert.Equal(nameof(Popup.ConfirmPopup), _lobby.TopView);

        // Raises the play count in one leap and then runs only thirty seconds, which gives the
        // desk time to notice without playing through the whole rest.
        void Play(double seconds)
        {
            _lobby.Visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, seconds);
            _lobby.Visit.Loop.Run(30);
        }
    }

    /// <summary>
    /// With no play time counted, the feast stays untold for ten seconds. After a full Rest it
    /// appears within four, and once closed it does not return in the next fifteen.
    /// </summary>
    [Fact]
    public void Feasts_greet_the_player_once_a_day_but_no_newcomer()
    {
        var desk = new OfferDesk();
        _lobby.Visit.Scene.Inject(desk);
        _lobby.Visit.Loop.Stage.Add(desk);
        _lobby.Visit.Contents.SetOpenState(ContentType.Shop, true);
        var notices = _lobby.Visit.Get<ActivityNoticeController>();
        notices.Refresh(RefreshDurationType.Daily);
        notices.DataList.Add(new("feast", ""));
        _lobby.Visit.Loop.Run(10);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);

        _lobby.Visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, Interruptions.Rest);
        _lobby.Visit.Loop.Run(4);
        Assert.Equal(nameof(Popup.ActivityNoticePopup), _lobby.TopView);
        NavigationHelper.BackKey();
        _lobby.Visit.Loop.Run(15);
        Assert.Equal(nameof(Page.LobbyPage), _lobby.TopView);
    }

    [Fact]
    public void The_first_wild_sea_is_told_of_in_a_calm_moment()
    {
        var desk = new OfferDesk();
        _lobby.Visit.Scene.Inject(desk);
        _lobby.Visit.Loop.Stage.Add(desk);
        _lobby.Visit.Contents.SetOpenState(ContentType.Shop, true);
        var progress = _lobby.Visit.Get<ProgressViewModel>();
        // Starts from the last wave of a stage number far beyond the map, then goes on wave by
        // wave until map 2 is reached. The crossing itself has to happen through NextWave, and the
        // loop ends only when HighestMap changes.
        progress.GotoNormalModeSpecificStage(1, int.MaxValue, progress.WaveCount);
        while (progress.HighestMap == 1) progress.NextWave();
        NavigationHelper.BackKey();
        _lobby.Visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, Interruptions.Rest);
        _lobby.Visit.Loop.Run(30);
        Assert.Equal(nameof(Popup.MapOpenPopup_Hard), _lobby.TopView);
    }

    /// <summary>
    /// Distinct lets an event name repeat, but a third name, or a close before the first open,
    /// would fail.
    /// </summary>
    [Fact]
    public async Task Enter_gives_the_main_answer_and_both_ends_of_a_popup_are_recorded()
    {
        var events = new Events();
        AnalyticsHelper.SetupService();
        TapDBHelper.Init(events);
        var answer = _lobby.Ask(ConfirmType.Notice, new NoticeParameter("Title", "Text", true));
        _lobby.Visit.Loop.Keys.Press(Key.Enter);
        _lobby.Visit.Loop.Run(1);

        Assert.Equal(DialogResult.Ok, (await answer).Result);
        Assert.Equal(["#open_window", "#close_window"], events.Names.Distinct());
    }

    /// <summary>
    /// Names are compared without Distinct, so one purchase may leave exactly one record.
    /// </summary>
    [Fact]
    public async Task Each_purchase_is_recorded_as_an_order()
    {
        var events = new Events();
        TapDBHelper.Init(events);
        var shop = _lobby.Visit.Get<ShopViewModel>();
        await shop.PurchaseAsync(shop.Products.First(product => product.TableData.PurchaseType == PurchaseType.Currency));
        Assert.Equal(["#order_init"], events.Names);
    }

    /// <summary>
    /// Counts the entries in the row of the news popup. The popup must exist and contain a row, or
    /// the call throws instead of returning zero.
    /// </summary>
    static int CountNamed() => NavigationHelper.GetViewController<ContentOpenPopupController>(Popup.ContentOpenPopup)!.GetInChildren<Engine.Ui.Row>()!.Children.Count;
}
