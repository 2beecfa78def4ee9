using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Effects;

/// <summary>Blurs all that was drawn before it. Costly without a graphics card: for still moments, not for a running fight.</summary>
public sealed class BlurEffector : UiObject
{
    SKImageFilter? _filter;
    float _size, _filterSize;

    public BlurEffector() => Anchor = Anchor.Fill;

    /// <summary>In units, once it is fully there.</summary>
    public float BlurMax { get; init; } = 8;
    public float Duration { get; init; } = 0.25f;

    public bool IsShown { get; private set; }

    public void Activate(bool active)
    {
        if (active == IsShown) return;
        if (active) Show();
        else Hide();
    }

    public void Show() => Fade(true);

    public void Hide() => Fade(false);

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // Whole steps, so that a fade makes few filters.
        var size = MathF.Round(_size * ToScreen.ScaleX * 2) / 2;
        if (size <= 0) return;
        if (size != _filterSize)
        {
            _filter?.Dispose();
            // The matrix that scales the screen also scales filters.
            (_filter, _filterSize) = (SKImageFilter.CreateBlur(size / ToScreen.ScaleX, size / ToScreen.ScaleX, SKShaderTileMode.Clamp), size);
        }
        canvas.Save();
        canvas.ClipRect(Bounds);
        canvas.SaveLayer(new SKCanvasSaveLayerRec { Backdrop = _filter });
        canvas.Restore();
        canvas.Restore();
    }

    protected override void OnDestroyed() => _filter?.Dispose();

    void Fade(bool shows)
    {
        IsShown = shows;
        Tweens.Value(_size, shows ? BlurMax : 0, Duration, size => _size = size).With(Easing.Linear).Unscaled().On(this, "blur");
    }
}
