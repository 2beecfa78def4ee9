/*
 * Lays out the account sheet as one column: a painted head with name, save time and save button,
 * then lines for linking, codes, contact, notices and deletion. The constructor builds the lines
 * and settles which of them are shown. Refresh writes the texts that hang on the account or the
 * language; it is handed to FollowsLanguage and to the save use case, and runs again after the
 * link popup. Between those calls OnUpdate rewrites just the save button, whose text tells how
 * long the player has to wait.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Engine.Window;
using Quellor.Game.Account;
using Quellor.Game.Account.Deletion;
using Quellor.Game.Account.Title;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Server;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Lobby.Settings;

/// <summary>Whose game it is, and where its save lies.</summary>
public sealed class Setting1Sheet : UiObject
{
    /// <summary>Whoever has seen no more than these seas can't tell yet.</summary>
    const int MapsBeforeRating = 2;

    /// <summary>Coupons need a line more than the rest has room for.</summary>
    public static float SheetHeight => HasCoupons ? 708 : 624;

    readonly IAuthenticationRepository _account;
    readonly SaveDataToStorageUseCase _saveDataToStorageUseCase;
    readonly Label _textNickName, _textSaveTime;
    readonly PaperButton _btnSaveData, _btnConnectAccount, _copy, _btnNewWelfare, _btnNewSupport, _btnNewEvaluate, _btnNewService, _btnNewPrivacy, _btnDeleteByMail, _btnDeleteAccount;
    readonly SettingLine _link;
    /// <summary>
    /// The second of the minute that OnUpdate saw last. No clock gives -1, so the first update is
    /// sure to write the button.
    /// </summary>
    int _shownSecond = -1;

    /// <param name="container">Has what only a visit to the game brings.</param>
    public Setting1Sheet(IAuthenticationRepository account, SaveDataToStorageUseCase saveDataToStorageUseCase, Container container)
    {
        (_account, _saveDataToStorageUseCase) = (account, saveDataToStorageUseCase);
        Anchor = Anchor.Fill;
        // Which lines are shown is settled once, here. The line for rating needs a store page and
        // a highest passed index above 2, so 3 is the first that shows it. Where the container has
        // no MapInfoViewModel, the comparison is made with null, comes out false and leaves the
        // line hidden.
        Children =
        [
            new Column
            {
                Anchor = Anchor.Fill, Stretches = true, Spacing = 12,
                Children =
                [
                    new Picture(PaintHead)
                    {
                        // The head has a fixed height and the lines with Grows = 1 divide the
                        // rest. With all of them shown, 708 - 124 - 7 gaps of 12 leaves 500 for
                        // seven lines, about 71 each; without coupons 624 - 124 - 72 leaves 428
                        // for six, again about 71. A new line needs SheetHeight to grow likewise.
                        SizeDelta = new(0, 124),
                        Children =
                        [
                            _textNickName = new Label { Area = new(136, 16, 740, 66), Size = 34, Weight = Weight.Heavy, HasTags = false },
                            _textSaveTime = new Label { Area = new(136, 66, 740, 106), Size = 23, Weight = Weight.Semi, Color = Theme.InkSoft },
                            _btnSaveData = new PaperButton
                            {
                                Anchor = Anchor.Right, AnchoredPosition = new(-20, 0), SizeDelta = new(240, 76),
                                Click = () => _saveDataToStorageUseCase.Execute(Refresh).Forget(),
                            },
                        ],
                    },
                    _link = Line(SystemIcons.Link, "NAME_SETTING_LINK", _btnConnectAccount = Act(() => ShowLinkAsync().Forget())),
                    new SettingLine(SystemIcons.Info, "NAME_ACCOUNT_NUMBER", _copy = Act(Copy)) { Grows = 1, Note = account.VeskoId },
                    new CouponLine(() => container.Resolve<RedeemCouponUseCase>()) { Grows = 1, Active = HasCoupons },
                    Line(HarbourIcons.Parcel, "NAME_CDK", _btnNewWelfare = Act(() => CommonSettingPopupController.Open(CommonSettingType.Cdk)), isShown: ConfigHelper.ShowCdk),
                    Pair(
                        Line(MenuIcons.Mail, "NAME_CONTACTUS", _btnNewSupport = Act(() => CommonSettingPopupController.Open(CommonSettingType.Support)), isShown: AppHelper.SupportMail.Length > 0),
                        Line(SystemIcons.Trophy, "NAME_EVALUATE", _btnNewEvaluate = Act(() => HostSystem.OpenUrl(AppHelper.StorePage)),
                            isShown: AppHelper.StorePage.Length > 0 && container.TryResolve<MapInfoViewModel>()?.GetHightestPassedMapIndex() > MapsBeforeRating)),
                    Pair(
                        Line(MenuIcons.Bottle, "NAME_NOTICE_SERVICE", _btnNewService = Act(() => InfoNoticePopupController.Open("service"))),
                        Line(SystemIcons.Lock, "NAME_NOTICE_PRIVACY", _btnNewPrivacy = Act(() => InfoNoticePopupController.Open("privacy")))),
                    Line(SystemIcons.Person, "NAME_ACCOUNT_DELETE", new Row
                    {
                        SizeDelta = new(352, 60), Spacing = 12,
                        Children =
                        [
                            _btnDeleteByMail = Act(() => NavigationHelper.PushPopup(Popup.AccountDeletePopup)),
                            _btnDeleteAccount = Act(() => AccountDeletion.AskAsync(() => container.Resolve<DeleteAccountUseCase>()).Forget()),
                        ],
                    }),
                ],
            },
        ];
        Add(new FollowsLanguage(Refresh));
    }

    /// <summary>
    /// Read for the sheet's height as well as for the coupon line, so that room and line come
    /// together. While CouponDatas is null the comparison is false.
    /// </summary>
    static bool HasCoupons => ConfigHelper.CouponDatas?.Count > 0;

    protected override void OnUpdate()
    {
        var second = TimeHelper.UtcNow.Second;
        // The text counts in time, so it is enough to build it when the second changes and not in
        // each frame.
        if (second != _shownSecond) ShowSaveButton();
        _shownSecond = second;
    }

    /// <summary>The lines share the sheet's height among them.</summary>
    static SettingLine Line(Icon icon, string term, UiObject control, bool isShown = true) => new(icon, term, control) { Active = isShown, Grows = 1 };

    /// <summary>
    /// The row is active if at least one half is. With neither a support address nor a store page
    /// both halves are hidden, and the row goes with them instead of claiming a share of the
    /// height.
    /// </summary>
    static Row Pair(SettingLine left, SettingLine right) => new()
    {
        Grows = 1,
        Spacing = 12, Stretches = true,
        Children = [left, right],
        Active = left.Active || right.Active,
    };

    /// <summary>
    /// The button comes without a text. Refresh has to name it, so whoever adds one here must add a
    /// line there too.
    /// </summary>
    static PaperButton Act(Action click) => new() { SizeDelta = new(170, 60), Kind = ButtonKind.Quiet, FontSize = 24, Click = click };

    void PaintHead(SkiaSharp.SKCanvas canvas, SkiaSharp.SKRect area)
    {
        Panel.Card(canvas, area);
        // The avatar is looked up at each paint and not kept, so a change shows when the head is
        // next painted.
        OutfitPicture.Of(_account.AvatarIndex).At(canvas, area.Left + 72, area.MidY, 100);
    }

    void Refresh()
    {
        // Asked once, so that save time, link note and button text agree on whether this is a
        // guest.
        var isGuest = _account.IsGuest();
        _textNickName.Text = _account.Nickname;
        // A guest gets a fixed sentence without a time. Others get the last save in local time, in
        // a format that stays the same whatever the culture, or "-" when there is no time yet.
        _textSaveTime.Text = isGuest ? LocalizeHelper.FromDescription("DESC_SETTING_SAVED_HERE")
            : LocalizeHelper.FromDescription("DESC_SETTING_SAVETIME", ConfigHelper.SaveDataTime?.ToLocalTime().ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture) ?? "-");
        _link.Note = isGuest ? LocalizeHelper.FromDescription("DESC_LINK_GUEST") : LocalizeHelper.FromDescription("DESC_LINK_DONE", _account.SocialName);
        _btnConnectAccount.Text = LocalizeHelper.FromName(isGuest ? "NAME_LINK" : "NAME_SIGN_OUT");
        _copy.Text = LocalizeHelper.FromName("NAME_COPY");
        _btnNewService.Text = _btnNewPrivacy.Text = LocalizeHelper.FromName("NAME_READ");
        _btnNewWelfare.Text = LocalizeHelper.FromName("NAME_CDK_ENTER");
        _btnNewSupport.Text = LocalizeHelper.FromName("NAME_CONTACTUS_WRITE");
        _btnNewEvaluate.Text = LocalizeHelper.FromName("NAME_EVALUATE_GO");
        _btnDeleteByMail.Text = LocalizeHelper.FromName("NAME_DELETE_BY_MAIL");
        _btnDeleteAccount.Text = LocalizeHelper.FromName("NAME_DELETE");
        ShowSaveButton();
    }

    /// <summary>
    /// Runs from Refresh as well as from OnUpdate, so a change of language or a save shows at once
    /// and doesn't wait for the next second.
    /// </summary>
    void ShowSaveButton()
    {
        // Null means that saving is open now; a time means the button stays locked and tells how
        // far off that time is. It is read once, so lock and text can't disagree.
        var next = _saveDataToStorageUseCase.NextSave;
        _btnSaveData.Interactable = next is null;
        _btnSaveData.Text = next is { } time ? LocalizeHelper.FromDescription("DESC_SETTING_SAVE_AGAIN", TimeHelper.GetTimeDiffFormat(time).Text) : LocalizeHelper.FromName("NAME_SETTING_ACCOUNT_0003");
    }

    async Task ShowLinkAsync()
    {
        // The popup depends on the account: a guest chooses a way to sign in, others see what they
        // are linked to. The wait lasts until that popup is gone, since the account may have
        // changed in it.
        await NavigationHelper.WaitForPopPushPopupAsync(_account.IsGuest() ? Popup.LoginSelectConnection : Popup.LoginConnectedInfo);
        // The sheet may have been destroyed during the wait, and its labels must then be left
        // alone.
        if (IsAlive) Refresh();
    }

    void Copy()
    {
        GameLoop.Current.Clipboard.Text = _account.VeskoId;
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_COPY_SUCCESS"));
    }
}
