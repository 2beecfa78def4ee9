using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>
/// Does a button's work again and again while it is held, faster and faster. A short tap does it once. Put it on the button instead of
/// a click handler.
/// </summary>
public sealed class HoldOnModule(Action holdOnAction) : Component
{
    bool _onHold, _isPressed;
    int _repeats;
    double _passed, _interval;

    /// <summary>Until the first repeat.</summary>
    public double ThrottleDurationSecondsAtFirst { get; init; } = 0.2;
    /// <summary>Between repeats, before each of them makes it shorter.</summary>
    public double BaseHoldOnDurationSeconds { get; init; } = 0.1;
    public double DecDurationSecPerCallEvent { get; init; } = 0.02;
    public double MinDurationSeconds { get; init; } = 0.02;

    /// <summary>Whether holding repeats; taps work in any case. Turn it off when the next step can't be paid.</summary>
    public bool UseModule { get; set; } = true;

    Selectable Button => (Selectable)Owner;

    /// <summary>For what costs: it starts slowly enough to let go before the purse is empty.</summary>
    public static HoldOnModule ForPurchases(Action buy) => new(buy)
    {
        ThrottleDurationSecondsAtFirst = 0.45, BaseHoldOnDurationSeconds = 0.3, DecDurationSecPerCallEvent = 0.012, MinDurationSeconds = 0.05,
    };

    protected override void OnCreated()
    {
        // A rest after each click would swallow quick taps.
        if (Button is KitButton button) button.cooldownEnable = false;
        Button.PointerPressed += Press;
        Button.PointerReleased += () => _onHold = _isPressed = false;
        Button.Clicked += Tap;
    }

    protected override void OnUpdate()
    {
        // A hold that ended beside the button has no click: the next one, perhaps the keyboard's, is a new step.
        if (!_isPressed) _repeats = 0;
        if (!_onHold) return;
        if (!UseModule || !Button.IsUsable)
        {
            _onHold = false;
            return;
        }
        _passed += GameLoop.Current.Clock.UnscaledDelta;
        if (_passed < _interval) return;
        _passed -= _interval;
        _repeats++;
        _interval = Math.Max(MinDurationSeconds, BaseHoldOnDurationSeconds - DecDurationSecPerCallEvent * _repeats);
        holdOnAction();
    }

    void Press() => (_isPressed, _onHold, _repeats, _passed, _interval) = (true, UseModule && Button.IsUsable, 0, 0, ThrottleDurationSecondsAtFirst);

    /// <summary>The click that ends a hold isn't one more step.</summary>
    void Tap()
    {
        if (_repeats == 0) holdOnAction();
        _repeats = 0;
    }
}
