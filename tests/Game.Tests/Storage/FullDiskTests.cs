/*
 * Blocks the saving of one record, lets the game loop run, and follows what the player is told
 * through the toast. The first failed pass stays silent and a later one brings the message. Once
 * the way is free, the level has to reach the disk and survive a restart.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Navigation;
using Quellor.Game.Tests.Save;

namespace Quellor.Game.Tests.Storage;

public sealed class FullDiskTests
{
    [Fact]
    public void The_player_hears_that_nothing_is_saved_and_loses_nothing_once_there_is_room()
    {
        using var rig = new NavigatorRig();
        using var game = new SavedGame();
        BundleHelper.SetGameSceneContainer(new Container());
        BundleHelper.Initialize();
        ManagedBundleSystem.Default.Flush();
        // A folder with the name of the temporary file makes writing that file fail, much as a
        // full disk would.
        var obstacle = Directory.CreateDirectory(Path.Combine(game.Folder, "AccountLevelBundle.tmp"));
        game.Bundle<AccountLevelBundle>().SaveLevelInfo(7, 0);

        rig.Loop.Run(3.1);
        Assert.False(ManagedBundleSystem.Default.Flush());
        Assert.Empty(Toast().Text);
        rig.Loop.Run(3.1);
        Assert.Equal(LocalizeHelper.FromDescription("DESC_SAVE_FOLDER_CLOSED", DataFolder.Root), Toast().Text);

        obstacle.Delete();
        rig.Loop.Run(3);
        Assert.True(ManagedBundleSystem.Default.Flush());
        game.Restart();
        Assert.Equal(7, game.Bundle<AccountLevelBundle>().LoadLevelInfo.Level);

        ToastNote Toast() => rig.Navigation.Toast.GetInChildren<ToastNote>()!;
    }
}
