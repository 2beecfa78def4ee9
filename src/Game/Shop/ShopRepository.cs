using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.Shop;

public sealed class ShopRepository : IRepository
{
    ShopBundle _shop = null!;

    /// <summary>Of this visit, also those that are closed: an answer from before may still name them.</summary>
    readonly HashSet<string> _takenOrders = [];

    /// <summary>Handed over, but the server doesn't know it yet.</summary>
    public IReadOnlyCollection<string> Orders => _shop.deliveredOrders;

    /// <summary>Owned before a purchase that brought some of them once more; the server pays for those.</summary>
    public IReadOnlyList<int> OutfitsToReport { get => _shop.outfitsToReport; set => _shop.outfitsToReport = [.. value]; }

    /// <summary>As "payshop12 CODE"; each is settled once the server has named its open orders.</summary>
    public List<string> WaitingGifts => _shop.waitingGifts;

    /// <summary>False once another save has been loaded: what is noted here from then on is lost.</summary>
    public bool IsInUse => ManagedBundleSystem.Default.GetBundle<ShopBundle>() == _shop;

    public void Initialize() => _shop = Loaded.Bundle<ShopBundle>();

    public ShopBundleSet? Request(int index) => _shop.GetBundleData(index);

    public void Update(ItemPurchaseInfoDto dto) => _shop.SetBundleData(dto.Index).purchaseCount = dto.PurchaseCount;

    /// <summary>The product's limit starts over.</summary>
    public void Update(RefreshPurchaseInfoDto dto) => _shop.SetBundleData(dto.Index).purchaseCount = 0;

    /// <summary>False when this save has its goods already.</summary>
    public bool TryAddOrder(string order)
    {
        if (!_takenOrders.Add(order) || _shop.deliveredOrders.Contains(order)) return false;
        _shop.deliveredOrders.Add(order);
        return true;
    }

    public void CloseOrder(string order) => _shop.deliveredOrders.Remove(order);

    public void SetPackageIsPopupded(RefreshPurchaseInfoDto dto) => _shop.SetBundleData(dto.Index).isPackagePopuped = true;
}

/// <summary>Products go by their global index.</summary>
public readonly record struct ItemPurchaseInfoDto(int Index, int PurchaseCount);

public readonly record struct RefreshPurchaseInfoDto(int Index);
