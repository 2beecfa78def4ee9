using Quellor.Art.Fish;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>The drawn fish, each made when it is first seen. Those unseen for longest go when there are too many.</summary>
public sealed class FishPictures : IDisposable
{
    const int Most = 28;
    /// <summary>Pixels for one of the world's units.</summary>
    const float Density = 20;

    readonly Dictionary<(string Body, float Hue, bool IsElder), FishSprite> _sprites = [];
    readonly List<(string Body, float Hue, bool IsElder)> _lastSeen = [];

    /// <summary>A common fish that fights as a boss looks the part; the great ones do by themselves.</summary>
    public static FishDesign DesignOf(Fish row, bool isBoss)
    {
        var design = FishCatalog.Named(row.ResourcesIndex).Turned(row.HueValue);
        return isBoss && row.FishType == FishType.Common ? design.Elder : design;
    }

    public FishSprite this[Fish row, bool isBoss = false]
    {
        get
        {
            var key = (row.ResourcesIndex, row.HueValue, isBoss && row.FishType == FishType.Common);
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
            return _sprites[key] = new FishSprite(DesignOf(row, isBoss), (isBoss ? MathF.Max(FishDirector.BossLength, GameFishController.LengthOf(row)) : GameFishController.LengthOf(row)) * Density);
        }
    }

    public void Dispose()
    {
        foreach (var sprite in _sprites.Values) sprite.Dispose();
        _sprites.Clear();
        _lastSeen.Clear();
    }
}
