/*
 * Holds the watch as one flag, ConfigHelper.OnSavePower, around which Enter and Leave change
 * screen, drawing rate and sound. EnableSavePowerMode lets a change through only if the flag
 * differs; the wake button and destruction come that way, while the back key and a pushed view
 * call Leave directly. Both fades run on across awaits, during which the flag may turn, so each
 * reads it again before its next step.
 */
using Quellor.Art.Gear;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Lobby.NightWatch;

/// <summary>
/// The night watch: the ship goes on fishing in silence behind a still picture, which is drawn seldom. Nothing starts it but the
/// player; a press, Escape, or anything that wants an answer ends it.
/// </summary>
public sealed class SavePowerModeController : UiObject, ISavePowerScreen
{
    /// <summary>
    /// One frame in three is drawn during the watch: 20 a second where the loop runs at 60.
    /// </summary>
    const int DrawnFrames = 3;
    const float FadeSeconds = 0.4f, BellSeconds = 1.6f;

    [Inject(Optional = true)] readonly AnglerWardrobe? _wardrobe = null;
    [Inject(Optional = true)] readonly ItemViewModel? _items = null;
    [Inject(Optional = true)] readonly BehaviourTrackingManager? _counts = null;

    readonly NightSeaView _sea;
    readonly PaperButton _close;
    double _goldBefore, _fishBefore;

    public SavePowerModeController()
    {
        (Name, Anchor, SortingOrder, Active, Alpha, TakesTouches) = ("SavePowerInfo", Anchor.Fill, SortingOrders.NightWatch, false, 0, true);
        // Gold below its starting amount counts as nothing earned: 500 at the start and 450 now
        // show 0, not -50.
        Children =
        [
            _sea = new NightSeaView(),
            Signs = new NightSigns { Earned = () => (Math.Max(0, Gold - _goldBefore), Fish - _fishBefore) },
            new UiObject
            {
                Anchor = Anchor.Left, SizeDelta = new(900, 1080),
                Children = [_close = new PaperButton { Area = NightWatchSigns.Wake, Kind = ButtonKind.Quiet, Click = () => EnableSavePowerMode(false) }],
            },
        ];
    }

    internal NightSigns Signs { get; }

    double Gold => _items?.GetCurrencyAmount(CurrencyType.Gold) ?? 0;
    double Fish => _counts?.GetBehaviourValue(TrackingType.CatchFishCount, CustomIdentifierType.All) ?? 0;

    public void EnableSavePowerMode(bool enabled)
    {
        // Asking for the state that already holds does nothing, so one watch subscribes to Push
        // once, and destruction without a watch plays no closing sound.
        if (enabled == ConfigHelper.OnSavePower) return;
        if (enabled) Enter();
        else Leave();
    }

    protected override void OnLateUpdate()
    {
        // After the navigator, which leaves the key alone as long as the watch lasts.
        if (ConfigHelper.OnSavePower && SingleNavigation.Instance?.IsBackKeyPressed() == true) Leave();
    }

    protected override void OnDestroyed() => EnableSavePowerMode(false);

    void Enter()
    {
        AudioHelper.Play(Fx.EFFECT_NIGHT_WATCH_START);
        // The amounts are taken anew at each start, so the signs count from zero for every watch.
        ConfigHelper.OnSavePower = true;
        (_goldBefore, _fishBefore) = (Gold, Fish);
        (Active, BlocksTouches) = (true, true);
        // Painting takes a while, but the view shows its dark fill meanwhile, so the fade needn't
        // wait for it.
        _sea.Open(_wardrobe?.Kit ?? AnglerKit.Of("D"));
        _close.Text = LocalizeHelper.FromName("NAME_NIGHT_WATCH_WAKE");
        FadeInAsync().Forget();
        if (SingleNavigation.Instance is { } navigation) navigation.Push += OnPush;
    }

    void Leave()
    {
        if (SingleNavigation.Instance is { } navigation) navigation.Push -= OnPush;
        // Every frame is drawn again before the fade out begins, or it would run at a third of the
        // frames.
        AppHelper.DrawEvery(1);
        // Sound returns before the music and the closing effect are played, so that the mute of
        // FadeInAsync doesn't swallow them.
        AudioHelper.UnmuteAll();
        ConfigHelper.OnSavePower = false;
        AudioHelper.PlayMissedBgm();
        AudioHelper.Play(Fx.EFFECT_NIGHT_WATCH_END);
        if (IsAlive) FadeOutAsync().Forget();
    }

    async Task FadeInAsync()
    {
        await Tweens.Fade(this, 1, FadeSeconds).Unscaled();
        if (!ConfigHelper.OnSavePower) return;
        // Drawing slows down only after the fade, which would stutter otherwise.
        AppHelper.DrawEvery(DrawnFrames);
        // The bell that begins the watch rings out.
        await Frame.DelayUnscaled(BellSeconds, Life);
        // The watch may have ended while the bell rang; muting now would leave the game silent
        // after it.
        if (ConfigHelper.OnSavePower) AudioHelper.MuteAll();
    }

    async Task FadeOutAsync()
    {
        BlocksTouches = false;
        await Tweens.Fade(this, 0, FadeSeconds).Unscaled();
        // A new watch may have begun during the fade; hiding the screen and closing the sea would
        // take its picture away.
        if (ConfigHelper.OnSavePower) return;
        Active = false;
        _sea.Close();
    }

    /// <summary>It would lie below, unseen.</summary>
    void OnPush(string name, ViewController view) => Leave();
}
