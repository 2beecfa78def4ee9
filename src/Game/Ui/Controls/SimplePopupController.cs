using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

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

    public bool IsOpen => _popupArea.Active;

    public void Set(bool open) => _popupArea.Active = open;

    protected override void OnUpdate()
    {
        var pointer = GameLoop.Current.Pointer;
        if (IsOpen && pointer.WentDown && !_popupArea.Contains(pointer.Position) && !_popupButton.Contains(pointer.Position)) Set(false);
    }
}
