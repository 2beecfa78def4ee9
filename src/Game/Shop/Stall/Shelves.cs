using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Outfits;
using Quellor.Game.MasterData;

namespace Quellor.Game.Shop.Stall;

/// <summary>The shop's tabs by place. Other screens lead to some of them.</summary>
public enum ShopTab
{
    Recommended, Package, Daily, Avatar, VeskoCoin, Mileage, Chapter, HardChapter,
}

/// <summary>What stands on which shelf.</summary>
static class Shelves
{
    const int MostRecommended = 4;

    public static (string Term, Icon Icon)[] Signs { get; } =
    [
        ("NAME_MARKET_PICKS", MarketIcons.Liked), ("NAME_MARKET_PACKAGES", Goods.TackleBox), ("NAME_MARKET_DAILY", SystemIcons.Calendar), ("NAME_MARKET_OUTFITS", OutfitIcons.All[2].Icon),
        ("NAME_MARKET_COINS", CurrencyIcons.StarCoin), ("NAME_MARKET_BOATS", PurseIcons.Mileage),
        ("NAME_MARKET_CHESTS", Goods.SeaChest(Theme.Wood, false)), ("NAME_MARKET_WILD_CHESTS", Goods.SeaChest(Theme.Blue, true)),
    ];

    /// <param name="passed">How many seas are passed; each has its chest.</param>
    public static List<ShopModel> On(ShopTab tab, IEnumerable<ShopModel> products, int passed, int passedWild)
    {
        var sold = products.Where(product => !product.Expired);
        return tab switch
        {
            ShopTab.Recommended => [.. sold.Where(product => product.TableData.Recommended > 0).OrderBy(product => product.TableData.Recommended).Select(PickFor).OfType<ShopModel>().Distinct().Take(MostRecommended)],
            ShopTab.Chapter => Of(ShopType.Chapter, passed),
            ShopTab.HardChapter => Of(ShopType.HardChapter, passedWild),
            _ => Of(Enum.Parse<ShopType>($"{tab}"), int.MaxValue),
        };

        // The next of its kind stands in for a pick that the player has: else only packages would be left, which have a shelf already.
        ShopModel? PickFor(ShopModel pick) => pick.CanPurchase ? pick : sold.FirstOrDefault(other =>
            other.CanPurchase && other.TableData.Recommended == 0 && other.TableData.ShopType == pick.TableData.ShopType && other.TableData.PurchaseType == pick.TableData.PurchaseType);

        List<ShopModel> Of(ShopType type, int last) =>
            [.. sold.Where(product => product.TableData.ShopType == type && product.TableData.SortingOrder <= last).OrderBy(product => product.TableData.SortingOrder)];
    }
}
