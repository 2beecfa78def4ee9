using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui;
using SkiaSharp;
using Mood = Quellor.Art.Scene.CatMood;

namespace Quellor.Game.Tutorial.Guide;

/// <summary>
/// The ship's cat over the game. While it speaks, a press anywhere ends that, and one on the lit control also counts there. Its paw,
/// which stays afterwards, is in nobody's way.
/// </summary>
public sealed class GuideView : UiObject, IPressTarget
{
    /// <summary>A press before this was meant for something else.</summary>
    const double LeastSeconds = 0.25;
    /// <summary>Nobody may be there to read.</summary>
    const double LongestSeconds = 20;
    /// <summary>Enough to read any line that asks for no press.</summary>
    const double ReadingSeconds = 7;
    const float Seconds = 0.2f, ControlRadius = 22;
    /// <summary>Where the angler and the fish pull at each other. Words that light nothing up are about them, or leave time to watch them.</summary>
    static readonly SKRect Fight = new(500, 560, 1300, 800);

    readonly Spotlight _light = new();
    readonly PawPointer _paw = new();
    readonly SpeechPicture _speech = new();
    FreeMark? _free;
    SKRect _aimed, _panel;
    double _since, _pointsSince;
    bool _isFree, _locksBackKey;

    public GuideView()
    {
        (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.Guide);
        Add(new FollowsLanguage(Rewrite));
    }

    public bool IsSpeaking { get; private set; }

    /// <summary>Its words are read, and were only about something to watch.</summary>
    public bool IsOverdue => IsSpeaking && Lit is null && Now - _since > ReadingSeconds;

    /// <summary>What it says, or said last.</summary>
    public string Term => _speech.Term;

    /// <summary>Stays bright while the cat speaks.</summary>
    public Selectable? Lit { get; private set; }

    /// <summary>Where the paw taps.</summary>
    public Selectable? Target { get; private set; }

    public bool IsPointing => Target is not null && !IsSpeaking;

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    public void Say(string term, Mood mood, Selectable? lit)
    {
        _speech.Prepare(LocalizeHelper.FromDescription(term), LocalizeHelper.FromName("NAME_CAT"), mood, term);
        AudioHelper.Play(VoiceOf(mood));
        (Lit, _since, _aimed, IsSpeaking, TakesTouches) = (lit, Now, default, true, true);
        _panel = lit is null ? Fight : default;
        if (SingleNavigation.Instance is { } views && views.GetViewController<UiObject>(views.GetTopViewName()) is SidePopupBase)
        {
            _panel = SidePanel.Area;
            _panel.Offset(Width - 1920, 0);
        }
        NavigationHelper.LockBackKeyProcess(_locksBackKey = true);
    }

    public void Silence() => (IsSpeaking, TakesTouches, Lit) = (false, false, null);

    public void Point(Selectable? target, bool isFree)
    {
        if (target != Target) _pointsSince = Now;
        (Target, _isFree) = (target, isFree);
    }

    void IPressTarget.PointerDown(SKPoint at) { }

    void IPressTarget.PointerUp(SKPoint at, bool inside) { }

    void IPressTarget.Click()
    {
        if (!IsSpeaking || Now - _since < LeastSeconds) return;
        var lit = Lit;
        Silence();
        if (lit is { IsAlive: true } && lit.Contains(GameLoop.Current.Pointer.Position)) lit.Submit();
    }

    protected override void OnUpdate()
    {
        // One frame late: the key that ends the speech mustn't close what lies below as well.
        if (!IsSpeaking && _locksBackKey) Unlock();
        if (!IsSpeaking) return;
        var keys = GameLoop.Current.Keys;
        var isRead = Now - _since > LeastSeconds && (keys.WentDown(Key.Escape) || keys.WentDown(Key.Enter) || keys.WentDown(Key.Space));
        if (isRead || Now - _since > LongestSeconds) Silence();
    }

    protected override void OnDestroyed()
    {
        if (_locksBackKey) Unlock();
        _light.Dispose();
        _paw.Dispose();
        _speech.Dispose();
        _free?.Dispose();
        base.OnDestroyed();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (IsSpeaking) DrawSpeech(canvas, (float)(Now - _since));
        else if (Target is { ActiveInHierarchy: true } target) DrawPaw(canvas, PlaceOf(target), (float)(Now - _pointsSince));
    }

    void DrawSpeech(SKCanvas canvas, float since)
    {
        var shown = Ease.Between(since, 0, Seconds);
        var lit = Lit is { ActiveInHierarchy: true } control ? PlaceOf(control) : default;
        if (!lit.IsEmpty)
        {
            if (lit != _aimed) _light.Aim(Bounds, _aimed = lit, ControlRadius);
            _light.Draw(canvas, since, shown);
        }
        _speech.Draw(canvas, Bounds, lit, _panel, since, shown);
    }

    void DrawPaw(SKCanvas canvas, SKRect place, float since)
    {
        if (_isFree) (_free ??= new(LocalizeHelper.FromName("NAME_TUTORIAL_FOR_FREE"))).Draw(canvas, place.Right - 40, place.Top - 68, since);
        // It comes from where there is room.
        var isLow = place.MidY > Height - 260;
        var size = MathF.Min(44, 24 + place.Height / 6);
        _paw.Draw(canvas, place.MidX - (_isFree ? 40 : 0), isLow ? place.Top + 6 : place.Bottom - 8, since, isLow ? 158 : -28, size, Ease.Between(since, 0, Seconds));
    }

    SKRect PlaceOf(UiObject control)
    {
        var (from, to) = (FromScreen(control.ToScreenPoint(default)), FromScreen(control.ToScreenPoint(new(control.Width, control.Height))));
        return new(from.X, from.Y, to.X, to.Y);
    }

    static Fx VoiceOf(Mood mood) => mood switch
    {
        Mood.Startled => Fx.EFFECT_CAT_STARTLED,
        Mood.Proud or Mood.Cheering => Fx.EFFECT_CAT_PURR,
        _ => Fx.EFFECT_CAT_SPEAK,
    };

    void Unlock() => NavigationHelper.LockBackKeyProcess(_locksBackKey = false);

    void Rewrite()
    {
        _free?.Dispose();
        _free = null;
        if (IsSpeaking) _speech.Prepare(LocalizeHelper.FromDescription(_speech.Term), LocalizeHelper.FromName("NAME_CAT"), _speech.Mood, _speech.Term);
    }
}
