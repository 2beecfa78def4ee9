/*
 * Builds a settings line from a text field and a button, both of which lead to Redeem. Redeem
 * trims the input, fetches the use case through the factory at each attempt, and branches on the
 * notice that comes back. A notice with text marks the field as wrong and is told to the player;
 * an empty one clears the field and opens a popup with the items.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Lobby.Settings;

/// <summary>Coupons are typed and redeemed on the spot.</summary>
sealed class CouponLine : UiObject
{
    const int LongestCode = 32;

    readonly Func<RedeemCouponUseCase> _redeemCouponUseCase;
    readonly PaperField _inputFieldCoupon;
    readonly PaperButton _btnCoupon;

    public CouponLine(Func<RedeemCouponUseCase> redeemCouponUseCase)
    {
        _redeemCouponUseCase = redeemCouponUseCase;
        var control = new Row
        {
            SizeDelta = new(592, 60), Spacing = 12,
            Children =
            [
                _inputFieldCoupon = new PaperField { SizeDelta = new(410, 60), MaxLength = LongestCode, Submitted = _ => Redeem() },
                _btnCoupon = new PaperButton { SizeDelta = new(170, 60), Kind = ButtonKind.Quiet, FontSize = 24, Click = Redeem },
            ],
        };
        Children = [new SettingLine(CurrencyIcons.Ticket, "NAME_COUPON", control) { Anchor = Anchor.Fill, SizeDelta = default }];
        Add(new FollowsLanguage(() => (_inputFieldCoupon.Hint, _btnCoupon.Text) = (LocalizeHelper.FromDescription("DESC_COUPON_HINT"), LocalizeHelper.FromName("NAME_COUPON_REDEEM"))));
    }

    void Redeem()
    {
        // The use case compares codes exactly, so blanks around a pasted code would make it an
        // unknown one.
        var code = _inputFieldCoupon.Text.Trim();
        if (code.Length == 0)
        {
            _inputFieldCoupon.TakeFocus();
            return;
        }
        GameLoop.Current.Screen.Focus = null; // Enter belongs to the answer now
        // By the time an empty notice comes back, the use case has recorded the code and saved.
        var (items, notice) = _redeemCouponUseCase().Execute(code);
        if (notice.Length > 0)
        {
            _inputFieldCoupon.IsWrong = true;
            Notice.TellAsync(LocalizeHelper.FromDescription(notice), "NAME_NOTICE").Forget();
            return;
        }
        _inputFieldCoupon.Text = "";
        // A single item goes in by itself; any other number goes in as a list.
        ConfirmPopupController.Open(items is [var only] ? new(ConfirmType.ReceiveItem, only) : new(ConfirmType.ReceiveItems, new ReceiveItemsParameter(items)));
    }
}
