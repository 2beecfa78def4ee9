namespace Quellor.LocalServer.Tests.Market;

/// <summary>Stands still until it is set.</summary>
sealed class Clock : TimeProvider
{
    public DateTimeOffset Now { get; set; }

    public override DateTimeOffset GetUtcNow() => Now;
}
