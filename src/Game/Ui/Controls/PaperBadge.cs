using System.Numerics;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A red dot, with a number where there is more than one thing to see.</summary>
public sealed class PaperBadge : Painted
{
    int _count;

    public PaperBadge() => SizeDelta = new Vector2(30);

    /// <summary>0 shows the bare dot.</summary>
    public int Count { get => _count; set => Show(ref _count, value); }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (RedDots.MayShow(this, DotRank.Here)) base.Draw(canvas, alpha);
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => Badge.Dot(canvas, area.MidX, area.MidY, _count);
}
