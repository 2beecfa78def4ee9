using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Game.Foundation;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>Painting a sea takes most of a second. A worker does it while the ship is under way.</summary>
sealed class SeaPainter : IDisposable
{
    FishingScene? _ready;
    SeaMap? _sea;

    public async Task PaintAsync(SeaMap sea, AnglerKit kit)
    {
        Dispose();
        _sea = sea;
        var scene = await Worker.RunAsync(() => new FishingScene(sea, kit));
        // Somebody may have changed course or left the game meanwhile.
        if (_sea != sea)
        {
            scene.Dispose();
            return;
        }
        // Asked for twice, it is there twice.
        _ready?.Dispose();
        _ready = scene;
    }

    /// <summary>The finished picture, which belongs to the caller now; none if it shows another sea.</summary>
    public FishingScene? Take(SeaMap sea)
    {
        if (_ready is null || _sea?.Name != sea.Name) return null;
        var scene = _ready;
        _ready = null;
        return scene;
    }

    public void Dispose()
    {
        _ready?.Dispose();
        (_ready, _sea) = (null, null);
    }
}
