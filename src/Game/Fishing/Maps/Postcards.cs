/*
 * Hands out pictures of the seas in two sizes, each from its own PictureShelf that calls NameOf
 * and Paint. Both methods take an index above Map.HardMaps as the wild form, so they must keep the
 * same test or a name would go with the wrong picture.
 */
using Quellor.Art.Core;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing.Maps;

/// <summary>The seas as small pictures.</summary>
public static class Postcards
{
    public const int Width = 960, Height = 540;

    static readonly PictureShelf<Map> Large = new("seas", new(Width, Height), 1, NameOf, Paint, 3);
    static readonly PictureShelf<Map> Small = new("seas", new(Width, Height), 0.5f, NameOf, Paint);

    public static Sprite Of(Map map) => Large.Of(map);

    /// <summary>For lists of many seas.</summary>
    public static Sprite SmallOf(Map map) => Small.Of(map);

    /// <summary>Those of the calm seas, for the chart.</summary>
    public static void Prepare() => Small.Prepare(Map.Manager.GetNormalMaps());

    /// <summary>Of the file, without its ending.</summary>
    public static string NameOf(Map map) => map.ThumbnailIndex + (map.Index > Map.HardMaps ? " (wild)" : "");

    public static Sprite Paint(Map map)
    {
        // A thumbnail index that matches no sea is painted as Amber.
        var sea = Array.Find(SeaMaps.All, sea => sea.Name == map.ThumbnailIndex) ?? SeaMaps.Amber;
        using var large = Waters.Postcard(map.Index > Map.HardMaps ? sea.Stormbound : sea);
        return new Sprite(new SKRect(0, 0, Width, Height), 1, canvas =>
        {
            // The width alone sets the factor for both axes, which keeps the proportions: a
            // painting 1920 wide is drawn at 0.5.
            canvas.Scale(Width / large.Bounds.Width);
            large.Draw(canvas);
        });
    }
}
