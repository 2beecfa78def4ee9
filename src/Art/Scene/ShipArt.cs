namespace Quellor.Art.Scene;

/// <summary>How the parts of the <see cref="Ship"/> are cut and coloured, each around the place where the ship draws it.</summary>
sealed class ShipArt(Daylight light)
{
    static readonly SKColor Cream = Tint.Hex("#FFF0D6");
    static readonly SKColor Coral = Tint.Hex("#E0654D");
    static readonly SKColor Teal = Tint.Hex("#2F7478");
    static readonly SKColor Wood = Tint.Hex("#A8694A");

    const string HullShape = "M-15.2 -5.9C-11 -5.1 -4 -4.8 2 -5C8 -5.4 12.4 -6.9 16.4 -9.2C15.4 -5.2 13.2 -.4 9.8 2.5C6 3.9 -8 3.9 -11.8 2.7C-13.6 .8 -14.9 -2.6 -15.2 -5.9Z";

    public void PaintHull(SKCanvas canvas)
    {
        using var hull = Curve.Parse(HullShape);
        Paper.Fill(canvas, hull, Coral.Lift(0.06f), Tint.Hex("#A03F47"));
        canvas.Save();
        canvas.ClipPath(hull, SKClipOperation.Intersect, true);

        // Planks: seams of overlapping sheets.
        for (var i = 0; i < 3; i++)
        {
            var y = 1.75f + i * 1.3f;
            using var seam = Curve.Parse(HullShape).Moved(0, y);
            using var line = new SKPaint { Color = Paper.Shade.Fade(0.13f), Style = SKPaintStyle.Stroke, StrokeWidth = 0.13f, IsAntialias = true };
            canvas.DrawPath(seam, line);
            line.Color = Paper.Glow.Fade(0.18f);
            line.StrokeWidth = 0.07f;
            canvas.Translate(0, 0.1f);
            canvas.DrawPath(seam, line);
            canvas.Translate(0, -0.1f);
        }

        // Cream rail along the sheer.
        using var below = Curve.Parse(HullShape).Moved(0, 1.05f);
        canvas.Save();
        canvas.ClipPath(below, SKClipOperation.Difference, true);
        using (var shader = Paper.Vertical(-9, -4, Cream, Tint.Hex("#F0CDA8")))
        using (var paint = new SKPaint { Shader = shader })
            canvas.DrawRect(new SKRect(-17, -10, 18, -1), paint);
        canvas.Restore();
        Paper.Edge(canvas, below, Paper.Shade.Fade(0.3f), 0, -0.35f, 0.18f);

        // Water in front of the lower hull.
        using (var shader = Paper.Vertical(-0.4f, 4, light.Water[0].Fade(0.68f), light.Water[1].Fade(0.96f)))
        using (var paint = new SKPaint { Shader = shader })
            canvas.DrawRect(new SKRect(-17, -0.05f, 18, 5), paint);
        canvas.Restore();

        Paper.Edge(canvas, hull, Paper.Shade.Fade(0.32f), 0.9f, 0.5f, 0.7f);
        Paper.Edge(canvas, hull, Paper.Glow.Fade(0.85f), -0.13f, -0.1f, 0);

        foreach (var x in new[] { 2.2f, 5.2f, 8.2f }) Porthole(canvas, x, -2.35f - (x - 2) * 0.05f);
        Fender(canvas, -8.6f);
        Fender(canvas, -1.6f);
        Ring(canvas, -5.1f, -2.4f);
        Apply(canvas);
    }

    void Porthole(SKCanvas canvas, float x, float y)
    {
        using var rim = Curve.Circle(x, y, 0.72f);
        Paper.Cut(canvas, rim, Tint.Hex("#FFE3A8"), Tint.Hex("#C98B4A"), rim: 0.05f, shadow: 0.2f);
        using var glass = Curve.Circle(x, y, 0.48f);
        Paper.Fill(canvas, glass, light.Lamps ? Tint.Hex("#FFD98A") : Tint.Hex("#7FB4BC"), light.Lamps ? Tint.Hex("#F09A4A") : Tint.Hex("#3F7C8C"));
    }

