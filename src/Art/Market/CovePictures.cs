namespace Quellor.Art.Market;

/// <summary>What the cove at night is made of.</summary>
public static class CovePictures
{
    public static readonly SKColor CorkColor = Tint.Hex("#C98F62"), Shine = Tint.Hex("#FFD9A0");

    static readonly SKColor Warm = Tint.Hex("#FFA85A");

    public static readonly Icon Crab = new(s =>
    {
        s.Line("M-.5 .3L-.8 .56M-.34 .38L-.5 .68M.5 .3L.8 .56M.34 .38L.5 .68", Theme.Coral.Sink(0.1f), 0.1f);
        s.Line("M-.5 .06L-.84 -.2M.5 .06L.84 -.2", Theme.Coral, 0.13f);
        s.Cut("M-1.1 -.26C-1.14 -.6 -.84 -.74 -.66 -.6L-.84 -.4L-.62 -.36C-.66 -.12 -1.02 -.06 -1.1 -.26ZM1.1 -.26C1.14 -.6 .84 -.74 .66 -.6L.84 -.4L.62 -.36C.66 -.12 1.02 -.06 1.1 -.26Z", Theme.Coral.Lift(0.1f));
        s.Line("M-.2 -.1L-.24 -.42M.2 -.1L.24 -.42", Theme.Coral, 0.08f);
        s.Cut("M-.66 .14C-.6 -.26 .6 -.26 .66 .14C.6 .56 -.6 .56 -.66 .14Z", Theme.Coral);
        s.Dot(-0.24f, -0.46f, 0.13f, Theme.Cloud);
        s.Dot(0.24f, -0.46f, 0.13f, Theme.Cloud);
        s.Dot(-0.21f, -0.5f, 0.07f, Theme.Ink);
        s.Dot(0.27f, -0.5f, 0.07f, Theme.Ink);
        s.Line("M-.16 .2C-.08 .3 .08 .3 .16 .2", Theme.Ink, 0.05f);
    });

    /// <summary>What is left of earlier bottles, and what opened them.</summary>
    public static readonly Icon Corks = new(s =>
    {
        s.Line("M.1 .62C-.3 .5 .42 .42 .06 .3C-.3 .18 .42 .1 .06 -.02C-.2 -.12 .1 -.2 .06 -.42", Theme.Steel, 0.075f);
        s.Cut("M-.42 -.56C-.44 -.74 -.2 -.74 .06 -.7C.34 -.74 .56 -.74 .54 -.56C.52 -.4 .3 -.42 .06 -.44C-.2 -.42 -.4 -.4 -.42 -.56Z", Theme.Coral);
        s.Cut("M-.98 .3C-.98 .2 -.86 .14 -.78 .2L-.42 .42C-.34 .48 -.34 .6 -.42 .68C-.5 .78 -.6 .8 -.68 .74L-1 .52C-1.06 .46 -1.04 .38 -.98 .3Z", CorkColor.Lift(0.12f));
        s.Cut("M.5 .34L.96 .26C1.04 .26 1.1 .32 1.1 .42C1.1 .54 1.06 .62 .98 .64L.54 .7C.46 .7 .42 .62 .42 .52C.42 .42 .44 .36 .5 .34Z", CorkColor);
        s.Dot(-0.7f, 0.42f, 0.04f, CorkColor.Sink(0.3f));
        s.Dot(-0.54f, 0.58f, 0.05f, CorkColor.Sink(0.3f));
        s.Dot(0.7f, 0.46f, 0.05f, CorkColor.Sink(0.3f));
        s.Dot(0.9f, 0.5f, 0.035f, CorkColor.Sink(0.3f));
    });

    public static void PaintBottle(SKCanvas canvas, BottleGlass kind)
    {
        var glass = kind.Color;
        Paper.GlowAt(canvas, 0, 20, 88, glass.Lift(0.4f).Fade(0.5f));
        using (var cork = Curve.Round(new SKRect(-12, -112, 12, -78), 5)) Paper.Cut(canvas, cork, CorkColor.Lift(0.2f), CorkColor, rim: 1.5f, shadow: 4);
        using var bottle = Curve.Parse("M-17 -88L17 -88L17 -52C46 -42 54 -22 54 2L54 72C54 88 44 96 30 96L-30 96C-44 96 -54 88 -54 72L-54 2C-54 -22 -46 -42 -17 -52Z");
        Paper.Shadow(canvas, bottle, 10, 0.3f);
        Paper.Fill(canvas, bottle, glass.Lift(0.3f).Fade(0.82f), glass.Sink(0.16f).Fade(0.86f));
        using (var letter = Curve.Parse("M-30 -8L26 -16L32 68L-26 76Z")) Paper.Cut(canvas, letter, Theme.Cloud, Theme.PaperShade, rim: 1.5f, shadow: 5);
        canvas.Save();
        canvas.RotateDegrees(-5, 3, 28);
        kind.Sign.At(canvas, 3, 26, 54);
        canvas.Restore();
        using (var lip = Curve.Round(new SKRect(-22, -92, 22, -78), 6)) Paper.Cut(canvas, lip, glass.Lift(0.4f), glass, rim: 1.5f, shadow: 3);
        using (var light = Curve.Parse("M-40 -14C-44 10 -44 40 -42 66")) Paper.Stroke(canvas, light, Theme.Cloud.Fade(0.75f), 7);
        Paper.Edge(canvas, bottle, Theme.Cloud.Fade(0.9f), -2.2f, -2.2f, 0);
    }

