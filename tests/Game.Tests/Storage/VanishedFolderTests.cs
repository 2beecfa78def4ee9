/*
 * Moves the data folder to a place of its own, saves a whole game there, then takes the folder or
 * its files away while the game runs. A single changed record must be enough to bring back the
 * complete set, closed to other users, with a toast that names the folder. The shared bundle
 * system and the data root are static, so both are put in order at the end.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Navigation;

namespace Quellor.Game.Tests.Storage;

public sealed class VanishedFolderTests
{
    /// <summary>Moved by the player, or emptied by a program that cleans up.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_data_folder_that_vanishes_is_written_again_whole_and_closed(bool isEmptied)
    {
        var usual = DataFolder.Root;
        var away = Directory.CreateTempSubdirectory("quellor-vanished").FullName;
        var root = DataFolder.Root = Path.Combine(away, "Quellor");
        using var rig = new NavigatorRig();
        using (DataFolder.TryOwn())
            try
            {
                ManagedBundleSystem.Default = null!;
                BundleHelper.TestLoad();
                BundleHelper.SetGameSceneContainer(new Container());
                BundleHelper.Initialize();
                ManagedBundleSystem.Default.Flush();
                var whole = Records();
                Assert.Equal(BundleHelper.GetBundleTypes().Length, whole.Length);

                // One row deletes the files and leaves the folder standing, the other moves the
                // folder itself away.
                if (isEmptied) foreach (var file in Directory.GetFiles(root)) File.Delete(file);
                else Directory.Move(root, root + ".moved");
                ManagedBundleSystem.Default.GetBundle<AccountLevelBundle>()!.SaveLevelInfo(7, 0);
                rig.Loop.Run(3.2);
                ManagedBundleSystem.Default.Flush();

                Assert.Equal(whole, Records());
                // The mask covers the six bits for the group and for others: 0700 leaves 0 and
                // passes, 0755 leaves 055 and fails. Windows has no such modes.
                if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.None, File.GetUnixFileMode(root) & (UnixFileMode)0b111_111);
                Assert.Equal(LocalizeHelper.FromDescription("DESC_SAVE_FOLDER_REMADE", root), rig.Navigation.Toast.GetInChildren<ToastNote>()!.Text);
            }
            finally
            {
                // The bundles are shut down before the root changes back, while the folder they
                // belong to is still the current one.
                BundleHelper.Dispose();
                ManagedBundleSystem.Default.Clear();
                DataFolder.Root = usual;
            }
        Directory.Delete(away, true);

        // The pattern leaves out names with a further ending, such as .bak, and sorting makes two
        // listings comparable.
        string[] Records() => [.. Directory.GetFiles(root, "*Bundle").Select(file => Path.GetFileName(file)).Order()];
    }
}
