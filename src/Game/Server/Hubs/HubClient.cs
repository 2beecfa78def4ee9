using System.Runtime.CompilerServices;
using MessagePack;
using Quellor.Wire.Serialisation;

namespace Quellor.Game.Server.Hubs;

/// <summary>Base of the hubs' clients: a method of a hub is one message of its name.</summary>
/// <param name="isPosting">A view of another client: its calls end as soon as they are sent, and the connection isn't its own.</param>
public abstract class HubClient<THub>(HubConnection connection, bool isPosting) : IAsyncDisposable
{
    /// <summary>The same hub for those who don't wait for its answers.</summary>
    public THub FireAndForget() => isPosting ? throw new NotSupportedException() : Posting(connection);

    public Task WaitForDisconnect() => isPosting ? throw new NotSupportedException() : connection.Disconnected;

    public ValueTask DisposeAsync()
    {
        if (isPosting) throw new NotSupportedException();
        GC.SuppressFinalize(this);
        return connection.DisposeAsync();
    }

    protected abstract THub Posting(HubConnection connection);

    protected Task CallAsync([CallerMemberName] string method = "") => CallAsync(Nil.Default, method);

    /// <param name="request">The argument itself, or several as a tuple.</param>
    protected Task CallAsync<TRequest>(TRequest request, [CallerMemberName] string method = "")
    {
        var body = WireSerializer.Serialize(request);
        return isPosting ? connection.PostAsync(method, body) : connection.CallAsync(method, body);
    }
}
