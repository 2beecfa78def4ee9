/*
 * Client of the gift service, covering creation, lookup, change and removal of gift products. The
 * bundle id leads each tuple, followed by the product, its id, an event or a filter. Creation
 * alone uses CallOnceAsync.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class GiftServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IGiftService)), IGiftService
{
    /// <summary>
    /// A creation that is sent twice could leave two products, unlike an update or a deletion,
    /// which ends in the same state.
    /// </summary>
    public Task<ResponseBase> CreateAsync(string bundleId, GiftProductDto giftProduct) =>
        CallOnceAsync<(string, GiftProductDto), ResponseBase>((bundleId, giftProduct));

    /// <summary>
    /// Both values are strings; the bundle id has to come first.
    /// </summary>
    public Task<ResponseBase> DeleteAsync(string bundleId, string giftProductId) => CallAsync<(string, string), ResponseBase>((bundleId, giftProductId));

    public Task<GiftProductGetResponse> GetAsync(string bundleId, string giftProductId) =>
        CallAsync<(string, string), GiftProductGetResponse>((bundleId, giftProductId));

    public Task<GiftProductGetByEventResponse> GetByEventAsync(string bundleId, GiftEvent giftEvent) =>
        CallAsync<(string, GiftEvent), GiftProductGetByEventResponse>((bundleId, giftEvent));

    public Task<ResponseBase> UpdateAsync(string bundleId, GiftProductDto giftProduct) =>
        CallAsync<(string, GiftProductDto), ResponseBase>((bundleId, giftProduct));

    public Task<GiftProductSearchResponse> SearchAsync(string bundleId, PaginationFilter filter) =>
        CallAsync<(string, PaginationFilter), GiftProductSearchResponse>((bundleId, filter));
}
