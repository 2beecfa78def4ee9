/*
 * Checks small helpers for numbers, collections and vectors at their edges: zero and the smallest
 * int, requests for more than there is, and a ring without width.
 */
using System.Numerics;
using Quellor.Game.Foundation;

namespace Quellor.Game.Tests.Foundation;

public sealed class GameExtensionTests
{
    /// <summary>
    /// The sign doesn't count and 0 has no digits. The absolute value of int.MinValue doesn't fit
    /// an int, yet its 10 digits must come out.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(9, 1)]
    [InlineData(10, 2)]
    [InlineData(-999, 3)]
    [InlineData(int.MinValue, 10)]
    public void A_number_has_so_many_digits(int number, int digits) => Assert.Equal(digits, number.GetLength());

    [Fact]
    public void Picks_take_what_there_is_and_nothing_twice()
    {
        int[] five = [5, 3, 8, 3, 9];
        // The first three values differ, so two distinct results mean that no position was picked
        // twice.
        var two = five[..3].RandomSources(2);
        Assert.Equal(2, two.Distinct().Count());
        Assert.Empty(two.Except(five));
        // Asking for more than there is gives everything in its old order.
        Assert.Equal(five, five.RandomSources(9));
        Assert.Empty(five.RandomSources(-1));
        Assert.Equal([3, 3], five.MinSources(number => number));
        var queue = new Queue<int>(five);
        Assert.Equal([5, 3], queue.Dequeues(2));
        Assert.Equal([8, 3, 9], queue.Dequeues(9));
        Assert.Empty(queue.Dequeues(1));
    }

    [Fact]
    public void Places_in_a_ring_lie_between_its_circles()
    {
        // The places are random, hence 200 tries; the margin of 0.001 allows for rounding.
        for (var i = 0; i < 200; i++) Assert.InRange(GameExtension.RandomDoughnutShapeCircle(5, 3).Length(), 2.999f, 5.001f);
        Assert.Equal(Vector2.Zero, GameExtension.RandomDoughnutShapeCircle(3, 3));
        Assert.Equal(new Vector2(2, 1), new Vector2[] { new(0, 0), new(4, 2) }.CenterOfVectors());
    }
}
