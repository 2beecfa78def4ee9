namespace Quellor.LocalServer.Market;

enum OrderState
{
    Waiting, Cancelled,
    /// <summary>The game still has to hand out the goods.</summary>
    Paid,
    /// <summary>The goods are in the player's save.</summary>
    Delivered,
}

sealed class Order
{
    /// <summary>Opens the payment page too, so it can't be guessed.</summary>
    public required string Id { get; init; }
    public required string ProductId { get; init; }
    public OrderState State { get; set; }

    /// <summary>When it was opened, and later when it was paid.</summary>
    public DateTimeOffset Time { get; set; }

    /// <summary>Outfits that its buyer had before are paid for.</summary>
    public bool IsTailored { get; set; }
}
