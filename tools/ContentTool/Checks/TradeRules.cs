/*
 * Checks the shop and what is sold through it, then the draws with their levels and chances, then
 * cheers, advertisements and aquariums. Everything happens in Check, which compares tables with
 * each other through Rules and adds faults without stopping. Rules on levels and chances work
 * group by group, so the keys that tie the tables together matter as much as the values.
 */
namespace ContentTool.Checks;

/// <summary>Shop, draws, wheel, cheers and aquariums.</summary>
static class TradeRules
{
    /// <summary>Products that the game asks for by their id.</summary>
    static readonly string[] KnownProducts = ["115_package_starter"];

    public static void Check(Rules rules)
    {
        // Unique would fault repeated empty ids, but here they are allowed. One fault is given per
        // id, at its last row, however often it occurs.
        foreach (var twins in rules.All<Shop>().Where(s => s.ProductId != "").GroupBy(s => s.ProductId).Where(g => g.Count() > 1)) rules.Fault(twins.Last(), nameof(Shop.ProductId), $"{twins.Key} is there twice");
        rules.Covers((Shop s) => s.ProductId, KnownProducts);
        // Asks for the thirteen ids 10701 to 10713; further products are free to use other
        // numbers.
        rules.Covers((Shop s) => s.GlobalIndex, Enumerable.Range(10701, 13));
        // The column is named by hand, because the expression ends in Count, which is no column.
        rules.Each((Shop s) => s.ProductAmounts.Count, s => s.ProductAmounts.Count == s.ProductIndexes.Count, "amounts for another number of products", nameof(Shop.ProductAmounts));
        rules.Each((Shop s) => s.CurrencyTypeForPurchase, s => s.PurchaseType != PurchaseType.Currency || s.CurrencyTypeForPurchase != CurrencyType.None, "is no price");
        // Each hard map needs a HardChapter product whose sorting order equals the map's
        // DisplayIndex. Products without such a map aren't faulted.
        rules.Covers((Shop s) => (s.ShopType, s.SortingOrder), rules.All<Map>().Where(m => m.GameMode == GameMode.Hard).Select(m => (ShopType.HardChapter, m.DisplayIndex)), nameof(Shop.SortingOrder));
        // After a wrong level the count goes on from that row's own value, so 1, 2, 4, 5 gives one
        // fault, at 4.
        rules.CountsUp((SavingPot p) => p.Level, 1);
        rules.Refers((SavingPot p) => p.ShopId, rules.All<Shop>().Select(s => s.ProductId), "product");
        rules.Refers((SeasonPassInfo p) => p.ShopGlobalIndex, rules.All<Shop>().Select(s => s.GlobalIndex), "product");
        rules.Refers((SeasonPassReward r) => r.GroupIndex, rules.All<SeasonPassInfo>().Select(p => p.Index), "season pass");

        foreach (var type in Enum.GetValues<GachaType>())
        {
            var options = rules.All<GachaInfo>().Where(i => i.GachaType == type).ToArray();
            if (!options.Any(o => o.IsWhileGacha)) rules.Fault<GachaInfo>(nameof(GachaInfo.IsWhileGacha), $"{type} has no option for drawing on and on");
            // Each level holds one extra count per draw option of its type, so adding an option
            // means lengthening the list in all levels of that type.
            foreach (var level in rules.All<GachaLevel>().Where(l => l.GachaType == type))
                if (level.AdditionalGachaCount.Count != options.Length) rules.Fault(level, nameof(level.AdditionalGachaCount), $"must hold an entry for each of {options.Length} options");
        }
        rules.CountsUp((GachaLevel l) => l.Level, 1, l => l.GachaType);
        // The GroupIndex of an item is the number of its GachaType, hence the cast. Each level of
        // each type must have at least one item.
        rules.Covers((GachaItem i) => (i.GroupIndex, i.Level), rules.All<GachaLevel>().Select(l => ((int)l.GachaType, l.Level)), nameof(GachaItem.Level));
        // A pool is a type at one level. Its items either all hold -1 or add up to the whole;
        // mixing the two is a fault.
        rules.Chances((GachaItem i) => i.Probability, i => (i.GroupIndex, i.Level), evenly: true);
        rules.Each((GachaItem i) => i.MaxAmount, i => i.MinAmount > 0 && i.MaxAmount >= i.MinAmount, "lies below the smallest amount");
        // The constant key puts the whole wheel into one group.
        rules.Chances((RouletteReward r) => r.Probability, _ => 0, evenly: true);

        // Cheers share one purse of bonuses: two for the same ability would take each other's away.
        rules.Unique((CoinBuff b) => b.AbilityType);
        rules.Unique((Advertisement a) => a.Name);

        int[] tanks = [.. rules.All<NewAquarium>().Select(a => a.Index)], curves = [.. rules.All<NewAquariumRequireExp>().Select(e => e.GroupIndex)];
        rules.CountsUp((NewAquarium a) => a.Index, 1);
        rules.Covers((NewAquariumMainObject o) => o.AquariumIndex, tanks);
        // With the rule above, each tank has a main object, and that object carries the tank's own
        // number.
        rules.Each((NewAquariumMainObject o) => o.Index, o => o.Index == o.AquariumIndex, "is not its aquarium");
        rules.Refers((NewAquariumMainObject o) => o.ExpGroupIndex, curves, "curve");
        rules.Refers((NewAquariumSubObject o) => o.AquariumIndex, tanks, "aquarium");
        rules.Refers((NewAquariumSubObject o) => o.ExpGroupIndex, curves, "curve");
        foreach (var tank in rules.All<NewAquariumSubObject>().GroupBy(o => o.AquariumIndex).Where(g => g.Count() != 4)) rules.Fault(tank.Last(), nameof(NewAquariumSubObject.AquariumIndex), $"{tank.Key} needs four decorations");
        rules.CountsUp((NewAquariumRequireExp e) => e.Level, 1, e => e.GroupIndex);
        rules.Chances((NewAquariumEquipmentProb p) => p.Probability, p => (p.GroupIndex, p.Level));
        // Only tanks that yield equipment need a table of chances; for the others ProbGroupIndex
        // isn't checked.
        rules.Covers((NewAquariumEquipmentProb p) => p.GroupIndex, rules.All<NewAquariumMainObject>().Where(o => o.AquariumProductType == AquariumProductType.Equipment).Select(o => o.ProbGroupIndex));
    }
}
