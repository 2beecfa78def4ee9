using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>Where a panel grows to from the edge that stays.</summary>
public enum ExpandSimplePopupDirectionType { ExpandToTop, ExpandToBottom }

/// <summary>A panel that folds out of a button. Any press beside it, or a second one on the button, folds it in again.</summary>
public sealed class SimplePopupController : UiObject
{
    readonly Selectable _popupButton = null!;
    readonly UiObject _popupArea = null!;

    public required Selectable PopupButton
    {
        get => _popupButton;
        init
        {
            AddChild(_popupButton = value);
            value.Clicked += () => Set(!IsOpen);
        }
    }

    public required UiObject PopupArea
    {
        get => _popupArea;
        init
        {
            AddChild(_popupArea = value);
            value.Active = false;
        }
    }

    public ExpandSimplePopupDirectionType ExpandType { get; init; }

    /// <summary>Signs on the panel. They stay at the edge from which it opens.</summary>
    public UiObject? ArrowRight { get; init; }
    public UiObject? ArrowLeft { get; init; }

    public bool IsOpen => _popupArea.Active;

    public void Set(bool open) => _popupArea.Active = open;

    /// <summary>Holds panel and arrows by the edge from which it opens, without moving them.</summary>
    public void ApplyExpandDirection()
    {
        var (edge, height) = ((float)ExpandType, _popupArea.SizeDelta.Y);
        _popupArea.AnchoredPosition += new Vector2(0, (edge - _popupArea.Pivot.Y) * height);
        _popupArea.Pivot = _popupArea.Pivot with { Y = edge };
        foreach (var arrow in (UiObject?[])[ArrowRight, ArrowLeft])
        {
            if (arrow is not { Active: true }) continue;
            arrow.AnchoredPosition += new Vector2(0, (arrow.AnchorMin.Y - edge) * height);
            (arrow.AnchorMin, arrow.AnchorMax) = (arrow.AnchorMin with { Y = edge }, arrow.AnchorMax with { Y = edge });
        }
    }

    protected override void OnCreated() => ApplyExpandDirection();

    protected override void OnUpdate()
    {
        var pointer = GameLoop.Current.Pointer;
        if (IsOpen && pointer.WentDown && !_popupArea.Contains(pointer.Position) && !_popupButton.Contains(pointer.Position)) Set(false);
    }
}
