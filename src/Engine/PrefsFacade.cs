using System.Text.Json;
using Quellor.Engine.Loop;

namespace Quellor.Engine;

/// <summary>
/// Small named values that outlive the game: whole numbers, fractions and texts, all in one file.
/// A value is readable as soon as it is set; <see cref="Save"/> puts all of them on the disk.
/// </summary>
public sealed class PrefsFacade
{
    static readonly Lazy<PrefsFacade> Shared = new(() =>
    {
        var shared = new PrefsFacade(DataFolder.PathOf("preferences.json"));
        DataFolder.Remade += shared.WriteAgain;
        return shared;
    });

    readonly Lock _gate = new();
    readonly Lock _disk = new();
    readonly SortedDictionary<string, object> _values = new(StringComparer.Ordinal);
    readonly string _path;
    bool _changed;

    public PrefsFacade(string path)
    {
        _path = path;
        Read();
    }

    /// <summary>The player's own preferences, in the data folder.</summary>
    public static PrefsFacade Default => Shared.Value;

    public int GetInt(string key, int fallback = 0) =>
        Find(key) is double number && number == Math.Floor(number) && Math.Abs(number) <= int.MaxValue ? (int)number : fallback;

    public float GetFloat(string key, float fallback = 0) => Find(key) is double number ? (float)number : fallback;

    public string GetString(string key, string fallback = "") => Find(key) as string ?? fallback;

    public void SetInt(string key, int value) => Put(key, (double)value);

    public void SetFloat(string key, float value)
    {
        if (!float.IsFinite(value)) throw new ArgumentOutOfRangeException(nameof(value), $"{key} must be a finite number");
        Put(key, (double)value);
    }

    public void SetString(string key, string? value) => Put(key, value ?? "");

    public bool HasKey(string key) => Find(key) is not null;

    public void DeleteKey(string key)
    {
        lock (_gate) _changed |= _values.Remove(key);
    }

    public void DeleteAll()
    {
        lock (_gate)
        {
            _changed |= _values.Count > 0;
            _values.Clear();
        }
    }

    /// <summary>On a full disk the values wait for the next call; a setting is no reason to stop the game.</summary>
    public void Save()
    {
        lock (_disk)
        {
            byte[] content;
            lock (_gate)
            {
                if (!_changed) return;
                content = JsonSerializer.SerializeToUtf8Bytes(_values);
                _changed = false;
            }
            try
            {
                SafeFile.Write(_path, content);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                lock (_gate) _changed = true;
                Log.Error(nameof(PrefsFacade), $"not saved: {error.Message}");
            }
        }
    }

    /// <summary>For the middle of play: a worker waits for the disk.</summary>
    public void SaveSoon() => Task.Run(Save).Forget();

    void WriteAgain()
    {
        lock (_gate) _changed = true;
        SaveSoon();
    }

    object? Find(string key)
    {
        lock (_gate) return _values.GetValueOrDefault(key);
    }

    void Put(string key, object value)
    {
        lock (_gate)
        {
            if (_values.TryGetValue(key, out var old) && old.Equals(value)) return;
            _values[key] = value;
            _changed = true;
        }
    }

    void Read()
    {
        if (!File.Exists(_path)) return;
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllBytes(_path));
            foreach (var entry in document.RootElement.EnumerateObject())
                _values[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetDouble() : entry.Value.GetString() ?? "";
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            _values.Clear();
            Log.Error(nameof(PrefsFacade), $"unreadable, kept as {SafeFile.SetAside(_path)}: {error.Message}");
        }
    }
}
