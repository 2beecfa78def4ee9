/*
 * Sets up a round button, 56 wide and high around the given point, with a left arrow for a
 * negative way and a right one otherwise; its builder attaches the action.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.EventSeas;

/// <summary>One back or one on.</summary>
public sealed class StepButton : RoundButton
{
    static readonly Icon Back = new(s => s.Flat("M.42 -.62L-.6 0L.42 .62Z", Theme.Teal)), On = new(s => s.Flat("M-.42 -.62L.6 0L-.42 .62Z", Theme.Teal));

    /// <param name="way">-1 or 1.</param>
    public StepButton(int way, float x, float y)
    {
        const float radius = 28;
        (Icon, Area) = (way < 0 ? Back : On, new(x - radius, y - radius, x + radius, y + radius));
    }
}
