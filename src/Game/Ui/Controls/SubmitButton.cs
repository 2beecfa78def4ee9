/*
 * Counts down in one nullable field: StartTimer fills it, OnUpdate takes off the time of each
 * frame, and null means that nothing runs. At zero the field is cleared first, then OnTimeOver is
 * called, and then OnClick if IsSubmitDuringTimeOver allows it. A click or being disabled also
 * ends the countdown.
 */
using Quellor.Art.Core;
using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A button that presses itself when the player takes too long. A line shows the time left.</summary>
public sealed class SubmitButton : PaperButton
{
    double? _left;

    public float AutoSubmitTime { get; init; } = 15;
    public bool IsSubmitDuringTimeOver { get; init; } = true;
    public Action? OnTimeOver { get; init; }

    public void StartTimer() => _left = AutoSubmitTime;

    public void StopTimer() => _left = null;

    protected override void OnClick()
    {
        StopTimer();
        base.OnClick();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_left is not { } left) return;
        _left = Math.Max(0, left - GameLoop.Current.Clock.Delta);
        if (_left > 0) return;
        StopTimer();
        OnTimeOver?.Invoke();
        if (IsSubmitDuringTimeOver) OnClick();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopTimer();
    }

    protected override void DrawOver(SKCanvas canvas, float alpha)
    {
        // With 15 seconds set and 5 left, the line covers a third of the width between the margins
        // of 24.
        if (_left is { } left) Brush.Line(canvas, 24, Height - 16, 24 + (Width - 48) * (float)(left / AutoSubmitTime), Height - 16, 5, Theme.Cloud.Fade(0.8f * alpha));
    }
}
