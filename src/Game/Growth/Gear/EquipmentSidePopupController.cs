using Quellor.Art.Icons;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Gear;

/// <summary>What the angler owns: tackle, relics and clothes.</summary>
public sealed class EquipmentSidePopupController : SidePopupBase
{
    EquipmentGearSheet _gearSheet = null!;

    public CommonTabViewController CommonTabView { get; private set; } = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new SideSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_GEAR"), Icon = MenuIcons.Gear,
            Content =
            [
                CommonTabView = new CommonTabViewController
                {
                    Tabs = new PaperTabs(TabLook.Strip, LocalizeHelper.FromName("NAME_TACKLE"), LocalizeHelper.FromName("NAME_RELICS"), LocalizeHelper.FromName("NAME_OUTFITS"))
                    {
                        Anchor = Anchor.TopStrip, SizeDelta = new(0, 54),
                    },
                    SheetControllers = [_gearSheet = new EquipmentGearSheet(), new EquipmentArtifactSheet(), new EquipmentAvatarSheet()],
                },
            ],
        },
    ];

    protected override async Task OnForegroundingAsync(string viewName)
    {
        await CommonTabView.ForegroundingAsync(viewName);
        await base.OnForegroundingAsync(viewName);
    }
}
