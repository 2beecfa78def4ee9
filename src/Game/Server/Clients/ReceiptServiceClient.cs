/*
 * Client of the receipt service: searching uses CallAsync, while a refund, which moves money, uses
 * CallOnceAsync.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class ReceiptServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IReceiptService)), IReceiptService
{
    public Task<ReceiptSearchResponse> Search(string bundleId, PaginationFilter filter) =>
        CallAsync<(string, PaginationFilter), ReceiptSearchResponse>((bundleId, filter));

    /// <summary>
    /// Both values are strings: bundle id first, then the transaction id.
    /// </summary>
    public Task<ResponseBase> Refund(string bundleId, string transactionId) => CallOnceAsync<(string, string), ResponseBase>((bundleId, transactionId));
}
