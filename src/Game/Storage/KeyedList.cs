using System.Diagnostics.CodeAnalysis;
using Quellor.Engine;

namespace Quellor.Game.Storage;

/// <summary>
/// Finds the entries of a saved list by key. To change one: load it, set its fields, save it. An entry that was never
/// saved is made anew at each load and costs nothing in the file.
/// </summary>
public sealed class KeyedList<TKey, TEntry>(Func<TEntry, TKey> keyOf, Func<TKey, TEntry> make) where TKey : notnull
{
    readonly Dictionary<TKey, TEntry> _byKey = [];
    List<TEntry> _entries = [];

    /// <summary>Takes the list as loaded. Of two entries with one key the first counts.</summary>
    public void Bind(List<TEntry> entries)
    {
        _entries = entries;
        _byKey.Clear();
        var doubled = entries.RemoveAll(entry => !_byKey.TryAdd(keyOf(entry), entry));
        if (doubled > 0) Log.Error("KeyedList", $"{doubled} more {typeof(TEntry).Name} of the same key");
    }

    public bool Contains(TKey key) => _byKey.ContainsKey(key);

    public bool TryFind(TKey key, [MaybeNullWhen(false)] out TEntry entry) => _byKey.TryGetValue(key, out entry);

    public TEntry? Find(TKey key) => _byKey.GetValueOrDefault(key);

    public TEntry Load(TKey key) => _byKey.TryGetValue(key, out var entry) ? entry : make(key);

    /// <summary>Stores an entry whose key is new; a stored one has been changed in place already.</summary>
    public void Save(TEntry entry)
    {
        if (_byKey.TryAdd(keyOf(entry), entry)) _entries.Add(entry);
    }

    public TEntry LoadStored(TKey key)
    {
        var entry = Load(key);
        Save(entry);
        return entry;
    }

    /// <summary>For lists that follow a table: what the table has gained since the save was made gets its entry.</summary>
    public void AddMissing(IEnumerable<TKey> keys)
    {
        foreach (var key in keys) LoadStored(key);
    }

    public bool Remove(TKey key) => _byKey.Remove(key, out var entry) && _entries.Remove(entry);
}
