/*
 * Builds the side panel for growth, with three tabs (gold upgrades, licence and professional
 * skills) and a button to the coin buffs in its head. Build creates the tab view and keeps it in
 * CommonTabView; RefreshSidePopup then switches tabs on the open panel, so it needs Build to have
 * run. Parameters without a tab index lead to tab 0, the gold upgrades.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Licence;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Character;

/// <summary>The angler's upgrades, beside the running fight.</summary>
public sealed class CharacterSidePopupController : TabbedSidePopupBase
{
    /// <summary>Growing takes gold: this one brings more of it.</summary>
    const int GoldBuff = 2;

    /// <summary>
    /// The order counts: these contents, the tab titles and the sheets in Build all run normal,
    /// licence, professional. A new tab has to go in at the same place in all three.
    /// </summary>
    protected override ContentType[] TabContents => [ContentType.NormalAbilityUpgrade, ContentType.License, ContentType.ProskillUpgrade];

    /// <summary>For when the panel is open already.</summary>
    public void RefreshSidePopup(Parameters parameters) =>
        CommonTabView.ChangeTabView(parameters.GetValueOrDefault(TabViewController.TabIndexParamKey, 0, logWarning: false));

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new SideSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_GROWTH"), Icon = MenuIcons.Growth,
            Content =
            [
                CommonTabView = new CommonTabViewController
                {
                    Tabs = new BrinefoldTabToggleContainer(
                        TabLook.Strip, LocalizeHelper.FromName("NAME_GROWTH_NORMAL"), LocalizeHelper.FromName("NAME_GROWTH_LICENCE"),
                        LocalizeHelper.FromName("NAME_GROWTH_PRO"))
                    {
                        Anchor = Anchor.TopStrip, SizeDelta = new(0, 56),
                    },
                    SheetControllers = [new CharacterGrownSheet(), new CharacterLicenceSheet(), new CharacterProSkillSheet()],
                },
                // In the head, beside the title.
                new CoinBuffButtonModule { Area = new(290, -104, 540, -46), BuffIndex = GoldBuff, FontSize = 22, Kind = ButtonKind.Quiet },
            ],
        },
    ];
}
