/*
 * Reads player states from one server stream, deserialising each message only when the caller asks
 * for the next.
 */
using Grpc.Core;
using MessagePack;
using Quellor.Wire;
using Quellor.Wire.Serialisation;

namespace Quellor.Game.Server.Hubs;

public sealed class NotificationServiceClient(CallInvoker invoker) : INotificationService
{
    /// <summary>Whoever stops reading ends the call.</summary>
    public async IAsyncEnumerable<PlayerState> UpdateState()
    {
        var method = new Method<byte[], byte[]>(MethodType.ServerStreaming, nameof(INotificationService), nameof(UpdateState), RpcChannel.Bytes, RpcChannel.Bytes);
        // No deadline is set, so the stream may stay open; disposal at the end of the enumeration
        // cancels a call still running.
        using var call = invoker.AsyncServerStreamingCall(method, null, default, WireSerializer.Serialize(Nil.Default));
        while (await call.ResponseStream.MoveNext(CancellationToken.None)) yield return WireSerializer.Deserialize<PlayerState>(call.ResponseStream.Current);
    }
}
