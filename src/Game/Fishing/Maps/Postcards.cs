using Quellor.Art.Core;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Templates;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Fishing.Maps;

/// <summary>
/// The seas as small pictures. They come ready from the content folder, since painting a whole sea takes half a second; a sea without
/// a picture there is painted when it is first asked for.
/// </summary>
public static class Postcards
{
    public const int Width = 960, Height = 540;

    static readonly Dictionary<string, Sprite> Made = [];

    public static Sprite Of(Map map)
    {
        var name = NameOf(map);
        if (Made.TryGetValue(name, out var card)) return card;
        return Made[name] = Read(name) ?? Paint(map);
    }

    /// <summary>Reads the pictures of the calm seas aside, so that the chart opens at once.</summary>
    public static void Prepare()
    {
        string[] names = [.. Map.Manager.GetNormalMaps().Select(NameOf).Where(name => !Made.ContainsKey(name))];
        Task.Run(() =>
        {
            foreach (var name in names)
                if (Read(name) is { } card) Frame.Post(() => Made.TryAdd(name, card));
        });
    }

    /// <summary>Of the file, without its ending.</summary>
    public static string NameOf(Map map) => map.ThumbnailIndex + (map.Index > Map.HardMaps ? " (wild)" : "");

    static Sprite? Read(string name)
    {
        using var picture = SKImage.FromEncodedData(Path.Combine(Resources.Folder, "pictures", "seas", name + ".webp"));
        return picture is null ? null : new Sprite(new SKRect(0, 0, Width, Height), 1, canvas => canvas.DrawImage(picture, new SKRect(0, 0, Width, Height), new SKSamplingOptions(SKFilterMode.Linear), null));
    }

    public static Sprite Paint(Map map)
    {
        var sea = Array.Find(SeaMaps.All, sea => sea.Name == map.ThumbnailIndex) ?? SeaMaps.Amber;
        using var large = Waters.Postcard(map.Index > Map.HardMaps ? sea.Stormbound : sea);
        return new Sprite(new SKRect(0, 0, Width, Height), 1, canvas =>
        {
            canvas.Scale(Width / large.Bounds.Width);
            large.Draw(canvas);
        });
    }
}
