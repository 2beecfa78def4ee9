/*
 * Opens the first letter in the mail popup and catches its rewards in flight. Build and the
 * letters come from MailScene; only ShowAsync differs, and it needs the loop for its pointer.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Lobby;

/// <summary>A letter is opened: what was in it flies to the purse.</summary>
public sealed class MailOpenedScene : MailScene
{
    GameLoop _loop = null!;

    public override double ShootAt => 2.1;

    public override void Build(UiObject root, GameLoop loop)
    {
        // Must come before the base call, because that starts ShowAsync, which uses _loop.
        _loop = loop;
        base.Build(root, loop);
    }

    protected override async Task ShowAsync()
    {
        var popup = await NavigationHelper.PushPopupAsync("MailPopup");
        // Gives the popup time to fill its list, since the first MailCellView and its button must
        // exist in the next step.
        await Frame.Delay(0.8);
        var button = popup!.GetInChildren<MailCellView>()!.GetInChildren<PaperButton>()!;
        var at = button.ToScreenPoint(new(button.Width / 2, button.Height / 2));
        _loop.Pointer.Move(at.X, at.Y);
        _loop.Pointer.Press();
        _loop.Pointer.Release();
        button.Submit();
    }
}
