using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing;

/// <summary>Fills the screen with a living sea. What happens on it stands in <see cref="Moment"/>.</summary>
public sealed class SeaView : UiObject
{
    readonly FishingScene _scene;

    public SeaView(SeaMap map, AnglerKit kit)
    {
        Anchor = Anchor.Fill;
        _scene = new FishingScene(map, kit);
    }

    public Moment Moment { get; } = new();

    /// <summary>Middle and half height of what is seen, in the world's units.</summary>
    public SKPoint LookAt { get; set; } = new(Art.Core.Camera.Fighting.X, Art.Core.Camera.Fighting.Height);
    public float HalfHeight { get; set; } = Art.Core.Camera.Fighting.Half;

    protected override void OnUpdate() => Moment.Time += (float)GameLoop.Current.Clock.Delta;

    protected override void Draw(SKCanvas canvas, float alpha) =>
        _scene.Draw(canvas, new Art.Core.Camera(LookAt.X, LookAt.Y, HalfHeight, Width, Height), Moment);

    protected override void OnDestroyed() => _scene.Dispose();
}
