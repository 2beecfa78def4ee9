using Quellor.Art.Core;
using Quellor.Art.Market;
using Quellor.Engine.Ui;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Shop;

/// <summary>The place behind a page, whatever the shape of the window. Painting one takes half a second, so the game brings it as a picture.</summary>
public sealed class StillScene
{
    const float Across = 1920, Down = 1080;

    /// <summary>Where the market stands.</summary>
    public static readonly StillScene Quay = new("market", MarketQuay.PaintGround);

    /// <summary>Where the bottles come in.</summary>
    public static readonly StillScene Cove = new("bottles", CovePictures.PaintGround);

    readonly Action<SKCanvas> _paint;
    readonly SharedImage _picture;

    StillScene(string name, Action<SKCanvas> paint)
    {
        (PictureName, _paint) = (name, paint);
        _picture = new((canvas, area) =>
        {
            canvas.Scale(MathF.Max(area.Width / Across, area.Height / Down));
            using var image = ContentPictures.Read(name);
            if (image is null) paint(canvas);
            else canvas.DrawImage(image, new SKRect(0, 0, Across, Down), new SKSamplingOptions(SKFilterMode.Linear), null);
        });
    }

    public static IReadOnlyList<StillScene> All { get; } = [Quay, Cove];

    public string PictureName { get; }

    public Sprite Paint() => new(new SKRect(0, 0, Across, Down), 1, _paint);

    public void Prepare() => _picture.Prepare();

    public UiObject View(bool takesTouches = false) => new Drawn(_picture) { TakesTouches = takesTouches };

    sealed class Drawn : UiObject
    {
        readonly SharedImage _picture;

        public Drawn(SharedImage picture) => (_picture, Anchor) = (picture, Anchor.Fill);

        protected override void Draw(SKCanvas canvas, float alpha) => _picture.Draw(canvas, Bounds, alpha);
    }
}
