/*
 * Serves two purposes with one popup: entering a gift code, or reaching support by mail. Open
 * passes the type as a parameter; Build makes the controls of both sides, and OnPush reads the
 * type and shows the ones that belong to it. A code goes from OnClick_Confirm to RedeemAsync,
 * which locks the button, waits for the answer, asks for the mails on success and tells the
 * result. On the support side Write falls back on CopyAddress.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Lobby.Settings;

public enum CommonSettingType { Support, Cdk }

/// <summary>Redeems a gift code, whose present comes by mail; or writes to those who help.</summary>
public sealed class CommonSettingPopupController : BrinefoldPopupController
{
    const string TypeKey = "type";
    const int LongestCode = 32;
    /// <summary>
    /// Picture, a gap of 18, then the field or the text: 196 + 18 + 72 = 286 for a code, 196 + 18 +
    /// 150 = 364 for support.
    /// </summary>
    const float PictureHeight = 196, CodeHeight = PictureHeight + 18 + 72, ContactHeight = PictureHeight + 18 + 150;

    [Inject] readonly RedeemGiftCodeUseCase _redeemGiftCodeUseCase = null!;
    [Inject] readonly MailViewModel _mailViewModel = null!;
    [Inject] readonly IAuthenticationRepository _account = null!;

    PopupSheet _sheet = null!;
    UiObject _objSupport = null!, _objCDK = null!;
    PaperField _inputCDK = null!;
    PaperButton _btnCDKConfirm = null!, _copy = null!, _write = null!;
    CommonSettingType _type;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>
    /// OnPush looks the type up under the same key, so the two must stay in step.
    /// </summary>
    public static void Open(CommonSettingType type) => NavigationHelper.PushPopup(Popup.CommonSettingPopup, NavigationHelper.SpawnParam(TypeKey, type));

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Content =
            [
                _objCDK = new UiObject
                {
                    Anchor = Anchor.Fill,
                    Children =
                    [
                        Gift(HarbourIcons.Parcel),
                        _inputCDK = new PaperField
                        {
                            Anchor = Anchor.BottomStrip, SizeDelta = new(0, 72),
                            MaxLength = LongestCode, Hint = LocalizeHelper.FromDescription("DESC_CDK_HINT"),
                            Submitted = _ => OnClick_Confirm(),
                        },
                    ],
                },
                _objSupport = new UiObject
                {
                    Anchor = Anchor.Fill,
                    Children =
                    [
                        Gift(MenuIcons.Mail),
                        new Label(LocalizeHelper.FromDescription("DESC_CONTACTUS", AppHelper.SupportMail))
                        {
                            Anchor = Anchor.BottomStrip, SizeDelta = new(0, 150),
                            Size = 25, Weight = Weight.Semi, Wraps = true, Align = Alignment.MiddleCenter,
                        },
                    ],
                },
                new PerchedGull { Unit = 42, Area = new(528, PictureHeight - 8, 529, PictureHeight - 7) },
            ],
            Answers =
            [
                _copy = new PaperButton { Text = LocalizeHelper.FromName("NAME_CONTACTUS_COPY"), Kind = ButtonKind.Quiet, Click = CopyAddress },
                _write = new PaperButton { Text = LocalizeHelper.FromName("NAME_CONTACTUS_WRITE"), Click = Write },
                _btnCDKConfirm = new PaperButton { Text = LocalizeHelper.FromName("NAME_CDK_UNWRAP"), Click = OnClick_Confirm },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Without parameters, or without this key among them, the popup shows the side for gift
        // codes.
        _type = parameters?.GetValueOrDefault(TypeKey, CommonSettingType.Cdk) ?? CommonSettingType.Cdk;
        var isSupport = _type == CommonSettingType.Support;
        // Content and answers switch together: support has two buttons, the code just one. A
        // control added to either side must be switched here too, or it shows on both.
        _objSupport.Active = _copy.Active = _write.Active = isSupport;
        _objCDK.Active = _btnCDKConfirm.Active = !isSupport;
        (_sheet.Title, _sheet.Icon, _sheet.ContentHeight) = isSupport
            ? (LocalizeHelper.FromName("NAME_CONTACTUS"), MenuIcons.Mail, ContactHeight)
            : (LocalizeHelper.FromName("NAME_CDKTITLE"), HarbourIcons.Parcel, CodeHeight);
    }

    protected override void OnTransitionComplete()
    {
        base.OnTransitionComplete();
        // The field exists on the support side as well, but is inactive there and mustn't take the
        // keys.
        if (_type == CommonSettingType.Cdk) _inputCDK.TakeFocus();
    }

    /// <summary>
    /// The glow is drawn first, so that the icon lies on top of it.
    /// </summary>
    static Picture Gift(Icon icon) => new((canvas, area) =>
    {
        Shine.Draw(canvas, area.MidX, area.MidY + 6, 118, Theme.Honey, 0.3f);
        icon.At(canvas, area.MidX, area.MidY + 4, 160);
    })
    { Anchor = Anchor.TopStrip, SizeDelta = new(0, PictureHeight) };

    void Write()
    {
        // When no mail could be started, the player at least gets the address on the clipboard.
        if (!SupportMail.SendSupportMail(_account)) CopyAddress();
    }

    void CopyAddress()
    {
        GameLoop.Current.Clipboard.Text = AppHelper.SupportMail;
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_COPY_SUCCESS"));
    }

    void OnClick_Confirm()
    {
        var code = _inputCDK.Text.Trim();
        // Enter in the field comes here too, past the button, so the lock has to be checked again;
        // otherwise a code could be sent twice while the first answer is awaited.
        if (code.Length == 0 || !_btnCDKConfirm.Interactable) _inputCDK.TakeFocus();
        else RedeemAsync(code).Forget();
    }

    async Task RedeemAsync(string code)
    {
        _btnCDKConfirm.Interactable = false;
        GameLoop.Current.Screen.Focus = null; // Enter belongs to the answer now
        var answer = await _redeemGiftCodeUseCase.Execute(code);
        // The player may have closed the popup during the wait. The mails are asked for and the
        // answer told all the same, but the controls are touched only while it is open.
        if (Pushed) _btnCDKConfirm.Interactable = true;
        // Success empties the field; after any other answer, or none at all, the code stays there
        // to be corrected or sent again.
        if (answer is "" or "NAME_CDKOBTAIN")
        {
            // Not awaited, so the message below doesn't wait for the mails.
            _mailViewModel.RequestMailDatas().Forget();
            if (Pushed) _inputCDK.Text = "";
        }
        // A null answer has a null length, which isn't 0, so it is told too, as DESC_LINK_LOST.
        // "NAME_CDKOBTAIN" counts as success above and is told here as well.
        if (answer?.Length != 0) await Notice.TellAsync(LocalizeHelper.FromNameOrDesc(answer ?? "DESC_LINK_LOST"), "NAME_CDK");
        // Focus was given up before the request; it returns once the message is done with, ready
        // for the next code.
        if (Pushed) _inputCDK.TakeFocus();
    }
}
