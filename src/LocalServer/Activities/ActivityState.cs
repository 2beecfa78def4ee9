namespace Quellor.LocalServer.Activities;

/// <summary>How far an account is in an activity.</summary>
sealed class ActivityState
{
    /// <summary>The first of the month that it counts for.</summary>
    public DateTimeOffset Start { get; init; }
    public int Progress { get; set; }
    public DateOnly LastDay { get; set; }
}
