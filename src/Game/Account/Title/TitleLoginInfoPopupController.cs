/*
 * Shows the signed-in player's nickname, account kind and number, with a note at the bottom and up
 * to two buttons. Build reads the injected account once, so the texts are those of the moment the
 * popup is built. Signing out isn't done here: SignOutAsync asks once more and, on a yes, sets
 * DialogResult.Ok and closes, leaving the rest to whoever awaits the result.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Account.Title;

/// <summary>Who is signed in. Answers OK when a player with a linked account wants to sign out.</summary>
public sealed class TitleLoginInfoPopupController : PopupController
{
    [Inject] readonly IAuthenticationRepository _account = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_ACCOUNT"), Icon = SystemIcons.Person, ContentHeight = 300,
            Content =
            [
                new Label(_account.Nickname) { Anchor = Anchor.TopStrip, SizeDelta = new(0, 56), Size = 38, Weight = Weight.Heavy, HasTags = false },
                Line(56, AccountKind.NameOf(_account)),
                Line(94, LocalizeHelper.FromDescription("DESC_ACCOUNT_NUMBER", _account.VeskoId)),
                new Label(Note()) { Anchor = Anchor.BottomStrip, SizeDelta = new(0, 140), Size = 25, Wraps = true },
            ],
            Answers =
            [
                new PaperButton
                {
                    // A guest doesn't get this button, and Note gives them a different text to
                    // match; both go by IsGuest and have to stay in step.
                    Text = LocalizeHelper.FromName("NAME_SIGN_OUT"), Kind = ButtonKind.Quiet, Active = !_account.IsGuest(),
                    Click = () => SignOutAsync().Forget(),
                },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_CLOSE"), Kind = ButtonKind.Calm, Click = OnClickClose },
            ],
        },
    ];

    /// <summary>
    /// Takes top as a distance down from the upper edge and negates it for the anchored position.
    /// With a height of 36, the line at 56 ends at 92, just above the next one at 94.
    /// </summary>
    static Label Line(float top, string text) => new(text)
    {
        Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -top), SizeDelta = new(0, 36), Size = 24, Weight = Weight.Semi, Color = Theme.InkSoft, HasTags = false,
    };

    /// <summary>A guest who signed out could never come back, so there is a word of warning in place of the button.</summary>
    string Note()
    {
        if (_account.IsGuest()) return LocalizeHelper.FromDescription("DESC_SHOP_GUEST_0001");
        // Without a save time there is no date to name, so another text is used. The invariant
        // culture keeps the date's form the same in whatever language surrounds it.
        return ConfigHelper.SaveDataTime is { } time
            ? LocalizeHelper.FromDescription("DESC_SIGN_OUT", time.ToLocalTime().ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture))
            : LocalizeHelper.FromDescription("DESC_SIGN_OUT_UNSAVED");
    }

    async Task SignOutAsync()
    {
        // The question repeats the popup's own note, so the player reads the time of the last save
        // again before deciding. A no returns here and leaves the popup open.
        if (!await Notice.AskAsync(Note(), okTerm: "NAME_SIGN_OUT", cancelTerm: "NAME_STAY")) return;
        // The result is set before closing, so that it is in place when the popup goes. The close
        // button calls OnClickClose alone.
        SetResult(DialogResult.Ok);
        OnClickClose();
    }
}