    static void Fender(SKCanvas canvas, float x)
    {
        using var rope = Curve.Open([new(x, -4.9f), new(x + 0.05f, -2.8f)]);
        Paper.Stroke(canvas, rope, Tint.Hex("#F3D3A2"), 0.14f);
        using var body = Curve.Round(new SKRect(x - 0.55f, -3, x + 0.55f, -0.9f), 0.52f);
        Paper.Cut(canvas, body, Tint.Hex("#FFD588"), Tint.Hex("#D98F45"), rim: 0.08f, shade: 0.3f, shadow: 0.35f);
    }

    static void Ring(SKCanvas canvas, float x, float y)
    {
        using var ring = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        ring.AddOval(new SKRect(x - 1.15f, y - 1.15f, x + 1.15f, y + 1.15f));
        ring.AddOval(new SKRect(x - 0.58f, y - 0.58f, x + 0.58f, y + 0.58f));
        using var shape = ring.Detach();
        shape.FillType = SKPathFillType.EvenOdd;
        Paper.Cut(canvas, shape, Tint.Hex("#FFF7E6"), Tint.Hex("#E9CBB0"), shadow: 0.3f);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        using var red = new SKPaint { Color = Teal, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1 };
        for (var a = 0; a < 4; a++) canvas.DrawArc(new SKRect(x - 0.9f, y - 0.9f, x + 0.9f, y + 0.9f), a * 90 + 28, 34, false, red);
        canvas.Restore();
    }

    // ---- back part ----

    public void PaintBack(SKCanvas canvas)
    {
        // Far rail and inner wall, seen over the near rail.
        using (var far = Curve.Parse("M-14.8 -6.3C-10 -5.7 -4 -5.5 2 -5.7C8 -6 12.4 -7.4 15.8 -9.2L14 -3L-14 -3Z"))
            Paper.Fill(canvas, far, Tint.Hex("#8A4E44"), Tint.Hex("#6A3A42"));

        Mast(canvas);
        Sail(canvas);
        Cabin(canvas);
        Barrel(canvas);
        Apply(canvas);
        if (light.Lamps) Paper.GlowAt(canvas, 5.2f, -8.2f, 3.4f, Tint.Hex("#FFC765").Fade(0.32f));
        Lantern(canvas, 0.1f, -12.6f);
    }

    static void Mast(SKCanvas canvas)
    {
        using var mast = Curve.Limb(new(1.2f, -4), new(1.2f, -23.2f), 0.36f, 0.2f);
        Paper.Cut(canvas, mast, Wood.Lift(0.2f), Wood.Sink(0.15f), rim: 0.1f);
        using var stay = Curve.Open([new(1.1f, -22.6f), new(-14.6f, -6)]);
        Paper.Stroke(canvas, stay, Tint.Hex("#6A4A4E").Fade(0.3f), 0.07f);
        using var fore = Curve.Open([new(1.3f, -22.6f), new(15.9f, -9)]);
        Paper.Stroke(canvas, fore, Tint.Hex("#6A4A4E").Fade(0.55f), 0.08f);
    }

