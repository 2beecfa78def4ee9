/*
 * Sets one DockDoor per entry of LobbyDoors.Dock in a row and paints a sheet of paper behind them.
 * The dock takes its preferred size from that row.
 */
using System.Numerics;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Contents;
using SkiaSharp;

namespace Quellor.Game.Lobby.Deck;

/// <summary>The doors to the game's main contents. The strip is as long as there are doors.</summary>
public sealed class Dock : Painted
{
    const float Edge = 12;

    readonly Row _doors;

    public Dock()
    {
        (Anchor, AnchoredPosition) = (Anchor.BottomRight, new(-24, 18));
        (FitsWidth, FitsHeight, TakesTouches, Bleed) = (true, true, true, Panel.ShadowRoom);
        Children =
        [
            _doors = new Row
            {
                Anchor = Anchor.Fill, Padding = new(Edge, 0, Edge, 0),
                Children = [.. LobbyDoors.Dock.Select(door => new DockDoor(door.Content, door.Icon))],
            },
        ];
    }

    public override Vector2 PreferredSize => _doors.PreferredSize;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // The edges alone take 24; at that width or less there is no door to put a sheet under.
        if (area.Width > Edge * 2) Panel.Sheet(canvas, area, 30);
    }
}
