/*
 * Lets the player choose how many tickets to spend on a sea at once, then hands the rewards to a
 * confirm popup. Open passes the sea along as a parameter, OnPrepareAsync takes it out, and Choose
 * sets the count that buttons, answer text and Paint share. Skip executes the use case with that
 * count. Build must have run before Choose, which writes to the controls made there.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Harbour;

/// <summary>How many tickets are to bring the best trip's rewards again.</summary>
public sealed class SecretSeaSkipPopupController : BrinefoldPopupController
{
    const string SeaParamKey = "sea";
    static readonly SKRect Row = new(0, 92, 648, 188), Rewards = new(0, 204, 648, 380);

    [Inject] readonly SecretSeaSkipUseCase _skip = null!;

    SecretSeaViewModelBase _sea = null!;
    Picture _facts = null!;
    StepButton _less = null!, _more = null!;
    PaperButton _answer = null!;
    int _count = 1;

    protected override StatusBarOption StatusBarOption { get; } = new();

    /// <summary>
    /// Asked anew at each use, so it follows whatever the use case answers at that moment.
    /// </summary>
    int Most => _skip.MostOf(_sea);

    public static void Open(SecretSeaViewModelBase sea)
    {
        var parameters = NavigationHelper.SpawnParam();
        parameters[SeaParamKey] = sea;
        NavigationHelper.PushPopup(Popup.SecretSeaSkipPopup, parameters);
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_EVENT_SKIP"), Icon = CurrencyIcons.Ticket, ContentHeight = 380,
            Content =
            [
                new Label(LocalizeHelper.FromDescription("DESC_EVENT_SKIP")) { Area = new(0, 0, 648, 80), Size = 25, Wraps = true, Align = Alignment.MiddleCenter },
                _facts = new Picture(Paint) { Anchor = Anchor.Fill },
                _less = new StepButton(-1, Row.Left + 48, Row.MidY) { Click = () => Choose(_count - 1) },
                _more = new StepButton(1, Row.Right - 48, Row.MidY) { Click = () => Choose(_count + 1) },
            ],
            Answers = [_answer = new PaperButton { Click = Skip }],
        },
    ];

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        // Without a sea neither Most nor Paint could work, so opening stops here.
        _sea = parameters.GetValue<SecretSeaViewModelBase>(SeaParamKey) ?? throw new NavigationException("Which sea?");
        Choose(1);
        return base.OnPrepareAsync(parameters);
    }

    void Choose(int count)
    {
        // The inner Max keeps the upper bound at 1 or more, as Math.Clamp throws when it lies
        // below the lower one. With Most at 5, a count of 6 becomes 5; with Most at 0 the count
        // stays 1.
        _count = Math.Clamp(count, 1, Math.Max(1, Most));
        _less.Interactable = _count > 1;
        _more.Interactable = _count < Most;
        _answer.Text = LocalizeHelper.FromDescription("DESC_EVENT_SKIP_COUNT", _count);
        // Count, tickets and rewards are painted, not labels, so they have to be drawn again.
        _facts.Refresh();
    }

    void Skip()
    {
        // Comes before Execute, so a press while the popup can't close skips nothing.
        if (!CanClose) return;
        var rewards = _skip.Execute(_sea, _count);
        OnClickClose();
        // The popup is closed by now even if nothing was gained; an empty list opens no confirm
        // popup.
        if (rewards.Count == 0) return;
        var parameters = NavigationHelper.SpawnParam();
        parameters[ConfirmPopupController.ConfirmPopupParamKey] = new ConfirmPopupParameter(ConfirmType.ReceiveItems, new ReceiveItemsParameter([.. rewards]));
        NavigationHelper.PushPopup(Popup.ConfirmPopup, parameters);
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, Row, 48);
        var ticket = ItemHelper.GetCurrencySprite(_sea.Fee.Type);
        // A fan of three tickets at most, each 30 to the right and 4 below the last: a count of 2
        // puts them at x 214 and 244, a count of 5 adds just the one at 274.
        for (var i = 0; i < Math.Min(3, _count); i++) ticket?.At(canvas, Row.MidX - 110 + i * 30, Row.MidY + i * 4, 84);
        Lettering.Draw(canvas, $"{_count} / {Most}", Row.MidX + 30, Row.MidY, 40, Theme.Ink, Weight.Figures);
        RewardTray.Draw(canvas, Rewards, SecretSeaRewards.Of(SecretSeaSkipUseCase.RewardsOf(_sea, _count)));
    }
}
