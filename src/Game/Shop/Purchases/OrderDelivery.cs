using Grpc.Core;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Shop.Purchases;

/// <summary>
/// Hands over paid orders, each once, whatever happens on the way. The server names an order until it is closed; the save notes it
/// in the same moment as its goods; and it is closed only when that save is on the disk.
/// </summary>
public sealed class OrderDelivery(ShopRepository repository, IOrderService orders, IAccountService accounts, IAuthenticationRepository account, PurchaseBaseUseCase grantRoad)
{
    bool _isClosing;

    /// <returns>Ends once the player has seen what arrived.</returns>
    public Task DeliverAsync(ShopModel product, string order)
    {
        if (!repository.IsInUse) return Task.CompletedTask;
        var seen = grantRoad.DealDuiHuanAsync(product, order);
        CloseAsync().Forget();
        return seen;
    }

    /// <summary>All that was paid and never arrived. Play goes on when the server can't be asked.</summary>
    /// <returns>The products that the server has named; null when it couldn't be asked.</returns>
    public async Task<IReadOnlyCollection<ShopModel>?> DeliverAllAsync(Func<string, ShopModel?> find)
    {
        List<ShopModel> named = [];
        try
        {
            var answer = await accounts.CheckOrderState(account.VeskoId);
            var orders = answer.OrderId ?? [];
            foreach (var (i, id) in (answer.Product ?? []).Index())
            {
                if (find(id) is not { } product) continue;
                named.Add(product);
                // A server that keeps no order names its product only once.
                await DeliverAsync(product, orders.ElementAtOrDefault(i) ?? "");
            }
            await CloseAsync();
            return named;
        }
        catch (RpcException error)
        {
            Log.Warning(nameof(OrderDelivery), error.Message);
            return null;
        }
    }

    async Task CloseAsync()
    {
        if (_isClosing || repository.Orders.Count == 0) return;
        _isClosing = true;
        try
        {
            string[] delivered;
            HashSet<string> refused = [];
            while ((delivered = [.. repository.Orders.Except(refused)]).Length > 0)
            {
                if (!await BundleHelper.SaveToDiskAsync()) return;
                if (repository.OutfitsToReport is { Count: > 0 } outfits)
                {
                    await accounts.ReportRoleNum(account.VeskoId, [.. outfits]);
                    repository.OutfitsToReport = [];
                }
                foreach (var order in delivered)
                {
                    var answer = await orders.VerifyReceipt(new OrderDto
                    {
                        Platform = ReceiptPlatform.XianZai, BundleId = account.BundleId, ReceiptData = order,
                    });
                    if (!repository.IsInUse) return;
                    if (answer.StatusCode is ServiceStatusCode.Ok or ServiceStatusCode.NoOrder) repository.CloseOrder(order);
                    else refused.Add(order); // the next visit tries again
                }
            }
        }
        catch (RpcException error)
        {
            Log.Warning(nameof(OrderDelivery), error.Message); // the next visit tries again
        }
        finally
        {
            _isClosing = false;
        }
    }
}
