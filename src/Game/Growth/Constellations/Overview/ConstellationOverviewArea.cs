/*
 * Holds the three constellation sheets under one strip of tabs, inside a frame that leaves room at
 * the screen's left and top. Two backgrounds lie in the same frame, and OnUpdate picks one by the
 * chosen tab: the night for the first, paper for the others. Outside callers reach the tabs
 * through TabView and mark the enhance tab through CanEnhance.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>All jewels: what they give in the night sky, and on a sheet of paper how they grow and what the clam makes of them.</summary>
public sealed class ConstellationOverviewArea : UiObject
{
    /// <summary>
    /// The margins around the sheet. It is 150 + 24 narrower and moved right by (150 - 24) / 2 =
    /// 63, which leaves 150 at the left and 24 at the right; the same sum leaves 128 above and 24
    /// below.
    /// </summary>
    const float Left = 150, Top = 128, Edge = 24;

    readonly Picture _night, _paper;

    public ConstellationOverviewArea()
    {
        Anchor = Anchor.Fill;
        // The tab names and SheetControllers must keep one order: sky, enhance, fuse. CanEnhance
        // relies on enhance being 1, and OnUpdate on the sky being 0.
        Children =
        [
            new UiObject("Sheet")
            {
                Anchor = Anchor.Fill, SizeDelta = new(-Left - Edge, -Top - Edge), AnchoredPosition = new((Left - Edge) / 2, (Edge - Top) / 2), TakesTouches = true,
                Children =
                [
                    _night = new Picture((canvas, area) => Panel.Plate(canvas, area, Theme.PanelRadius, 0.36f))
                    {
                        Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom,
                        Children =
                        [
                            new Picture((canvas, area) => Panel.Card(canvas, area, Theme.Cream, 26))
                            {
                                // A bed for the tab strip, 12 wider and 12 higher than its 960 by
                                // 62, so change the two sizes together.
                                Anchor = Anchor.Top, AnchoredPosition = new(0, -16), SizeDelta = new(972, 74), Bleed = Panel.ShadowRoom,
                            },
                        ],
                    },
                    _paper = new Picture((canvas, area) => Panel.Sheet(canvas, area)) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom, Active = false },
                    TabView = new CommonTabViewController
                    {
                        SizeDelta = new(-56, -44),
                        Tabs = new BrinefoldTabToggleContainer(
                            TabLook.Strip, LocalizeHelper.FromName("NAME_STARS_MY_SKY"), LocalizeHelper.FromName("NAME_STARS_ENHANCE"),
                            LocalizeHelper.FromName("NAME_STARS_FUSE"))
                        {
                            Anchor = Anchor.Top, SizeDelta = new(960, 62),
                        },
                        SheetControllers = [new ConstellationOverViewSheet(), new ConstellationEnhanceSheet(), new ConstellationSyntheticSheet()],
                    },
                ],
            },
        ];
    }

    /// <summary>A jewel has eaten enough to ask for a star.</summary>
    public bool CanEnhance { set => TabView.Tabs[1].HasNotice = value; }

    public CommonTabViewController TabView { get; private set; } = null!;

    /// <summary>The sky itself is to be seen behind what it gives.</summary>
    protected override void OnUpdate() => (_night.Active, _paper.Active) = (TabView.Tabs.Chosen <= 0, TabView.Tabs.Chosen > 0);
}
