using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.Start;

/// <summary>
/// The game's name over the morning sea, and a boat that sails as far as the loading has come. It stays before the scenes until the
/// title stands behind it; then the sea sinks and shows it.
/// </summary>
public sealed class LoadingView : UiObject
{
    const float OpenSeconds = 0.7f;

    readonly LoadingPage _page;
    float _done, _opening;

    public LoadingView(LoadingPage page)
    {
        _page = page;
        (Name, Anchor, SortingOrder) = ("Loading", Anchor.Fill, SortingOrders.Loading);
    }

    public string Step { get; private set; } = "";
    public string Count { get; private set; } = "";

    /// <summary>Sails on to a part of the way, 0 to 1.</summary>
    public void SailTo(float done, string step, string count)
    {
        (Step, Count) = (step, count);
        Tweens.Value(_done, done, 0.25f, value => _done = value).Unscaled().On(this, "done");
    }

    /// <summary>Shows what lies behind, and is gone.</summary>
    public async Task OpenAsync()
    {
        // The first frames of a new scene take long. They pass behind the picture.
        for (var frame = 0; frame < 3; frame++) await Frame.Next(Life);
        await Tweens.Run(OpenSeconds, t => _opening = t).Unscaled().On(this, "opening");
        Destroy();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Save();
        // The painting is made for 16:9; other windows cut its edges rather than show bars.
        var scale = MathF.Max(Width / 1920, Height / 1080);
        canvas.Translate((Width - 1920 * scale) / 2, (Height - 1080 * scale) / 2);
        canvas.Scale(scale);
        _page.Draw(canvas, _done, Step, Count, (float)GameLoop.Current.Clock.UnscaledTime, _opening);
        canvas.Restore();
    }

    protected override void OnDestroyed() => _page.Dispose();
}
