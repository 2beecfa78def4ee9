using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Outfits;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account;
using Quellor.Game.Account.Title;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Lobby.Settings;

/// <summary>Whose game it is, and where its save lies.</summary>
public sealed class Setting1Sheet : UiObject
{
    readonly IAuthenticationRepository _account;
    readonly SaveDataToStorageUseCase _saveDataToStorageUseCase;
    readonly LinkGuestUseCase _linkGuestUseCase;
    readonly Label _textSaveTime;
    readonly PaperButton _btnSaveData, _btnConnectAccount, _copy, _terms, _privacy;
    readonly SettingLine _link;
    int _shownSecond = -1;

    public Setting1Sheet(IAuthenticationRepository account, SaveDataToStorageUseCase saveDataToStorageUseCase, LinkGuestUseCase linkGuestUseCase)
    {
        (_account, _saveDataToStorageUseCase, _linkGuestUseCase) = (account, saveDataToStorageUseCase, linkGuestUseCase);
        Anchor = Anchor.Fill;
        Children =
        [
            new Column
            {
                Anchor = Anchor.Fill, Stretches = true, Spacing = 12,
                Children =
                [
                    new Picture(PaintHead)
                    {
                        SizeDelta = new(0, 124),
                        Children =
                        [
                            new Label(account.Nickname) { Area = new(136, 16, 740, 66), Size = 34, Weight = Weight.Heavy, HasTags = false },
                            _textSaveTime = new Label { Area = new(136, 66, 740, 106), Size = 23, Weight = Weight.Semi, Color = Theme.InkSoft },
                            _btnSaveData = new PaperButton { Anchor = Anchor.Right, AnchoredPosition = new(-20, 0), SizeDelta = new(240, 76), Click = () => _saveDataToStorageUseCase.Execute(Refresh).Forget() },
                        ],
                    },
                    _link = new SettingLine(SystemIcons.Link, "NAME_SETTING_LINK", _btnConnectAccount = Act(() => LinkAsync().Forget())) { SizeDelta = new(0, 88) },
                    new SettingLine(SystemIcons.Info, "NAME_ACCOUNT_NUMBER", _copy = Act(Copy)) { SizeDelta = new(0, 88), Note = account.VeskoId },
                    new SettingLine(MenuIcons.Bottle, "NAME_NOTICE_SERVICE", _terms = Act(() => InfoNoticePopupController.Open("service"))) { SizeDelta = new(0, 88) },
                    new SettingLine(SystemIcons.Lock, "NAME_NOTICE_PRIVACY", _privacy = Act(() => InfoNoticePopupController.Open("privacy"))) { SizeDelta = new(0, 88) },
                ],
            },
        ];
        Add(new FollowsLanguage(Refresh));
    }

    protected override void OnUpdate()
    {
        var second = TimeHelper.UtcNow.Second;
        if (second != _shownSecond) ShowSaveButton();
        _shownSecond = second;
    }

    static PaperButton Act(Action click) => new() { SizeDelta = new(170, 60), Kind = ButtonKind.Quiet, FontSize = 24, Click = click };

    static void PaintHead(SkiaSharp.SKCanvas canvas, SkiaSharp.SKRect area)
    {
        Panel.Card(canvas, area);
        OutfitIcons.All[0].Icon.At(canvas, area.Left + 72, area.MidY, 100);
    }

    void Refresh()
    {
        var isGuest = _account.IsGuest();
        _textSaveTime.Text = isGuest ? LocalizeHelper.FromDescription("DESC_SETTING_SAVED_HERE")
            : LocalizeHelper.FromDescription("DESC_SETTING_SAVETIME", ConfigHelper.SaveDataTime?.ToLocalTime().ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture) ?? "-");
        _link.Note = isGuest ? LocalizeHelper.FromDescription("DESC_LINK_GUEST") : LocalizeHelper.FromDescription("DESC_LINK_DONE", _account.SocialName);
        _btnConnectAccount.Active = isGuest;
        _btnConnectAccount.Text = LocalizeHelper.FromName("NAME_LINK");
        _copy.Text = LocalizeHelper.FromName("NAME_COPY");
        _terms.Text = _privacy.Text = LocalizeHelper.FromName("NAME_READ");
        ShowSaveButton();
    }

    void ShowSaveButton()
    {
        var rest = _saveDataToStorageUseCase.Rest;
        _btnSaveData.Interactable = rest == TimeSpan.Zero;
        _btnSaveData.Text = _btnSaveData.Interactable ? LocalizeHelper.FromName("NAME_SETTING_ACCOUNT_0003") : LocalizeHelper.FromDescription("DESC_SETTING_SAVE_AGAIN", rest.ToString(@"mm\:ss", CultureInfo.InvariantCulture));
    }

    async Task LinkAsync()
    {
        if (await _linkGuestUseCase.Execute() && IsAlive) Refresh();
    }

    void Copy()
    {
        GameLoop.Current.Clipboard.Text = _account.VeskoId;
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_COPY_SUCCESS"));
    }
}
