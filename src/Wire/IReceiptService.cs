namespace Quellor.Wire;

/// <summary>The book of payments, for the game's keepers: no screen of the game asks here, and players are refused.</summary>
public interface IReceiptService
{
    Task<ReceiptSearchResponse> Search(string bundleId, PaginationFilter filter);
    Task<ResponseBase> Refund(string bundleId, string transactionId);
}
