using R3;

namespace Quellor.Game.App.Messages;

/// <summary>A bus whose publisher can wait until every receiver has done its work. Each visit to the game scene has its own.</summary>
public sealed class AsyncMessageBroker : IDisposable
{
    readonly Dictionary<Type, List<Delegate>> _receivers = [];
    bool _isDisposed;

    public Task PublishAsync<T>(T message)
    {
        ObjectDisposedException.ThrowIf(_isDisposed, this);
        return _receivers.TryGetValue(typeof(T), out var receivers)
            ? Task.WhenAll(receivers.Cast<Func<T, Task>>().ToArray().Select(receive => receive(message)))
            : Task.CompletedTask;
    }

    public IDisposable Subscribe<T>(Func<T, Task> receiver)
    {
        ObjectDisposedException.ThrowIf(_isDisposed, this);
        if (!_receivers.TryGetValue(typeof(T), out var receivers)) _receivers[typeof(T)] = receivers = [];
        receivers.Add(receiver);
        return Disposable.Create(() => receivers.Remove(receiver));
    }

    public void Dispose()
    {
        _isDisposed = true;
        _receivers.Clear();
    }
}
