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
    const double FirstSeconds = 0.2, BaseSeconds = 0.1, ShorterSeconds = 0.02, MinSeconds = 0.02;

    bool _onHold;
    int _repeats;
    double _passed, _interval;

    /// <summary>Whether holding repeats; taps work in any case. Turn it off when the next step can't be paid.</summary>
    public bool UseModule { get; set; } = true;

    Selectable Button => (Selectable)Owner;

    protected override void OnCreated()
    {
        // A rest after each click would swallow quick taps.
        if (Button is KitButton button) button.cooldownEnable = false;
        Button.PointerPressed += Press;
        Button.PointerReleased += () => _onHold = false;
        Button.Clicked += Tap;
    }

    protected override void OnUpdate()
    {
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
        _interval = Math.Max(MinSeconds, BaseSeconds - ShorterSeconds * _repeats);
        holdOnAction();
    }

    void Press() => (_onHold, _repeats, _passed, _interval) = (UseModule && Button.IsUsable, 0, 0, FirstSeconds);

    /// <summary>The click that ends a hold isn't one more step.</summary>
    void Tap()
    {
        if (_repeats == 0) holdOnAction();
        _repeats = 0;
    }
}
