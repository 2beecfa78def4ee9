/*
 * Ties a round icon button to a tip, a click action and a notice dot. A subclass gives icon and
 * name to the constructor, the tip's words through Explain and the action through Open, then
 * switches Active and HasNotice as its own state changes.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>A round button at the upper right corner, there only while there is something behind it.</summary>
public abstract class StatusButton : KitControl
{
    readonly Icon _icon;

    /// <param name="term">Its name.</param>
    protected StatusButton(Icon icon, string term)
    {
        (_icon, SizeDelta, Active) = (icon, new(68, 68), false);
        // Explain runs inside the factory, so the tip's words follow the state at the time it is
        // made, not at construction.
        Components = [new HasTip(() => new Tip(LocalizeHelper.FromName(term), Explain(), _icon))];
        Clicked += Open;
    }

    public bool HasNotice { get; protected set; }

    protected virtual DotRank DotRank => DotRank.Present;
    /// <summary>
    /// Sealed, so a subclass steers the dot through HasNotice and DotRank; null means no dot.
    /// </summary>
    protected sealed override DotRank? WantedDot => HasNotice ? DotRank : null;

    protected abstract string Explain();

    protected abstract void Open();

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Button.Round(canvas, area.MidX, area.MidY, State == SelectableState.Pressed ? 30 : 32, _icon, State == SelectableState.Highlighted ? ButtonState.Hover : ButtonState.Normal);
        PaintDot(canvas, area);
    }

    protected void PaintDot(SKCanvas canvas, SKRect area)
    {
        if (ShowsDot) Badge.Dot(canvas, area.Right - 10, area.Top + 10);
    }
}
