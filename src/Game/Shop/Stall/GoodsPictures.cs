/*
 * Picks a product's icon by its shop type, and for chapter chests also the picture of the sea
 * behind it. Chests are drawn up on first use and kept in a static dictionary for later calls.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Outfits;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Shop.Stall;

/// <summary>What each product looks like on its shelf.</summary>
static class GoodsPictures
{
    /// <summary>A chest bears the colour of its sea.</summary>
    static readonly SKColor[] SeaColors =
    [
        .. new[] { "#C98A5A", "#5FA88C", "#D98AA4", "#7FB45A", "#6E9488", "#D99A4A", "#8A5FA8", "#6FA0D0", "#C2564A", "#4E9E8E", "#5A64B4", "#8E7AC8", "#A8694A" }.Select(Tint.Hex),
    ];

    static readonly Dictionary<(int Sea, bool IsWild), Icon> Chests = [];

    /// <summary>
    /// A name or pot that isn't found gives -1, which Math.Max turns into 0, so the first picture
    /// stands in. Other types fall back to the star coin.
    /// </summary>
    public static Icon Of(MasterData.Shop product) => product.ShopType switch
    {
        ShopType.Avatar => Goods.Outfits[Math.Max(0, Array.FindIndex(Outfit.All, outfit => outfit.Name == product.IconName))],
        ShopType.SavingPot => SavingPig.Signs[Math.Max(0, SavingPot.Manager.ToList().FindIndex(pot => pot.ShopId == product.ProductId))],
        ShopType.Chapter => ChestOf(product.SortingOrder, false),
        ShopType.HardChapter => ChestOf(product.SortingOrder, true),
        _ => Pictures.Find(product.IconName) ?? CurrencyIcons.StarCoin,
    };

    /// <summary>The sea that a chest is for.</summary>
    public static Sprite? BackOf(MasterData.Shop product)
    {
        // Wild seas are numbered after the HardMaps offset, the reverse of
        // ShopViewModel.GetMapPackageProductId. Other types get -1, which is meant to match no map
        // and so gives null.
        var map = product.ShopType switch { ShopType.Chapter => product.SortingOrder, ShopType.HardChapter => Map.HardMaps + product.SortingOrder, _ => -1 };
        return Map.Manager.FirstOrDefault(row => row.Index == map) is { } sea ? Postcards.SmallOf(sea) : null;
    }

    /// <summary>
    /// Seas count from 1 and the 13 colours repeat: sea 1 takes index 0, sea 13 index 12, sea 14
    /// index 0 again. A sea of 0 would give index -1 and throw.
    /// </summary>
    static Icon ChestOf(int sea, bool isWild) => Chests.TryGetValue((sea, isWild), out var chest) ? chest : Chests[(sea, isWild)] = Goods.SeaChest(SeaColors[(sea - 1) % SeaColors.Length], isWild);
}
