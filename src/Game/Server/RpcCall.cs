using Grpc.Core;

namespace Quellor.Game.Server;

/// <param name="Path">Service and method, as in "ITokenService/RefreshToken".</param>
/// <param name="IsRepeatable">Whether a second send does no harm when the first may have been carried out.</param>
public sealed record RpcCall(string Path, byte[] Body, bool IsRepeatable)
{
    public static readonly TimeSpan UsualTimeout = TimeSpan.FromSeconds(60);

    public Metadata Headers { get; } = [];

    /// <summary>How long one send may take.</summary>
    public TimeSpan Timeout { get; init; } = UsualTimeout;
}
