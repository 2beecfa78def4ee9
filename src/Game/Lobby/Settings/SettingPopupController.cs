/*
 * Puts the options sheet and the account sheet on top of each other in one room below a strip of
 * tabs. Build makes both at once and Choose shows the one whose position matches the tab. OnPush
 * relies on the fields that Build fills: it takes the tabs away when the title page is showing and
 * keeps title and tab names in the current language. OnPop saves the settings.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.Account;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Lobby.Settings;

/// <summary>The game's options and, once the game is under way, the player's account.</summary>
public sealed class SettingPopupController : BrinefoldPopupController
{
    /// <summary>
    /// The height kept free for the tabs. It is added to the content in Build and taken off again
    /// in LeaveOutTabs.
    /// </summary>
    const float TabRoom = 78;

    /// <summary>
    /// In the order of _sheets, since Choose uses a tab's position to pick the sheet.
    /// </summary>
    static readonly string[] TabTerms = ["NAME_SETTING_TAB_OPTIONS", "NAME_ACCOUNT"];

    [Inject] readonly ChangeVolumeConfigUseCase _changeVolumeConfigUseCase = null!;
    [Inject] readonly ChangePushConfigUseCase _changePushConfigUseCase = null!;
    [Inject] readonly IAuthenticationRepository _account = null!;
    [Inject] readonly SaveDataToStorageUseCase _saveDataToStorageUseCase = null!;
    [Inject] readonly Container _container = null!;

    PopupSheet _sheet = null!;
    BrinefoldTabToggleContainer _tabs = null!;
    UiObject _room = null!;
    UiObject[] _sheets = [];

    public SettingPopupController() => OverrideStatusBarOption = false;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build()
    {
        // The options come first and are the only sheet active until a tab is chosen.
        _sheets =
        [
            new Setting2Sheet(_changeVolumeConfigUseCase, _changePushConfigUseCase),
            new Setting1Sheet(_account, _saveDataToStorageUseCase, _container) { Active = false },
        ];
        // The content is 624 + 78 = 702 high, or 786 with coupons. The room is 78 lower than that
        // and its middle sits 39 further down, which leaves the top 78 to the tabs.
        return
        [
            _sheet = new PopupSheet(this)
            {
                Icon = MenuIcons.Gears, SheetWidth = 1120, ContentHeight = Setting1Sheet.SheetHeight + TabRoom,
                Content =
                [
                    _tabs = new BrinefoldTabToggleContainer(TabLook.Strip, [.. TabTerms.Select(LocalizeHelper.FromName)])
                    {
                        Anchor = Anchor.Top, SizeDelta = new(560, 58),
                        Changed = Choose,
                    },
                    _room = new UiObject("Sheets")
                    {
                        Anchor = Anchor.Fill, AnchoredPosition = new(0, -TabRoom / 2), SizeDelta = new(0, -TabRoom),
                        Children = _sheets,
                    },
                ],
            },
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // The title shows the account in its own place.
        if (NavigationHelper.IsShowingView(Page.TitlePage)) LeaveOutTabs();
        LanguageConfig.Language.TakeUntilPopped(this).Subscribe(_ =>
        {
            _sheet.Title = LocalizeHelper.FromName("NAME_CONTENT_0019");
            for (var i = 0; i < TabTerms.Length; i++) _tabs[i].Text = LocalizeHelper.FromName(TabTerms[i]);
        });
    }

    protected override void OnPop()
    {
        // The sheets change values in ConfigHelper while the popup is open; they are saved
        // together here, on leaving.
        ConfigHelper.Save();
        base.OnPop();
    }

    /// <summary>
    /// Without tabs nothing calls Choose, so the options are all that can be seen. The room fills
    /// the whole content, whose height drops from 702 to 624, for example. It subtracts from the
    /// current height, so it may run only once for each Build.
    /// </summary>
    void LeaveOutTabs()
    {
        _tabs.Active = false;
        (_room.AnchoredPosition, _room.SizeDelta) = (default, default);
        _sheet.ContentHeight -= TabRoom;
    }

    void Choose(int tab)
    {
        for (var i = 0; i < _sheets.Length; i++) _sheets[i].Active = i == tab;
    }
}
