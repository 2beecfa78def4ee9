/*
 * Keeps named records in each account's Storage and hands them back. Creating and updating share
 * Put, which checks name, count and size before it replaces the record and saves the store. Get
 * and the date lookup only read, and Delete saves only if something was removed. Dates come from
 * the server's clock, never from the incoming record.
 */
using System.Text;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Cloud saves. All three ways to ask for a record's date give the same instant, which the game compares.</summary>
sealed class StorageService(ServerStore store, Journal journal, TimeProvider clock)
{
    /// <summary>The game keeps one; nobody else may fill the disk.</summary>
    const int MostRecords = 4, LongestName = 64;

    /// <summary>Bytes that an account of another program may keep in all: several times a long player's save.</summary>
    public const int MostOfStranger = 256 << 10;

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
        // An account with four records may still overwrite any of them; only a fifth name is
        // refused.
        if (record.Name is not { Length: > 0 and <= LongestName } || (account.Storage.Count >= MostRecords && !account.Storage.ContainsKey(record.Name)))
            return ResponseBase.Fail<StorageCreateResponse>(ServiceStatusCode.Unknown);
        // The record about to be replaced is left out of the sum, or updating a large save would
        // count it twice. With 200,000 bytes under other names, a new record of 62,144 just fits
        // into the 262,144 allowed.
        if (account.IsStranger && account.Storage.Where(kept => kept.Key != record.Name).Sum(kept => SizeOf(kept.Value.Json, kept.Value.Bytes)) + SizeOf(record.Json, record.Bytes) > MostOfStranger)
            return Refuse();

        var now = clock.GetUtcNow();
        // Overwriting keeps the first CreateTime; a new name gets the same instant for both dates.
        // Json and Bytes are replaced together, so a null in the request clears what was there.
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

    StorageCreateResponse Refuse()
    {
        journal.Warn("The save of another program's player is too large to be kept");
        return ResponseBase.Fail<StorageCreateResponse>(ServiceStatusCode.Unknown);
    }

    /// <summary>
    /// Text is measured in UTF-8 bytes, not characters, so "é" counts as 2; null counts as 0.
    /// </summary>
    static long SizeOf(string? json, byte[]? bytes) => Encoding.UTF8.GetByteCount(json ?? "") + (bytes?.Length ?? 0);

    /// <summary>
    /// An unknown name gives an answer with a null StorageDto rather than NotFound, unlike Delete.
    /// </summary>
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
