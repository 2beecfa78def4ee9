using Quellor.Art.Icons;
using Quellor.Engine.Injection;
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
public sealed class EquipmentSidePopupController : SidePopupBase
{
    static readonly ContentType[] TabContents = [ContentType.Gear, ContentType.Artifact, ContentType.Avatar];

    [Inject] readonly IContentAccess _viewContentManager = null!;

    EquipmentGearSheet _gearSheet = null!;

    public CommonTabViewController CommonTabView { get; private set; } = null!;

    /// <summary>For when the panel is open already.</summary>
    public void RefreshSidePopup(Parameters parameters)
    {
        var tab = parameters.GetValueOrDefault(TabViewController.TabIndexParamKey, 0, logWarning: false);
        CommonTabView.ChangeTabView(tab);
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
                    Tabs = new PaperTabs(TabLook.Strip, LocalizeHelper.FromName("NAME_TACKLE"), LocalizeHelper.FromName("NAME_RELICS"), LocalizeHelper.FromName("NAME_OUTFITS"))
                    {
                        Anchor = Anchor.TopStrip, SizeDelta = new(0, 54),
                    },
                    SheetControllers = [_gearSheet = new EquipmentGearSheet(), new EquipmentArtifactSheet(), new EquipmentAvatarSheet()],
                },
            ],
        },
    ];

    protected override void OnCreated()
    {
        base.OnCreated();
        CommonTabView.ShowLocks(_viewContentManager, TabContents);
    }

    protected override async Task OnForegroundingAsync(string viewName)
    {
        await CommonTabView.ForegroundingAsync(viewName);
        await base.OnForegroundingAsync(viewName);
    }
}
