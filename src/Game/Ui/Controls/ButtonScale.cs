/*
 * Scales the control it sits on up at a press and back at the release, by tweens that ignore the
 * game's speed. The scale found at creation is the one it returns to.
 */
using System.Numerics;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>Lets any control swell while it is pressed.</summary>
public sealed class ButtonScale : Component
{
    Selectable? _targetSelectable;
    Vector2 _originalScale;

    public Vector2 Scale { get; set; } = new(1.2f);
    public float Duration { get; set; } = 0.1f;

    protected override void OnCreated()
    {
        // On any other owner nothing is subscribed, so the handlers can rely on the field being
        // set.
        if (Owner is not Selectable control) return;
        (_targetSelectable, _originalScale) = (control, control.Scale);
        control.PointerPressed += Swell;
        control.PointerReleased += Shrink;
    }

    protected override void OnDestroyed()
    {
        if (_targetSelectable is not { } control) return;
        control.PointerPressed -= Swell;
        control.PointerReleased -= Shrink;
    }

    void Swell()
    {
        if (_targetSelectable!.Interactable) ScaleTo(Scale);
    }

    void Shrink()
    {
        if (!_targetSelectable!.Interactable) return;
        // A quick tap still shows the full size: released at 1.05, it jumps to 1.2 and shrinks
        // from there.
        _targetSelectable.Scale = Scale;
        ScaleTo(_originalScale);
    }

    void ScaleTo(Vector2 scale)
    {
        var control = _targetSelectable!;
        var from = control.Scale;
        Tweens.Run(Duration, t => control.Scale = Vector2.Lerp(from, scale, t)).Unscaled().On(control, "scale");
    }
}
