using System.Buffers;
using Quellor.Engine;

namespace Quellor.Game.Storage;

/// <summary>
/// The registry of save records: every reader gets the same instance by type and changes it in memory;
/// <see cref="Save"/> sends what has changed to the disk. Used on the main thread only.
/// </summary>
public sealed class ManagedBundleSystem(EasyFile files)
{
    static ManagedBundleSystem? _default;

    readonly OrderedDictionary<string, Type> _types = [];
    readonly OrderedDictionary<Type, VersionedBundle> _records = [];
    readonly Dictionary<string, byte[]> _written = [];
    readonly SaveWriter _writer = new(files);
    readonly ArrayBufferWriter<byte> _buffer = new(64 * 1024);
    bool _isDeleted;

    /// <summary>The player's save, in the data folder. Tests put one of their own in its place.</summary>
    public static ManagedBundleSystem Default
    {
        get
        {
            if (_default is not null) return _default;
            _default = new ManagedBundleSystem(EasyFile.In(DataFolder.Root));
            DataFolder.Remade += _default._written.Clear;
            return _default;
        }
        internal set => _default = value;
    }

    /// <summary>Records that had a file, can't be read any more and started afresh. Until the player's choice at the
    /// next sign-in they must not replace a copy kept elsewhere.</summary>
    public IReadOnlyList<string> Lost { get; private set; } = [];

    /// <summary>Why the last pass didn't reach the disk; null when it did.</summary>
    public Exception? LastFailure => _writer.Failure;

    public IEnumerable<VersionedBundle> Records => _records.Values;

    public void Register(Type type, string? name = null) => _types.Add(string.IsNullOrEmpty(name) ? type.Name : name, type);

    /// <summary>Fills the registry, with new records where there is no usable file. True when every record had one.</summary>
    public bool Load(int? resetVersion = null)
    {
        if (_records.Count > 0) throw new InvalidOperationException("The save records are loaded already: clear and register first");

        _isDeleted = false;
        _writer.Flush();
        var loaded = files.Load(_types);
        Lost = [.. Lost.Union(loaded.Lost)];
        var byName = loaded.Files.ToDictionary(file => file.Name);
        var fromFile = 0;
        foreach (var (name, type) in _types)
        {
            var (record, json) = (byName[name].Record, byName[name].Json);
            if (record is null || record.SaveVersion < resetVersion) record = (VersionedBundle)Activator.CreateInstance(type)!;
            else fromFile++;

            if (json is not null) _written[name] = json;
            record.Migrations();
            record.Initialize();
            _records.Add(type, record);
        }

        return fromFile == _types.Count;
    }

    /// <summary>Null until the records are loaded.</summary>
    public T? GetBundle<T>() where T : VersionedBundle => (T?)_records.GetValueOrDefault(typeof(T));

    public VersionedBundle? GetBundle(Type type) => _records.GetValueOrDefault(type);

    /// <summary>Takes a picture of all records now and leaves the rest to a worker.</summary>
    public void Save()
    {
        if (_isDeleted) return;
        var changed = new Dictionary<string, byte[]>();
        foreach (var (name, type) in _types)
        {
            if (!_records.TryGetValue(type, out var record)) continue;
            _buffer.ResetWrittenCount();
            RecordJson.Write(_buffer, record);
            if (_written.TryGetValue(name, out var before) && _buffer.WrittenSpan.SequenceEqual(before)) continue;
            changed[name] = _buffer.WrittenSpan.ToArray();
        }

        foreach (var (name, json) in changed) _written[name] = json;
        _writer.Write(changed);
    }

    /// <summary>Waits for the disk: only for the end of the program, or before files are read again.</summary>
    public bool Flush() => _writer.Flush();

    /// <summary>Writes records over the files, all or none, without taking them into the registry.</summary>
    public void Replace(IEnumerable<VersionedBundle> records)
    {
        _writer.Replace(records.ToDictionary(record => record.GetType().Name, RecordJson.Write));
        _written.Clear();
        Lost = [];
    }

    /// <summary>Copies the files as they are now into a folder of their own.</summary>
    public void BackUp(IEnumerable<Type> types, DateTime time)
    {
        _writer.Flush();
        files.BackUp([.. types.Select(type => type.Name)], time);
    }

    /// <summary>Removes all copies that <see cref="BackUp"/> has made.</summary>
    public void DeleteBackups() => files.DeleteBackups();

    /// <summary>Removes the files. The records in memory stay, but are not written any more until the next load.</summary>
    public void Delete() => Delete(_types.Keys);

    public void Delete(IEnumerable<Type> types) => Delete(types.Select(type => type.Name));

    void Delete(IEnumerable<string> names)
    {
        _isDeleted = true;
        _writer.Delete([.. names]);
        _written.Clear();
        Lost = [];
    }

    public void Clear()
    {
        _types.Clear();
        _records.Clear();
        _written.Clear();
    }
}
