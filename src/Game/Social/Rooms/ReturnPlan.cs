using Microsoft.AspNetCore.SignalR.Client;

namespace Quellor.Game.Social.Rooms;

/// <summary>When to knock again at a room that was lost. Where it has moved away, never.</summary>
sealed class ReturnPlan(Func<bool> hasMoved) : IRetryPolicy
{
    static readonly int[] Seconds = [0, 2, 10, 30];

    public TimeSpan? NextRetryDelay(RetryContext retry) =>
        retry.PreviousRetryCount < Seconds.Length && !hasMoved() ? TimeSpan.FromSeconds(Seconds[retry.PreviousRetryCount]) : null;
}
