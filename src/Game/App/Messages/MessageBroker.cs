using R3;

namespace Quellor.Game.App.Messages;

/// <summary>
/// Carries messages between parts that don't know each other; the type of a message is its channel. A message has reached every
/// receiver, in the order in which they subscribed, when <see cref="Publish"/> returns. Later receivers don't see it. A receiver
/// that fails is logged and keeps nobody from the message.
/// </summary>
public sealed class MessageBroker
{
    readonly Dictionary<Type, object> _channels = [];

    public void Publish<T>(T message)
    {
        if (_channels.TryGetValue(typeof(T), out var channel)) ((Subject<T>)channel).OnNext(message);
    }

    public Observable<T> Receive<T>()
    {
        if (!_channels.TryGetValue(typeof(T), out var channel)) _channels[typeof(T)] = channel = new Subject<T>();
        return (Subject<T>)channel;
    }
}
