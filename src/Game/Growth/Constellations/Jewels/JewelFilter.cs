/*
 * Holds the filter of a jewel list: a row of toggles for all cuts or a single one, and a separate
 * toggle for the order. Each writes its property first and then calls Changed, so a listener can
 * read GroupIndex and IsDescending right away. It doesn't filter anything itself.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Engine;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Jewels;

/// <summary>Which jewels are listed, and whether the best come first.</summary>
public sealed class JewelFilter : UiObject
{
    const float Order = 66, Gap = 14;

    public JewelFilter()
    {
        // The toggle for all cuts must stay first and the cuts must keep the order of
        // JewelIcons.All, because the position in this array becomes the GroupIndex.
        JewelToggle[] toggles =
        [
            new((canvas, area) => Words.Draw(canvas, LocalizeHelper.FromName("NAME_STARS_ALL"), area.Inset(4, 0), 24, Theme.Ink, Weight.Heavy, SKTextAlign.Center)),
            .. JewelIcons.All.Select(cut => new JewelToggle((canvas, area) => cut[1].At(canvas, area.MidX, area.MidY, 44))),
        ];
        foreach (var toggle in toggles) toggle.Grows = 1;
        Add(new ToggleArray(toggles)
        {
            Chosen = index =>
            {
                // Position 0 means no filter; position 3 gives GroupIndex 3, though the log line
                // counts it as 2.
                GroupIndex = index == 0 ? null : index;
                Log.Verbose(nameof(ConstellationJewelryPopupController), index > 0 ? $"종류 필터링: {index - 1}, True" : "모두 필터링 팝업: True");
                Changed?.Invoke();
            },
        });
        Children =
        [
            new Row
            {
                // Keeps 80 free on the right for the order toggle: 66 for its width and 14 for the
                // gap.
                Anchor = Anchor.Fill, SizeDelta = new(-Order - Gap, 0), AnchoredPosition = new(-(Order + Gap) / 2, 0),
                Spacing = 8, Stretches = true,
                Children = toggles,
            },
            new JewelToggle(PaintOrder)
            {
                IsCard = true, Anchor = Anchor.RightStrip, SizeDelta = new(Order, 0),
                onValueChanged = isOn =>
                {
                    // Switched on means ascending.
                    IsDescending = !isOn;
                    Changed?.Invoke();
                },
            },
        ];
    }

    public Action? Changed { get; set; }

    /// <summary>None: all cuts.</summary>
    public int? GroupIndex { get; private set; }
    public bool IsDescending { get; private set; } = true;

    /// <summary>Lines that grow shorter, or longer.</summary>
    void PaintOrder(SKCanvas canvas, SKRect area)
    {
        // Descending, the lines are 32, 23 and 14 long from the top; ascending, the same lengths
        // run the other way.
        for (var i = 0; i < 3; i++)
            Brush.Line(canvas, area.Left + 17, area.MidY + (i - 1) * 13, area.Left + 49 - 9 * (IsDescending ? i : 2 - i), area.MidY + (i - 1) * 13, 6, Theme.Teal);
    }
}
