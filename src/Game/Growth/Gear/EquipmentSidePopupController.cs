/*
 * Builds the side panel with three tabs, for gear, artifacts and avatars, and can move an open
 * panel to another tab. The tab index is the only link between the labels, the sheets and
 * TabContents, so all three lists must keep the same order.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Gear;

/// <summary>What the angler owns: tackle, relics and clothes.</summary>
public sealed class EquipmentSidePopupController : TabbedSidePopupBase
{
    /// <summary>
    /// Kept from Build so that RefreshSidePopup can change the type shown inside the first tab.
    /// </summary>
    EquipmentGearSheet _gearSheet = null!;

    protected override ContentType[] TabContents => [ContentType.Gear, ContentType.Artifact, ContentType.Avatar];

    /// <summary>For when the panel is open already.</summary>
    public void RefreshSidePopup(Parameters parameters)
    {
        // A missing key means the gear tab.
        var tab = parameters.GetValueOrDefault(TabViewController.TabIndexParamKey, 0, logWarning: false);
        CommonTabView.ChangeTabView(tab);
        // The inner type tab exists only on the gear sheet, so its parameter is read for tab 0
        // alone. The sheet is changed after the outer tab, and a missing type falls back to the
        // first.
        if (tab == 0) _gearSheet.ManuallyChangeEquipmentTypeTab(parameters.GetValueOrDefault(EquipmentGearSheet.TabIndexParamKey, 0, logWarning: false));
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new SideSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_GEAR"), Icon = MenuIcons.Gear,
            Content =
            [
                CommonTabView = new CommonTabViewController
                {
                    Tabs = new BrinefoldTabToggleContainer(TabLook.Strip, LocalizeHelper.FromName("NAME_TACKLE"), LocalizeHelper.FromName("NAME_RELICS"), LocalizeHelper.FromName("NAME_OUTFITS"))
                    {
                        Anchor = Anchor.TopStrip, SizeDelta = new(0, 54),
                    },
                    SheetControllers = [_gearSheet = new EquipmentGearSheet(), new EquipmentArtifactSheet(), new EquipmentAvatarSheet()],
                },
            ],
        },
    ];
}
