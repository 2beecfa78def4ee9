using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>All jewels on one sheet of paper: what they give, how they grow, and what the clam makes of them.</summary>
public sealed class ConstellationOverviewArea : UiObject
{
    const float Left = 150, Top = 128, Edge = 24;

    public ConstellationOverviewArea()
    {
        Anchor = Anchor.Fill;
        Children =
        [
            new Picture((canvas, area) => Panel.Sheet(canvas, area))
            {
                Anchor = Anchor.Fill, SizeDelta = new(-Left - Edge, -Top - Edge), AnchoredPosition = new((Left - Edge) / 2, (Edge - Top) / 2), Bleed = Panel.ShadowRoom, TakesTouches = true,
                Children =
                [
                    TabView = new CommonTabViewController
                    {
                        SizeDelta = new(-56, -44),
                        Tabs = new BrinefoldTabToggleContainer(TabLook.Strip, LocalizeHelper.FromName("NAME_STARS_MY_SKY"), LocalizeHelper.FromName("NAME_STARS_ENHANCE"), LocalizeHelper.FromName("NAME_STARS_FUSE"))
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
}
