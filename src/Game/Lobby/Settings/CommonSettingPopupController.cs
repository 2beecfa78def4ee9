using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Lobby.Settings;

/// <summary>Redeems a gift code. The present comes by mail.</summary>
public sealed class CommonSettingPopupController : PopupController
{
    const int LongestCode = 32;
    const float PictureHeight = 196;

    [Inject] readonly RedeemGiftCodeUseCase _redeemGiftCodeUseCase = null!;
    [Inject] readonly MailViewModel _mailViewModel = null!;

    PaperField _code = null!;
    PaperButton _unwrap = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CDKTITLE"), Icon = HarbourIcons.Parcel, ContentHeight = PictureHeight + 18 + 72,
            Content =
            [
                new Picture((canvas, area) =>
                {
                    Shine.Draw(canvas, area.MidX, area.MidY + 6, 118, Theme.Honey, 0.3f);
                    HarbourIcons.Parcel.At(canvas, area.MidX, area.MidY + 4, 160);
                }) { Anchor = Anchor.TopStrip, SizeDelta = new(0, PictureHeight) },
                new PerchedGull { Unit = 42, Area = new(528, PictureHeight - 8, 529, PictureHeight - 7) },
                _code = new PaperField { Anchor = Anchor.BottomStrip, SizeDelta = new(0, 72), MaxLength = LongestCode, Hint = LocalizeHelper.FromDescription("DESC_CDK_HINT"), Submitted = _ => OnClick_Confirm() },
            ],
            Answers = [_unwrap = new PaperButton { Text = LocalizeHelper.FromName("NAME_CDK_UNWRAP"), Click = OnClick_Confirm }],
        },
    ];

    protected override void OnTransitionComplete() => _code.TakeFocus();

    void OnClick_Confirm()
    {
        var code = _code.Text.Trim();
        if (code.Length == 0 || !_unwrap.Interactable) _code.TakeFocus();
        else RedeemAsync(code).Forget();
    }

    async Task RedeemAsync(string code)
    {
        _unwrap.Interactable = false;
        GameLoop.Current.Screen.Focus = null; // Enter belongs to the answer now
        var answer = await _redeemGiftCodeUseCase.Execute(code);
        if (Pushed) _unwrap.Interactable = true;
        if (answer is "" or "NAME_CDKOBTAIN")
        {
            _mailViewModel.RequestMailDatas().Forget();
            if (Pushed) _code.Text = "";
        }
        if (answer?.Length != 0) await Notice.TellAsync(LocalizeHelper.FromNameOrDesc(answer ?? "DESC_LINK_LOST"), "NAME_CDK");
        if (Pushed) _code.TakeFocus();
    }
}
