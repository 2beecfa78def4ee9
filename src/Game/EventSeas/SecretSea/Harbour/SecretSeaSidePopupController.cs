/*
 * Gathers the secret seas in one side popup, with a tab and a SecretSeaSheet for each.
 * TabContents, the tabs and the sheets are all made from _seas.All in its own order, and OnPush
 * relies on that when it finds a tab by the sea's index. Filtering or sorting one of them alone
 * would put a notice or a sheet under the wrong sea.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.EventSeas.SecretSea.Harbour;

/// <summary>From where one sets sail for the secret seas.</summary>
public sealed class SecretSeaSidePopupController : TabbedSidePopupBase
{
    [Inject] readonly SecretSeas _seas = null!;

    protected override ContentType[] TabContents => [.. _seas.All.Select(sea => sea.ContentType)];

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new SideSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_EVENT_SEAS"), Icon = SystemIcons.Lifebuoy, KeepsHeight = true,
            Content =
            [
                CommonTabView = new CommonTabViewController
                {
                    Tabs = new BrinefoldTabToggleContainer([.. _seas.All.Select(SecretSeaLook.Of).Select(look => (look.TabName, look.Sign))])
                    {
                        Anchor = Anchor.TopStrip, SizeDelta = new(0, 96),
                    },
                    SheetControllers = [.. _seas.All.Select(sea => new SecretSeaSheet(sea))],
                },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        for (var i = 0; i < _seas.All.Count; i++)
        {
            // Taken out of the loop for the handler below: i is shared by all rounds and would
            // have run past the end when a later change arrives.
            var tab = CommonTabView.Tabs[i];
            // Asked once at each push, while CanEnter is followed as long as the popup is open.
            var isOpen = Contents.AccessibleContentsPage(_seas.All[i].ContentType);
            _seas.All[i].CanEnter.TakeUntilPopped(this).Subscribe(canEnter => tab.HasNotice = canEnter && isOpen);
        }
    }
}
