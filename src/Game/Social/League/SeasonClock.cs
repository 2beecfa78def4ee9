/*
 * Shows how long a board stays open, as text beside an hourglass on a plate. It starts hidden;
 * Show reveals it with a time and hides it on null, rounding up to whole minutes.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using SkiaSharp;

namespace Quellor.Game.Social.League;

/// <summary>How long a board still counts.</summary>
public sealed class SeasonClock : Painted
{
    string _text = "";

    public SeasonClock() => (SizeDelta, Active) = (new(470, 56), false);

    public void Show(TimeSpan? left)
    {
        Active = left is not null;
        if (left is not { } rest) return;
        // The last minute is one too.
        var time = TimeSpan.FromMinutes(Math.Ceiling(rest.TotalMinutes));
        // Days, hours and minutes are parts, not totals: 25 h 59 min 10 s becomes 26 h, shown as
        // 1, 2 and 0.
        Show(ref _text, LocalizeHelper.FromDescription("DESC_RANKING_REMAININGTIME", time.Days, time.Hours, time.Minutes));
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area, 28);
        SystemIcons.Hourglass.At(canvas, area.Left + 34, area.MidY, 40);
        Words.Draw(canvas, _text, area with { Left = area.Left + 66, Right = area.Right - 22 }, 24, Theme.Cloud);
    }
}
