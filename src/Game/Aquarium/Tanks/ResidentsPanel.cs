/*
 * Slides a sheet with a title and a cross in from the right edge and out again. The cross only
 * raises Closed; whoever listens has to call Show(false).
 */
using Quellor.Art.Tanks;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Tanks;

/// <summary>The sheet at the right edge that lists who lives in a tank.</summary>
abstract class ResidentsPanel : UiObject
{
    protected const float SheetWidth = 680, Edge = 26;

    /// <summary>
    /// Away is 40 more than the width of the sheet, and serves both as the starting place and as
    /// the mark for being gone.
    /// </summary>
    const float Away = 720, SlideSeconds = 0.32f;

    /// <param name="top">Of the sheet, on the page.</param>
    protected ResidentsPanel(float top, float height)
    {
        (Anchor, AnchoredPosition, SizeDelta) = (Anchor.TopRight, new(Away, -top), new(SheetWidth, height));
        (TakesTouches, Active) = (true, false);
        Children =
        [
            new Picture(PaintSheet) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom },
            new CloseButton { Area = new(602, 10, 666, 74), Click = () => Closed?.Invoke() },
        ];
    }

    /// <summary>The cross was pressed.</summary>
    public event Action? Closed;

    public void Show(bool isShown)
    {
        // Has to be active before it slides in; on the way out it stays active until the slide
        // ends.
        if (isShown) Active = true;
        SlideAsync(isShown).Forget();
    }

    async Task SlideAsync(bool isShown)
    {
        await Tweens.Move(this, AnchoredPosition with { X = isShown ? -24 : Away }, SlideSeconds).With(isShown ? Easing.OutCubic : Easing.InCubic).Unscaled();
        // If it is called back halfway out, it isn't at Away when the wait ends, and so it isn't
        // switched off under the newer slide.
        if (!isShown && AnchoredPosition.X >= Away) Active = false;
    }

    void PaintSheet(SKCanvas canvas, SKRect area) => TitledPaper.Draw(canvas, area, LocalizeHelper.FromName("NAME_AQUARIUM_RESIDENTS"), TankIcons.Residents);
}
