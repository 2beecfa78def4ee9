/*
 * Shows the newest chat line on a narrow button while the panel is folded. Say stores the line and
 * where its speaker belongs, then repaints; Paint sets name, origin and words one after the other.
 * The press is handled by whoever subscribes to the click.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Social.Chat;

/// <summary>The radio folded away: the newest line on a strip. A press unfolds it.</summary>
sealed class ChatStrip : PaperButton
{
    /// <summary>
    /// Null until the first line arrives; the strip then shows the chat's name instead.
    /// </summary>
    Said? _said;
    string _origin = "";

    public ChatStrip() => (Anchor, AnchoredPosition, SizeDelta) = (Anchor.BottomRight, new(-24, 148), new(SidePanel.Area.Width, 64));

    /// <param name="origin">For those who aren't anglers: who they are.</param>
    public void Say(Said said, string origin)
    {
        (_said, _origin) = (said, origin);
        Refresh();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area, 32, State == SelectableState.Highlighted ? 0.92f : 0.8f);
        HarbourIcons.Radio.At(canvas, area.Left + 42, area.MidY - 2, 54);
        var text = area with { Left = area.Left + 80, Right = area.Right - 24 };
        if (_said is not { } said)
        {
            Words.Draw(canvas, LocalizeHelper.FromName("NAME_CHAT"), text, 23, Theme.Cloud);
            return;
        }
        // Left moves on by what Draw returns plus a gap of 14, so the next piece starts behind
        // this one. The name has to end 60 past the middle, which leaves a long one from taking
        // the whole strip.
        text.Left += Words.Draw(canvas, said.Name, text with { Right = text.MidX + 60 }, 23, Theme.Honey.Lift(0.25f), Weight.Heavy) + 14;
        // An empty origin is skipped together with its gap.
        if (_origin.Length > 0) text.Left += Words.Draw(canvas, _origin, text, 20, Theme.Cloud.Fade(0.65f), Weight.Semi) + 14;
        Words.Draw(canvas, said.Text, text, 23, Theme.Cloud);
    }
}
