using Quellor.Art.Stars;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>The living night behind the stars. Painting it takes a quarter of a second, so it is kept from one visit to the next.</summary>
public sealed class NightSkyView : UiObject
{
    static (NightSky Night, SKRect Area)? _kept;

    double _start;

    public NightSkyView() => (Anchor, IsOpaque) = (Anchor.Fill, true);

    /// <summary>Where the light on the water comes from, and how bright it is.</summary>
    public SKPoint Light { get; set; } = new(1000, 500);
    public float Glow { get; set; } = 0.2f;

    /// <summary>For moments when nobody sees a longer frame.</summary>
    public static void Prepare()
    {
        var size = GameLoop.Current.Screen.Size;
        Take(new(0, 0, size.X, size.Y));
    }

    protected override void OnStart() => _start = GameLoop.Current.Clock.UnscaledTime;

    protected override void Draw(SKCanvas canvas, float alpha) =>
        Take(Bounds).Draw(canvas, (float)(GameLoop.Current.Clock.UnscaledTime - _start), Light, Glow);

    static NightSky Take(SKRect area)
    {
        if (_kept is var (night, made) && made == area) return night;
        _kept?.Night.Dispose();
        _kept = (new NightSky(area), area);
        return _kept.Value.Night;
    }
}
