/*
 * Unfolds a chat panel in a running visit, once for a guest and once for a linked account, and
 * checks whether the paper field can be used and how far the daily chat task has come. The account
 * is set before the panel is injected, then changed while the panel stays open.
 */
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Tasks;
using Quellor.Game.Server;
using Quellor.Game.Social.Chat;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Ui.Controls;
using Quellor.Wire;

namespace Quellor.Game.Tests.Social;

public sealed class GuestRadioTests : IDisposable
{
    readonly Visit _visit = new();

    public void Dispose() => _visit.Dispose();

    [Theory]
    [InlineData(SocialCredentialType.None, false, 1)]
    [InlineData(SocialCredentialType.TapTap, true, 0)]
    public void Guests_can_write_nothing_that_would_be_lost_and_listening_is_their_task(SocialCredentialType account, bool canWrite, int done)
    {
        _visit.Get<IAuthenticationRepository>().SocialCredentialType = account;
        var chat = new ChatController();
        _visit.Scene.Inject(chat);
        _visit.Loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [chat] });
        _visit.Loop.Run(0.1);
        chat.Unfold();
        _visit.Loop.Run(0.1);

        Assert.Equal(canWrite, chat.GetInChildren<PaperField>()!.IsUsable);
        // No message is sent here, so a guest's 1 comes from listening alone.
        Assert.Equal(done, _visit.Get<DailyTaskController>().Tasks.GetDailyTaskInfo((int)DailyTaskKind.Chat)!.progress);

        // Linked meanwhile.
        _visit.Get<IAuthenticationRepository>().SocialCredentialType = SocialCredentialType.TapTap;
        // Frames are all the open panel gets, so it has to notice the link by itself.
        _visit.Loop.Run(0.1);
        Assert.True(chat.GetInChildren<PaperField>()!.IsUsable);
    }
}
