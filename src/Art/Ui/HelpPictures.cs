namespace Quellor.Art.Ui;

/// <summary>The pictures of the help book, each painted when its page is opened first.</summary>
public static class HelpPictures
{
    /// <summary>Every picture fills this; <see cref="HelpBook.Picture"/> has the same shape.</summary>
    static readonly SKRect View = new(0, 0, 604, 678);

    static readonly Action<SKCanvas, Func<SeaMap, Sprite>>[] Pages = [(c, _) => Fight(c), (c, _) => Skills(c), (c, _) => Growth(c), (c, _) => Bottles(c), Seas, (c, _) => AskTheCat(c)];

    public static int Count => Pages.Length;

    /// <param name="postcard">Gives the picture of a sea; it stays the owner's.</param>
    public static Sprite Paint(int page, Func<SeaMap, Sprite> postcard) => new(View, 1.5f, canvas => Pages[page](canvas, postcard));

    /// <summary>The line works by itself.</summary>
    static void Fight(SKCanvas canvas) => Sea(canvas, SeaMaps.Amber, new(-1.5f, 40, 24, 604, 678), new Moment
    {
        Time = 4, Pose = AnglerPose.Pull, Face = AnglerFace.Smile, Tackle = Tackle.Fish, SinceHook = 3, Fish = Swimming("Coral Jester", -9, 27, 12),
    });

    /// <summary>Lit buttons help the angler.</summary>
    static void Skills(SKCanvas canvas)
    {
        using var effect = new CatsLuck();
        var moment = new Moment { Time = 7, Pose = AnglerPose.Release, Face = AnglerFace.Laugh, Tackle = Tackle.Fish, SinceHook = 3, Fish = Swimming("Grandfather Carp", -9, 28.5f, 14) };
        moment.Skills.Add(new(effect, 0.24f));
        Sea(canvas, SeaMaps.Turtlenap, new(-3.5f, 36.5f, 22, 604, 678), moment);
        for (var i = 0; i < 3; i++)
        {
            var (_, icon, ground) = SkillIcons.All[new[] { 0, 4, 1 }[i]];
            var x = 130 + i * 172;
            using (var rim = Curve.Circle(x, 590, 68)) Paper.Cut(canvas, rim, Theme.Honey.Lift(0.4f), Theme.Honey, rim: 2, shadow: 14);
            using (var disc = Curve.Circle(x, 590, 57)) Paper.Fill(canvas, disc, ground.Lift(0.16f), ground);
            icon.At(canvas, x, 590, 78);
        }
        using var paw = new PawPointer();
        paw.Draw(canvas, 318, 598, 0.56f, -24, 38);
    }

    /// <summary>Gold makes the angler stronger.</summary>
    static void Growth(SKCanvas canvas)
    {
        Hill(canvas, "#BFE3DA", "#FFF1CF", "#8CC29A", "#5FA886");
        Rays(canvas, 302, 330, Theme.Honey.Fade(0.34f), Theme.Cloud);
        MenuIcons.Growth.At(canvas, 302, 396, 330);
        (Icon Icon, float X, float Y)[] stats = [(StatIcons.Attack, 112, 190), (StatIcons.Health, 232, 96), (StatIcons.Speed, 392, 92), (StatIcons.CritChance, 500, 196)];
        foreach (var (icon, x, y) in stats)
        {
            using (var disc = Curve.Circle(x, y, 58)) Paper.Cut(canvas, disc, Theme.Cloud, Theme.PaperShade, rim: 2, shadow: 9);
            icon.At(canvas, x, y, 78);
            Marks.Better(canvas, x + 42, y - 38, 19);
        }
        // Two heaps of gold, the left one a little higher.
        for (var i = 0; i < 6; i++) CurrencyIcons.Gold.At(canvas, 76 + (i < 3 ? i * 54 : i < 5 ? (i - 3) * 54 + 27 : 54), 618 - (i < 3 ? 0 : i < 5 ? 42 : 84), 62);
        for (var i = 0; i < 3; i++) CurrencyIcons.Gold.At(canvas, 460 + i % 2 * 54 + i / 2 * 27, 622 - i / 2 * 42, 62);
    }

    /// <summary>Gear drifts in with the tide.</summary>
    static void Bottles(SKCanvas canvas)
    {
        using (var night = Paper.Vertical(0, 678, Tint.Hex("#3F4A88"), Tint.Hex("#8C78B8"), Tint.Hex("#F2A48C"))) using (var paint = new SKPaint { Shader = night }) canvas.DrawRect(View, paint);
        for (var i = 0; i < 26; i++) Brush.Scrap(canvas, Scraps.Glint, Scraps.Roll(i, 10, 594), Scraps.Roll(i + 40, 10, 300), Scraps.Roll(i + 80, 4, 11), 0, Theme.Cloud.Fade(0.7f));
        Rays(canvas, 302, 300, Theme.Honey.Lift(0.3f).Fade(0.24f), Theme.Honey.Lift(0.5f));
        GearIcons.Rods[12].At(canvas, 150, 206, 190);
        GearIcons.Reels[17].At(canvas, 302, 128, 170);
        GearIcons.Lures[20].At(canvas, 460, 210, 170);
        MenuIcons.Bottle.At(canvas, 302, 430, 330);
        Waves(canvas, 500, Tint.Hex("#4F86B4"), Tint.Hex("#2F4A80"));
    }

