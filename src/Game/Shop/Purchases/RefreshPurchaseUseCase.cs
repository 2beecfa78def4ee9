/*
 * Resets a product's purchase count or marks its package as offered, each time in both the model
 * in memory and the save's record, which have to stay in step.
 */
using Quellor.Game.App;

namespace Quellor.Game.Shop.Purchases;

public sealed class RefreshPurchaseUseCase(ShopRepository repository) : IUseCase
{
    /// <summary>The product's limit starts over.</summary>
    public void Execute(ShopModel product)
    {
        product.PurchaseCount = 0;
        repository.Update(new RefreshPurchaseInfoDto(product.TableData.GlobalIndex));
    }

    public void SetPackageIsPopupded(ShopModel product)
    {
        product.IsPackagePopuped = true;
        repository.SetPackageIsPopupded(new RefreshPurchaseInfoDto(product.TableData.GlobalIndex));
    }
}
