/*
 * Frames the letter box: a popup sheet with two tabs that share one MailSheet. Letters are
 * requested in OnPrepareAsync, foregrounding is passed on to the tabs, and OnPop saves to the
 * server if rewards were received. The letters themselves live in MailViewModel, which the sheet
 * reads too.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Lobby.Mail;

/// <summary>The letter box.</summary>
public sealed class MailPopupController : BrinefoldPopupController
{
    const float SheetWidth = 1160, Room = 676, TabWidth = 620;

    [Inject] readonly MailViewModel _mailViewModel = null!;

    /// <summary>
    /// Assigned inside Build, which must have run before OnForegroundingAsync uses it.
    /// </summary>
    CommonTabViewController _tabs = null!;

    public MailPopupController() => OverrideStatusBarOption = false; // the sheet does it

    public MailSheet MailSheet { get; } = new();

    protected override StatusBarOption StatusBarOption => new();

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CONTENT_0016"), Icon = MenuIcons.Mail, SheetWidth = SheetWidth, ContentHeight = Room,
            Content =
            [
                new PerchedGull { Area = new(854, -120, 854, -120) },
                _tabs = new CommonTabViewController
                {
                    Tabs = new BrinefoldTabToggleContainer(TabLook.Strip, LocalizeHelper.FromName("NAME_MAIL_LETTERS"), LocalizeHelper.FromName("NAME_MAIL_PURCHASES"))
                    {
                        Anchor = Anchor.Top, SizeDelta = new(TabWidth, 58),
                    },
                    SheetControllers = [MailSheet],
                },
            ],
        },
    ];

    /// <summary>The letters are fresh when the box opens.</summary>
    protected override async Task OnPrepareAsync(Parameters parameters)
    {
        // Awaited before the base prepares, so the view model already has the new letters, or is
        // marked stale, by then.
        await _mailViewModel.RequestMailDatas(isAwaited: true);
        await base.OnPrepareAsync(parameters);
    }

    protected override Task OnForegroundingAsync(string viewName) => _tabs.ForegroundingAsync(viewName);

    protected override void OnPop()
    {
        base.OnPop();
        // Cells and sheet set the flag when items arrive. Saving here makes one save of however
        // many letters were opened, and none when nothing came.
        if (!_mailViewModel.IsDirty) return;
        _mailViewModel.IsDirty = false;
        BundleHelper.AutoSaveToServer();
    }
}
