/*
 * Covers what moves objects over time or along a path: tweens that share an owner, Catmull-Rom and
 * Bezier curves, and a follower that copies part of its target's placement. Only the tween and
 * follower tests need the loop; the curves are plain functions of their points.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Tests.Motion;

public sealed class TweenExtTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void What_an_object_keeps_plays_together_to_and_fro_from_wherever_it_is()
    {
        var (fade, move) = (-1f, -1f);
        var fading = new TweenAnimation(1, part => fade = part) { Ease = Easing.Linear };
        var moving = new TweenAnimation(1, part => move = part) { Ease = Easing.Linear, DelaySeconds = 1, Id = "move" };
        _loop.Stage.Add(new SceneObject { Components = [fading, moving] });
        // The call on one tween drives both tweens of its owner. With its delay of 1 s, move is
        // half way at 1.5 s while fade is already done.
        moving.DORestartAll();
        _loop.Run(1.5 + 1 / 60.0);
        Assert.Equal((1, 0.5f), (fade, MathF.Round(move, 2)));
        fading.DOPlayBackwardsAll();
        _loop.Run(0.25 + 1 / 60.0);
        // Going back starts from the present values and skips the delay: 1 falls to 0.75 and 0.5
        // to 0.25.
        Assert.Equal((0.75f, 0.25f), (MathF.Round(fade, 2), MathF.Round(move, 2)));
        fading.DOPlayForwardsAll();
        _loop.Run(3);
        Assert.Equal((1, 1), (fade, move));
        fading.DORestartAllByIdEx("move");
        Assert.Equal((1, 0), (fade, move));
        fading.DORewindAll();
        _loop.Run(3);
        Assert.Equal((0, 0), (fade, move));
        Assert.NotSame(fading.DORestartAll(firstReturn: true), fading.DORestartAll());
    }

    [Fact]
    public void A_spline_leads_through_all_its_points_without_a_corner()
    {
        Vector2[] points = [new(0, 0), new(10, 10), new(20, 0), new(30, 10)];
        var path = CatmullRomSpline.GetPath(points, 10);
        // With ten steps to a section, the given points lie at every tenth place.
        Assert.Equal(points, new[] { path[0], path[10], path[20], path[30] }.AsEnumerable());
        var turns = Enumerable.Range(1, path.Length - 2).Select(i => Vector2.Dot(Vector2.Normalize(path[i] - path[i - 1]), Vector2.Normalize(path[i + 1] - path[i])));
        // The dot product of two unit directions is the cosine of the turn between them; straight
        // lines through these points would give 0 at each bend.
        Assert.All(turns, turn => Assert.InRange(turn, 0.8f, 1.001f));
    }

    /// <summary>
    /// The end sections count differently: with five points, t runs over the three sections from
    /// the second point to the last, so 1/3 is the third point.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1 / 3f, 2)]
    [InlineData(1, 4)]
    public void A_place_on_a_spline_is_counted_from_its_second_point(float t, int point)
    {
        Vector2[] points = [new(0, 0), new(10, 10), new(20, 0), new(30, 10), new(40, 0)];
        Assert.Equal(0, Vector2.Distance(points[point], CatmullRomSpline.GetPath(points, t)), 0.001f);
    }

    /// <summary>
    /// At 0.5 the weights are 1/8, 3/8, 3/8 and 1/8, so y is (3 * 8 + 3 * 8) / 8 = 6.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0.5, 5, 6)]
    [InlineData(1, 10, 0)]
    public void A_curve_is_pulled_towards_its_two_middle_points(float t, float x, float y) =>
        Assert.Equal(new Vector2(x, y), new BezierCurve(new(0, 0), new(0, 8), new(10, 8), new(10, 0)).GetPath(t));

    [Fact]
    public void A_follower_keeps_its_own_place_along_the_other_axis()
    {
        var target = _loop.Stage.Add(new SceneObject { LocalPosition = new(5, 7), LocalRotation = 30 });
        var follower = new TransformFollower { Target = target, OffsetPosition = new(0, 1), PositionAxis = TransformFollower.Axis.X };
        var owner = _loop.Stage.Add(new SceneObject { LocalPosition = new(1, 2), Components = [follower] });
        _loop.Step(0);
        // X comes from the target, while Y is the owner's own 2 plus the offset of 1.
        Assert.Equal((new Vector2(5, 3), 30), (owner.WorldPosition, owner.WorldRotation));
        Assert.Equal((0, 90, 270), (Angle(0, 5), Angle(-1, 0), Angle(1, 0)));

        static float Angle(float x, float y) => MathF.Round(TransformFollower.CalculateAngle(default, new(x, y)));
    }
}
