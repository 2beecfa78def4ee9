/*
 * Shows two buttons on a small sheet beside a star, with a tip that points at it. Open places the
 * sheet, picks its side and makes it active; Close or a later released touch hides it again. The
 * buttons only call the two actions given to the constructor.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>Two ways on beside a shining jewel that can still grow. Any touch elsewhere closes it.</summary>
public sealed class ConstellationSlotMenu : UiObject
{
    const float MenuWidth = 236, MenuHeight = 162, FromStar = 64;

    readonly Picture _sheet;
    bool _isOpening, _isLeft;

    public ConstellationSlotMenu(Action enhance, Action replace)
    {
        Active = false;
        Children =
        [
            _sheet = new Picture(PaintSheet) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom, TakesTouches = true },
            new PaperButton { Area = new(14, 14, MenuWidth - 14, 78), FontSize = 27, Text = LocalizeHelper.FromName("NAME_STARS_ENHANCE"), Click = enhance },
            new PaperButton
            {
                Area = new(14, 86, MenuWidth - 14, 148),
                FontSize = 25, Kind = ButtonKind.Quiet, Text = LocalizeHelper.FromName("NAME_STARS_REPLACE"),
                Click = replace,
            },
        ];
    }

    /// <param name="star">In the parent's drawing units.</param>
    /// <param name="rightEnd">Beyond it lies something else.</param>
    public void Open(SKPoint star, float rightEnd)
    {
        // Flips to the left when the right side has no room: a star at 1000 needs 1000 + 64 + 236
        // = 1300, so with rightEnd at 1200 the sheet spans 700 to 936.
        _isLeft = star.X + FromStar + MenuWidth > rightEnd;
        var left = _isLeft ? star.X - FromStar - MenuWidth : star.X + FromStar;
        // The 40 above the star matches the tip in PaintSheet, whose point lies 40 below the top.
        Area = new(left, star.Y - 40, left + MenuWidth, star.Y - 40 + MenuHeight);
        _sheet.Refresh();
        Active = true;
        // The touch that opens it ends in this very frame.
        _isOpening = GameLoop.Current.Pointer.WentUp;
        Scale = new(0.9f);
        Engine.Motion.Tweens.Run(0.16f, t => Scale = new(0.9f + 0.1f * t)).On(this, "open").Unscaled();
    }

    public void Close() => Active = false;

    protected override void OnLateUpdate()
    {
        // The flag holds for one late update only, so the next release closes the menu.
        if (GameLoop.Current.Pointer.WentUp && !_isOpening) Close();
        _isOpening = false;
    }

    void PaintSheet(SKCanvas canvas, SKRect area)
    {
        var (edge, way) = _isLeft ? (area.Right - 2, 18) : (area.Left + 2, -18);
        using (var tip = Curve.Polygon(new(edge, area.Top + 26), new(edge + way, area.Top + 40), new(edge, area.Top + 54))) Paper.Fill(canvas, tip, Theme.Cream);
        Panel.Sheet(canvas, area, 24);
    }
}
