/*
 * Draws the napping cat and, when touched, gives the tip about the calendar. The drawing belongs
 * to this object and is disposed with it.
 */
using Quellor.Art.Icons;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Lobby.Attendances;

/// <summary>The ship's cat on the edge of the calendar. It dreams of the rules.</summary>
sealed class CalendarCat : UiObject
{
    const float Size = 38;

    readonly NappingCat _cat = new();

    public CalendarCat()
    {
        TakesTouches = true;
        Add(new HasTip(() => new Tip(LocalizeHelper.FromName("NAME_CONTENT_0018"), LocalizeHelper.FromDescription("DESC_ATTENDANCE_TIP"), SystemIcons.Calendar)));
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // Moves the origin to the middle of the bottom edge, so the cat grows upwards from there
        // when scaled.
        canvas.Translate(Width / 2, Height);
        canvas.Scale(Size);
        // Unscaled time keeps the cat moving at its pace when the game clock is slowed.
        _cat.Draw(canvas, (float)GameLoop.Current.Clock.UnscaledTime);
    }

    protected override void OnDestroyed() => _cat.Dispose();
}
