namespace Quellor.LocalServer.Hosting;

/// <summary>Ends a call with a status instead of an answer.</summary>
sealed class RpcFailure(RpcStatus status, string detail) : Exception(detail)
{
    public RpcStatus Status { get; } = status;
}

enum RpcStatus
{
    Ok = 0,
    Unknown = 2,
    InvalidArgument = 3,
    DeadlineExceeded = 4,
    NotFound = 5,
    ResourceExhausted = 8,

    /// <summary>The server can't write down what was asked for.</summary>
    FailedPrecondition = 9,
    Unimplemented = 12,
    Internal = 13,
    Unavailable = 14,
    Unauthenticated = 16,
}
