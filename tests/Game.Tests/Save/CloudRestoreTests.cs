/*
 * Plays the loss of a save from upload to restore. A game is uploaded through a test device, its
 * files are cleared, and the copy is loaded and put in place through BundleHelper. The gold saved
 * at the start and the copy's time tell whether the whole way worked.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Save;

public sealed class CloudRestoreTests
{
    [Fact]
    public void A_lost_folder_comes_back_from_the_server() => FrameLoop.Run(async () =>
    {
        using var game = new SavedGame();
        await using var device = new TestDevice();
        var uploads = new UploadHistory(device.Preferences);
        var load = new StorageLoadUseCase(device.Storage, uploads, device.Notices);
        var scene = new Container().BindTransient(_ => new StorageSaveUseCase(device.Storage, ConfigHelper.Preferences, uploads, device.Notices));
        await device.EnterAsync("Marlin");
        Assert.Equal(CloudCopyState.None, (await load.Execute<BundlePackage>()).State);

        BundleHelper.SetServerLevel(0, 0);
        BundleHelper.SetGameSceneContainer(scene);
        BundleHelper.Initialize();
        game.Bundle<AccountLevelBundle>().SaveLevelInfo(12, 34);
        game.Bundle<CurrencyBundle>().Load(CurrencyType.Gold)!.amountValue = 5678;
        Assert.Equal(ServiceStatusCode.Ok, await BundleHelper.SaveToServerForceAsync());
        // Cleared before disposing, so that leaving doesn't write the files again.
        BundleHelper.ClearBundleNameFiles();
        BundleHelper.Dispose();
        await device.Host.StopAsync();

        Assert.False(BundleHelper.TestLoad());
        var copy = await load.Execute<BundlePackage>();
        Assert.Equal((CloudCopyState.Good, true), (copy.State, copy.IsOurs));
        BundleHelper.SetServerLevel(12, 34);
        // What is left in the game is behind level 12 with 34, so it must not go over the good
        // copy.
        Assert.False(BundleHelper.CheckSaveToServer());
        BundleHelper.SetBoundBundleData(copy.Package!, copy.Time);
        BundleHelper.TryResolveBoundBundleData();
        BundleHelper.Initialize();

        Assert.Equal(5678, ManagedBundleSystem.Default.GetBundle<CurrencyBundle>()!.Load(CurrencyType.Gold)!.amountValue);
        // After the restore both stand at 12 and 34, and being equal is enough.
        Assert.True(BundleHelper.CheckSaveToServer());
        Assert.Equal(copy.Time, ConfigHelper.Preferences.SaveDataTime);
    });
}
