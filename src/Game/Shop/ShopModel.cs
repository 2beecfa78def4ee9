using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Shop;

/// <summary>A product on sale, and how often this player has bought it.</summary>
public sealed class ShopModel(MasterData.Shop row, int purchaseCount, bool isPackagePopuped)
{
    public const string AliPay = "AliPay", WXPay = "WXPay";

    const int BoughtOnce = 1;

    public MasterData.Shop TableData { get; } = row;

    /// <summary>Since its limit last started over.</summary>
    public int PurchaseCount { get; set; } = purchaseCount;

    /// <summary>Its package was offered in a popup: once is enough.</summary>
    public bool IsPackagePopuped { get; set; } = isPackagePopuped;

    /// <summary>An outfit that came on another way.</summary>
    public bool IsInWardrobe { get; set; }

    public string PayType { get; set; } = AliPay;

    public string GetName => LocalizeHelper.FromName(TableData.NameIndex);
    public string GetDesc => LocalizeHelper.FromDescription(TableData.DescIndex);

    /// <summary>In money.</summary>
    public string GetPriceString => IAPHelper.GetProductLocalizedPrice(TableData.ProductId) is { Length: > 0 } price ? price : $"¥{TableData.Price}";

    public IEnumerable<ItemBase> Items => TableData.ProductIndexes.Zip(TableData.ProductAmounts, (index, amount) => new ItemBase(index, (double)amount)).Where(item => item.ItemGlobalIndex > 0);

    /// <summary>Several outfits at once: some of them may be known.</summary>
    public bool IsWardrobe => Items.Count(item => TableExtension.GetTableNameByGlobalIndex(item.ItemGlobalIndex) == TableName.CharacterAvatar) > 1;

    public bool Expired => TableData is { UseLimitPurchaseDate: true, LimitPurchaseDate: { } end } && TimeHelper.UtcNow >= end;

    public bool IsLimited => TableData.LimitPurchaseCount > 0;
    public int Left => Math.Max(0, TableData.LimitPurchaseCount - PurchaseCount);

    /// <summary>Nobody needs it twice, and this player has it.</summary>
    public bool IsOwned => IsForGood && PurchaseCount > 0 || IsInWardrobe || Unlocks is { } system && ConfigHelper.UnlockedGameSystem[system];

    public bool CanPurchase => !Expired && !IsOwned && (!IsLimited || Left > 0);

    /// <summary>What it opens in the whole game.</summary>
    public GameSystem? Unlocks => TableData.UnlockGameSystem is var system and not GameSystem.None ? system : null;

    /// <summary>Bought once; or limited without ever starting over, which comes to the same.</summary>
    bool IsForGood => TableData.ProductType == BoughtOnce || TableData is { LimitPurchaseCount: 1, ProductRefreshDurationType: RefreshDurationType.None };
}
