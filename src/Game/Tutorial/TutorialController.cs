using Quellor.Art.Ui;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Save;
using Quellor.Game.Tutorial.Guide;
using Quellor.Game.Tutorial.Lessons;
using R3;

namespace Quellor.Game.Tutorial;

/// <summary>
/// Gives the lessons. It only looks at the game, a few times a second, and shows the hint that fits: whatever the player does, opens
/// or closes, nothing has to be waited for or undone.
/// </summary>
public sealed class TutorialController : UiObject
{
    const double SecondsBetween = 0.12;
    /// <summary>After a press elsewhere the paw keeps out of the way for a while, and after some of them for good.</summary>
    const double RestSeconds = 8;
    const int Patience = 4;
    /// <summary>For this many lessons the paw also points at rewards.</summary>
    const int ShownRewards = 4;
    const double GreetingSeconds = 3.5;

    [Inject] readonly Container _container = null!;
    [Inject] readonly TutorialViewModel _tutorial = null!;
    [Inject] readonly ProgressViewModel _progress = null!;

    readonly GuideView _guide = new();
    /// <summary>Lessons that are much alike have equal hints, yet other words.</summary>
    readonly HashSet<Hint> _told = new(ReferenceEqualityComparer.Instance), _toldAgain = new(ReferenceEqualityComparer.Instance);
    Surroundings _ship = null!;
    Lesson? _lesson;
    Hint? _hint;
    (Selectable Button, IReadOnlyList<Action> Usual, string Words, string Price, CurrencyButtonModule? Outshone)? _gift;
    IDisposable? _fights;
    double _next, _since, _restsUntil;
    int _presses;
    bool _isEnding, _hasSpoken;

    public TutorialController()
    {
        Anchor = Anchor.Fill;
        AddChild(_guide);
    }

    static string Free => LocalizeHelper.FromName("NAME_TUTORIAL_FOR_FREE");

    /// <summary>What the cat says or points at now.</summary>
    public Hint? Hint => _hint;
    public GuideView Guide => _guide;

    internal void Construct()
    {
        _ship = new Surroundings(_container);
        _fights = _progress.SuccessState.Subscribe(won => _ship.HasLost = !won);
        _tutorial.StartTutorial();
    }

    protected override void OnUpdate()
    {
        var now = GameLoop.Current.Clock.UnscaledTime;
        if (_guide is { IsPointing: true, Target: { } target } && GameLoop.Current.Pointer is { WentDown: true } pointer && !target.Contains(pointer.Position))
        {
            _presses++;
            _restsUntil = now + RestSeconds;
            _guide.Point(null, isFree: false);
        }
        if (now < _next) return;
        _next = now + SecondsBetween;
        try
        {
            Look(now);
        }
        catch (Exception error)
        {
            // A lesson less is better than a game that can't be played.
            Log.Error(nameof(TutorialController), $"Lesson {_tutorial.TutorialIndex} ends early: {error}");
            Finish();
        }
    }

    /// <summary>Its screen may write the price anew at any time; nobody should see that.</summary>
    protected override void OnLateUpdate()
    {
        if (_gift is { Button: CurrencyButtonModule { IsAlive: true } price } && _tutorial.FlowSequence == 0) PutPrice(price);
    }

    protected override void OnDestroyed()
    {
        TakeGiftBack();
        _fights?.Dispose();
        base.OnDestroyed();
    }

    void Look(double now)
    {
        if (_tutorial.Current is not { } lesson || ConfigHelper.OnSavePower || _ship.IsUnderWay)
        {
            Show(null, now);
            return;
        }
        if (_lesson is null && !TryBegin(lesson, now)) return;
        _ship.IsGiftTaken = _tutorial.FlowSequence > 0;
        if (_isEnding) End(lesson, now);
        else if (_ship.Goal > lesson.Until) Finish();
        else if (lesson.IsDone(_ship))
        {
            if (_guide.IsOverdue) _guide.Silence();
            _isEnding = !_guide.IsSpeaking;
        }
        else Show(Array.Find(lesson.Hints, hint => Fits(hint) && hint.When(_ship)), now);
    }

    bool TryBegin(Lesson lesson, double now)
    {
        if (_ship.Goal > lesson.Until)
        {
            _tutorial.CompleteTutorialFlow();
            return false;
        }
        if (_ship.Goal < lesson.Goal || !Surroundings.IsTop(nameof(Page.LobbyPage)))
        {
            var rewards = _tutorial.TutorialIndex <= ShownRewards && _ship.CanCollect && Surroundings.IsTop(nameof(Page.LobbyPage));
            Show(null, now);
            _guide.Point(rewards && MayPoint(now) ? _ship.GoalCard : null, isFree: false);
            return false;
        }
        (_lesson, _isEnding, _ship.HasLost, _ship.HasSpoken, _presses) = (lesson, false, false, false, 0);
        if (_tutorial is { TutorialIndex: 1 }) GreetAsync().Forget();
        _tutorial.Open(lesson);
        lesson.Begin?.Invoke(_ship);
        return true;
    }

