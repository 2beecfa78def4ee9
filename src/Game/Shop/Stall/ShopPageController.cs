/*
 * Runs the market page: it picks a shelf, lays out its products and passes purchases on. OnPush
 * starts the music, chooses the tab and only then subscribes to shop and purse; OnPop ends the
 * subscriptions and brings the earlier music back. ShowShelf builds the grid anew for a tab or a
 * window size, while ShowChanges keeps the grid as long as the same products stand in the same
 * order. Both rely on _shown and _window, which record what the present grid was built from.
 */
using System.Numerics;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Shop.Offers;
using Quellor.Game.Shop.Purchases;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Shop.Stall;

/// <summary>The harbour market: a pelican, and shelves for all that can be bought.</summary>
public sealed class ShopPageController : BrinefoldPageController
{
    /// <summary>Taken by the pelican, and free at the edge.</summary>
    const float Stall = 408;

    /// <summary>Above and below the goods.</summary>
    const float HeadAndFoot = 272;

    const float Gap = 16, TallHeight = 660, SmallHeight = 376, HighestSmall = 560;
    /// <summary>In a window of 4:3 one row reaches as low as two.</summary>
    const float TallGrowth = 1.32f;
    const int FewProducts = 4;

    [Inject] readonly ShopViewModel _shopViewModel = null!;
    [Inject] readonly MapInfoViewModel _mapInfoViewModel = null!;
    [Inject] readonly ICurrencyManageable _purse = null!;
    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;
    [Inject(Optional = true)] readonly IContentAccess? _contents = null;
    [Inject] readonly Container _container = null!;

    static readonly StatusBarOption ForCoins = StatusBarOption.CurrenciesOnly(CurrencyType.VeskoCoin, CurrencyType.Mileage);
    /// <summary>
    /// OnPush also takes from this list the currencies whose changes refresh the cells, so one that
    /// is missing here would leave prices on the cards unrefreshed.
    /// </summary>
    static readonly StatusBarOption ForBoats = StatusBarOption.CurrenciesOnly(CurrencyType.VeskoCoin, CurrencyType.ShipMaterial, CurrencyType.ArtifactBoxMaterial, CurrencyType.Mileage);

    /// <summary>The market has two tunes, and plays them in turn.</summary>
    static bool _playsQuay;

    BrinefoldTabToggleContainer _tabs = null!;
    UiObject _shelf = null!, _empty = null!;
    Label _emptyText = null!;
    /// <summary>
    /// Null while the shelf is empty, which is why its users ask first.
    /// </summary>
    BrinefoldGridScroller? _goods;
    ShopModel[] _shown = [];
    /// <summary>
    /// The window's size when the grid was last laid out; OnUpdate compares it with the present
    /// one.
    /// </summary>
    Vector2 _window;
    Bgm _musicBefore;
    IDisposable? _subscription;

    /// <summary>
    /// A negative choice counts as the first tab. The cast holds only as long as Shelves.Signs
    /// keeps the order of ShopTab.
    /// </summary>
    public ShopTab Tab => (ShopTab)Math.Max(0, _tabs.Chosen);

    protected override StatusBarOption StatusBarOption => Tab == ShopTab.Mileage ? ForBoats : ForCoins;

    /// <summary>As if the player had pressed its sign.</summary>
    public void ChangeTab(ShopTab tab)
    {
        // Comes first because ShowShelf reads the chosen tab through Tab.
        _tabs.Chosen = (int)tab;
        ShowShelf();
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PageSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_MARKET"), Icon = MenuIcons.Shop, Ground = StillScene.Quay.View(),
            Content =
            [
                new Pelican { Anchor = Anchor.Fill, SizeDelta = new(48, 160), AnchoredPosition = new(0, 56) },
                _shelf = new UiObject("Shelf") { Anchor = Anchor.Fill, SizeDelta = new(-338, -92), AnchoredPosition = new(169, -66) },
                _empty = new Picture((canvas, area) => Panel.Sheet(canvas, area))
                {
                    Anchor = Anchor.Center, AnchoredPosition = new(174, 0), SizeDelta = new(760, 220), Bleed = Panel.ShadowRoom, Active = false,
                    Children = [_emptyText = new Label
                    {
                        Anchor = Anchor.Fill, SizeDelta = new(-80, 0),
                        Size = 32, Wraps = true, Align = Alignment.MiddleCenter,
                    }],
                },
                _tabs = new BrinefoldTabToggleContainer(TabLook.Signs, [.. Shelves.Signs.Select(sign => (LocalizeHelper.FromName(sign.Term), (Icon?)sign.Icon))])
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(0, 96), Changed = _ => ShowShelf(),
                },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Must be read before the market's own tune starts, since OnPop returns to it.
        _musicBefore = AudioHelper.LastPlayed;
        AudioHelper.Play(_playsQuay ? Bgm.BGM_STORE_QUAY : Bgm.BGM_STORE);
        _playsQuay = !_playsQuay;
        var tab = parameters?.GetValueOrDefault(TabViewController.TabIndexParamKey, 0, logWarning: false) ?? 0;
        // Without a parameter the first tab opens, and a number out of range goes to the nearest
        // end: with eight signs, 12 opens tab 7.
        ChangeTab((ShopTab)Math.Clamp(tab, 0, _tabs.Count - 1));
        // A change in the shop can alter which products are on the shelf, so it goes through
        // ShowChanges; a change in the purse touches only the cells.
        _subscription = Disposable.Combine(
            _shopViewModel.StateChangedAsObservable().Subscribe(_ => ShowChanges()),
            ForBoats.ShowCurrencyTypes.Select(_purse.GetReactiveCurrencyAmount).Merge().Subscribe(_ => _goods?.RefreshCellViews()));
        _shopViewModel.CheckOrdersAsync().Forget();
    }

