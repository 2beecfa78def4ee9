using Quellor.Engine;
using Quellor.Game.Storage;
using Quellor.Wire;

namespace Quellor.Game.Save;

/// <summary>
/// Uploads the whole save during one visit to the game, one upload at a time. An answer that arrives after the visit
/// has ended changes nothing.
/// </summary>
sealed class CloudSave(ManagedBundleSystem records, Func<StorageSaveUseCase> makeUpload, Action uploaded) : IDisposable
{
    Task _last = Task.CompletedTask;
    bool _isWaiting;
    bool _ended;

    public async Task<ServiceStatusCode> SaveAsync(bool forceSave)
    {
        // The one that waits packs the records when its turn comes, and takes along what is asked for now.
        if (_isWaiting && !forceSave) return ServiceStatusCode.Cancelled;

        var before = _last;
        var turn = new TaskCompletionSource();
        _last = turn.Task;
        try
        {
            _isWaiting = true;
            await before;
            _isWaiting = false;
            return await UploadAsync(forceSave);
        }
        finally
        {
            turn.SetResult();
        }
    }

    public void Dispose() => _ended = true;

    async Task<ServiceStatusCode> UploadAsync(bool forceSave)
    {
        var package = BundlePackage.Of(records);
        if (_ended || !package.IsWhole) return ServiceStatusCode.Cancelled;

        var json = RecordJson.Write(package);
        Log.Debug("保存", $"SaveToServer : Lv{package.accountLevelBundle!.levelValue}, Size={json.Length / 1024}kb");
        var code = await makeUpload().Execute(json, forceSave, () => !_ended);
        if (code == ServiceStatusCode.Ok && !_ended) uploaded();
        return code;
    }
}
