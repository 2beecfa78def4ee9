/*
 * Paints a content's door as a round button for the upper right corner, adding a lock or a dot
 * where needed. What it opens and when it is locked come from the base class; only size, dot rank
 * and looks are chosen here.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>A round door at the upper right corner.</summary>
public sealed class RoundDoor : ContentButtonModule
{
    public RoundDoor(ContentType contentType, Icon icon) : base(contentType, icon, 34) => SizeDelta = new(68, 68);

    /// <summary>Up here are letters and rewards.</summary>
    protected override DotRank DotRank => DotRank.Present;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // The radius drops from 32 to 30 while pressed.
        Button.Round(canvas, area.MidX, area.MidY, State == SelectableState.Pressed ? 30 : 32, Icon,
            State == SelectableState.Highlighted ? ButtonState.Hover : ButtonState.Normal);
        if (IsLocked) Marks.Locked(canvas, area.Right - 12, area.Bottom - 12, 30);
        // Lock and dot sit at opposite ends of the right edge, so both can be seen at once.
        if (ShowsDot) Badge.Dot(canvas, area.Right - 10, area.Top + 10);
    }
}
