using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Cloud saves. All three ways to ask for a record's date give the same instant, which the game compares.</summary>
sealed class StorageService(ServerStore store, TimeProvider clock)
{
    /// <summary>The game keeps one; nobody else may fill the disk.</summary>
    const int MostRecords = 4, LongestName = 64;

    public void Map(RpcRoutes routes)
    {
        routes.MapSignedIn<StorageDto, StorageCreateResponse>("/IStorageService/CreateStorageAsync", Put, RpcDispatcher.MaxBody);
        routes.MapSignedIn<StorageDto, StorageCreateResponse>("/IStorageService/UpdateStorageAsync", Put, RpcDispatcher.MaxBody);
        routes.MapSignedIn<string, StorageGetResponse>("/IStorageService/GetStorageAsync", Get);
        routes.MapSignedIn<string, StorageGetLastModifiedDateResponse>("/IStorageService/GetLastModifiedDateAsync",
            (account, name) => new() { LastModifiedDate = account.Storage.GetValueOrDefault(name)?.LastModified });
        routes.MapSignedIn<string, ResponseBase>("/IStorageService/DeleteStorageAsync", Delete);
    }

    StorageCreateResponse Put(Account account, StorageDto record)
    {
        if (record.Name is not { Length: > 0 and <= LongestName } || (account.Storage.Count >= MostRecords && !account.Storage.ContainsKey(record.Name)))
            return ResponseBase.Fail<StorageCreateResponse>(ServiceStatusCode.Unknown);

        var now = clock.GetUtcNow();
        var kept = new StoredRecord
        {
            Json = record.Json,
            Bytes = record.Bytes,
            CreateTime = account.Storage.GetValueOrDefault(record.Name)?.CreateTime ?? now,
            LastModified = now,
        };
        account.Storage[record.Name] = kept;
        store.Save();
        return new StorageCreateResponse { CreateTime = kept.CreateTime, LastModifiedDate = kept.LastModified };
    }

    static StorageGetResponse Get(Account account, string name) => new()
    {
        StorageDto = account.Storage.GetValueOrDefault(name) is { } record
            ? new StorageDto { Name = name, Json = record.Json, Bytes = record.Bytes, LastModifiedDate = record.LastModified }
            : null,
    };

    ResponseBase Delete(Account account, string name)
    {
        if (!account.Storage.Remove(name)) return ResponseBase.Fail(ServiceStatusCode.NotFound);
        store.Save();
        return ResponseBase.Ok();
    }
}
