/*
 * Reads and changes purchase records in the loaded ShopBundle, by the product's global index.
 * Changes go straight into the bundle's sets, in memory; Initialize must run first.
 */
using Quellor.Game.Save.Records;

namespace Quellor.Game.Save.Repositories;

public sealed class ShopRepository : IRepository
{
    ShopBundle _shop = null!;

    public void Initialize() => _shop = Loaded.Bundle<ShopBundle>();

    /// <summary>
    /// Null when the bundle has no set for the product.
    /// </summary>
    public ShopBundleSet? Request(int index) => _shop.GetBundleData(index);

    /// <summary>
    /// The count replaces the old one and isn't added to it, so pass the new total.
    /// </summary>
    public void Update(ItemPurchaseInfoDto dto) => _shop.SetBundleData(dto.Index).purchaseCount = dto.PurchaseCount;

    /// <summary>The product's limit starts over.</summary>
    public void Update(RefreshPurchaseInfoDto dto) => _shop.SetBundleData(dto.Index).purchaseCount = 0;

    /// <summary>
    /// Resetting the purchase count leaves this flag as it is.
    /// </summary>
    public void SetPackageIsPopupded(RefreshPurchaseInfoDto dto) => _shop.SetBundleData(dto.Index).isPackagePopuped = true;
}

/// <summary>Products go by their global index.</summary>
public readonly record struct ItemPurchaseInfoDto(int Index, int PurchaseCount);

public readonly record struct RefreshPurchaseInfoDto(int Index);
