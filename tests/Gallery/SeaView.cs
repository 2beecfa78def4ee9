/*
 * Draws a fishing scene over the whole area of its parent, with a moment that moves on by the
 * clock's delta at each update. The FishingScene is made at the first draw and disposed with the
 * view, if it was ever made.
 */
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Gallery;

/// <summary>A living sea behind whatever a scene shows.</summary>
public sealed class SeaView(SeaMap map, AnglerKit kit) : UiObject
{
    FishingScene? _scene;

    public Moment Moment { get; } = new();

    protected override void OnCreated() => Anchor = Anchor.Fill;

    protected override void OnUpdate() => Moment.Time += (float)GameLoop.Current.Clock.Delta;

    protected override void Draw(SKCanvas canvas, float alpha) =>
        (_scene ??= new FishingScene(map, kit)).Draw(canvas, Art.Core.Camera.Fighting with { ViewWidth = Width, ViewHeight = Height }, Moment);

    protected override void OnDestroyed() => _scene?.Dispose();
}
