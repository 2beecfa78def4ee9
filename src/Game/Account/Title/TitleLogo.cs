/*
 * Draws the title's logo with the motto beneath it and rocks the logo gently. The constructor lays
 * out both children, and OnUpdate then moves and turns the logo alone, so the motto stays still.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Account.Title;

/// <summary>The game's name and motto, riding on a slow swell.</summary>
public sealed class TitleLogo : UiObject
{
    readonly Picture _name = new((canvas, area) => Logo.Draw(canvas, area.MidX, area.MidY, 170, 0.6f)) { Area = new(0, 0, 800, 260) };

    public TitleLogo()
    {
        Area = new(100, 60, 900, 360);
        Children =
        [
            _name,
            new Label(LocalizeHelper.FromDescription("DESC_TITLE_MOTTO"))
            {
                Area = new(0, 226, 800, 296), Size = 36, Align = Alignment.MiddleCenter,
                Color = Theme.Cloud, Outline = Art.Core.Tint.Hex("#1F5A68"), OutlineWidth = 4,
            },
        ];
    }

    protected override void OnUpdate()
    {
        var time = (float)GameLoop.Current.Clock.UnscaledTime;
        // Height and tilt are worked out afresh from the clock, so no error adds up over frames. Y
        // swings around -130 by 5 times the wave, while X is kept.
        _name.AnchoredPosition = _name.AnchoredPosition with { Y = -130 + 5 * Ease.Wave(time, 5) };
        _name.Rotation = 1.2f * Ease.Wave(time, 7);
    }
}
