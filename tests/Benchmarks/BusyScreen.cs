/*
 * Measures what the engine adds to the cost of a full screen. Build fills the stage of a GameLoop
 * with a sea, a sheet and 48 buttons with labels, while Straight paints the same content once into
 * images and then draws them over a live sea. Run times both in turn on one surface, compares
 * their medians, and then measures the engine's garbage and its steps without drawing. Both sides
 * share Cell, Words and Sheet, so a change of layout reaches both.
 */
using Quellor.Art.Core;
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery;
using Quellor.Game.Ui.Controls;
using SkiaSharp;
using ArtCamera = Quellor.Art.Core.Camera;

namespace Quellor.Benchmarks;

/// <summary>A sea with a sheet full of buttons and words: through the engine, and by the same painters without it.</summary>
static class BusyScreen
{
    /// <summary>
    /// The first 30 of the 240 rounds are run but not counted, which leaves 210 samples for each
    /// side.
    /// </summary>
    const int Columns = 6, Rows = 8, Frames = 240, Warm = 30;
    /// <summary>
    /// Layout is in units of a screen 1920 wide; at 1280 pixels each unit is two thirds of a pixel.
    /// </summary>
    const float Scale = Measure.Width / 1920f;

    static readonly SKRect Sheet = new(60, 60, 1500, 1020);

    public static void Run()
    {
        using var surface = Measure.Canvas();
        using var loop = new GameLoop();
        loop.Screen.Resize(Measure.Width, Measure.Height);
        Build(loop);
        void ThroughEngine()
        {
            loop.Step(1 / 60.0);
            loop.Screen.Draw(surface.Canvas);
        }
        using var straight = new Straight();
        // Turn by turn, so that whatever else the machine does meets both.
        var (engine, bare) = (new List<double>(), new List<double>());
        for (var i = 0; i < Frames; i++)
        {
            var (one, other) = (Measure.Time(ThroughEngine), Measure.Time(() => straight.Draw(surface.Canvas)));
            if (i < Warm) continue;
            engine.Add(one);
            bare.Add(other);
        }
        var (through, painters) = (Measure.Percentile(engine, 0.5), Measure.Percentile(bare, 0.5));
        Measure.Tell("busy-frame-ms", through);
        Measure.Tell("busy-frame-painters-alone-ms", painters);
        // Above 1 the engine is dearer than the bare painters: 3 ms against 2 ms gives 1.5.
        Measure.Tell("busy-frame-ratio", through / painters);
        Measure.Tell("busy-frame-garbage-bytes", Measure.Garbage(100, ThroughEngine));
        // Ten seconds at 60 steps each make 600 steps, so this is the time of one step, without
        // drawing.
        Measure.Tell("busy-step-ms", Measure.Time(() => loop.Run(10)) / 600);
    }

    static void Build(GameLoop loop)
    {
        loop.Stage.Add(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
        var root = loop.Stage.Add(new UiObject { Anchor = Anchor.Fill });
        // The bleed of 40 matches the one Straight gives its sheet, so both keep a picture of the
        // same extent.
        root.AddChild(new Picture((canvas, area) => Panel.Sheet(canvas, area)) { Area = Sheet, Bleed = 40 });
        for (var i = 0; i < Columns * Rows; i++)
        {
            root.AddChild(new PaperButton { Area = Cell(i), Text = $"Button {i}", Kind = (ButtonKind)(i % 4) });
            root.AddChild(new Label($"Words {i}") { Area = Words(i), Align = Alignment.MiddleCenter });
        }
    }

    static SKRect Cell(int i) => Sheet.Inset(30).Cell(i, Columns, 70, 40);

    /// <summary>
    /// A strip 36 high directly below the button and just as wide.
    /// </summary>
    static SKRect Words(int i)
    {
        var cell = Cell(i);
        return new(cell.Left, cell.Bottom, cell.Right, cell.Bottom + 36);
    }

    /// <summary>What somebody would write who had only the painters: the same pictures, kept and placed by hand.</summary>
    sealed class Straight : IDisposable
    {
        readonly FishingScene _sea = new(SeaMaps.Amber, AnglerKit.Of("R"));
        readonly Moment _moment = new();
        readonly List<(SKImage Image, SKPoint At)> _parts = [];

        public Straight()
        {
            // Parts are drawn in the order they are kept, so the sheet must come first or it would
            // cover the buttons.
            Keep(Sheet, 40, (canvas, area) => Panel.Sheet(canvas, area));
            for (var i = 0; i < Columns * Rows; i++)
            {
                var (text, kind, words) = ($"Button {i}", (ButtonKind)(i % 4), $"Words {i}");
                Keep(Cell(i), 24, (canvas, area) => Button.Draw(canvas, area, text, kind));
                Keep(Words(i), 0, (canvas, area) => Lettering.Draw(canvas, words, area.MidX, area.MidY, 24, Theme.Ink, align: SKTextAlign.Center));
            }
        }

        public void Draw(SKCanvas canvas)
        {
            _moment.Time += 1 / 60f;
            canvas.SetMatrix(SKMatrix.CreateScale(Scale, Scale));
            _sea.Draw(canvas, new ArtCamera(ArtCamera.Fighting.X, ArtCamera.Fighting.Height, ArtCamera.Fighting.Half, 1920, 1080), _moment);
            // The kept images are already in pixels; under the sea's scale they would shrink a
            // second time.
            canvas.ResetMatrix();
            foreach (var (image, at) in _parts) canvas.DrawImage(image, at.X, at.Y, SKSamplingOptions.Default);
        }

        public void Dispose() => _sea.Dispose();

        void Keep(SKRect area, float bleed, Action<SKCanvas, SKRect> paint)
        {
            // The bleed leaves room for what a painter draws outside its area. Sizes round up so
            // that no edge is cut: the sheet is 1440 + 80 = 1520 units wide, 1013.3 pixels, and
            // gets 1014.
            using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling((area.Width + bleed * 2) * Scale), (int)MathF.Ceiling((area.Height + bleed * 2) * Scale), SKImageInfo.PlatformColorType, SKAlphaType.Premul));
            surface.Canvas.Scale(Scale);
            surface.Canvas.Translate(bleed, bleed);
            paint(surface.Canvas, SKRect.Create(area.Width, area.Height));
            // Whole pixels let the image be drawn without resampling. The sheet's left edge lies
            // at (60 - 40) * 2 / 3 = 13.3 and goes to 13. The snapshot outlives the surface it was
            // taken from.
            _parts.Add((surface.Snapshot(), new(MathF.Round((area.Left - bleed) * Scale), MathF.Round((area.Top - bleed) * Scale))));
        }
    }
}
