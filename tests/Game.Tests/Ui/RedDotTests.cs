/*
 * Puts five red dots on the stage and checks that only three are seen at once. Taking back a wish
 * or deactivating the owner frees a place for the next dot in rank, and no loop step is needed for
 * it.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Tests.Ui;

public sealed class RedDotTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void OnlyTheThreeThatMatterMostAreSeenAndOthersComeUpLater()
    {
        // From least to most important. The two of kind Growth both fit beside Present, so Place
        // and Helper have to wait.
        var dots = new[] { DotKind.Helper, DotKind.Place, DotKind.Growth, DotKind.Growth, DotKind.Present }.Select(kind => new RedDot(kind) { IsWanted = true }).ToArray();
        var doors = dots.Select(dot => new UiObject { Components = [dot] }).ToArray();
        foreach (var door in doors) _loop.Stage.Add(door);
        Assert.Equal([2, 3, 4], Seen());
        dots[4].IsWanted = false;
        Assert.Equal([1, 2, 3], Seen());
        doors[2].Active = false;
        Assert.Equal([0, 1, 3], Seen());
        doors[2].Active = true;
        Assert.Equal([1, 2, 3], Seen());

        IEnumerable<int> Seen() => Enumerable.Range(0, dots.Length).Where(i => dots[i].IsSeen);
    }
}
