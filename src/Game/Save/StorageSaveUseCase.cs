using Quellor.Game.App.Settings;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Save;

/// <summary>Puts the whole save on the server. Who calls it sees to it that one upload runs at a time.</summary>
public sealed class StorageSaveUseCase(
    IStorageService storage, GamePreferenceRepository preferences, UploadHistory uploads, IServerNotices notices)
    : StorageUseCaseBase(notices)
{
    /// <param name="package">The save as JSON in UTF-8.</param>
    /// <param name="forceSave">The player waits for it: the network overlay shows.</param>
    /// <param name="isWanted">Asked when the answer arrives: false once the play that the save belongs to has ended.</param>
    public async Task<ServiceStatusCode> Execute(byte[] package, bool forceSave, Func<bool>? isWanted = null)
    {
        uploads.Add(package);
        var response = await AskAsync(
            () => storage.CreateStorageAsync(new StorageDto { Name = DefaultName, Bytes = package }), showsProgress: forceSave);
        if (response is null) return ServiceStatusCode.Unknown;

        if (response.StatusCode == ServiceStatusCode.Ok && isWanted?.Invoke() != false)
        {
            preferences.SaveDataTime = (response.LastModifiedDate ?? response.CreateTime).UtcDateTime;
            preferences.SaveSoon();
        }

        return response.StatusCode;
    }
}
