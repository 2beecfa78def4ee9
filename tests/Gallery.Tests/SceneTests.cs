using Quellor.Engine;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Gallery.Tests;

/// <summary>Opens every scene without a display and plays with it like an impatient child.</summary>
public sealed class SceneTests : IDisposable
{
    const int Width = 1280, Height = 720, Presses = 25;

    readonly LogLevel _level = Log.Level;
    readonly LogSink _sink = Log.Sink;
    readonly List<string> _errors = [];

    public SceneTests()
    {
        (Log.Level, Log.Sink) = (LogLevel.Error, Note);
        // Some buttons lead back to the title, which no scene of the gallery holds.
        Scenes.Add(nameof(Scene.Title), () => new BlankTitle());
    }

    public void Dispose() => (Log.Level, Log.Sink) = (_level, _sink);

    public static TheoryData<string> Names => [.. SceneShelf.Names];

    [Theory]
    [MemberData(nameof(Names))]
    public void ASceneBearsBeingPlayedWith(string name)
    {
        using var loop = new GameLoop();
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        loop.Screen.Resize(Width, Height);
        loop.Run(Math.Min(1, SceneShelf.Open(name, loop).ShootAt));
        loop.Screen.Draw(surface.Canvas);
        AssertShowsSomething(surface);

        // The same presses in every run.
        var dice = new Random(7);
        var controls = new List<Selectable>();
        for (var i = 0; i < Presses && _errors.Count == 0; i++)
        {
            controls.Clear();
            foreach (var root in loop.Stage.Roots) root.GetAllInChildren(controls);
            controls.RemoveAll(c => !c.IsUsable);
            if (controls.Count > 0) Press(loop, controls[dice.Next(controls.Count)], dice);
            if (i % 10 == 9)
            {
                loop.Keys.Press(Key.Escape);
                loop.Keys.Release(Key.Escape);
            }
            loop.Run(0.15);
            if (i % 5 == 4) loop.Screen.Draw(surface.Canvas);
        }
        Assert.True(_errors.Count == 0, string.Join('\n', _errors));
    }

    void Note(LogLevel level, string line)
    {
        if (level >= LogLevel.Error) _errors.Add(line);
    }

    static void Press(GameLoop loop, Selectable control, Random dice)
    {
        var at = control.ToScreenPoint(new(control.Width * dice.NextSingle(), control.Height * dice.NextSingle()));
        loop.Pointer.Move(at.X, at.Y);
        loop.Pointer.Press();
        loop.Step(1 / 60.0);
        if (dice.Next(3) == 0) loop.Pointer.Move(at.X + dice.Next(-200, 200), at.Y + dice.Next(-200, 200));
        loop.Keys.Type("a海");
        loop.Step(1 / 60.0);
        loop.Pointer.Release();
        loop.Pointer.Turn(dice.Next(-3, 4));
    }

    sealed class BlankTitle : SceneController;

    static void AssertShowsSomething(SKSurface surface)
    {
        using var pixels = surface.PeekPixels();
        var first = pixels.GetPixelColor(3, 3);
        for (var y = 0; y < Height; y += 9)
            for (var x = 0; x < Width; x += 9)
                if (pixels.GetPixelColor(x, y) != first) return;
        Assert.Fail("The scene shows one colour only.");
    }
}
