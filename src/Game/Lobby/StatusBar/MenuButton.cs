/*
 * Draws the button that unfolds the menu and, on request, a dot at its corner. It decides neither
 * by itself: its owner subscribes to Clicked and sets HasNotice.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Player.Views.Indicators;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>Three waves at the upper right corner: they unfold the menu.</summary>
public sealed class MenuButton : KitControl
{
    public MenuButton()
    {
        SizeDelta = new(68, 68);
        // The aquarium's door lies inside.
        Add(new AdvancedTutorialIndicatorListener(34, TutorialIndicatorType.Aquarium));
    }

    public bool HasNotice { get; set; }

    /// <summary>
    /// Null asks for no dot at all; Paint goes by ShowsDot and not by HasNotice.
    /// </summary>
    protected override DotRank? WantedDot => HasNotice ? DotRank.Present : null;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // A pressed plate is inset by 4 instead of 2, so it shrinks a little under the finger.
        Panel.Plate(canvas, area.Inset(State == SelectableState.Pressed ? 4 : 2), 32, State == SelectableState.Highlighted ? 0.9f : 0.72f);
        MenuIcons.Menu.At(canvas, area.MidX, area.MidY, 41.6f);
        if (ShowsDot) Badge.Dot(canvas, area.Right - 10, area.Top + 10);
    }
}
