using System.Collections.Concurrent;
using System.Text;
using Grpc.Core;
using Quellor.Engine;
using Quellor.Wire.Serialisation;

namespace Quellor.Game.Server.Hubs;

/// <summary>
/// One stream each way between a player and a hub. A message is the number of its call, the id of its method, and the body. Number 0
/// is for what nobody answers: broadcasts, and calls whose end doesn't matter.
/// </summary>
public sealed class HubConnection : IAsyncDisposable
{
    readonly ConcurrentDictionary<int, (int Method, TaskCompletionSource Answered)> _open = [];
    readonly SemaphoreSlim _sending = new(1);
    readonly AsyncDuplexStreamingCall<byte[], byte[]> _stream;
    readonly Action<int, byte[]> _heard;
    int _lastCall;

    /// <param name="heard">Gets the method's id and the body of each broadcast.</param>
    public HubConnection(CallInvoker invoker, string hub, Action<int, byte[]> heard)
    {
        _heard = heard;
        _stream = invoker.AsyncDuplexStreamingCall(new Method<byte[], byte[]>(MethodType.DuplexStreaming, hub, "Connect", RpcChannel.Bytes, RpcChannel.Bytes), null, default);
        Disconnected = ListenAsync();
    }

    /// <summary>Ends with the stream, whoever ended it.</summary>
    public Task Disconnected { get; }

    /// <summary>The 32-bit FNV-1a hash of the name.</summary>
    public static int IdOf(string method)
    {
        var hash = 2166136261;
        foreach (var part in Encoding.UTF8.GetBytes(method)) hash = (hash ^ part) * 16777619;
        return (int)hash;
    }

    /// <summary>Ends with the hub's answer.</summary>
    public async Task CallAsync(string method, byte[] body)
    {
        var (call, id, answered) = (Interlocked.Increment(ref _lastCall), IdOf(method), new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously));
        _open[call] = (id, answered);
        try
        {
            await SendAsync(call, id, body);
            await answered.Task;
        }
        finally
        {
            _open.TryRemove(call, out _);
        }
    }

    /// <summary>Ends once it is on its way.</summary>
    public Task PostAsync(string method, byte[] body) => SendAsync(0, IdOf(method), body);

    public async ValueTask DisposeAsync()
    {
        _stream.Dispose();
        await Disconnected;
    }

    async Task SendAsync(int call, int method, byte[] body)
    {
        // A stream takes one message at a time.
        await _sending.WaitAsync();
        try
        {
            await _stream.RequestStream.WriteAsync(WireSerializer.Serialize((call, method, body)));
        }
        finally
        {
            _sending.Release();
        }
    }

    async Task ListenAsync()
    {
        var end = new RpcException(new Status(StatusCode.Unavailable, "the hub has ended the connection"));
        try
        {
            while (await _stream.ResponseStream.MoveNext(CancellationToken.None)) Take(_stream.ResponseStream.Current);
        }
        catch (RpcException error)
        {
            end = error;
        }
        foreach (var (_, answered) in _open.Values) answered.TrySetException(end);
    }

    /// <summary>One bad message doesn't end the connection.</summary>
    void Take(byte[] message)
    {
        try
        {
            var (call, method, body) = WireSerializer.Deserialize<(int, int, byte[])>(message);
            if (call == 0) _heard(method, body);
            else if (_open.TryGetValue(call, out var open) && open.Method == method) open.Answered.TrySetResult();
        }
        catch (Exception error)
        {
            Log.Error(nameof(HubConnection), error);
        }
    }
}
