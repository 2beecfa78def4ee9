using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Purchases of each product on sale.</summary>
public sealed class ShopBundle : VersionedBundle
{
    public List<ShopBundleSet> shopBundleDatas = [];

    /// <summary>Paid orders whose goods are in this save, and which the server may still name.</summary>
    public List<string> deliveredOrders = [];

    /// <summary>Outfits owned before some of them were bought again; empty once the server knows.</summary>
    public List<int> outfitsToReport = [];

    /// <summary>Gifts that name a product themselves, until the server has said whether it keeps an order for them.</summary>
    public List<string> waitingGifts = [];

    readonly KeyedList<int, ShopBundleSet> _byProduct = new(set => set.globalIndex, index => new ShopBundleSet { globalIndex = index });

    public override void Initialize()
    {
        var onSale = MasterData.Shop.Manager.GetItems().Select(row => row.GlobalIndex).ToHashSet();
        shopBundleDatas.RemoveAll(set => !onSale.Contains(set.globalIndex));
        _byProduct.Bind(shopBundleDatas);
        _byProduct.AddMissing(onSale);
        shopBundleDatas.Sort((a, b) => a.globalIndex.CompareTo(b.globalIndex));
    }

    public ShopBundleSet? GetBundleData(int globalIndex) => _byProduct.Find(globalIndex);

    public ShopBundleSet SetBundleData(int globalIndex) => _byProduct.LoadStored(globalIndex);
}

public sealed class ShopBundleSet
{
    public int index; // of older saves, never read
    public int globalIndex;
    public int purchaseCount;
    public bool isPackagePopuped;
}
