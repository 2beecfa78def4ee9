/*
 * Explains to a guest why to link, and runs LinkGuestUseCase from its one button. A failed or
 * cancelled attempt leaves the popup open with the button ready again. After success the button
 * fades out, the words change, the rope is tied and the popup closes by itself after a short look.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Account.Linking;

/// <summary>Why a guest should link the account, and the way to do it. Answers OK once it is linked.</summary>
public sealed class LoginSelectConnection : PopupController
{
    const double LookSeconds = 0.9;

    [Inject] readonly LinkGuestUseCase _linkGuestUseCase = null!;

    QuayView _quay = null!;
    PaperButton _link = null!;
    Label _words = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_LINK_TITLE"), Icon = SkillIcons.Anchor, SheetWidth = PopupArt.Medium, ContentHeight = QuayView.QuayHeight + 130,
            Content =
            [
                _quay = new QuayView(),
                _words = new Label(LocalizeHelper.FromDescription("DESC_LINK_WHY"))
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(-32, 114),
                    Size = 27, Weight = Weight.Semi, Wraps = true, Align = Alignment.MiddleCenter,
                },
            ],
            Answers = [_link = new PaperButton { Text = LocalizeHelper.FromName("NAME_LINK_SIGN_IN"), Click = () => LinkAsync().Forget() }],
        },
    ];

    async Task LinkAsync()
    {
        // Off while the login and its questions run, so that a second click cannot start another
        // link.
        _link.Interactable = false;
        var isLinked = await _linkGuestUseCase.Execute();
        // The use case can lead away to the title, so the popup may be gone by now and its
        // controls are left alone.
        if (!Pushed) return;
        _link.Interactable = true;
        if (!isLinked) return;
        // Keeps its place in the sheet.
        (_link.Alpha, _link.Interactable, _words.Text) = (0, false, LocalizeHelper.FromName("NAME_LINK_SAFE"));
        // Set before the animation, so the answer is already OK if the popup closes early.
        SetResult(DialogResult.Ok);
        _quay.Tie();
        // Time for the rope and a look at it: 0.6 + 0.9 = 1.5 seconds.
        await Frame.DelayUnscaled(QuayView.TieSeconds + LookSeconds, Token);
        OnClickClose();
    }
}
