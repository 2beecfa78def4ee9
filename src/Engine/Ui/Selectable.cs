using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Engine.Ui;

public enum SelectableState { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>
/// Base of what can be pressed. Pointer events reach it in the order down, up, click, also while it can't be used; a click
/// counts only when it can.
/// </summary>
public abstract class Selectable : Painted, IPressTarget, IHoverTarget
{
    const double FlashSeconds = 0.1;

    SelectableState _state;
    bool _hovered, _pressed;
    double _flashUntil;

    protected Selectable() => TakesTouches = true;

    /// <summary>Raised for a released press over this control, and by the keyboard's Enter.</summary>
    public event Action Clicked
    {
        add => ClickListeners.Add(value);
        remove => ClickListeners.Remove(value);
    }

    // What the pointer does, whether the control can be used or not.
    public event Action? PointerPressed;
    public event Action? PointerReleased;
    public event Action? PointerClicked;

    /// <summary>Those who follow <see cref="Clicked"/>.</summary>
    public Listeners ClickListeners { get; } = new();

    /// <summary>Short form for templates.</summary>
    public Action Click { init => Clicked += value; }

    /// <summary>A control switched off looks as ever but doesn't answer.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>Whether a press would do something now.</summary>
    public bool IsUsable => Enabled && IsInteractable && ActiveInHierarchy;

    /// <summary>What the player reads on it. When that changes under the pointer, presses wait until it could be read.</summary>
    protected internal virtual string Wording => "";

    /// <summary>What a press costs; empty when nothing.</summary>
    protected internal virtual string Cost => "";

    public SelectableState State
    {
        get => _state;
        private set
        {
            if (_state == value) return;
            _state = value;
            OnStateChanged(value);
        }
    }

    public bool IsFocused => Stage is not null && ReferenceEquals(GameLoop.Current.Screen.Focus, this);

    /// <summary>Does what the keyboard's Enter does: a click with a short flash of the pressed look.</summary>
    public void Submit()
    {
        if (!IsUsable) return;
        _flashUntil = GameLoop.Current.Clock.UnscaledTime + FlashSeconds;
        UpdateState();
        OnSubmit();
    }

    protected virtual void OnStateChanged(SelectableState state) => Refresh();

    /// <summary>The pointer was released over this control. It may be unusable.</summary>
    protected virtual void OnPointerClick()
    {
        if (IsUsable) OnClick();
    }

    protected virtual void OnSubmit() => OnClick();

    protected virtual void OnClick() => ClickListeners.Tell();

    /// <summary>A key went down while this had the focus.</summary>
    protected internal virtual void OnKey(KeyPress press)
    {
        if (press is { Key: Key.Enter or Key.Space, Repeats: false }) Submit();
    }

    protected override void OnUpdate() => UpdateState();

    protected override void OnDisabled() => (_hovered, _pressed, _flashUntil) = (false, false, 0);

    protected virtual void OnPointerDown(SKPoint at)
    {
        _pressed = true;
        UpdateState();
    }

    /// <param name="inside">Whether the pointer was still over this control.</param>
    protected virtual void OnPointerUp(SKPoint at, bool inside)
    {
        _pressed = false;
        UpdateState();
    }

    void IPressTarget.PointerDown(SKPoint at)
    {
        OnPointerDown(at);
        PointerPressed?.Invoke();
    }

    void IPressTarget.PointerUp(SKPoint at, bool inside)
    {
        OnPointerUp(at, inside);
        PointerReleased?.Invoke();
    }

    void IPressTarget.Click()
    {
        OnPointerClick();
        PointerClicked?.Invoke();
    }

    void IHoverTarget.PointerEnter()
    {
        _hovered = true;
        UpdateState();
    }

    void IHoverTarget.PointerExit()
    {
        _hovered = false;
        UpdateState();
    }

    void UpdateState() => State = !IsInteractable ? SelectableState.Disabled
        : !Enabled ? SelectableState.Normal
        : _pressed || GameLoop.Current.Clock.UnscaledTime < _flashUntil ? SelectableState.Pressed
        : IsFocused ? SelectableState.Selected
        : _hovered ? SelectableState.Highlighted
        : SelectableState.Normal;
}