    static void Sail(SKCanvas canvas)
    {
        using var sail = Curve.Parse("M1.7 -22.4C7.4 -20.8 12.6 -17.4 15.2 -12.9C10.6 -14.2 6 -14 1.7 -13.1C2.8 -16.4 2.7 -19.6 1.7 -22.4Z");
        Paper.Shadow(canvas, sail, 0.6f, 0.2f);
        using (var shader = SKShader.CreateLinearGradient(new(1, -18), new(15, -14), [Tint.Hex("#FFF6DD"), Tint.Hex("#FFE2B0"), Tint.Hex("#F0B888")], [0, 0.5f, 1], SKShaderTileMode.Clamp))
            Paper.Fill(canvas, sail, shader);
        canvas.Save();
        canvas.ClipPath(sail, SKClipOperation.Intersect, true);
        foreach (var (y, w) in new[] { (-19.6f, 1.15f), (-16.2f, 1.15f) })
        {
            using var band = Curve.Parse(FormattableString.Invariant($"M0 {y}C6 {y + 0.2f} 11 {y + 1.4f} 16 {y + 4}L16 {y + 4 + w}C11 {y + 1.4f + w} 6 {y + 0.2f + w} 0 {y + w}Z"));
            Paper.Fill(canvas, band, Coral.Lift(0.12f), Coral);
        }
        for (var i = 1; i < 4; i++)
        {
            using var fold = Curve.Open([new(2 + i * 2.4f, -23), new(3.4f + i * 2.7f, -17), new(2.4f + i * 3, -12)]);
            Paper.Stroke(canvas, fold, Tint.Hex("#C98A6A").Fade(0.22f), 0.12f);
        }
        using var patch = Curve.Round(new SKRect(8.4f, -17.6f, 9.9f, -16.3f), 0.2f);
        Paper.Fill(canvas, patch, Teal.Lift(0.35f));
        canvas.Restore();
        Paper.Edge(canvas, sail, Paper.Shade.Fade(0.16f), 0.6f, 0.4f, 0.4f);
        Paper.Edge(canvas, sail, SKColors.White.Fade(0.8f), -0.12f, -0.1f, 0);
    }

    void Cabin(SKCanvas canvas)
    {
        using var chimney = Curve.Round(new SKRect(9.1f, -14.4f, 10.7f, -10), 0.25f);
        Paper.Cut(canvas, chimney, Coral, Tint.Hex("#A8434A"), rim: 0.1f, shade: 0.4f);
        using var collar = Curve.Round(new SKRect(8.85f, -14.7f, 10.95f, -13.9f), 0.25f);
        Paper.Cut(canvas, collar, Cream, Tint.Hex("#E3BC98"), rim: 0.08f);

        using var wall = Curve.Parse("M3 -4L3.2 -11.2L11.4 -11.2L12.1 -4Z");
        Paper.Cut(canvas, wall, Cream, Tint.Hex("#E9C3A0"), shadow: 0.6f);
        canvas.Save();
        canvas.ClipPath(wall, SKClipOperation.Intersect, true);
        for (var x = 3.9f; x < 12; x += 1.05f)
        {
            using var plank = Curve.Open([new(x, -11), new(x + 0.05f, -4)]);
            Paper.Stroke(canvas, plank, Tint.Hex("#B98868").Fade(0.28f), 0.07f);
        }
        canvas.Restore();
        Paper.Edge(canvas, wall, Paper.Shade.Fade(0.25f), 0.8f, -0.7f, 0.5f);
        Paper.Edge(canvas, wall, Paper.Glow, -0.14f, 0, 0);

        Window(canvas, new SKRect(3.9f, -9.9f, 6.5f, -7.2f));
        Window(canvas, new SKRect(7.3f, -9.9f, 9.2f, -7.2f));
        using var door = Curve.Parse("M9.8 -4L9.8 -9C9.8 -10.4 11.3 -10.4 11.4 -9L11.7 -4Z");
        Paper.Cut(canvas, door, Teal.Lift(0.1f), Teal.Sink(0.2f), rim: 0.06f);

        using var roof = Curve.Parse("M2 -10.9C2.1 -12.2 3.2 -12.5 7.2 -12.5C11.2 -12.5 12.4 -12.1 12.7 -10.8C12.7 -10.4 2 -10.4 2 -10.9Z");
        Paper.Cut(canvas, roof, Teal.Lift(0.22f), Teal.Sink(0.12f), rim: 0.14f, shadow: 0.5f);
    }

