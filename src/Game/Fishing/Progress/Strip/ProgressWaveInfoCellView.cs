/*
 * Draws a single wave marker, with the boss flag fixed at construction. State changes scale the
 * cell and repaint the bead, while hiding only sets the alpha to 0 and stops touches, so the cell
 * keeps its place in the row.
 */
using System.Numerics;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing.Progress.Strip;

/// <summary>One wave on the strip.</summary>
public sealed class ProgressWaveInfoCellView(bool isBoss = false) : Painted
{
    const float Enlarged = 1.15f;

    BaseProgressState _state;

    public BaseProgressState State => _state;

    public void ShowAndHide(bool isShow)
    {
        Alpha = isShow ? 1 : 0;
        BlocksTouches = isShow;
    }

    public void SetProgressState(BaseProgressState progressState)
    {
        Scale = new Vector2(progressState == BaseProgressState.Opened ? Enlarged : 1);
        // The scale is set before this test, so even an unchanged state gets its proper size; only
        // the repaint is skipped.
        if (_state == progressState) return;
        _state = progressState;
        Refresh();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (isBoss) WaveBeads.Boss(canvas, area.MidX, area.MidY);
        else WaveBeads.Bead(canvas, area.MidX, area.MidY, _state switch { BaseProgressState.Opened => 0, BaseProgressState.Cleared => -1, _ => 1 });
    }
}
