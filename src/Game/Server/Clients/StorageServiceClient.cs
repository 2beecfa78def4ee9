/*
 * Client of the storage service, all of whose methods use CallAsync. Most of them find a storage
 * by its name alone or by the StorageDto they send.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class StorageServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IStorageService)), IStorageService
{
    public Task<StorageCreateResponse> CreateStorageAsync(StorageDto storageDto) =>
        CallAsync<StorageDto, StorageCreateResponse>(storageDto);

    /// <summary>
    /// Has the same request and response types as CreateStorageAsync; only the method's name
    /// separates them.
    /// </summary>
    public Task<StorageCreateResponse> UpdateStorageAsync(StorageDto storageDto) =>
        CallAsync<StorageDto, StorageCreateResponse>(storageDto);

    public Task<StorageGetResponse> GetStorageAsync(string name) => CallAsync<string, StorageGetResponse>(name);

    public Task<StorageGetLastModifiedDateResponse> GetLastModifiedDateAsync(string name) =>
        CallAsync<string, StorageGetLastModifiedDateResponse>(name);

    public Task<ResponseBase> DeleteStorageAsync(string name) => CallAsync<string, ResponseBase>(name);

    /// <summary>
    /// Unlike GetStorageAsync, this names the bundle and player in the body. All three values are
    /// strings, so their order needs care.
    /// </summary>
    public Task<StorageGetResponse> GetManagedStorageAsync(string bundleId, string veskoId, string storageName) =>
        CallAsync<(string, string, string), StorageGetResponse>((bundleId, veskoId, storageName));
}
