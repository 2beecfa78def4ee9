/*
 * Speaks a set of the cat's lines one at a time over the game and reports whether the player read
 * them all. ShowDialogAsync waits a moment, locks the back key and hands each line to NextAsync,
 * which fills the shared fields and then waits until IsSpeaking is false. A press or a key ends a
 * line through Read, which marks it as read; Silence alone ends it unread, and the loop stops
 * there. Draw works from the state that NextAsync has left.
 */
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

/// <summary>The ship's cat over the game. Its words wait until they are read: a press anywhere goes on, and so do the usual keys.</summary>
public sealed class TutorialDialogController : UiObject, IPressTarget
{
    const double OpeningSeconds = 0.15;
    /// <summary>A press before this was meant for something else.</summary>
    const double DialogDiplayLeastSeconds = 0.25;
    const float Seconds = 0.2f, ControlRadius = 22;
    /// <summary>Where the angler and the fish pull at each other. Words that light nothing up are about them, or leave time to watch them.</summary>
    static readonly SKRect Fight = new(500, 560, 1300, 800);

    readonly Spotlight _light = new();
    readonly SpeechPicture _speech = new();
    /// <summary>
    /// _aimed is where the light was last pointed, so Draw aims again only when the control has
    /// moved. NextAsync empties it to make every line aim afresh.
    /// </summary>
    SKRect _aimed, _panel;
    double _since;
    bool _isRead;

    public TutorialDialogController()
    {
        (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.Guide);
        Add(new FollowsLanguage(Rewrite));
    }

    public bool IsSpeaking { get; private set; }

    /// <summary>What it says, or said last.</summary>
    public string Term => _speech.Term;

    /// <summary>Stays bright while the cat speaks.</summary>
    public Selectable? Lit { get; private set; }

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    /// <returns>Whether all was read. What lies below may go away first: then the cat falls silent.</returns>
    public async Task<bool> ShowDialogAsync(TutorialDialogSet set, CancellationToken token = default)
    {
        await Frame.DelayUnscaled(OpeningSeconds, token);
        // Taken after the delay and right before the try: a cancelled delay leaves no lock behind,
        // and from here on the finally releases it, also on cancellation.
        NavigationHelper.LockBackKeyProcess(true);
        try
        {
            for (var i = 0; i < set.Dialogs.Length; i++)
                if (!await NextAsync(set, i, token)) return false;
            return true;
        }
        finally
        {
            Silence();
            NavigationHelper.LockBackKeyProcess(false);
        }
    }

    /// <summary>
    /// Leaves _isRead alone, so a line ended from outside makes NextAsync return false and
    /// ShowDialogAsync give up the rest.
    /// </summary>
    public void Silence() => (IsSpeaking, TakesTouches, Lit) = (false, false, null);

    void IPressTarget.PointerDown(SKPoint at) { }

    void IPressTarget.PointerUp(SKPoint at, bool inside) { }

    void IPressTarget.Click()
    {
        if (!IsSpeaking || Now - _since < DialogDiplayLeastSeconds) return;
        // Read clears Lit by way of Silence, so the control is kept here for the press that is
        // passed on.
        var lit = Lit;
        Read();
        if (lit is { IsAlive: true } && lit.Contains(GameLoop.Current.Pointer.Position)) lit.Submit();
    }

    protected override void OnUpdate()
    {
        var keys = GameLoop.Current.Keys;
        // Keys only go on to the next line; unlike a press on the lit control, they never submit
        // it.
        if (IsSpeaking && Now - _since > DialogDiplayLeastSeconds && (keys.WentDown(Key.Escape) || keys.WentDown(Key.Enter) || keys.WentDown(Key.Space))) Read();
    }

    protected override void OnDestroyed()
    {
        _light.Dispose();
        _speech.Dispose();
        base.OnDestroyed();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (!IsSpeaking) return;
        var since = (float)(Now - _since);
        var shown = Ease.Between(since, 0, Seconds);
        var lit = Lit is { ActiveInHierarchy: true } control ? this.PlaceOf(control) : default;
        if (!lit.IsEmpty)
        {
            if (lit != _aimed) _light.Aim(Bounds, _aimed = lit, ControlRadius);
            _light.Draw(canvas, since, shown);
        }
        _speech.Draw(canvas, Bounds, lit, _panel, since, shown);
    }

    async Task<bool> NextAsync(TutorialDialogSet set, int line, CancellationToken token)
    {
        // Both arrays are read at the same index, so CharacterIndexes needs at least as many
        // entries as Dialogs.
        var (term, mood) = (set.Dialogs[line], set.CharacterIndexes[line]);
        _speech.Prepare(LocalizeHelper.FromDescription(term), LocalizeHelper.FromName("NAME_CAT"), mood, term);
        AudioHelper.Play(VoiceOf(mood));
        (Lit, _since, _aimed, _isRead, IsSpeaking, TakesTouches) = (set.Lit, Now, default, false, true, true);
        _panel = Lit is null ? Fight : default;
        if (SingleNavigation.Instance is { } views && views.GetViewController<UiObject>(views.GetTopViewName()) is SidePopupBase)
        {
            _panel = SidePanel.Area;
            // Keeps the area at the right edge on other widths: at a Width of 2120 it moves 200 to
            // the right, at 1920 not at all. SKRect is a struct, so only this copy moves.
            _panel.Offset(Width - 1920, 0);
        }
        await Frame.Until(() => !IsSpeaking, token);
        return _isRead;
    }

    void Read()
    {
        _isRead = true;
        Silence();
    }

    static Fx VoiceOf(Mood mood) => mood switch
    {
        Mood.Startled => Fx.EFFECT_CAT_STARTLED,
        Mood.Proud or Mood.Cheering => Fx.EFFECT_CAT_PURR,
        _ => Fx.EFFECT_CAT_SPEAK,
    };

    void Rewrite()
    {
        // The texts given to Prepare are already looked up, so the line on show is built again
        // from its term. _since stays, and with it the timing.
        if (IsSpeaking) _speech.Prepare(LocalizeHelper.FromDescription(_speech.Term), LocalizeHelper.FromName("NAME_CAT"), _speech.Mood, _speech.Term);
    }
}
