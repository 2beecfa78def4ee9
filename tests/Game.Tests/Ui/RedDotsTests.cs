/*
 * Asks RedDots which names may show a dot, frame by frame. The answers rest on who asked in the
 * frame before, so a test lets a frame pass before it trusts them.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Tests.Ui;

public sealed class RedDotsTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    /// <summary>Who may be seen, once everybody was drawn in two frames.</summary>
    string[] Seen(params (string Name, DotRank Rank)[] asking)
    {
        string[] seen = [];
        // The first frame only makes the askers known; the answers of the second replace those of
        // the first.
        for (var frame = 0; frame < 2; frame++)
        {
            _loop.Step(1 / 60.0);
            seen = [.. asking.Where(dot => RedDots.MayShow(dot.Name, dot.Rank)).Select(dot => dot.Name)];
        }
        return seen;
    }

    [Fact]
    public void Only_the_three_that_matter_most_are_seen()
    {
        (string, DotRank)[] deck = [("cat", DotRank.Invitation), ("growth", DotRank.Door), ("skills", DotRank.Door), ("seas", DotRank.Door), ("mail", DotRank.Present)];
        // Three dots share the rank Door, but mail takes one of the three places, so the last of
        // them, seas, has to stand back.
        Assert.Equal(["growth", "skills", "mail"], Seen(deck));
        Assert.Equal(["mail", "left tab", "right tab"], Seen([.. deck, ("left tab", DotRank.Here), ("right tab", DotRank.Here)]));
        // What was taken makes room for the next.
        Assert.Equal(["cat", "growth"], Seen(deck[..2]));
    }

    [Fact]
    public void A_picture_drawn_twice_in_one_frame_counts_once()
    {
        Seen(("a", DotRank.Door), ("b", DotRank.Door), ("c", DotRank.Door));
        _loop.Step(1 / 60.0);
        // If each call counted, three calls for a would fill all the places and b would be refused
        // in the next frame.
        for (var i = 0; i < 3; i++) RedDots.MayShow("a", DotRank.Door);
        RedDots.MayShow("b", DotRank.Door);
        _loop.Step(1 / 60.0);
        Assert.True(RedDots.MayShow("b", DotRank.Door));
    }
}
