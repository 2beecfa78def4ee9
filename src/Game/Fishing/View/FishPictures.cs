using Quellor.Art.Fish;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.View;

/// <summary>The drawn fish, each made when it is first seen. Those unseen for longest go when there are too many.</summary>
public sealed class FishPictures : IDisposable
{
    const int Most = 28;

    readonly Dictionary<(string Body, float Hue), FishSprite> _sprites = [];
    readonly List<(string Body, float Hue)> _lastSeen = [];

    public FishSprite this[Fish row]
    {
        get
        {
            var key = (row.ResourcesIndex, row.HueValue);
            if (_lastSeen.Count > 0 && _lastSeen[^1] == key) return _sprites[key];
            _lastSeen.Remove(key);
            _lastSeen.Add(key);
            if (_sprites.TryGetValue(key, out var sprite)) return sprite;

            if (_sprites.Count >= Most)
            {
                _sprites.Remove(_lastSeen[0], out var oldest);
                oldest?.Dispose();
                _lastSeen.RemoveAt(0);
            }
            return _sprites[key] = new FishSprite(FishCatalog.Named(row.ResourcesIndex).Turned(row.HueValue), Length(row) * 20);
        }
    }

    /// <summary>In the world's units. A size says how large a kind is; the row's scale tells its variants apart.</summary>
    public static float Length(Fish row) => row.DefaultScale * row.SizeType switch
    {
        0 => 4,
        1 => 5.5f,
        2 => 6.2f,
        _ => 7.6f,
    };

    public void Dispose()
    {
        foreach (var sprite in _sprites.Values) sprite.Dispose();
        _sprites.Clear();
        _lastSeen.Clear();
    }
}
