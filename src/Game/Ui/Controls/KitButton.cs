using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>
/// A button that swells while it is pressed and can rest after a click, so that an impatient player doesn't click twice.
/// </summary>
public abstract class KitButton : KitControl
{
    public enum CooldownPoint
    {
        /// <summary>The click comes with a release over the same button.</summary>
        Click = 0,
        /// <summary>With the press.</summary>
        Down = 1,
        /// <summary>With the release, wherever the pointer is.</summary>
        Up = 2,
    }

    Vector2 _originalScale;
    bool _coolDowned, _buttonDowned;
    CancellationTokenSource? _rest;

    public bool scaleEnable { get; set; } = true;
    public Vector2 scaleToValue { get; set; } = new(1.2f);
    public float scaleDuration { get; set; } = 0.1f;
    public bool cooldownEnable { get; set; } = true;
    /// <summary>Seconds, whatever the game's speed.</summary>
    public float cooldownDuration { get; set; } = 0.5f;
    public CooldownPoint cooldownPoint { get; set; }

    protected override void OnPointerDown(SKPoint at)
    {
        if (!IsUsable || _coolDowned) return;
        _buttonDowned = true;
        if (scaleEnable) ScaleTo(scaleToValue);
        base.OnPointerDown(at);
        if (cooldownPoint != CooldownPoint.Down) return;
        OnClick();
        CoolDown();
    }

    protected override void OnPointerUp(SKPoint at, bool inside)
    {
        if (_coolDowned || !_buttonDowned) return;
        _buttonDowned = false;
        base.OnPointerUp(at, inside);
        if (!IsUsable)
        {
            // Switched off while it was held: it must not look pressed when it comes back.
            GameLoop.Current.Tweens.Kill(this, "scale");
            Scale = _originalScale;
            return;
        }
        if (scaleEnable)
        {
            Scale = scaleToValue;
            ScaleBackAsync(clicks: cooldownPoint == CooldownPoint.Up).Forget();
        }
        else if (cooldownPoint == CooldownPoint.Up)
        {
            OnClick();
            if (cooldownEnable) CoolDown();
        }
    }

    protected override void OnPointerClick()
    {
        if (!IsUsable || _coolDowned || cooldownPoint != CooldownPoint.Click) return;
        OnClick();
        // The click may have closed the screen.
        if (cooldownEnable && ActiveInHierarchy) CoolDown();
    }

    protected override void OnSubmit()
    {
        if (_coolDowned) return;
        OnClick();
        if (cooldownEnable && ActiveInHierarchy) CoolDown();
    }

    protected override void OnCreated() => _originalScale = Scale;

    protected override void OnEnabled() => Scale = _originalScale;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _rest?.Cancel();
        (_coolDowned, _buttonDowned) = (false, false);
        if (scaleEnable) GameLoop.Current.Tweens.Kill(this, "scale");
    }

    Tween ScaleTo(Vector2 scale)
    {
        var from = Scale;
        return Tweens.Run(scaleDuration, t => Scale = Vector2.Lerp(from, scale, t)).Unscaled().On(this, "scale");
    }

    async Task ScaleBackAsync(bool clicks)
    {
        var back = ScaleTo(_originalScale);
        if (!clicks) return;
        await back;
        // A button that was hidden meanwhile has lost its click.
        if (Scale == _originalScale && IsUsable) OnClick();
    }

    void CoolDown()
    {
        _rest?.Cancel();
        _rest = CancellationTokenSource.CreateLinkedTokenSource(Life);
        RestAsync(_rest.Token).Forget();
    }

    async Task RestAsync(CancellationToken token)
    {
        _coolDowned = true;
        if (cooldownDuration > 0) await Frame.DelayUnscaled(cooldownDuration, token);
        _coolDowned = false;
    }
}