    /// <summary>Every sea ends with someone who does not want to leave.</summary>
    static void Seas(SKCanvas canvas, Func<SeaMap, Sprite> postcard)
    {
        using (var water = Paper.Vertical(0, 678, Tint.Hex("#9ED4CB"), Tint.Hex("#5FA9B0"))) using (var paint = new SKPaint { Shader = water }) canvas.DrawRect(View, paint);
        for (var i = 1; i < 7; i++)
        {
            Brush.Line(canvas, i * 100 - 50, 0, i * 100 - 50, 678, 2, Theme.Cloud.Fade(0.25f));
            Brush.Line(canvas, 0, i * 100, 604, i * 100, 2, Theme.Cloud.Fade(0.25f));
        }
        using (var way = Curve.Parse("M130 170C320 90 520 200 420 320C300 420 120 380 170 520C210 600 380 600 500 560"))
        using (var dots = new SKPaint { Color = Theme.Cream, Style = SKPaintStyle.Stroke, StrokeWidth = 11, StrokeCap = SKStrokeCap.Round, IsAntialias = true, PathEffect = SKPathEffect.CreateDash([1, 26], 0) })
            canvas.DrawPath(way, dots);
        (SeaMap Map, float X, float Y, float Turn)[] cards = [(SeaMaps.Amber, 178, 140, -6), (SeaMaps.Lanternwake, 410, 330, 5), (SeaMaps.Northglow, 190, 516, -4)];
        foreach (var (map, x, y, turn) in cards)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            using (var frame = Curve.Round(new SKRect(-158, -98, 158, 98), 12)) Paper.Cut(canvas, frame, Theme.Cloud, Theme.Cloud, shadow: 14);
            using (var clip = new SKRoundRect(new(-148, -88, 148, 88), 7)) canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
            canvas.Translate(-158, -89);
            canvas.Scale(0.33f);
            postcard(map).Draw(canvas);
            canvas.Restore();
        }
        SkillIcons.Arms.At(canvas, 500, 580, 150);
        HarbourIcons.Crowned.At(canvas, 486, 486, 74);
    }

    static void AskTheCat(SKCanvas canvas)
    {
        Hill(canvas, "#F3CBC0", "#FFD68C", "#5CBAAE", "#2C8592");
        Rays(canvas, 302, 330, Theme.Cloud.Fade(0.3f), Theme.Cloud);
        using (var deck = Curve.Polygon(new(-10, 566), new(614, 566), new(614, 690), new(-10, 690))) Paper.Cut(canvas, deck, Theme.Wood.Lift(0.42f), Theme.Wood, rim: 3, shadow: 12);
        for (var i = 0; i < 9; i++) Brush.Line(canvas, i * 78 - 6, 568, i * 86 - 40, 680, 3, Theme.Wood.Sink(0.3f).Fade(0.4f));
        Cat(canvas, 286, 614, 72, CatMood.Greeting);
    }

    static void Sea(SKCanvas canvas, SeaMap map, Camera camera, Moment moment)
    {
        using var scene = new FishingScene(map, AnglerKit.Of("RR"));
        canvas.Save();
        scene.Draw(canvas, camera, moment);
        canvas.Restore();
        moment.Fish?.Sprite.Dispose();
    }

    static FishFigure Swimming(string name, float x, float height, float length) => new(new FishSprite(FishCatalog.Named(name), 300), new(x, height), length) { Swim = Swim.Running, Tilt = 8 };

    static void Rays(SKCanvas canvas, float x, float y, SKColor color, SKColor middle)
    {
        for (var i = 0; i < 12; i++) Brush.Scrap(canvas, Shine.Ray, x, y, 700, 700, i * 30 + 9, i % 2 == 0 ? color : color.Fade(0.6f));
        Brush.Glow(canvas, x, y, 240, middle.Fade(0.85f));
    }

    static void Hill(SKCanvas canvas, string sky, string low, string far, string near)
    {
        using (var air = Paper.Vertical(0, 560, Tint.Hex(sky), Tint.Hex(low))) using (var paint = new SKPaint { Shader = air }) canvas.DrawRect(View, paint);
        using var back = Curve.Parse("M-10 480C120 420 240 470 330 440C440 400 540 450 620 420L620 700L-10 700Z");
        Paper.Cut(canvas, back, Tint.Hex(far).Lift(0.2f), Tint.Hex(far), rim: 2);
        using var front = Curve.Parse("M-10 560C140 510 260 560 380 540C480 524 560 540 620 520L620 700L-10 700Z");
        Paper.Cut(canvas, front, Tint.Hex(near).Lift(0.14f), Tint.Hex(near), rim: 2, shadow: 8);
    }

    static void Waves(SKCanvas canvas, float y, SKColor top, SKColor bottom)
    {
        for (var i = 0; i < 2; i++)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(-60 - i * 50, y + i * 60);
            for (var x = -60f - i * 50; x < 680; x += 120) builder.CubicTo(x + 44, y + 26 + i * 60, x + 76, y + 26 + i * 60, x + 120, y + i * 60);
            builder.LineTo(760, 760);
            builder.LineTo(-180, 760);
            builder.Close();
            using var wave = builder.Detach();
            Paper.Cut(canvas, wave, top.Mix(bottom, i * 0.4f), bottom, rim: 2.5f, shadow: 9);
        }
    }

    static void Cat(SKCanvas canvas, float x, float y, float size, CatMood mood)
    {
        using var cat = new ShipsCat(size * 1.6f);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        cat.Draw(canvas, CatPose.Of(mood, 0.7f), CatPose.Face(mood, 0.7f, false), 0.7f);
        canvas.Restore();
    }
}
