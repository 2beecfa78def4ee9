/*
 * Lets the player type a new nickname and see it painted on a name board before paying for it.
 * Build creates the controls and keeps them in fields, so it has to run before OnPush, which fills
 * in the price and the current name. Every text change goes through ShowName, which redraws the
 * board. The button and the field's submit both end in Paint, which checks the name here and
 * passes a good one to PaintAsync. That asks the use case and closes the popup only on success.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account.Title;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Account.Profile;

/// <summary>Paints another name on the ship's stern. What is typed shows there at once.</summary>
public sealed class ChangeNickNamePopupController : BrinefoldPopupController
{
    /// <summary>
    /// ContentWidth is what the small sheet leaves between its two edges; the board and the button
    /// are centred by halving the difference to it.
    /// </summary>
    const float BoardWidth = 560, BoardHeight = 146, ContentWidth = PopupArt.Small - PopupArt.Edge * 2;

    [Inject] readonly ChangeNicknameUseCase _changeNicknameUseCase = null!;
    [Inject] readonly IAuthenticationRepository _account = null!;
    [Inject] readonly MapInfoViewModel _mapInfoViewModel = null!;

    /// <summary>
    /// These four stay null until Build assigns them, and OnPush and ShowName use them without a
    /// check.
    /// </summary>
    Picture _board = null!;
    PaperField _name = null!;
    Label _rule = null!;
    PaperPriceButton _paint = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.PurseOverPopup(CurrencyType.VeskoCoin);

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_PROFILE_RENAME"), Icon = SystemIcons.Pencil, ContentHeight = 430,
            Content =
            [
                _board = new Picture((canvas, area) => NameBoard.Draw(canvas, area, _name.Text.Length > 0 ? _name.Text : _account.Nickname, PlaceName))
                {
                    Area = new((ContentWidth - BoardWidth) / 2, 12, (ContentWidth + BoardWidth) / 2, 12 + BoardHeight), Bleed = 40,
                },
                _name = new PaperField
                {
                    Area = new(0, 192, ContentWidth, 264),
                    MaxLength = NicknameRule.Longest, ShowsCount = true, TextChanged = _ => ShowName(),
                    Submitted = _ => Paint(),
                },
                _rule = new Label { Area = new(8, 268, ContentWidth - 8, 308), Size = 22, Weight = Weight.Semi },
                _paint = new PaperPriceButton
                {
                    Area = new((ContentWidth - 360) / 2, 326, (ContentWidth + 360) / 2, 422),
                    Kind = ButtonKind.Main, Text = LocalizeHelper.FromName("NAME_RENAME_PAINT"),
                    Click = Paint,
                },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Price is 0 for the first change: the button then shows the word for free and no coin.
        // Otherwise a price of 1500 would read "1,500", whatever the device's culture.
        var price = _changeNicknameUseCase.Price;
        _paint.Price = price > 0 ? price.ToString("N0", CultureInfo.InvariantCulture) : LocalizeHelper.FromName("NAME_RENAME_FREE");
        _paint.Icon = price > 0 ? ItemHelper.GetCurrencySprite(CurrencyType.VeskoCoin) : null;
        _paint.Affordable = _changeNicknameUseCase.CanPay;
        _name.Text = _account.Nickname;
        // Called directly so that the board and the rule line are filled on opening, whether or
        // not the assignment raises TextChanged.
        ShowName();
    }

    protected override void OnTransitionComplete()
    {
        base.OnTransitionComplete();
        _name.TakeFocus();
    }

    string PlaceName => LocalizeHelper.FromName(Map.Manager.GetItemByIndex(_mapInfoViewModel.CurrentMapIndex).NameIndex);

    /// <summary>
    /// Also puts the neutral rule text and colour back after Paint has replaced them with a
    /// complaint.
    /// </summary>
    void ShowName()
    {
        _board.Refresh();
        (_rule.Text, _rule.Color) = (LocalizeHelper.FromDescription("DESC_RENAME_RULE", NicknameRule.Shortest, NicknameRule.Longest), Theme.InkSoft);
    }

    void Paint()
    {
        // Outer spaces don't count, so " Bob " is the same name as "Bob" and is turned down as
        // unchanged.
        var name = _name.Text.Trim();
        // The first complaint wins: unchanged name, then the name's own rules, then too few coins.
        // Null means that the name may be sent.
        var complaint = name == _account.Nickname ? LocalizeHelper.FromDescription("DESC_RENAME_SAME")
            : NicknameRule.Complaint(name) ?? (_changeNicknameUseCase.CanPay ? null : LocalizeHelper.FromDescription("DESC_RENAME_COINS"));
        if (complaint is null)
        {
            PaintAsync(name).Forget();
            return;
        }
        (_name.IsWrong, _rule.Text, _rule.Color) = (true, complaint, Theme.Alarm.Sink(0.1f));
        AudioHelper.Play(Fx.EFFECT_BUTTON_ERROR);
        _name.TakeFocus();
    }

    async Task PaintAsync(string name)
    {
        // The button stays off while the server is asked, so a second click can't start another
        // paid change.
        _paint.Interactable = false;
        GameLoop.Current.Screen.Focus = null; // Enter belongs to what follows
        var isPainted = await _changeNicknameUseCase.Execute(name);
        // The popup may have been closed during the wait, so the button is touched only while it
        // is still pushed.
        if (Pushed) _paint.Interactable = true;
        // False covers too few coins, no answer and a refusal alike; the popup stays open with the
        // typed name for another try.
        if (!isPainted)
        {
            await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_RENAME_FAILED"));
            return;
        }
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_RENAME_DONE", name));
        OnClickClose();
    }
}
