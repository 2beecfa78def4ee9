using Quellor.Art.Gear;
using Quellor.Art.Outfits;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Growth.Avatars;

/// <summary>The ship's curtain, behind which somebody puts on new clothes.</summary>
public sealed class OutfitCurtain : UiObject
{
    OutfitStage? _stage;
    double _start;

    /// <summary>The angler has been seen: name and way out may appear.</summary>
    public bool IsReady => Elapsed >= OutfitStage.Ready;

    float Elapsed => (float)(GameLoop.Current.Clock.UnscaledTime - _start);

    public void Show(AnglerKit kit)
    {
        _stage?.Dispose();
        // It may not have been laid out yet.
        _stage = new OutfitStage(new SKRect(0, 0, SizeDelta.X, SizeDelta.Y), kit);
        _start = GameLoop.Current.Clock.UnscaledTime;
    }

    /// <summary>Opens at once for the impatient.</summary>
    public void Hurry() => _start = Math.Min(_start, GameLoop.Current.Clock.UnscaledTime - OutfitStage.Ready);

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_stage is null || alpha < 0.01f) return;
        _stage.Draw(canvas, Elapsed);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _stage?.Dispose();
    }
}
