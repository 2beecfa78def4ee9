/*
 * Puts the bait buff button and the coin buff button side by side and shows each while its content
 * is open. OnStart does the wiring: it hands over the model, fills the coin button with a cell for
 * each coin buff, adds both buttons and follows their open states until OnDestroyed.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Indicators;
using Quellor.Game.Ui.Controls;
using R3;
using SkiaSharp;

namespace Quellor.Game.Growth.Buffs;

/// <summary>What helps for a while: the cat, and the coin buffs, which open their popup.</summary>
public sealed class BuffInfoArea : UiObject
{
    [Inject] readonly BuffViewModel _buffViewModel = null!;
    [Inject] readonly IContentAccess _viewContentManager = null!;

    readonly CompositeDisposable _subscriptions = [];

    /// <summary>
    /// The width is 84 for the cat, a gap of 8 and 328 for the coin buffs.
    /// </summary>
    public BuffInfoArea() => (Anchor, SizeDelta) = (Anchor.TopLeft, new(420, 84));

    public BaitBuffButtonModule BaitBuffButtonModule { get; } = new()
    {
        Area = new(0, 0, 84, 84), Components = [new AdvancedTutorialIndicatorListener(42, TutorialIndicatorType.BaitBuff)],
    };

    public Selectable CoinBuffButton { get; } = new Touch
    {
        Area = new(92, 0, 420, 84), Components = [new AdvancedTutorialIndicatorListener(22, TutorialIndicatorType.CoinBuff)],
    };

    protected override void OnStart()
    {
        // The buttons exist from construction on, but the view model is injected, so the models
        // are handed over here. Its Initialize must have run by then, or BaitBuffModel is still
        // null.
        BaitBuffButtonModule.Initialize(_buffViewModel.BaitBuffModel);
        CoinBuffButton.Clicked += () => NavigationHelper.PushPopup(Popup.BuffPopup);
        CoinBuffButton.AddChild(new Row
        {
            Anchor = Anchor.Fill,
            Spacing = 6,
            Children = [.. _buffViewModel.CoinBuffModels.Select(model => new CoinBuffInfoCellView(model))],
        });
        AddChild(BaitBuffButtonModule);
        AddChild(CoinBuffButton);
        _viewContentManager.OnChangeOpenStateObservable(ContentType.BaitBuff).Subscribe(open => BaitBuffButtonModule.Active = open).AddTo(_subscriptions);
        _viewContentManager.OnChangeOpenStateObservable(ContentType.CoinBuff).Subscribe(open => CoinBuffButton.Active = open).AddTo(_subscriptions);
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    /// <summary>All coin buffs are one button.</summary>
    sealed class Touch : KitControl
    {
        /// <summary>
        /// The cells inside the button are its whole picture, so the button itself paints nothing.
        /// </summary>
        protected override bool HasPicture => false;

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
        }
    }
}
