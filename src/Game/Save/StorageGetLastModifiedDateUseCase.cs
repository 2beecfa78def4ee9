using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Save;

public sealed class StorageGetLastModifiedDateUseCase(IStorageService storage, IServerNotices notices) : StorageUseCaseBase(notices)
{
    /// <summary>When the server took its copy, UTC. The state tells "no copy" from "could not ask".</summary>
    public async Task<(CloudCopyState State, DateTime? Time)> Execute()
    {
        var response = await AskAsync(() => storage.GetLastModifiedDateAsync(DefaultName));
        if (response is not { StatusCode: ServiceStatusCode.Ok }) return (CloudCopyState.Unknown, null);
        return response.LastModifiedDate is { } time ? (CloudCopyState.Good, time.UtcDateTime) : (CloudCopyState.None, null);
    }
}
