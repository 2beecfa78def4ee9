using System.Numerics;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation;

/// <summary>
/// How a view, panel or toast comes and goes: a fade and a movement of the object that carries this. Runs on while the game is
/// paused. A new show or hide ends the one that still plays as cancelled.
/// </summary>
public sealed class ViewControllerEffector : Component
{
    public enum Style { None = 0, Pop = 1, Roll = 2, LocalMoveFrom = 3, PopAndMove = 4 }

    CancellationTokenSource? _run;
    Vector2 _startLocalPosition;

    /// <summary>What fades and stops touches, when that is more than the moving object itself.</summary>
    public UiObject? CanvasGroup { get; set; }
    public bool IsEnableFade { get; set; } = true;
    public float Duration { get; set; } = 0.2f;
    /// <summary>Whether the group blocks touches once it is shown.</summary>
    public bool RaycastTarget { get; set; } = true;
    public float PopScale { get; set; } = 0.1f;
    public Style Motion { get; set; } = Style.Pop;
    public float MoveDuration { get; set; } = 0.7f;
    public Ease Ease { get; set; } = Easing.OutQuad;
    public Vector2 LocalMoveValue { get; set; }

    public event Action? Showed;
    public event Action? Hid;

    UiObject Body => (UiObject)Owner;
    UiObject Group => CanvasGroup ?? Body;

    public async Task ShowAsync(CancellationToken token = default)
    {
        await PlayAsync(token, () =>
        {
            Group.Alpha = IsEnableFade ? 0 : 1;
            return [.. Fade(1), .. MoveIn()];
        });
        Group.BlocksTouches = RaycastTarget;
        Showed?.Invoke();
    }

    public async Task HideAsync(CancellationToken token = default)
    {
        Group.BlocksTouches = false;
        await PlayAsync(token, () => [.. Fade(0), .. MoveOut()]);
        Group.Alpha = 0;
        Hid?.Invoke();
    }

    public void ForceShow() => Force(1);

    public void ForceHide() => Force(0);

    public bool IsInteractable() => Group.Interactable;

    protected override void OnCreated()
    {
        Group.Alpha = 0;
        Group.BlocksTouches = false;
        _startLocalPosition = Body.AnchoredPosition;
    }

    protected override void OnDestroyed() => _run?.Cancel();

    void Force(float alpha)
    {
        _run?.Cancel();
        Group.Alpha = alpha;
        // The movement that was cut short had still to give the touches back.
        Group.BlocksTouches = alpha > 0 && RaycastTarget;
    }

    async Task PlayAsync(CancellationToken token, Func<Tween[]> start)
    {
        _run?.Cancel();
        using var run = CancellationTokenSource.CreateLinkedTokenSource(token);
        _run = run;
        try
        {
            await Task.WhenAll(start().Select(tween => tween.Unscaled().Until(run.Token).AsTask()));
            // A tween replaced by a newer one ends like one that has arrived.
            run.Token.ThrowIfCancellationRequested();
        }
        finally
        {
            if (_run == run) _run = null;
        }
    }

    Tween[] Fade(float alpha) => IsEnableFade ? [Tweens.Fade(Group, alpha, Duration)] : [];

    Tween[] MoveIn()
    {
        switch (Motion)
        {
            case Style.Pop:
                return [Punch()];
            case Style.Roll:
                return [Roll(0.3f, 1)];
            case Style.LocalMoveFrom:
                Body.AnchoredPosition = LocalMoveValue;
                return [Tweens.Move(Body, _startLocalPosition, Duration).With(Ease)];
            case Style.PopAndMove:
                return [Punch(), Tweens.Move(Body, LocalMoveValue, MoveDuration).With(Ease)];
            default:
                return [];
        }
    }

    Tween[] MoveOut()
    {
        switch (Motion)
        {
            case Style.Pop or Style.PopAndMove:
                return [Punch()];
            case Style.Roll:
                return [Roll(1, 0.3f)];
            case Style.LocalMoveFrom:
                Body.AnchoredPosition = _startLocalPosition;
                return [Tweens.Move(Body, LocalMoveValue, Duration).With(Ease)];
            default:
                return [];
        }
    }

    Tween Punch()
    {
        Body.Scale = Vector2.One;
        return Tweens.Punch(Body, PopScale, Duration, swings: 1).With(Easing.OutQuad);
    }

    Tween Roll(float from, float to) => Tweens.Value(from, to, Duration, y => Body.Scale = new(1, y)).On(Body, "scale");
}
