using R3;

namespace Quellor.Game.App.Messages;

/// <summary>The bus that the whole game shares.</summary>
public static class MessageBrokerHelper
{
    static readonly MessageBroker Default = new();

    public static void Publish<T>(T message) => Default.Publish(message);

    public static Observable<T> Receive<T>() => Default.Receive<T>();

    /// <summary>The next message. Whoever awaits it goes on before the publisher does.</summary>
    public static Task<T> WaitUntilAsync<T>(this Observable<T> source, CancellationToken token) => source.FirstAsync(token);
}
