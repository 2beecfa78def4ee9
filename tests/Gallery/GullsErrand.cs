/*
 * Computes each picture of a short film from the time alone. Draw paints the layers from back to
 * front, and its helpers work out their poses from the constants that mark the fall, the landing,
 * the perch and the closing iris. PlaceOfGull leads the motion, because PlaceOfParcel hangs the
 * load below her until it lands. The sprites are painted around their own origins, and the draw
 * methods move, turn and scale them into place. Dispose releases them, so it has to come after the
 * last frame.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using SkiaSharp;

namespace Quellor.Gallery;

/// <summary>
/// The film of the gull who brings a gift: she comes in under a parcel that is too heavy, lets it fall beside the sleeping cat, and
/// is very proud. Painted frame by frame into a file; the game only plays that.
/// </summary>
sealed class GullsErrand : IDisposable
{
    /// <summary>
    /// At 15 frames a second, 4.6 seconds make 69 frames.
    /// </summary>
    public const float Width = 1280, Height = 720, Seconds = 4.6f, FrameRate = 15;

    /// <summary>
    /// Pier is the top edge of the deck and Drop the column where the parcel lands, both in pixels
    /// of the 1280 by 720 picture. The other four are moments in seconds and must stay in rising
    /// order, because the draw methods animate over the spans between them.
    /// </summary>
    const float Pier = 596, Drop = 700, Falls = 1.7f, Lands = 2.05f, Perched = 2.95f, IrisCloses = 4;

    static readonly SKColor White = Tint.Hex("#FFFDF6"), Grey = Tint.Hex("#A9BCC8"), Card = Tint.Hex("#E2B078");

    readonly Sprite _place = new(new SKRect(0, 0, Width, Height), 1, PaintPlace, isOpaque: true);
    readonly Sprite _body = new(new SKRect(-2, -1.4f, 3.2f, 1.4f), 90, PaintBody);
    readonly Sprite _nearWing = new(new SKRect(-1.4f, -3.4f, 2.4f, 0.8f), 90, canvas => PaintWing(canvas, White, Grey));
    /// <summary>
    /// Same outline as the near wing but in greyer colours, which keeps the two apart where they
    /// overlap.
    /// </summary>
    readonly Sprite _farWing = new(new SKRect(-1.4f, -3.4f, 2.4f, 0.8f), 90, canvas => PaintWing(canvas, Grey.Lift(0.2f), Grey.Sink(0.12f)));
    readonly Sprite _head = new(new SKRect(-1.9f, -1.5f, 1.3f, 1.1f), 90, PostGull.Head);
    readonly NappingCat _cat = new(80);
    readonly PostGull _perched = new();

    public void Draw(SKCanvas canvas, float time)
    {
        _place.Draw(canvas);
        if (time > Perched) DrawGlory(canvas, time - Perched);
        DrawCat(canvas, time);
        DrawParcel(canvas, time);
        // The same limit switches both ways, so one gull is drawn per frame: in flight before
        // 2.95, perched from then on.
        if (time < Perched) DrawFlight(canvas, time);
        else DrawPride(canvas, time);
        DrawIris(canvas, time);
    }

    /// <summary>The thump throws it up; it sleeps on.</summary>
    void DrawCat(SKCanvas canvas, float time)
    {
        var hop = Ease.Between(time, Lands, Lands + 0.34f);
        canvas.Save();
        // The sine is zero when hop is 0 or 1 and peaks halfway, so the cat leaves the deck and
        // returns to the same spot, 46 pixels up at the top. The tilt below follows the same
        // curve.
        canvas.Translate(300, Pier + 4 - 46 * MathF.Sin(hop * MathF.PI));
        canvas.RotateDegrees(-5 * MathF.Sin(hop * MathF.PI));
        canvas.Scale(46);
        _cat.Draw(canvas, time, White.Fade(0.9f));
        canvas.Restore();
    }

    static void DrawParcel(SKCanvas canvas, float time)
    {
        var (x, y) = PlaceOfParcel(time);
        var thump = Ease.Between(time, Lands, Lands + 0.4f);
        // Needs the check on Lands, because the formula gives its full 0.26 when thump is 0. At
        // the landing the parcel is 1.26 times as wide and 0.74 times as high; the cosine then
        // makes it wobble while 1 - thump fades it out.
        var squash = time < Lands ? 0 : 0.26f * (1 - thump) * MathF.Cos(thump * 9);
        var swing = time < Falls ? 7 * Ease.Wave(time, 0.8f) : 0;
        if (time < Falls) Brush.Line(canvas, x, y - 120, x + swing, y - 40, 5, Theme.Wood.Sink(0.2f));
        canvas.Save();
        // Moves the origin to the parcel's foot, 62 below its middle, so that squashing keeps it
        // standing on the deck. The icon is then drawn 62 higher to make up for it.
        canvas.Translate(x, y + 62);
        canvas.RotateDegrees(-swing * 0.5f);
        canvas.Scale(1 + squash, 1 - squash);
        HarbourIcons.Parcel.At(canvas, 0, -62, 138);
        canvas.Restore();
        if (thump is <= 0 or >= 1) return;
        for (var i = 0; i < 9; i++)
        {
            // Runs from -1 to 1 over the nine puffs. The middle one rises up to 50 pixels and the
            // outer ones 20, while all of them spread from Drop and shrink to nothing.
            var side = (i - 4) / 4f;
            Brush.Disc(canvas, Drop + side * (70 + 150 * Ease.Out(thump)), Pier - 8 - 50 * MathF.Sin(thump * MathF.PI) * (1 - 0.6f * MathF.Abs(side)), 15 * (1 - thump), Card.Lift(0.5f));
        }
    }

    /// <summary>The middle of the parcel.</summary>
    static (float X, float Y) PlaceOfParcel(float time)
    {
        const float onPier = Pier - 56;
        if (time >= Lands) return (Drop, onPier);
        // Holding the time at Falls freezes the point where she let go, so the parcel drops
        // straight down while she flies on.
        var (x, y) = PlaceOfGull(MathF.Min(time, Falls));
        var hangs = y + 165;
        var fall = Ease.Between(time, Falls, Lands);
        // Squaring gives a fall that gathers speed: with fall at 0.5 the parcel has covered only a
        // quarter of the way.
        return (x, Ease.Lerp(hangs, onPier, fall * fall));
    }

    /// <summary>She sinks with every beat that she misses, and shoots up when the weight is gone.</summary>
    static (float X, float Y) PlaceOfGull(float time)
    {
        if (time <= Falls)
        {
            // Uses the first 80 percent of the easing curve, so she still has speed when she
            // reaches Drop. Dividing by the value at 0.8 makes way exactly 1 at Falls, which puts
            // x on Drop.
            var way = Ease.Out(time / Falls * 0.8f) / Ease.Out(0.8f);
            return (Ease.Lerp(1480, Drop, way), 210 + 34 * MathF.Sin(time * 6.4f) + 60 * way);
        }
        var free = Ease.Between(time, Falls, Perched);
        var turn = free * MathF.PI;
        // The sine is zero at both ends, so she leaves Drop and comes back to it. Halfway through
        // she is 170 * 0.8 = 136 pixels to the left.
        return (Drop - 170 * MathF.Sin(turn) * (1 - free * 0.4f), Ease.Lerp(270, Pier - 196, Ease.InOut(free)) - 190 * MathF.Sin(turn));
    }

    void DrawFlight(SKCanvas canvas, float time)
    {
        var (x, y) = PlaceOfGull(time);
        // The loaded gull flaps faster: 27 radians a second is about 4.3 beats, against 2.7 once
        // the parcel is gone.
        var beat = MathF.Sin(time * (time < Falls ? 27 : 17));
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(time < Falls ? 12 + 4 * beat : -8);
        canvas.Scale(56);
        // The wing factor runs from -0.5 to 1, and below zero the wing is mirrored to the other
        // side of its root. The far wing goes first and the near wing last, so that body and head
        // lie between them.
        Brush.Put(canvas, _farWing, 0.5f, -0.5f, 0.9f, 0.25f + 0.75f * beat, 12, 1);
        Brush.Put(canvas, _body, 0, 0);
        Brush.Put(canvas, _head, -1.35f, -0.72f, 1, time < Falls ? -8 : 4);
        Brush.Put(canvas, _nearWing, 0.2f, -0.35f, 1, 0.25f + 0.75f * beat, 0, 1);
        canvas.Restore();
    }

    static void DrawGlory(SKCanvas canvas, float since)
    {
        canvas.Save();
        // Cuts the light off at the top of the deck, so that glow and rays stay above it.
        canvas.ClipRect(new SKRect(0, 0, Width, Pier));
        var grown = Ease.Pop(since * 2.4f);
        Brush.Glow(canvas, Drop, Pier - 190, 330 * grown, Theme.Honey.Lift(0.5f).Fade(0.5f));
        // Three lengths on top of each other let the rays end softly.
        foreach (var length in new[] { 260f, 340f, 410f })
            for (var i = 0; i < 12; i++) Brush.Ray(canvas, Shine.Ray, Drop, Pier - 190, length * grown, length * grown, i * 30, Theme.Honey.Lift(0.3f).Fade(0.08f));
        canvas.Restore();
    }

    void DrawPride(SKCanvas canvas, float time)
    {
        var since = time - Perched;
        canvas.Save();
        // Each bounce lasts about 0.35 seconds, and the clamp takes the height from 18 pixels to
        // zero by 0.625 seconds after she perches.
        canvas.Translate(Drop - 12, Pier - 118 - 18 * MathF.Abs(MathF.Sin(since * 9)) * Ease.Clamp(1 - since * 1.6f));
        canvas.Scale(56);
        _perched.Draw(canvas, since + 1.7f);
        canvas.Restore();
        for (var i = 0; i < 3; i++)
        {
            var out1 = Ease.Between(since, i * 0.14f, 0.7f + i * 0.14f);
            if (out1 <= 0) continue;
            // The coins land at 570, 890 and 830. Without the extra 190 the middle one would come
            // down at Drop, on the parcel. They start 0.14 seconds apart, and the last lands at
            // about 3.93, just before the iris begins to close.
            var (x, y) = (Drop + (i - 1) * 130 + (i == 1 ? 190 : 0), Pier - 30);
            CurrencyIcons.StarCoin.At(canvas, Ease.Lerp(Drop, x, out1), Ease.Lerp(Pier - 90, y, out1) - 170 * MathF.Sin(out1 * MathF.PI), 64);
        }
    }

    /// <summary>Opens from, and closes to, what matters.</summary>
    static void DrawIris(SKCanvas canvas, float time)
    {
        // The smaller of opening and closing wins. The added 0.1 gives the first frame a head
        // start on the curve, and closing ends at 4.48, so a frame at 4.53 is wholly dark.
        var open = MathF.Min(Ease.InOut(time / 0.45f + 0.1f), 1 - Ease.InOut(Ease.Between(time, IrisCloses, Seconds - 0.12f)));
        if (open >= 1) return;
        using var hole = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        hole.AddRect(new SKRect(0, 0, Width, Height));
        // The even-odd rule turns the circle into a hole in the dark rectangle. At full size its
        // radius of 760 exceeds the 734 from the centre to a corner, so leaving the iris out at 1
        // causes no jump. At 0 there is no hole at all.
        if (open > 0) hole.AddCircle(Ease.Lerp(Drop - 60, Width / 2, open), Ease.Lerp(Pier - 210, Height / 2, open), 760 * open);
        using var dark = hole.Detach();
        Paper.Fill(canvas, dark, Theme.Night);
    }

    static void PaintPlace(SKCanvas canvas)
    {
        using (var sea = Waters.Postcard(SeaMaps.Amber))
        {
            canvas.Save();
            canvas.Scale(Width / sea.Bounds.Width);
            sea.Draw(canvas);
            canvas.Restore();
        }
        foreach (var x in new[] { 120f, 520f, 920f })
        {
            // The posts start at Pier + 30, above the lower edge of the board, which is painted
            // afterwards and hides their tops.
            using var post = Curve.Round(new SKRect(x, Pier + 30, x + 44, Height + 30), 8);
            Paper.Cut(canvas, post, Theme.Wood.Sink(0.1f), Theme.Wood.Sink(0.4f), shadow: 8);
        }
        using var board = Curve.Round(new SKRect(-40, Pier, 1090, Pier + 46), 12);
        Paper.Cut(canvas, board, Theme.Wood.Lift(0.36f), Theme.Wood.Lift(0.04f), rim: 3, shadow: 14);
        for (var x = 90; x < 1080; x += 118) Brush.Line(canvas, x, Pier + 8, x + 3, Pier + 40, 3, Theme.Wood.Sink(0.2f).Fade(0.5f));
        // Invariant formatting keeps a decimal comma from the machine's culture out of the path
        // data.
        using var bollard = Curve.Parse(FormattableString.Invariant($"M990 {Pier + 6}L996 {Pier - 56}C974 {Pier - 60} 974 {Pier - 88} 1000 {Pier - 90}L1050 {Pier - 90}C1076 {Pier - 88} 1076 {Pier - 60} 1054 {Pier - 56}L1060 {Pier + 6}Z"));
        Paper.Cut(canvas, bollard, Theme.Steel.Lift(0.1f), Theme.Steel.Sink(0.3f), rim: 3, shadow: 10);
    }

    static void PaintBody(SKCanvas canvas)
    {
        // The tail is painted first so that the body covers its root. The bird faces left, towards
        // negative x, the way she flies in.
        using var tail = Curve.Parse("M1.7 -.2L3 -.5L2.9 .1L3.05 .34L1.6 .34Z");
        Paper.Cut(canvas, tail, White, Grey.Lift(0.3f), rim: 0.04f, shadow: 0.1f);
        using var body = Curve.Parse("M-1.6 -.3C-1.3 -.9 .4 -.9 1.4 -.5C2 -.26 2.3 0 2.2 .2C1.4 .8 -.2 1 -1 .6C-1.5 .4 -1.8 .1 -1.6 -.3Z");
        Paper.Cut(canvas, body, White, Tint.Hex("#E9D9CC"), rim: 0.05f, shade: 0.24f, shadow: 0.16f);
        foreach (var x in new[] { -0.1f, 0.4f }) Brush.Line(canvas, x, 0.7f, x - 0.1f, 1.2f, 0.13f, Tint.Hex("#F9B145"));
    }

    static void PaintWing(SKCanvas canvas, SKColor top, SKColor bottom)
    {
        using var wing = Curve.Parse("M-.8 .2C-.9 -1 -.3 -2.2 .8 -3.1C1.3 -3.2 2 -2.6 2 -2.4C1.3 -1.8 1.2 -.6 .9 .2C.5 .5 -.5 .5 -.8 .2Z");
        Paper.Cut(canvas, wing, top, bottom, rim: 0.05f, shadow: 0.12f);
        // The dark tip repeats the outer curve of the wing, so the two outlines must be changed
        // together.
        using var tip = Curve.Parse("M.3 -2.66L.8 -3.1C1.3 -3.2 2 -2.6 2 -2.4C1.8 -2.26 1.66 -2.1 1.56 -1.9Z");
        Paper.Fill(canvas, tip, Tint.Hex("#43283A").Lift(0.12f));
    }

    public void Dispose()
    {
        foreach (var part in (IDisposable[])[_place, _body, _nearWing, _farWing, _head, _cat, _perched]) part.Dispose();
    }
}
