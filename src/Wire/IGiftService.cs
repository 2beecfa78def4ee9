namespace Quellor.Wire;

/// <summary>Presents for all players on occasions, for the game's keepers: no screen of the game asks here, and players are refused.</summary>
public interface IGiftService
{
    Task<ResponseBase> CreateAsync(string bundleId, GiftProductDto giftProduct);
    Task<ResponseBase> DeleteAsync(string bundleId, string giftProductId);
    Task<GiftProductGetResponse> GetAsync(string bundleId, string giftProductId);
    Task<GiftProductGetByEventResponse> GetByEventAsync(string bundleId, GiftEvent giftEvent);
    Task<ResponseBase> UpdateAsync(string bundleId, GiftProductDto giftProduct);
    Task<GiftProductSearchResponse> SearchAsync(string bundleId, PaginationFilter filter);
}
