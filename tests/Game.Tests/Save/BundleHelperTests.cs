/*
 * Checks when BundleHelper writes the game to disk, when it uploads it, and how a server copy
 * takes the place of the local save. BundleHelper and the preferences are static, so the
 * constructor gives them a known state and calls Initialize last. Tests change the gold or the
 * level, move the GameLoop on, and look at the files through GoldOnDisk or at the uploads held by
 * SlowStorage. The server answers when a test calls Answer, so the time in which an upload is
 * under way can be tested too.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Save;

public sealed class BundleHelperTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly SavedGame _game = new();
    readonly SlowStorage _server = new();

    public BundleHelperTests()
    {
        var scene = new Container();
        scene.BindTransient(_ => new StorageSaveUseCase(
            _server, ConfigHelper.Preferences, new UploadHistory(PrefsFacade.Default), new TestNotices()));
        BundleHelper.SetGameSceneContainer(scene);
        // Uploads need a known server level, and against 0 and 0 a new game is not behind.
        BundleHelper.SetServerLevel(0, 0);
        // Cleared so that a time found later can come from an answer in the test.
        ConfigHelper.Preferences.SaveDataTime = null;
        BundleHelper.Initialize();
    }

    public void Dispose()
    {
        _game.Dispose();
        _loop.Dispose();
    }

    [Fact]
    public void The_pause_of_the_game_doesnt_pause_saving()
    {
        // Game time all but stands still, so the wait of about three seconds must be counted
        // without the scale: nothing at 2.9, written by 3.1.
        _loop.Clock.Scale = 0.00001;
        Earn(50);

        _loop.Run(2.9);
        Assert.Equal(0, GoldOnDisk());
        _loop.Run(0.2);
        Assert.Equal(50, GoldOnDisk());
    }

    [Fact]
    public void Leaving_the_game_keeps_what_was_earned_last()
    {
        Earn(70);
        // Disposing writes what has changed without waiting for the next save.
        BundleHelper.Dispose();

        Assert.Equal(70, GoldOnDisk());
    }

    [Fact]
    public void A_deleted_save_is_not_written_again()
    {
        // After the clearing, neither a forced save nor leaving may bring the files back, or a
        // deleted game would return.
        BundleHelper.ClearBundleNameFiles();
        BundleHelper.SaveToLocal(true);
        BundleHelper.Dispose();
        ManagedBundleSystem.Default.Flush();

        Assert.Empty(Directory.GetFiles(_game.Folder, "*Bundle"));
    }

    [Theory]
    [InlineData(10, 500, true)]
    [InlineData(10, 501, false)]
    [InlineData(11, 0, false)]
    [InlineData(9, 9999, true)]
    public void A_save_that_is_behind_never_replaces_the_servers_copy(int level, double exp, bool allowed)
    {
        // The level counts first and the experience breaks a tie: against 10 and 500, a server at
        // 11 and 0 is ahead and one at 9 and 9999 is behind. Equal is allowed.
        _game.Bundle<AccountLevelBundle>().SaveLevelInfo(10, 500);
        BundleHelper.SetServerLevel(level, exp);

        var upload = BundleHelper.SaveToServerForceAsync();

        Assert.Equal(allowed, _server.Uploads.Count == 1);
        // No answer is given here, so an upload that went out is still waiting, while a refused
        // one is over at once.
        Assert.Equal(allowed, !upload.IsCompleted);
    }

    [Fact]
    public void Nothing_is_uploaded_while_the_servers_copy_is_unknown()
    {
        BundleHelper.ForgetServerLevel();

        BundleHelper.AutoSaveToServer();
        _loop.Run(125);

        Assert.Empty(_server.Uploads);
    }

    [Fact]
    public void Uploads_go_one_after_the_other_with_the_newest_state()
    {
        BundleHelper.AutoSaveToServer();
        Earn(1);
        BundleHelper.AutoSaveToServer();
        Earn(2);
        // Both calls made during the first upload melt into one, which is sent after the answer
        // and carries the newest state: 2 and not 1.
        BundleHelper.AutoSaveToServer();
        Assert.Single(_server.Uploads);

        _server.Answer(new StorageCreateResponse { LastModifiedDate = DateTimeOffset.UnixEpoch });

        Assert.Equal(2, _server.Uploads.Count);
        Assert.Equal(2, GoldIn(_server.Uploads[1]));
        Assert.Equal(DateTime.UnixEpoch, ConfigHelper.Preferences.SaveDataTime);
        _server.Answer(new StorageCreateResponse());
        Assert.Equal(2, _server.Uploads.Count);
    }

    [Fact]
    public void An_answer_after_the_game_has_ended_changes_nothing()
    {
        BundleHelper.AutoSaveToServer();
        BundleHelper.Dispose();
        Earn(90);

        _server.Answer(new StorageCreateResponse { LastModifiedDate = DateTimeOffset.UnixEpoch });
        _loop.Run(10);

        Assert.Equal(0, GoldOnDisk());
        Assert.Null(ConfigHelper.Preferences.SaveDataTime);
    }

    [Fact]
    public async Task A_refused_upload_is_no_save()
    {
        var upload = BundleHelper.SaveToServerForceAsync();
        // The answer has a date as well, so the null below shows that a bad status alone keeps the
        // time from being noted.
        _server.Answer(new StorageCreateResponse { StatusCode = ServiceStatusCode.Unknown, LastModifiedDate = DateTimeOffset.UnixEpoch });

        Assert.Equal(ServiceStatusCode.Unknown, await upload);
        Assert.Null(ConfigHelper.Preferences.SaveDataTime);
    }

    [Fact]
    public void The_chosen_server_copy_takes_the_place_of_the_whole_save()
    {
        Earn(500);
        BundleHelper.AutoSaveToServer();
        var copy = (BundlePackage)RecordJson.Read(_server.Uploads[0], typeof(BundlePackage));
        // This makes the running game differ from the copy, which still holds 500.
        Earn(3);
        BundleHelper.Dispose();

        // The copy is first handed over, then resolved while the game is shut down, so that
        // Initialize starts from it.
        BundleHelper.SetBoundBundleData(copy, DateTime.UnixEpoch);
        BundleHelper.TryResolveBoundBundleData();
        BundleHelper.Initialize();

        Assert.Equal(500, _game.Bundle<CurrencyBundle>().Load(CurrencyType.Gold)!.amountValue);
        Assert.Equal(DateTime.UnixEpoch, ConfigHelper.Preferences.SaveDataTime);
    }

    void Earn(double gold) => _game.Bundle<CurrencyBundle>().Load(CurrencyType.Gold)!.amountValue = gold;

    double GoldOnDisk()
    {
        ManagedBundleSystem.Default.Flush();
        // A second system on the same folder reads what was really written, where the running one
        // would give its value from memory.
        var saves = new ManagedBundleSystem(EasyFile.In(_game.Folder));
        saves.Register(typeof(CurrencyBundle));
        saves.Load(13);
        return saves.GetBundle<CurrencyBundle>()!.Load(CurrencyType.Gold)!.amountValue;
    }

    static double GoldIn(byte[] package) =>
        ((BundlePackage)RecordJson.Read(package, typeof(BundlePackage))).currencyBundle!.currencyData.Single(set => set.currencyType == CurrencyType.Gold).amountValue;

    /// <summary>A server whose answers the test gives when it likes.</summary>
    sealed class SlowStorage : IStorageService
    {
        /// <summary>
        /// Answers go to the oldest waiting upload first.
        /// </summary>
        readonly Queue<TaskCompletionSource<StorageCreateResponse>> _waiting = [];

        public List<byte[]> Uploads { get; } = [];

        public void Answer(StorageCreateResponse answer) => _waiting.Dequeue().SetResult(answer);

        public Task<StorageCreateResponse> CreateStorageAsync(StorageDto storageDto)
        {
            Uploads.Add(storageDto.Bytes!);
            var answer = new TaskCompletionSource<StorageCreateResponse>();
            _waiting.Enqueue(answer);
            return answer.Task;
        }

        public Task<StorageCreateResponse> UpdateStorageAsync(StorageDto storageDto) => throw new NotSupportedException();

        public Task<StorageGetResponse> GetStorageAsync(string name) => throw new NotSupportedException();

        public Task<StorageGetLastModifiedDateResponse> GetLastModifiedDateAsync(string name) => throw new NotSupportedException();

        public Task<ResponseBase> DeleteStorageAsync(string name) => throw new NotSupportedException();

        public Task<StorageGetResponse> GetManagedStorageAsync(string bundleId, string veskoId, string storageName) => throw new NotSupportedException();
    }
}
