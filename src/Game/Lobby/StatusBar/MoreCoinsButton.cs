/*
 * Offers a way from the star coin counter to the shop's coin tab. The button starts hidden, and
 * Show lets it appear only when its slot holds star coins and the shop is open. A click goes
 * through OpenAsync, which asks the content access to open the shop.
 */
using Quellor.Art.Core;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Stall;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>A small "+" beside the star coins that leads to their shelf.</summary>
public sealed class MoreCoinsButton : Selectable
{
    static readonly SKPath Plus = Curve.Parse("M-7 0L7 0M0 -7L0 7");

    [Inject] readonly IContentAccess _contents = null!;

    /// <summary>
    /// Set from different sides and in either order, by the IsCoins setter and by the shop's open
    /// state; each change must be followed by Show.
    /// </summary>
    bool _isCoins, _isOpen;

    public MoreCoinsButton()
    {
        (Active, Bleed) = (false, 6);
        Clicked += () => OpenAsync().Forget();
    }

    /// <summary>Whether it stands beside star coins.</summary>
    public bool IsCoins
    {
        set
        {
            _isCoins = value;
            Show();
        }
    }

    /// <summary>
    /// Only stops presses; whether the button is seen stays with Show.
    /// </summary>
    public bool IsLocked { set => Interactable = !value; }

    internal void Construct() => _contents.OnChangeOpenStateObservable(ContentType.Shop).Subscribe(isOpen =>
    {
        _isOpen = isOpen;
        Show();
    }).RegisterTo(Life);

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var radius = State == SelectableState.Pressed ? 16 : 18;
        using (var disc = Curve.Circle(area.MidX, area.MidY, radius)) Paper.Cut(canvas, disc, Theme.Leaf.Lift(State == SelectableState.Highlighted ? 0.4f : 0.2f), Theme.Leaf, rim: 1.5f);
        canvas.Save();
        // Plus is drawn around the origin, so the canvas is moved to the middle first and restored
        // after.
        canvas.Translate(area.MidX, area.MidY);
        Paper.Stroke(canvas, Plus, Theme.Cloud, 5);
        canvas.Restore();
    }

    void Show() => Active = _isCoins && _isOpen;

    async Task OpenAsync()
    {
        AudioHelper.Play_Button();
        var parameters = NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, (int)ShopTab.VeskoCoin);
        // The tab is named twice: the parameters serve a shop that is being opened, the callback
        // one that is already on view.
        await _contents.TryOpenContent(ContentType.Shop, parameters, willBeCloseAtSamePopupOpened: true, onSameViewOpenedAction: view => (view as ShopPageController)?.ChangeTab(ShopTab.VeskoCoin));
    }
}