    /// <summary>Once the sea's name is read and the ship has come to rest: it would hide the angler.</summary>
    async Task GreetAsync()
    {
        await Frame.DelayUnscaled(GreetingSeconds, Life);
        ToastMessagePopupController.Instance?.ShowMessage(LocalizeHelper.FromDescription("DESC_TUTORIAL_START"), duration: 2);
    }

    void End(Lesson lesson, double now)
    {
        if (lesson.End is { } end && (!_told.Contains(end) || _guide.IsSpeaking))
        {
            if (!end.When(_ship) && !_guide.IsSpeaking) Finish();
            else if (Fits(end)) Show(end, now);
            else if (Surroundings.IsTop(nameof(Page.LobbyPage))) Finish();
            else Show(null, now);
        }
        else Finish();
    }

    void Finish()
    {
        Show(null, 0);
        (_lesson, _isEnding, _presses) = (null, false, 0);
        _tutorial.CompleteTutorialFlow();
    }

    bool MayPoint(double now) => _presses < Patience && now >= _restsUntil;

    static bool Fits(Hint hint) => hint.View.Length == 0 || Surroundings.IsTop(hint.View);

    void Show(Hint? hint, double now)
    {
        if (hint != _hint)
        {
            // What nobody could read to its end is said once more.
            if (_guide.IsSpeaking && _hint is { } cut) _told.Remove(cut);
            _guide.Silence();
            TakeGiftBack();
            (_hint, _since, _restsUntil, _presses, _hasSpoken) = (hint, now, 0, 0, false);
        }
        var seen = hint?.Target?.Invoke(_ship) is { ActiveInHierarchy: true, VisibleAlpha: > 0.5f } control ? control : null;
        var target = seen is { IsUsable: true } ? seen : null;
        if (hint is not null && now - _since >= hint.SettleSeconds && !_guide.IsSpeaking) Speak(hint, seen);
        _guide.Point(MayPoint(now) ? target : null, hint?.Gift is not null);
        if (hint?.Gift is { } gift) Offer(gift, target);
    }

    void Speak(Hint hint, Selectable? target)
    {
        if (_hasSpoken) return;
        _hasSpoken = true;
        var line = _told.Add(hint) ? hint.Line : _ship.HasSpoken && _toldAgain.Add(hint) ? hint.LineAgain : 0;
        if (line == 0) return;
        _guide.Say($"DESC_TUTORIAL_{_tutorial.TutorialIndex:00}_{line:00}", hint.Mood, target);
        _ship.HasSpoken |= hint.View != nameof(Page.LobbyPage);
    }

    void Offer(Action<Surroundings> gift, Selectable? button)
    {
        if (_gift?.Button == button) return;
        TakeGiftBack();
        if (button is null || _tutorial.FlowSequence > 0) return;
        var price = button as CurrencyButtonModule;
        _gift = (button, button.ClickListeners.Clear(), price?.Text ?? "", price?.Price ?? "", price is null ? null : NeighbourThatOutshines(price));
        SwapLooks(_gift.Value.Button, _gift.Value.Outshone);
        button.Clicked += () =>
        {
            TakeGiftBack();
            if (_tutorial.FlowSequence > 0) return;
            _tutorial.CompleteSequence(1);
            gift(_ship);
            // Both in one save: it comes once, and isn't lost.
            BundleHelper.SaveToLocal(true);
        };
    }

    void PutPrice(CurrencyButtonModule button)
    {
        if (button.Price == Free) return;
        if (_gift is { } gift && gift.Button == button) _gift = gift with { Words = button.Text, Price = button.Price };
        (button.Price, button.Affordable) = (Free, true);
        if (_hint?.GiftWords?.Invoke() is { } words) button.Text = words;
    }

    void TakeGiftBack()
    {
        if (_gift is not { } gift) return;
        _gift = null;
        gift.Button.ClickListeners.Restore(gift.Usual);
        SwapLooks(gift.Button, gift.Outshone);
        if (gift.Button is CurrencyButtonModule price && price.Price == Free) (price.Text, price.Price) = (gift.Words, gift.Price);
    }

    /// <summary>A gift shall be the most inviting button of its row.</summary>
    static CurrencyButtonModule? NeighbourThatOutshines(CurrencyButtonModule gift) => gift.Kind == ButtonKind.Quiet
        ? gift.Parent?.Children.OfType<CurrencyButtonModule>().FirstOrDefault(static button => button.Kind == ButtonKind.Main)
        : null;

    static void SwapLooks(Selectable gift, CurrencyButtonModule? neighbour)
    {
        if (gift is CurrencyButtonModule button && neighbour is not null) (button.Kind, neighbour.Kind) = (neighbour.Kind, button.Kind);
    }
}