    /// <summary>The bay behind the bottles. Painting it takes half a second: better brought with the game.</summary>
    public static void PaintGround(SKCanvas canvas)
    {
        canvas.Save();
        using var waters = new Waters(SeaMaps.Lanternwake with { Light = SeaMaps.Lanternwake.Light with { SunX = 0.66f, SunHeight = 8.5f, SunSize = 3 } });
        waters.DrawBehind(canvas, new Camera(-8, 38.6f, 15.5f, 1920, 1080), 21);
        canvas.Restore();
    }

    /// <summary>A strip of night sea with a soft crest; below it goes on in its plain colour.</summary>
    public static Sprite Sheet(SKColor color, int order) => new(new SKRect(0, -40, 1920 + WaveCurtain.Tile, 120), 1, canvas =>
    {
        using var builder = new SKPathBuilder();
        var step = WaveCurtain.Tile / (3 + order % 2);
        var wide = 1920 + WaveCurtain.Tile;
        builder.MoveTo(-step, 0);
        for (var x = -step; x < wide + step; x += step) builder.CubicTo(x + step * 0.34f, 26, x + step * 0.66f, 26, x + step, 0);
        builder.LineTo(wide + step * 2, 200);
        builder.LineTo(-step, 200);
        builder.Close();
        using var wave = builder.Detach();
        using (var above = wave.Moved(-6, -16)) Paper.Shadow(canvas, above, 16, 0.2f);
        using (var shader = Paper.Vertical(0, 118, color.Mix(Shine, 0.26f), color)) Paper.Fill(canvas, wave, shader);
        Paper.Edge(canvas, wave, Shine.Fade(0.62f), 0, -2.6f, 0);
        using var second = wave.Moved(step * 0.3f, 22);
        Paper.Edge(canvas, second, Shine.Fade(0.16f), 0, -2.4f, 0);
    });

    public static void PaintLantern(SKCanvas canvas)
    {
        Paper.GlowAt(canvas, 0, -18, 68, Warm.Fade(0.6f));
        using (var paper = Curve.Parse("M-22 0C-28 -20 -26 -40 -18 -52L18 -52C26 -40 28 -20 22 0Z")) Paper.Cut(canvas, paper, Tint.Hex("#FFF0B8"), Tint.Hex("#FF9A52"), rim: 1.5f, shadow: 4);
        using (var ribs = Curve.Parse("M-26 -16L26 -16M-25 -34L25 -34")) Paper.Stroke(canvas, ribs, Tint.Hex("#E0703C").Fade(0.4f), 2);
        using var boat = Curve.Parse("M-42 -6C-20 2 20 2 42 -6C34 14 22 18 12 18L-12 18C-22 18 -34 14 -42 -6Z");
        Paper.Cut(canvas, boat, Theme.Rose.Lift(0.1f), Theme.Rose.Sink(0.2f), rim: 1.5f, shadow: 4);
    }

    /// <summary>The near shore, where somebody collects.</summary>
    public static void PaintBeach(SKCanvas canvas)
    {
        var sand = Tint.Hex("#C9A0A8");
        using (var wet = Curve.Parse("M-20 716C120 700 230 760 330 820C420 872 520 920 610 1090L-20 1090Z")) Paper.Cut(canvas, wet, sand.Sink(0.28f), Tint.Hex("#6A4F7C"), rim: 2, shadow: 14);
        using (var dry = Curve.Parse("M-20 748C110 728 210 790 300 846C390 896 470 950 556 1090L-20 1090Z")) Paper.Cut(canvas, dry, sand.Lift(0.16f), Tint.Hex("#8F6A8C"), rim: 2.5f, shadow: 6);
        // Finds of earlier nights.
        canvas.Save();
        canvas.Translate(92, 800);
        canvas.RotateDegrees(62);
        canvas.Scale(0.72f);
        PaintBottle(canvas, BottleGlass.All[2]);
        canvas.Restore();
        CurrencyIcons.Conch.At(canvas, 206, 846, 54);
        using (var star = Curve.Star(376, 908, 26, 12, 5, -70)) Paper.Cut(canvas, star, Theme.Coral.Lift(0.2f), Theme.Coral, rim: 2, shadow: 5);
        foreach (var (x, y, r) in new[] { (40f, 880f, 9f), (150f, 892f, 6f), (262f, 900f, 7f), (426f, 948f, 8f) })
        {
            using var pebble = Curve.Oval(x, y, r * 1.4f, r);
            Paper.Cut(canvas, pebble, Tint.Hex("#D9C3D0"), Tint.Hex("#A88AA8"), rim: 1, shadow: 3);
        }
    }
}
