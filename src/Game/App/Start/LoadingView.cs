using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.App.Start;

/// <summary>The game's name over the morning sea, and a boat that sails as far as the loading has come.</summary>
public sealed class LoadingView : UiObject
{
    LoadingPage? _page;
    float _done;

    public LoadingView() => Anchor = Anchor.Fill;

    public string Step { get; private set; } = "";
    public string Count { get; private set; } = "";

    /// <summary>Sails on to a part of the way, 0 to 1.</summary>
    public void SailTo(float done, string step, string count)
    {
        (Step, Count) = (step, count);
        Tweens.Value(_done, done, 0.25f, value => _done = value).Unscaled().On(this, "done");
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        _page ??= new LoadingPage();
        canvas.Save();
        // The painting is made for 16:9; other windows cut its edges rather than show bars.
        var scale = MathF.Max(Width / 1920, Height / 1080);
        canvas.Translate((Width - 1920 * scale) / 2, (Height - 1080 * scale) / 2);
        canvas.Scale(scale);
        _page.Draw(canvas, _done, Step, Count, (float)GameLoop.Current.Clock.UnscaledTime);
        canvas.Restore();
    }

    protected override void OnDestroyed() => _page?.Dispose();
}
