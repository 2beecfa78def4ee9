/*
 * Shows the linked account under a ship that is already tied, with the choice to sign out or to
 * stay. Build makes the sheet and keeps the sign-out button in a field, which SignOutAsync later
 * switches off and on. PaintAccount reads the repository whenever it draws, so the card follows
 * the stored account.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;
using SkiaSharp;

namespace Quellor.Game.Account.Linking;

/// <summary>The ship lies fast. Its player may sign out: the save is in the harbour before anything leaves this device.</summary>
public sealed class LoginConnectedInfo : PopupController
{
    const float CardHeight = 104;

    [Inject] readonly IAuthenticationRepository _account = null!;
    [Inject] readonly ToTitleUseCase _toTitleUseCase = null!;

    PaperButton _signOut = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // The height adds up the quay, a gap of 18 and the card: 340 + 18 + 104 = 462.
            Title = LocalizeHelper.FromName("NAME_LINK_SAFE"), Icon = SkillIcons.Anchor, SheetWidth = PopupArt.Medium, ContentHeight = QuayView.QuayHeight + 18 + CardHeight,
            Content = [new QuayView(isTied: true), new Picture(PaintAccount) { Anchor = Anchor.BottomStrip, SizeDelta = new(0, CardHeight) }],
            Answers =
            [
                _signOut = new PaperButton { Text = LocalizeHelper.FromName("NAME_SIGN_OUT"), Kind = ButtonKind.Quiet, Click = () => SignOutAsync().Forget() },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_STAY"), Kind = ButtonKind.Calm, Click = OnClickClose },
            ],
        },
    ];

    void PaintAccount(SKCanvas canvas, SKRect area)
    {
        Panel.Card(canvas, area);
        // The order matters, since each Take cuts its strip off the room: the portrait from the
        // left, then the name from the upper half, and the login's name gets what remains.
        var room = area.Inset(20, 12);
        OutfitPicture.Of(_account.AvatarIndex).At(canvas, room.TakeLeft(78, 18).MidX, room.MidY, 84);
        Words.Draw(canvas, _account.Nickname, room.TakeTop(room.Height / 2, 0), 30, Theme.Ink, Weight.Heavy);
        Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_LINK_DONE", _account.SocialName), room, 22, Theme.InkSoft, Weight.Semi);
    }

    async Task SignOutAsync()
    {
        // Switched off before the wait, so a second click cannot start another sign-out. It stays
        // off after success.
        _signOut.Interactable = false;
        if (await _toTitleUseCase.SignOutAsync()) return;
        // The popup may have been closed during the wait; the player is told of the failure either
        // way.
        if (Pushed) _signOut.Interactable = true;
        await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_SIGN_OUT_FAILED"));
    }
}
