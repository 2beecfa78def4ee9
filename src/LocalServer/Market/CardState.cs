namespace Quellor.LocalServer.Market;

/// <summary>What an account's cards of honour still owe it. Days are those of UTC.</summary>
sealed class CardState
{
    public DateTimeOffset? MonthEnd { get; set; }
    /// <summary>The player was told that the month is over.</summary>
    public bool HasFarewell { get; set; }
    public DateOnly MonthTaken { get; set; }
    public DateOnly LifeTaken { get; set; }
}
