using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Popups;

/// <summary>Short ways to tell the player something, or to ask. They work in every scene.</summary>
public static class Notice
{
    public static Task TellAsync(string text, string titleTerm = "") =>
        ShowAsync(new MessagePopupParameter { Explain = text, TitleTerm = titleTerm });

    /// <summary>Something has failed: try again or quit. There is no way around the question.</summary>
    /// <returns>True to try again.</returns>
    public static Task<bool> AskToRetryAsync(string text) => AskAsync(text, okTerm: "NAME_SERVER_RETRY", cancelTerm: "NAME_SERVER_QUIT");

    /// <summary>A question that needs one of its two answers.</summary>
    public static async Task<bool> AskAsync(string text, string okTerm, string cancelTerm) => await ShowAsync(new MessagePopupParameter
    {
        Explain = text, ActiveBackKey = false, VisibleCloseButton = false,
        OkButton = new() { Visible = true, CaptionTerm = okTerm },
        CancelButton = new() { Visible = true, CaptionTerm = cancelTerm },
    }) == DialogResult.Ok;

    /// <summary>The last word before the game closes.</summary>
    public static Task TellEndAsync(string text, string titleTerm = "") => ShowAsync(new MessagePopupParameter
    {
        Explain = text, TitleTerm = titleTerm, ActiveBackKey = false, VisibleCloseButton = false,
        OkButton = new() { Visible = true, CaptionTerm = "NAME_SERVER_QUIT" },
    });

    static async Task<DialogResult> ShowAsync(MessagePopupParameter message)
    {
        var parameters = NavigationHelper.SpawnParam();
        parameters[nameof(MessagePopupParameter)] = message;
        return (await NavigationHelper.WaitForPopPushPopupAsync(Popup.MessagePopup, parameters)).Result;
    }
}
