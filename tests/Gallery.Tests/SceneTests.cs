/*
 * Opens the scenes of the shelf, draws them on a surface in memory and lets a Child press things
 * in them. The theory runs once for each name and fails on a blank picture or on errors that the
 * child has gathered; the fact plays one long visit and fails when the child stays stuck. Both
 * first run the loop up to the scene's ShootAt, so that play begins when the scene is ready.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Gallery.Tests;

/// <summary>Opens every scene without a display and lets a child play with it.</summary>
public class SceneTests
{
    const int Width = 1280, Height = 720, Presses = 25;

    // Some buttons lead back to the title, which few scenes of the gallery hold.
    public SceneTests() => Scenes.Add(nameof(Scene.Title), () => new BlankTitle());

    public static TheoryData<string> Names => [.. SceneShelf.Names];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_scene_bears_being_played_with(string name)
    {
        using var loop = new GameLoop();
        using var child = new Child(loop, 7);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        loop.Screen.Resize(Width, Height);
        var scene = SceneShelf.Open(name, loop);
        loop.Run(scene.ShootAt);
        loop.Screen.Draw(surface.Canvas);
        AssertShowsSomething(surface);
        // An ordinary scene stops at its first error, so the message ends near the press that
        // caused it. A scene that holds faults gets its 25 presses regardless.
        for (var i = 0; i < Presses && (scene.HoldsFaults || child.Errors.Count == 0); i++)
        {
            child.Press();
            // Draws after presses 5, 10, 15, 20 and 25, so that drawing is tried in states that
            // play has led to.
            if (i % 5 == 4) loop.Screen.Draw(surface.Canvas);
        }
        Assert.True(scene.HoldsFaults || child.Errors.Count == 0, string.Join('\n', child.Errors));
    }

    [Fact]
    public void The_whole_game_never_locks_its_player_out()
    {
        using var loop = new GameLoop();
        using var child = new Child(loop, 3);
        loop.Run(SceneShelf.Open("App/Visit", loop).ShootAt);
        for (var i = 0; i < 200; i++)
        {
            child.Press();
            // Being stuck for a while is allowed; 40 is the count at which the visit fails.
            Assert.True(child.Stuck < 40, $"Nothing can be reached since {child.LastPress}");
        }
    }

    sealed class BlankTitle : SceneController;

    static void AssertShowsSomething(SKSurface surface)
    {
        using var pixels = surface.PeekPixels();
        var first = pixels.GetPixelColor(3, 3);
        // Compares every ninth pixel in both directions, 143 by 80 points, with the one at (3, 3).
        // One that differs is enough, but a detail that falls between the points goes unseen.
        for (var y = 0; y < Height; y += 9)
            for (var x = 0; x < Width; x += 9)
                if (pixels.GetPixelColor(x, y) != first) return;
        Assert.Fail("The scene shows one colour only.");
    }
}
