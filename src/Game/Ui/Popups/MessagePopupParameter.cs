/*
 * Holds a caller's wishes for a MessagePopupController, which applies them in OnPush and looks at
 * the two actions only when their buttons are clicked.
 */
namespace Quellor.Game.Ui.Popups;

public class MessagePopupParameter
{
    /// <summary>
    /// The only button shown by default, since Visible starts as false in ButtonDesc.
    /// </summary>
    public ButtonDesc OkButton { get; set; } = new() { Visible = true };
    public ButtonDesc CancelButton { get; set; } = new();
    public ButtonDesc OtherButton { get; set; } = new();
    public bool VisibleTitle { get; set; } = true;
    public string TitleTerm { get; set; } = "";
    public string Explain { get; set; } = "";
    public bool ExplainCenterAlignment { get; set; } = true;
    public bool ActiveBackKey { get; set; } = true;
    public bool VisibleCloseButton { get; set; } = true;

    // Instead of closing the popup, which then stays until the action closes it:
    public Action? CancelAction { get; set; }
    public Action? OtherAction { get; set; }
}
