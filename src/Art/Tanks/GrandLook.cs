namespace Quellor.Art.Tanks;

/// <summary>How the great tanks look: their water, and where the heart and the four ornaments stand in it.</summary>
/// <param name="Kind">Of the heart: 0 coral, 1 wreck, 2 shell.</param>
public sealed record GrandLook(int Kind, TankWorld World, (float X, float Depth) Heart, (float X, float Depth)[] Ornaments, Icon[] Products)
{
    static readonly Action<Sketch, int>[] Hearts = [MainObjects.BreathingCoral, MainObjects.GenerousWreck, MainObjects.SingingShell];
    static readonly Icon[] Gear = [GearIcons.Reels[9], GearIcons.Lures[12], GearIcons.Rods[6]];

    public static readonly GrandLook[] All =
    [
        new(0, TankWorld.Reef, (690, 0.5f), [(1085, 0.8f), (330, 0.26f), (1400, 0.5f), (1690, 0.2f)], [PurseIcons.All[23].Icon]),
        new(1, TankWorld.Harbour, (810, 0.42f), [(1270, 0.85f), (1480, 0.2f), (1700, 0.7f), (330, 0.2f)], Gear),
        new(2, TankWorld.Moonlight, (700, 0.5f), [(330, 0.75f), (1110, 0.24f), (1640, 0.75f), (1380, 0.3f)], Gear),
    ];

    /// <summary>The heart as a menu shows it.</summary>
    public Icon Icon => field ??= new(s =>
    {
        s.Canvas.Save();
        s.Canvas.Translate(Kind == 1 ? 0.12f : 0, 0.86f);
        s.Canvas.Scale(Kind == 1 ? 0.31f : Kind == 2 ? 0.56f : 0.66f);
        Hearts[Kind](s, Kind == 1 ? 3 : 1);
        s.Canvas.Restore();
    });

    /// <summary>From 0 to 3.</summary>
    public static int StageOfHeart(int level) => level < 5 ? 0 : level < 10 ? 1 : level < 15 ? 2 : 3;

    /// <summary>From 0 to 2.</summary>
    public static int StageOfOrnament(int level) => Math.Clamp(level / 7, 0, 2);

    public Producer MakeHeart(int stage) => new(World, Kind, stage, Heart.X, Heart.Depth, Products);

    public TankThing MakeOrnament(int place, int stage) => Ornament.Make(World, place, stage, Ornaments[place].X, Ornaments[place].Depth);

    const float Width = 1920, Height = 1080, Bleed = 260;

    /// <summary>How the picture lies in a view of any shape: its ground always above the menu.</summary>
    /// <param name="aside">1 while a panel is open at the right.</param>
    /// <param name="close">1 while only the fish are shown: one steps up to the glass, and the ground sinks away.</param>
    /// <param name="turn">How far one looks to the side then.</param>
    public static SKMatrix View(float width, float height, float aside, float close, float turn)
    {
        var scale = MathF.Max(height / Height, width / (Width + Bleed));
        var size = scale * Ease.Lerp(1, MathF.Max(1, 1.17f / scale * height / Height), close);
        var left = MathF.Min(0, (width - Width * scale) / 2);
        left = width / 2 + (left - width / 2) * size / scale + turn * close * size - 230 * aside * size;
        return SKMatrix.CreateScaleTranslation(size, size, Math.Clamp(left, width - (Width + Bleed) * size, 0), Ease.Lerp(height - Height * scale, 0, close));
    }

    /// <summary>With everything that nobody buys.</summary>
    public TankScene MakeTank(float density = 1)
    {
        var tank = new TankScene(World, TankSpace.Grand, Bleed, density).Planted();
        if (World.Glowing)
            foreach (var (x, size, color) in new[] { (930f, 38f, "#9AE8FF"), (1490f, 52f, "#E8A0F5"), (400f, 32f, "#B8A8FF") }) tank.Add(new Jelly(x, size, color));
        return tank;
    }
}