    void Window(SKCanvas canvas, SKRect area)
    {
        using var frame = Curve.Round(area, 0.5f);
        Paper.Cut(canvas, frame, Teal.Lift(0.15f), Teal, shadow: 0.15f);
        area.Inflate(-0.24f, -0.24f);
        using var glass = Curve.Round(area, 0.36f);
        Paper.Fill(canvas, glass, light.Lamps ? Tint.Hex("#FFE3A0") : Tint.Hex("#A5D0CE"), light.Lamps ? Tint.Hex("#F7A24F") : Tint.Hex("#4F8C96"));
        canvas.Save();
        canvas.ClipPath(glass, SKClipOperation.Intersect, true);
        using var gleam = Curve.Polygon(new(area.Left + 0.3f, area.Top), new(area.Left + 1, area.Top), new(area.Left + 0.2f, area.Bottom), new(area.Left - 0.5f, area.Bottom));
        Paper.Fill(canvas, gleam, SKColors.White.Fade(0.4f));
        canvas.Restore();
        using var bar = Curve.Limb(new(area.MidX, area.Top), new(area.MidX, area.Bottom), 0.07f, 0.07f);
        Paper.Fill(canvas, bar, Teal);
    }

    static void Barrel(SKCanvas canvas)
    {
        using var barrel = Curve.Parse("M-7.9 -4L-8.2 -6.2L-7.9 -8.2L-5.9 -8.2L-5.6 -6.2L-5.9 -4Z");
        Paper.Cut(canvas, barrel, Wood.Lift(0.22f), Wood.Sink(0.2f), rim: 0.09f, shade: 0.4f);
        foreach (var y in new[] { -7.6f, -5.6f })
        {
            using var hoop = Curve.Round(new SKRect(-8.12f, y, -5.68f, y + 0.32f), 0.12f);
            Paper.Fill(canvas, hoop, Tint.Hex("#6A5468"));
        }
        foreach (var (x, lean) in new[] { (-7.3f, -0.5f), (-6.6f, 0.7f) })
        {
            using var spare = Curve.Limb(new(x, -8), new(x + lean, -12.4f), 0.1f, 0.04f);
            Paper.Fill(canvas, spare, Tint.Hex("#7A4A42"));
        }
    }

    static void Lantern(SKCanvas canvas, float x, float y)
    {
        using var hook = Curve.Open([new(x + 1, y - 1.6f), new(x, y - 1.7f), new(x, y - 0.8f)]);
        Paper.Stroke(canvas, hook, Tint.Hex("#5A4252"), 0.12f);
        Paper.GlowAt(canvas, x, y, 3.6f, Tint.Hex("#FFDB8A").Fade(0.6f));
        using var glass = Curve.Round(new SKRect(x - 0.48f, y - 0.7f, x + 0.48f, y + 0.6f), 0.4f);
        Paper.Fill(canvas, glass, Tint.Hex("#FFFBE3"), Tint.Hex("#FFC04F"));
        using var lid = Curve.Round(new SKRect(x - 0.55f, y - 0.9f, x + 0.55f, y - 0.58f), 0.12f);
        Paper.Fill(canvas, lid, Tint.Hex("#5A4252"));
        using var foot = Curve.Round(new SKRect(x - 0.5f, y + 0.5f, x + 0.5f, y + 0.78f), 0.12f);
        Paper.Fill(canvas, foot, Tint.Hex("#5A4252"));
    }

