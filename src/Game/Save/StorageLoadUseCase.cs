/*
 * Asks the server for its copy of the save and turns the answer into a CloudCopy whose state says
 * what came of it. Execute checks the answer first, then Parse makes sure every record is there
 * before it reads the package. Nothing here touches the save in memory.
 */
using System.Reflection;
using System.Text.Json;
using Quellor.Engine;
using Quellor.Game.Server;
using Quellor.Game.Storage;
using Quellor.Wire;

namespace Quellor.Game.Save;

/// <summary>Fetches the save that the server keeps.</summary>
public sealed class StorageLoadUseCase(IStorageService storage, UploadHistory uploads, IServerNotices notices) : StorageUseCaseBase(notices)
{
    /// <typeparam name="T">The package: a record whose fields are the save's records.</typeparam>
    public async Task<CloudCopy<T>> Execute<T>() where T : class
    {
        var response = await AskAsync(() => storage.GetStorageAsync(DefaultName));
        // No answer or a failed one is Unknown, kept apart from None, where the server did answer
        // and has no copy.
        if (response is not { StatusCode: ServiceStatusCode.Ok }) return new(CloudCopyState.Unknown);
        if (response.StorageDto is not { } copy) return new(CloudCopyState.None);

        var time = copy.LastModifiedDate?.UtcDateTime ?? default;
        // The last value tells whether the upload history holds these very bytes, which
        // StorageSaveUseCase adds before each upload.
        return Parse<T>(copy.Bytes) is { } package
            ? new(CloudCopyState.Good, package, time, uploads.Contains(copy.Bytes))
            : new(CloudCopyState.Unreadable, Time: time);
    }

    static T? Parse<T>(byte[]? bytes) where T : class
    {
        // Empty or broken JSON throws JsonException and ends as null, so Execute reports
        // Unreadable; other exceptions pass through to the caller.
        try
        {
            return IsWhole<T>(bytes) ? (T)RecordJson.Read(bytes, typeof(T)) : null;
        }
        catch (JsonException e)
        {
            Log.Error("StorageLoadUseCase", e.Message);
            return null;
        }
    }

    /// <summary>A missing record would read as a fresh one, and wipe what the player has.</summary>
    static bool IsWhole<T>(byte[]? bytes)
    {
        if (bytes is null) return false;
        using var document = JsonDocument.Parse(bytes);
        // Each public field of the package needs a property of exactly its name, holding an
        // object: a record that is absent, null or an array makes the whole copy unreadable.
        return document.RootElement.ValueKind == JsonValueKind.Object
            && typeof(T).GetFields(BindingFlags.Public | BindingFlags.Instance).All(field =>
                document.RootElement.TryGetProperty(field.Name, out var record) && record.ValueKind == JsonValueKind.Object);
    }
}
