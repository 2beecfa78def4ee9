/*
 * Lists payments for IReceiptService, one ReceiptDto to a payment and a page of them to an answer.
 */
namespace Quellor.Wire;

/// <summary>
/// Zero is a real member here, so a receipt whose key is absent reads as Sandbox.
/// </summary>
public enum ReceiptVerificationType
{
    Sandbox = 0,
    Production = 1,
}

public sealed class ReceiptDto
{
    public string? OwnerId { get; set; }
    public DateTimeOffset PurchaseTime { get; set; }
    public string? BundleId { get; set; }
    /// <summary>
    /// Unknown is -1 and Apple 0, so an absent key reads as Apple, not as Unknown.
    /// </summary>
    public ReceiptPlatform Platform { get; set; }
    public ReceiptVerificationType VerificationType { get; set; }
    public string? ProductId { get; set; }
    public string? TransactionId { get; set; }
    /// <summary>
    /// Null keeps "no refund" apart from any real time.
    /// </summary>
    public DateTimeOffset? RefundTime { get; set; }
    public string? RewardMailId { get; set; }
    public string? GameOrderId { get; set; }
    public string? channelOrderNo { get; set; }
    public int OrderState { get; set; }
}

public sealed class ReceiptSearchResponse : ResponseBase
{
    public List<ReceiptDto>? Data { get; set; }
    public int CurrentPage { get; set; }
    public int TotalPages { get; set; }
    public int TotalCount { get; set; }
    public int PageSize { get; set; }
}
