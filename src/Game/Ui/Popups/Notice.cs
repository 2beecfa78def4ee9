using Quellor.Game.App.Sounds;
using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Popups;

/// <summary>Short ways to tell the player something, or to ask. They work in every scene.</summary>
public static class Notice
{
    /// <summary>What was asked for can't be done, and this is why. Nothing opens, so nothing is to be closed.</summary>
    public static void Refuse(string text)
    {
        AudioHelper.Play(Fx.EFFECT_BUTTON_ERROR);
        NavigationHelper.PushToastMessage(text);
    }

    public static Task TellAsync(string text, string titleTerm = "") =>
        ShowAsync(new MessagePopupParameter { Explain = text, TitleTerm = titleTerm });

    /// <summary>Something has failed: try again or quit. There is no way around the question.</summary>
    /// <returns>True to try again.</returns>
    public static Task<bool> AskToRetryAsync(string text) => AskAsync(text, okTerm: "NAME_SERVER_RETRY", cancelTerm: "NAME_SERVER_QUIT");

    /// <summary>A question that needs one of its two answers.</summary>
    public static async Task<bool> AskAsync(string text, string okTerm, string cancelTerm) => await ChooseAsync(text, okTerm, cancelTerm) == DialogResult.Ok;

    /// <summary>Before something that can't be undone: the safe answer stands out, and Enter and Escape give it.</summary>
    /// <returns>True when the player means it.</returns>
    public static async Task<bool> WarnAsync(string text, string doTerm, string leaveTerm) => await ChooseAsync(text, leaveTerm, doTerm, canLeave: true) == DialogResult.Cancel;

    /// <summary>For messages that the short ways don't cover.</summary>
    public static async Task<DialogResult> ShowAsync(MessagePopupParameter message) =>
        (await NavigationHelper.WaitForPopPushPopupAsync(Popup.MessagePopup, NavigationHelper.SpawnParam(nameof(MessagePopupParameter), message))).Result;

    static Task<DialogResult> ChooseAsync(string text, string okTerm, string cancelTerm, bool canLeave = false) => ShowAsync(new MessagePopupParameter
    {
        Explain = text, ActiveBackKey = canLeave, VisibleCloseButton = false,
        OkButton = new() { Visible = true, CaptionTerm = okTerm },
        CancelButton = new() { Visible = true, CaptionTerm = cancelTerm },
    });
}