    public void PaintBox(SKCanvas canvas)
    {
        foreach (var (x, turn, color) in new[] { (-0.9f, -18f, "#5C9FA8"), (0.7f, 12f, "#F08A5B") })
        {
            canvas.Save();
            canvas.Translate(x, -2);
            canvas.RotateDegrees(turn);
            using var tail = Curve.Parse("M-.2 .4C-.2 -.3 -.9 -1.1 -.9 -1.6C-.4 -1.5 -.1 -1.3 0 -1C.1 -1.3 .4 -1.5 .9 -1.6C.9 -1.1 .2 -.3 .2 .4Z");
            Paper.Cut(canvas, tail, Tint.Hex(color).Lift(0.2f), Tint.Hex(color), rim: 0.06f);
            canvas.Restore();
        }
        using var ice = Curve.Closed([new(-2.1f, -1.6f), new(-1.4f, -2.2f), new(-0.4f, -2), new(0.5f, -2.3f), new(1.4f, -2), new(2.1f, -1.6f), new(0, -1.2f)]);
        Paper.Fill(canvas, ice, Tint.Hex("#F4FBF6"), Tint.Hex("#BFE0E0"));
        using var box = Curve.Round(new SKRect(-2.4f, -1.8f, 2.4f, 0.7f), 0.25f);
        Paper.Cut(canvas, box, Tint.Hex("#F2BE7C"), Tint.Hex("#B9774A"), rim: 0.09f, shade: 0.3f, shadow: 0.3f);
        using var slat = Curve.Round(new SKRect(-2.4f, -0.85f, 2.4f, -0.68f), 0.05f);
        Paper.Fill(canvas, slat, Tint.Hex("#8A5540").Fade(0.5f));
        Apply(canvas);
    }

    // ---- crew ----

    public void PaintCat(SKCanvas canvas)
    {
        var fur = Tint.Hex("#F2A65A");
        using var body = Curve.Closed([new(-0.9f, 0), new(-0.85f, -0.8f), new(-0.1f, -1.25f), new(0.8f, -0.85f), new(1, 0), new(0, 0.12f)]);
        Paper.Cut(canvas, body, fur.Lift(0.1f), fur.Sink(0.15f), rim: 0.06f);
        using var chest = Curve.Oval(-0.66f, -0.45f, 0.3f, 0.44f);
        Paper.Fill(canvas, chest, Tint.Hex("#FFF1DC"));
        using var head = Curve.Parse("M-1.55 -1.5C-1.62 -2 -1.55 -2.5 -1.42 -2.75C-1.2 -2.62 -1.05 -2.5 -.95 -2.36C-.8 -2.38 -.65 -2.38 -.5 -2.36C-.4 -2.5 -.22 -2.64 -.02 -2.75C.1 -2.5 .16 -2 .08 -1.5C0 -.85 -1.45 -.85 -1.55 -1.5Z");
        Paper.Cut(canvas, head, fur.Lift(0.18f), fur, rim: 0.06f, shadow: 0.15f);
        using var muzzle = Curve.Oval(-0.85f, -1.36f, 0.34f, 0.22f);
        Paper.Fill(canvas, muzzle, Tint.Hex("#FFF1DC"));
        var ink = Tint.Hex("#4A2F38");
        foreach (var x in new[] { -1.16f, -0.44f })
        {
            using var eye = Curve.Parse(FormattableString.Invariant($"M{x - 0.13f} -1.68C{x - 0.08f} -1.84 {x + 0.08f} -1.84 {x + 0.13f} -1.68"));
            Paper.Stroke(canvas, eye, ink, 0.08f);
        }
        using var nose = Curve.Oval(-0.85f, -1.48f, 0.08f, 0.055f);
        Paper.Fill(canvas, nose, Tint.Hex("#D9604C"));
        Apply(canvas);
    }

    public static void PaintPennant(SKCanvas canvas)
    {
        using var pennant = Curve.Parse("M0 -.62C1.4 -.74 2.6 .1 4.2 0C2.6 .5 1.4 .24 0 .62Z");
        Paper.Fill(canvas, pennant, Coral.Lift(0.2f), Coral);
    }

    void Apply(SKCanvas canvas)
    {
        if (light.Actor == SKColors.White) return;
        canvas.DrawColor(light.Actor, SKBlendMode.Modulate);
    }
}
