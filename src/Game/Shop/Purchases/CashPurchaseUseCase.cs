/*
 * Runs a money purchase from the age check to the delivery. It opens an order on the server, shows
 * the payment page while a callback asks for the order's state, and starts the delivery once that
 * state is Ok. A product the server still counts as bought goes to the restore use case instead.
 * Refusals made here tell the player why and give false.
 */
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Wire;

namespace Quellor.Game.Shop.Purchases;

/// <summary>A purchase with money: an order, its payment page in the browser, and the goods once it is paid.</summary>
public sealed class CashPurchaseUseCase(
    IOrderService orders, IAuthenticationRepository account, OrderDelivery delivery, RestorePurchaseUseCase restore, IShopScreens screens, IServerNotices notices)
    : ServerServiceUseCaseBase(notices), IUseCase
{
    const int Adult = 18;

    public async Task<bool> Execute(ShopModel product)
    {
        var row = product.TableData;
        // The platform is asked only for players under 18; from 18 on, the second half is not
        // evaluated.
        if (ConfigHelper.UserAge < Adult && !await TapTapHelper.Instance.SubmitPayResult(row.Price)) return Refuse("DESC_PAY_UNDER_AGE");

        var request = new OrderDto
        {
            ProductId = row.ProductId, BundleId = account.BundleId, Platform = ReceiptPlatform.XianZai, ReceiptData = $"{product.PayType}-{FindAddress()}",
        };
        // No answer at all counts as being offline. Answers with an error code are handled below.
        if (await AskAsync(() => orders.NewOrder(request)) is not { } opened) return Refuse("DESC_PAY_OFFLINE");
        // The save doesn't know of it any more, the server does.
        if (opened.StatusCode == ServiceStatusCode.ReceiptDuplicatePurchase) return await restore.Execute([product]);
        // Ok alone is not enough: without the order's id and its payment page there is nothing to
        // pay or to ask about.
        if (opened is not { StatusCode: ServiceStatusCode.Ok, GameOrderId: { } id, XianZaiStr: { } page })
        {
            Log.Error(nameof(CashPurchaseUseCase), "Create Order Failed");
            return Refuse(opened.StatusCode);
        }

        // The same request now asks about the order, so the id replaces the pay type and address.
        // This must happen before PayAsync, whose callback sends it.
        request.ReceiptData = id;
        var transaction = "";
        // The callback leaves the latest transaction id in the local above, for the analytics. A
        // missing answer counts as WaitPay, so a lost connection is not taken for a failed
        // payment.
        var state = await screens.PayAsync(page, async () =>
        {
            var answer = await AskAsync(() => orders.Purchase(request), showsProgress: false);
            transaction = answer?.TransactionId ?? "";
            return answer?.StatusCode ?? ServiceStatusCode.WaitPay;
        });
        // Still waiting when the page is done means that the payment was not completed, so this
        // gets its own words and no warning in the log.
        if (state == ServiceStatusCode.WaitPay) return Refuse("DESC_PAY_STOPPED");
        if (state != ServiceStatusCode.Ok)
        {
            Log.Warning(nameof(CashPurchaseUseCase), $"InApp产品发票验证失败 {state}");
            return Refuse(state);
        }
        AnalyticsHelper.Purchase(row.LogPrice, transaction, row.LogProductId, product.GetName);
        // Not awaited: the result is true as soon as the payment is confirmed, while the goods may
        // still be on their way.
        delivery.DeliverAsync(product, id).Forget();
        return true;
    }

    bool Refuse(ServiceStatusCode code)
    {
        screens.Tell(LocalizeHelper.FromCode(nameof(ServiceStatusCode), $"{code}"));
        return false;
    }

    bool Refuse(string term)
    {
        screens.Tell(LocalizeHelper.FromDescription(term));
        return false;
    }

    /// <summary>This device's first IPv4 address; empty when it has none.</summary>
    static IPAddress? FindAddress()
    {
        // If the interfaces can't be read the result is null, which the receipt text turns into
        // nothing after its dash, and the order can still be sent.
        try
        {
            return NetworkInterface.GetAllNetworkInterfaces().Where(net => net is { OperationalStatus: OperationalStatus.Up, NetworkInterfaceType: not NetworkInterfaceType.Loopback })
                .SelectMany(net => net.GetIPProperties().UnicastAddresses).Select(address => address.Address).FirstOrDefault(address => address.AddressFamily == AddressFamily.InterNetwork);
        }
        catch (NetworkInformationException)
        {
            return null;
        }
    }
}
