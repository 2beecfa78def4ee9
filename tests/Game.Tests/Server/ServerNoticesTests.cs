/*
 * Checks that the lost-server question waits for the player's popup answer, where Ok means another
 * try and Cancel ends the game once.
 */
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Tests.Navigation;

namespace Quellor.Game.Tests.Server;

public sealed class ServerNoticesTests
{
    [Theory]
    [InlineData(DialogResult.Ok, true, 0)]
    [InlineData(DialogResult.Cancel, false, 1)]
    public async Task A_lost_server_is_tried_again_or_ends_the_game(DialogResult answer, bool retries, int quits)
    {
        using var rig = new NavigatorRig();
        _ = rig.Push("TitlePage");
        var quit = 0;
        var notices = new ServerNotices(() => quit++, () => Task.CompletedTask);

        var question = notices.AskToReconnectAsync();
        rig.Loop.Run(1);
        Assert.False(question.IsCompleted);
        var popup = NavigationHelper.GetViewController<PopupController>(Popup.MessagePopup)!;
        popup.SetResult(answer);
        // The pop isn't awaited, because it and the question move on only while the loop runs,
        // which is this same thread's next step.
        _ = rig.Navigation.PopAsync(popup);
        rig.Loop.Run(1);

        Assert.True(question.IsCompletedSuccessfully);
        Assert.Equal((retries, quits), (await question, quit));
    }
}
