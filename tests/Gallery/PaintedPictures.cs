/*
 * Lists pictures to be painted ahead of time, each as a file name paired with a function that
 * paints it. The names are gathered when All is called, but nothing is painted until a caller runs
 * the function, so a caller can pick by name without paying for the rest.
 */
using Quellor.Art.Core;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.MasterData;
using Quellor.Game.Shop;
using Quellor.Game.Social.League;

namespace Quellor.Gallery;

/// <summary>What the game brings ready in content/pictures, since painting it takes too long there.</summary>
public static class PaintedPictures
{
    /// <summary>Each by its file there, without the ending.</summary>
    public static IEnumerable<(string Name, Func<Sprite> Paint)> All()
    {
        // The maps below come from the tables, so these must be loaded first; the check spares a
        // second load.
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        return
        [
            .. Map.Manager.Where(map => map.GameMode is GameMode.Normal or GameMode.Hard).Select(map => (Path.Combine("seas", Postcards.NameOf(map)), (Func<Sprite>)(() => Postcards.Paint(map)))),
            .. SeaCards.Seas.Select(mode => (Path.Combine(SeaCards.Folder, $"{mode}"), (Func<Sprite>)(() => SeaCards.Paint(mode)))),
            .. MonsterStills.Seas.Select(mode => (Path.Combine(SeaCards.Folder, MonsterStills.NameOf(mode)), (Func<Sprite>)(() => MonsterStills.Paint(mode)))),
            .. StillScene.All.Select(scene => (scene.PictureName, (Func<Sprite>)scene.Paint)),
            (PodiumCellView.PictureName, PodiumCellView.Paint),
        ];
    }
}