    protected override void OnUpdate()
    {
        // Cell sizes are worked out from the window, so a new size needs a new grid. An empty
        // shelf has nothing to lay out and is left alone.
        if (_goods is not null && _window != GameLoop.Current.Screen.Size) ShowShelf();
    }

    protected override void OnPop()
    {
        base.OnPop();
        _subscription?.Dispose();
        AudioHelper.PlayAgain(_musicBefore);
        BundleHelper.SaveToLocal(true);
        _shopViewModel.CheckNoticeState();
    }

    protected override void OnPopComplete()
    {
        base.OnPopComplete();
        HardMapNews.TryShow(_contents, _mapInfoViewModel);
    }

    void ShowShelf()
    {
        // The currencies in the bar depend on the tab, so they are set again whenever the shelf
        // is.
        _statusBarController?.ChangeStatusBarOption(StatusBarOption);
        _shown = [.. OnShelf()];
        // The old grid goes before the early return below, so that an empty shelf doesn't keep the
        // goods of the last tab.
        _goods?.Destroy();
        _goods = null;
        _empty.Active = _shown.Length == 0;
        _emptyText.Text = LocalizeHelper.FromDescription(Tab switch
        {
            ShopTab.Chapter => "DESC_MARKET_CHESTS_LATER",
            ShopTab.HardChapter => "DESC_MARKET_WILD_CHESTS_LATER",
            _ => "DESC_MARKET_EMPTY",
        });
        ShowNotices();
        if (_shown.Length == 0) return;

        // A few stand large in one row on the quay, more of them in a grid that scrolls.
        // The shelf has no size yet when the page opens.
        _window = GameLoop.Current.Screen.Size;
        // What is left for the goods: a window of 1920 by 1080 gives 1512 by 808.
        var room = _window - new Vector2(Stall, HeadAndFoot);
        // In a high window four stand two by two.
        var isSquare = _shown.Length == FewProducts && room.Y >= 2 * HighestSmall;
        var isTall = _shown.Length <= FewProducts && !isSquare;
        // One or two products are still measured as if three shared the row, so they don't become
        // overly wide; the grid itself gets only as many columns as there are products.
        var columns = isSquare ? 2 : isTall ? Math.Max(3, _shown.Length) : FewProducts;
        var width = (room.X - Gap * (columns - 1)) / columns;
        // Rounds up, so a row that is only partly filled counts: nine products in four columns
        // make three rows.
        var rows = (_shown.Length + columns - 1) / columns;
        // In the grid the rows share the room between them, within limits. With 808 of room, two
        // rows get 824 / 2 - 16 = 396 each; three would get about 259, are held at 376 and so need
        // scrolling. The tall row has no limits and follows the window's height instead.
        var height = isTall ? TallHeight + (_window.Y - Screen.Reference.Y) * TallGrowth : Math.Clamp((room.Y + Gap) / rows - Gap, SmallHeight, HighestSmall);
        _goods = new BrinefoldGridScroller
        {
            Anchor = Anchor.Fill,
            CellViewTemplate = RecyclingScrollerResources.Add<ShopCellView>(), Columns = Math.Min(columns, _shown.Length), CellSize = new(width, height),
            Spacing = new(Gap), Padding = new(10),
        };
        // The grid is made with new, so the container has to fill it by hand, before the cells are
        // created.
        _container.Inject(_goods);
        _shelf.AddChild(_goods);
        _goods.CreateCellViews(_shown.Select((product, place) => new ShopCellModel(product, place, Buy)));
        // One after the other: painting them all takes longer than a frame.
        for (var i = 0; i < _shown.Length; i++)
        {
            // Each card starts 0.04 seconds after the one before it, so the tenth begins at 0.38.
            var cell = _goods.GetCellView(i);
            cell.Alpha = 0;
            Tweens.Fade(cell, 1, 0.2f).After(0.02f + i * 0.04f).Unscaled();
        }
    }

    IEnumerable<ShopModel> OnShelf() =>
        Shelves.On(Tab, _shopViewModel.Products, _mapInfoViewModel.GetHightestPassedMapIndex(), _mapInfoViewModel.GetHightestPassedHardMapIndex());

    void ShowChanges()
    {
        // Compares order as well as content. If both are the same the grid survives, and the cards
        // don't fade in again after a purchase that only changes a count.
        if (!OnShelf().SequenceEqual(_shown)) ShowShelf();
        else
        {
            _goods?.RefreshCellViews();
            ShowNotices();
        }
    }

    void ShowNotices() => _tabs[(int)ShopTab.Daily].HasNotice = _shopViewModel.HasGifts;

    /// <summary>
    /// Real money goes to the choice of payment; currency, ads and free goods go through BuyAsync,
    /// where only outfits may raise a question first.
    /// </summary>
    void Buy(ShopModel product)
    {
        if (product.TableData.PurchaseType == PurchaseType.InAppPurchase) PayTypeSelect.Ask(product);
        else BuyAsync(product).Forget();
    }

    async Task BuyAsync(ShopModel product)
    {
        if (await OutfitTalk.AskAsync(product, _purse)) await _shopViewModel.PurchaseAsync(product);
    }
}
