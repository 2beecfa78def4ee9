/*
 * Tests the two message brokers, whose channels are told apart by message type. MessageBroker
 * delivers within Publish, so receivers and awaiting code have run when it returns.
 * AsyncMessageBroker returns a task that completes with the slowest receiver.
 */
using Quellor.Game.App.Messages;
using R3;

namespace Quellor.Game.Tests.App;

public class MessageBrokerTests
{
    record struct Caught(int Fish);

    readonly MessageBroker _bus = new();

    [Fact]
    public void A_message_has_reached_every_receiver_in_order_when_publishing_returns()
    {
        var seen = new List<string>();
        // Nobody listens yet, and the message isn't kept for those who subscribe later.
        _bus.Publish(new Caught(0));
        _bus.Receive<Caught>().Subscribe(message => seen.Add($"first {message.Fish}"));
        using (_bus.Receive<Caught>().Subscribe(message => seen.Add($"second {message.Fish}")))
            _bus.Publish(new Caught(1));
        _bus.Publish("another channel");
        _bus.Publish(new Caught(2));

        Assert.Equal(["first 1", "second 1", "first 2"], seen);
    }

    [Fact]
    public void Whoever_awaits_a_message_goes_on_before_the_publisher()
    {
        var went = false;
        // Runs up to its await before returning, so it is already subscribed when the message is
        // published.
        _ = Wait();

        _bus.Publish(new Caught(1));

        // Holds only if the awaiting code resumes inside Publish; a continuation queued for later
        // would leave this false.
        Assert.True(went);

        async Task Wait()
        {
            await _bus.Receive<Caught>().WaitUntilAsync(default);
            went = true;
        }
    }

    [Fact]
    public async Task A_wait_can_be_given_up()
    {
        using var source = new CancellationTokenSource();
        var wait = _bus.Receive<Caught>().WaitUntilAsync(source.Token);

        source.Cancel();

        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => wait);
    }

    [Fact]
    public async Task An_awaited_publication_ends_with_its_last_receiver()
    {
        using var bus = new AsyncMessageBroker();
        TaskCompletionSource quick = new(), slow = new();
        bus.Subscribe<Caught>(_ => quick.Task);
        bus.Subscribe<Caught>(_ => slow.Task);
        // Subscribed and removed at once: were it still called, its exception would spoil the
        // publication.
        bus.Subscribe<Caught>(_ => throw new InvalidOperationException("gone")).Dispose();

        var publication = bus.PublishAsync(new Caught(1));
        quick.SetResult();
        Assert.False(publication.IsCompleted);
        slow.SetResult();
        // Checked without awaiting, so the publication must complete within SetResult.
        Assert.True(publication.IsCompletedSuccessfully);

        Assert.True(bus.PublishAsync("nobody").IsCompletedSuccessfully);
        bus.Dispose();
        await Assert.ThrowsAsync<ObjectDisposedException>(() => bus.PublishAsync(new Caught(1)));
    }
}
