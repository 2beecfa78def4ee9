using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Engine.Ui;

public enum SelectableState { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>
/// Base of what can be pressed. Pointer events reach it in the order down, up, click, also while it isn't interactable; a click
/// counts only when it is.
/// </summary>
public abstract class Selectable : Painted, IPressTarget, IHoverTarget
{
    SelectableState _state;
    bool _hovered, _pressed;

    protected Selectable() => TakesTouches = true;

    /// <summary>Raised for a released press over this control, and by the keyboard's Enter.</summary>
    public event Action? Clicked;
    public event Action? Pressed;
    public event Action? Released;

    /// <summary>Short form for templates.</summary>
    public Action Click { init => Clicked += value; }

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

    protected virtual void OnStateChanged(SelectableState state) => Refresh();

    protected virtual void OnClick() => Clicked?.Invoke();

    protected override void OnUpdate() => UpdateState();

    void UpdateState() => State = !Interactable || !IsInteractable ? SelectableState.Disabled
        : _pressed ? SelectableState.Pressed
        : _hovered ? SelectableState.Highlighted
        : Stage is not null && ReferenceEquals(GameLoop.Current.Screen.Focus, this) ? SelectableState.Selected
        : SelectableState.Normal;

    public virtual void PointerDown(SKPoint at)
    {
        _pressed = true;
        UpdateState();
        Pressed?.Invoke();
    }

    public virtual void PointerUp(SKPoint at, bool inside)
    {
        _pressed = false;
        UpdateState();
        Released?.Invoke();
    }

    void IPressTarget.Click() => Submit();

    /// <summary>Does what a click does, when this can be clicked.</summary>
    public void Submit()
    {
        if (Interactable && IsInteractable && ActiveInHierarchy) OnClick();
    }

    public virtual void PointerEnter()
    {
        _hovered = true;
        UpdateState();
    }

    public virtual void PointerExit()
    {
        _hovered = false;
        UpdateState();
    }

    protected override void OnDisabled() => (_hovered, _pressed) = (false, false);
}
