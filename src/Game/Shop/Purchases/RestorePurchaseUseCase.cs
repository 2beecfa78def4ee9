/*
 * Asks the server about each product in turn and hands over what the account owns through
 * PurchaseBaseUseCase. ShopViewModel calls it with the products the store has named.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Shop.Purchases;

/// <summary>Brings back what the account owns for good and this save has lost.</summary>
public sealed class RestorePurchaseUseCase(IOrderService orders, IAuthenticationRepository account, PurchaseBaseUseCase grantRoad, IServerNotices notices)
    : ServerServiceUseCaseBase(notices), IUseCase
{
    /// <returns>Whether all of it came back.</returns>
    public async Task<bool> Execute(IEnumerable<ShopModel> products)
    {
        var all = true;
        foreach (var product in products)
        {
            var request = new OrderDto { ProductId = product.TableData.ProductId, BundleId = account.BundleId, Platform = ReceiptPlatform.Google };
            var owns = await AskAsync(() => orders.DuplicatePurchase(request)) is { StatusCode: ServiceStatusCode.Ok };
            if (!owns) Log.Error(nameof(RestorePurchaseUseCase), "구매 복구 상품 처리 실패");
            all &= owns;
            // No order number is passed, so CanPurchase is what prevents a second hand-over. It is
            // read after the answer, as the product may have arrived meanwhile; skipping it here
            // doesn't make the result false.
            if (owns && product.CanPurchase) grantRoad.DealDuiHuanAsync(product).Forget();
        }
        return all;
    }
}
