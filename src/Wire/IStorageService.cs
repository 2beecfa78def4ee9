namespace Quellor.Wire;

/// <summary>Named records of the signed-in player, kept on the server; the whole save is the one named "Default".</summary>
public interface IStorageService
{
    /// <summary>Stores the record, whether or not there was one of that name.</summary>
    Task<StorageCreateResponse> CreateStorageAsync(StorageDto storageDto);
    Task<StorageCreateResponse> UpdateStorageAsync(StorageDto storageDto);

    /// <summary>Ok without a record means that there is none.</summary>
    Task<StorageGetResponse> GetStorageAsync(string name);
    Task<StorageGetLastModifiedDateResponse> GetLastModifiedDateAsync(string name);
    Task<ResponseBase> DeleteStorageAsync(string name);

    /// <summary>Another player's record, for those who may.</summary>
    Task<StorageGetResponse> GetManagedStorageAsync(string bundleId, string veskoId, string storageName);
}
