/*
 * Spends what the player can spare in the shop. GoShopping first takes free goods, trades in the
 * mileage shop and lets Save put coins aside; then it buys small daily goods and, cheapest first,
 * whatever Wishes lists. Diary.Savings ties this together: Save raises it, purchases for coins
 * lower it, and the bottle draws leave that amount in the purse.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Shop;

namespace Quellor.Simulation;

/// <summary>What is free is taken. Of the coins, a part is put aside for what costs more than a few bottles.</summary>
public sealed partial class Player
{
    const int FirstSavings = 55;
    /// <summary>
    /// Of 1000 newly earned coins, 400 are put aside. With savings of 1000 a daily product must
    /// cost less than 100; after one for 90 the savings are 910 and the limit is 91, so another for
    /// 90 still passes.
    /// </summary>
    const double SavedShare = 0.4, SmallChange = 0.1;

    void GoShopping()
    {
        if (!HasScreen(ContentType.Shop)) return;
        var shop = _game.Get<ShopViewModel>();
        // Only limited products are taken, since a free one without a limit could keep the loop
        // going forever. A purchase that doesn't count ends the loop for its product.
        foreach (var product in shop.Products)
            while (product.CanPurchase && product.IsLimited && (product.TableData.PurchaseType == PurchaseType.Free || product.TableData.PurchaseType == PurchaseType.Ads && _habit.WatchesClips))
                if (!Buy(product, "shop gifts")) break;
        Exchange(shop);
        Save();
        // Small things of the day, for whoever can well afford them.
        foreach (var product in shop.Products.Where(product => IsForCoins(product) && product.TableData.ProductRefreshDurationType == RefreshDurationType.Daily))
            while (product.CanPurchase && (double)product.TableData.Price < SmallChange * Diary.Savings && Buy(product, "extras")) Diary.Savings -= (double)product.TableData.Price;
        // The wishes are listed anew after each purchase, because prices and open places change.
        // The cheapest must fit both savings and purse: with 500 saved but 300 in hand, a wish for
        // 400 waits, and so do the dearer ones.
        while (Wishes(shop).MinBy(wish => wish.Price) is { What: not null } next && next.Price <= Math.Min(Diary.Savings, Amount(CurrencyType.VeskoCoin)))
        {
            var isBought = false;
            Diary.Do(next.What, () => isBought = next.Buy());
            // The same wish would be the cheapest again, so a failed purchase ends the shopping
            // instead of repeating without end.
            if (!isBought) break;
            Note(next.What);
            Diary.Savings -= next.Price;
        }
    }

    /// <summary>Limited goods first, then the largest parcel that each currency buys.</summary>
    void Exchange(ShopViewModel shop)
    {
        // A shelf holds the products sold for one currency. If it has a limited product for 50 and
        // unlimited ones for 10 and 100, the limited one is bought first and the rest goes into
        // parcels of 100; the one for 10 is left alone.
        foreach (var shelf in shop.Products.Where(product => product.TableData is { ShopType: ShopType.Mileage, PurchaseType: PurchaseType.Currency }).GroupBy(product => product.TableData.CurrencyTypeForPurchase))
            foreach (var product in shelf.Where(product => product.IsLimited).Append(shelf.MaxBy(product => product.TableData.Price)!))
                while (product.CanPurchase && Amount(shelf.Key) >= product.TableData.Price && Buy(product, "exchange")) { }
    }

    void Save()
    {
        // This is a running total, so only the difference from the last look counts: from 1000 to
        // 1500 adds 200 to the savings. CoinsSeen moves on before FirstSavings too, which keeps
        // early coins from being saved later in one lump.
        var earned = Diary.Flows[CurrencyType.VeskoCoin].In;
        if (Goal >= FirstSavings) Diary.Savings += SavedShare * (earned - Diary.CoinsSeen);
        Diary.CoinsSeen = earned;
    }

    IEnumerable<(string What, double Price, Func<bool> Buy)> Wishes(ShopViewModel shop)
    {
        foreach (var product in shop.Products.Where(product => IsForCoins(product) && product.CanPurchase))
            if (product.TableData.ShopType == ShopType.Avatar && product.TableData.StoreType != StoreType.None) yield return ("outfits", product.TableData.Price, () => Buy(product, "outfits") && WearNewest());
            else if (product.TableData.ProductRefreshDurationType == RefreshDurationType.Monthly) yield return ("crate", product.TableData.Price, () => Buy(product, "crate"));
        // A closed tank offers its unlocking. An open one offers more places only while there are
        // more caught fish than places, and the number of open groups is also the index of the
        // next price: with 2 open, entry 2 is read.
        foreach (var tank in _game.Get<NewAquariumViewModel>().Aquariums)
            if (!tank.IsOpen) yield return ("tanks", tank.TableData.CurrencyAmountForUnlock, () => _game.Get<NewAquariumUnlockUseCase>().Execute(tank));
            else if (tank.OpenGroups < NewAquariumModel.Groups && _game.Get<FishViewModel>().CaughtFishes.Count() > tank.Places)
                yield return ("tank places", _game.Get<NewAquariumSetting>().CurrencyAmountForUnlockSlotGroup[tank.OpenGroups], () => _game.Get<NewAquariumUnlockGroupSlotUseCase>().Execute(tank));
        // The pattern fails on null, so there is no wish without both a closed star and a jewel
        // for it.
        if (NextStar() is var (board, star)) yield return ("stars", star.TableData.OpenCurrencyAmount, () => Sky.UnlockSlotState(board, star));
    }

    static bool IsForCoins(ShopModel product) => product.TableData is { PurchaseType: PurchaseType.Currency, CurrencyTypeForPurchase: CurrencyType.VeskoCoin };

    bool Buy(ShopModel product, string what)
    {
        // The purchase isn't awaited. Only a higher count afterwards proves that it went through,
        // and the loops that call this depend on that answer to stop.
        var before = product.PurchaseCount;
        Diary.Do(what, () => _game.Get<ShopViewModel>().PurchaseAsync(product).Forget());
        return product.PurchaseCount > before;
    }

    bool WearNewest()
    {
        var outfits = _game.Get<AvatarViewModel>();
        // The last owned outfit in the list is taken for the newest. At least one must be owned,
        // which is why this runs only after a successful purchase.
        outfits.EquipAvatarAsync(outfits.AvatarCellModels().Last(outfit => outfit.IsOwned).Index).Forget();
        return true;
    }
}
