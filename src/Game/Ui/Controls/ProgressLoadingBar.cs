using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>Fills again and again, while nobody knows how long something takes.</summary>
public sealed class ProgressLoadingBar : UiObject
{
    const float Full = 100;

    float _currentAmount;

    /// <summary>Hundredths of the bar a second.</summary>
    public float Speed { get; init; } = 60;

    protected override void OnUpdate() =>
        _currentAmount = _currentAmount < Full ? _currentAmount + Speed * (float)GameLoop.Current.Clock.UnscaledDelta : 0;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha > 0.5f) Bar.Draw(canvas, Bounds, MathF.Min(1, _currentAmount / Full), Theme.Honey, dark: true);
    }
}
