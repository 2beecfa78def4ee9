using Quellor.Art.Core;
using Quellor.Art.Effects.Screen;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.EventSeas;

/// <summary>
/// Lies over the trip of an event, from its beginning to the way home: clock, a door to leave by, and the result. The trip itself
/// ends and pays without it.
/// </summary>
public abstract class EventSeaPageController : ControlStatusBarBasePageController
{
    /// <summary>What ended the trip is watched for so long before its result comes.</summary>
    const double LossSeconds = 1.6, WinSeconds = 1.8;

    [Inject] readonly GameManager _gameManager = null!;
    [Inject] readonly IContentAccess _contents = null!;

    BellView _bell = null!;
    bool _isEnding;

    protected override StatusBarOption StatusBarOption { get; } =
        new() { ShowButtonGroup = false, ShowBuffGroup = false, ShowProgress = false, ShowNormalBossInfo = false };

    protected EventModeManagerBase? Trip => _gameManager.CurrentMode as EventModeManagerBase;

    protected abstract SKPoint ClockPlace { get; }

    /// <summary>Where the trip was prepared, and where the next one will be.</summary>
    protected abstract (ContentType Content, int Tab) Harbour { get; }

    /// <summary>Clock and door aside.</summary>
    protected abstract IReadOnlyList<UiObject> BuildTrip();

    /// <summary>Ends when the player has seen enough.</summary>
    protected abstract Task ShowResultAsync();

    protected sealed override IReadOnlyList<UiObject> Build() =>
    [
        new SkillStrip(),
        .. BuildTrip(),
        new EventClock(ClockPlace, () => Trip?.Timer),
        new RoundButton { Anchor = Anchor.TopRight, AnchoredPosition = new(-24, -22), SizeDelta = new(64, 64), Icon = SystemIcons.Exit, Click = BackKey },
        _bell = new BellView(),
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        MessageBrokerHelper.Receive<SecretSeaFinishMessage>().TakeUntilPopped(this).Subscribe(_ => EndAsync().Forget());
        MessageBrokerHelper.Receive<ForceFinishMessage>().TakeUntilPopped(this).Subscribe(_ => Trip?.MissFish());
        // It may have failed before anybody looked.
        if (Trip is not { IsOver: false }) EndAsync().Forget();
    }

    protected override void OnBackKey()
    {
        if (!_isEnding) NavigationHelper.PushPopup(Popup.PausePopup);
    }

    async Task EndAsync()
    {
        if (_isEnding) return;
        _isEnding = true;
        // This page closes on the way home: what follows must not need it.
        var (manager, contents, harbour, end, isTicketBack) = (_gameManager, _contents, Harbour, Trip?.End, Trip?.IsTicketBack ?? true);
        try
        {
            if (NavigationHelper.IsTopMostView(Popup.PausePopup)) await NavigationHelper.Pop();
            if (end == EventEnd.TimeOver) await _bell.RingAsync();
            else if (end == EventEnd.Lost) await Frame.DelayUnscaled(LossSeconds, Life);
            else if (end == EventEnd.Complete) await Frame.DelayUnscaled(WinSeconds, Life);
            if (!isTicketBack) await ShowResultAsync();
            else NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_EVENT_ENTER_FAILED"));
        }
        finally
        {
            manager.ReturnToNormalModeAsync().Forget();
        }
        // The ship finds its way alone; meanwhile the player can look at the harbour.
        await Frame.Until(() => manager.IsDisposed || NavigationHelper.IsTopMostView(Page.LobbyPage), CancellationToken.None);
        if (!manager.IsDisposed) await contents.TryOpenContent(harbour.Content, NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, harbour.Tab));
    }

    /// <summary>The board with the bell that ends a trip.</summary>
    sealed class BellView : UiObject
    {
        BellSign? _sign;
        double _rangAt;

        public async Task RingAsync()
        {
            _sign = new BellSign(LocalizeHelper.FromName("NAME_EVENT_TIME_UP"), Theme.Coral);
            _rangAt = GameLoop.Current.Clock.UnscaledTime;
            AudioHelper.Play(Fx.EFFECT_SEA_BELL);
            await Frame.DelayUnscaled(BellSign.Life, Life);
        }

        protected override void OnCreated() => (Anchor, BlocksTouches) = (Anchor.Fill, false);

        protected override void OnDestroyed() => _sign?.Dispose();

        protected override void Draw(SKCanvas canvas, float alpha) =>
            _sign?.Draw(canvas, Width / 2, Height * 0.39f, (float)(GameLoop.Current.Clock.UnscaledTime - _rangAt));
    }
}
