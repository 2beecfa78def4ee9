using System.Text;
using System.Text.Json;
using Quellor.Engine;

namespace Quellor.Game.Storage;

/// <summary>Save records as files, one each, named after their type.</summary>
public sealed class EasyFile(SaveFolder folder, FileType fileType = FileType.JsonAes)
{
    // Files and cloud copies can be read only with the values that wrote them: never change these.
    const string AesKey = "q7Rz1mVxT4cKw9YpL2dHs8NbF6jGe3Ua";
    const string AesIv = "d5Xn8BtM0aQyE7rJv4ZkC1uWg9Ph2SoL";

    public static EasyFile In(string path, FileType fileType = FileType.JsonAes) => new(new SaveFolder(path), fileType);

    /// <summary>Writes all of the texts or none.</summary>
    public void Save(IReadOnlyCollection<KeyValuePair<string, byte[]>> jsonByName) =>
        folder.Write([.. jsonByName.AsParallel().Select(file => KeyValuePair.Create(file.Key, Encode(file.Value)))]);

    public void Delete(IReadOnlyList<string> names) => folder.Delete(names);

    public void BackUp(IReadOnlyList<string> names, DateTime time) => folder.BackUp(names, time);

    public void DeleteBackups() => folder.DeleteBackups();

    public static void WarmUp()
    {
        // Enough rounds for the runtime to make the cipher fast.
        for (var round = 0; round < 50; round++) AES.Decode(AES.Encode(new string('~', 1000), AesIv, AesKey), AesIv, AesKey);
    }

    /// <summary>
    /// Reads the records that have a file. One that can't be read is set aside and comes back as it was in the save
    /// before, and with it everything that was written together with it, so that the records still fit each other.
    /// </summary>
    public LoadedFiles Load(IReadOnlyDictionary<string, Type> types)
    {
        folder.Recover();
        var read = types.Keys.AsParallel().Select(name => Read(name, folder.PathOf(name))).ToDictionary(file => file.Name);
        foreach (var (name, type) in types) read[name] = Parse(read[name], type);

        var broken = types.Keys.Where(name => IsBroken(read[name])).ToHashSet();
        if (broken.Count == 0) return new LoadedFiles(read.Values, []);

        var previous = broken.Union(folder.LastGroup.Where(types.ContainsKey))
            .ToDictionary(name => name, name => Parse(Read(name, folder.PreviousPathOf(name)), types[name]));
        var lost = broken.Where(name => previous[name].Record is null).ToList();
        var goingBack = broken.Except(lost).ToHashSet();
        if (goingBack.Overlaps(folder.LastGroup)) goingBack.UnionWith(previous.Values.Where(file => file.Record is not null).Select(file => file.Name));

        foreach (var name in lost.Union(goingBack))
        {
            if (File.Exists(folder.PathOf(name))) SafeFile.SetAside(folder.PathOf(name));
            read[name] = previous[name] with { Json = null };
            Log.Error("EasyFile", lost.Contains(name) ? $"{name} is lost" : $"{name} came back from the save before");
        }

        return new LoadedFiles(read.Values, lost);
    }

    // A file that is gone while its predecessor is still there was taken away, not never written.
    bool IsBroken(LoadedFile file) => file.Record is null && (file.Exists || File.Exists(folder.PreviousPathOf(file.Name)));

    LoadedFile Read(string name, string path)
    {
        if (!File.Exists(path)) return new LoadedFile(name, false, null, null);
        try
        {
            return new LoadedFile(name, true, Decode(File.ReadAllBytes(path)), null);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("EasyFile", $"{name} can't be read: {error.Message}");
            return new LoadedFile(name, true, null, null);
        }
    }

    static LoadedFile Parse(LoadedFile file, Type type)
    {
        if (file.Json is not { Length: > 0 }) return file with { Json = null };
        try
        {
            return file with { Record = (VersionedBundle)RecordJson.Read(file.Json, type) };
        }
        catch (JsonException error)
        {
            Log.Error("EasyFile", $"{file.Name} is no save record: {error.Message}");
            return file with { Json = null };
        }
    }

    byte[] Encode(byte[] json) => fileType switch
    {
        FileType.Json => json,
        FileType.JsonAes => Encoding.UTF8.GetBytes(AES.Encode(Encoding.UTF8.GetString(json), AesIv, AesKey)),
        _ => throw new NotSupportedException($"save files can't be written as {fileType}"),
    };

    byte[] Decode(byte[] content) => fileType switch
    {
        FileType.Json => content,
        FileType.JsonAes => Encoding.UTF8.GetBytes(AES.Decode(Encoding.UTF8.GetString(content), AesIv, AesKey)),
        _ => throw new NotSupportedException($"save files can't be read as {fileType}"),
    };
}

/// <summary>The text is there only when the file itself was good, so that what was restored counts as changed.</summary>
public sealed record LoadedFile(string Name, bool Exists, byte[]? Json, VersionedBundle? Record);

/// <summary>What a folder held, and the names of records that had a file but could not be brought back.</summary>
public sealed record LoadedFiles(IReadOnlyCollection<LoadedFile> Files, IReadOnlyList<string> Lost);
