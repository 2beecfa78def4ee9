using Quellor.Art.Core;
using Quellor.Art.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>The seas behind the monsters' pages at the moment in which they come alive. The game brings them in its content folder.</summary>
public static class MonsterStills
{
    /// <summary>Of the sea, at the moment of the picture.</summary>
    public const float Time = 4;

    const float Across = 1920, Down = 1080;

    public static IEnumerable<GameMode> Seas { get; } = [GameMode.SaveUsKraken, GameMode.SaveUsLeviathan, GameMode.SaveUsHydra];

    public static string NameOf(GameMode mode) => $"{mode}Page";

    /// <summary>The monster stands in the middle of what the panel leaves free.</summary>
    public static Camera CameraFor(float width, float height) => new(-23, 41, 27, width, height);

    public static Sprite Paint(GameMode mode) => new(new SKRect(0, 0, Across, Down), 1, canvas =>
    {
        var camera = CameraFor(Across, Down);
        using var waters = new Waters(EventWaters.SeaOf(mode));
        waters.DrawBehind(canvas, camera, Time);
        waters.DrawCrest(canvas, camera, Time);
        waters.DrawAir(canvas, camera, Time);
    });

    public static SKImage? Read(GameMode mode)
    {
        using var file = ContentPictures.Read(Path.Combine(SeaCards.Folder, NameOf(mode)));
        // Otherwise each frame might unpack it anew.
        return file?.ToRasterImage(ensurePixelData: true);
    }

    /// <summary>Where the living sea will be, whatever the shape of the window.</summary>
    public static void Draw(SKCanvas canvas, SKRect area, SKImage still, SKPaint paint) =>
        canvas.DrawImage(still, area.AspectFill(new(Across, Down)), new SKSamplingOptions(SKFilterMode.Linear), paint);
}
