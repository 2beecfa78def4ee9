using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Popups;

/// <summary>Short ways to tell the player something, or to ask. They work in every scene.</summary>
public static class Notice
{
    public static Task TellAsync(string text, string titleTerm = "") =>
        ShowAsync(new MessagePopupParameter { Explain = text, TitleTerm = titleTerm });

    /// <summary>Something has failed: try again or quit. There is no way around the question.</summary>
    /// <returns>True to try again.</returns>
    public static async Task<bool> AskToRetryAsync(string text) => await ShowAsync(new MessagePopupParameter
    {
        Explain = text, ActiveBackKey = false, VisibleCloseButton = false,
        OkButton = new() { Visible = true, CaptionTerm = "NAME_SERVER_RETRY" },
        CancelButton = new() { Visible = true, CaptionTerm = "NAME_SERVER_QUIT" },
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
