/*
 * Lets the player pick how many tickets to turn into rewards without a trip, and then has them
 * paid out. A subclass names the ticket, the limit and the rewards, and does the paying in Skip.
 * Choose keeps the count in range and brings buttons, answer text and picture in line with it;
 * Answer then pays for that count. Choose writes to controls that Build creates, so it can't run
 * before Build.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.EventSeas;

/// <summary>How many tickets are to bring their rewards without a trip.</summary>
public abstract class SkipPopupController : BrinefoldPopupController
{
    static readonly SKRect Row = new(0, 92, 648, 188), Rewards = new(0, 204, 648, 380);

    Picture _facts = null!;
    StepButton _less = null!, _more = null!;
    PaperButton _answer = null!;
    int _count = 1;

    /// <summary>Says what a skipped trip brings.</summary>
    protected abstract string ExplainTerm { get; }
    protected abstract CurrencyType Ticket { get; }

    /// <summary>Trips that the tickets are enough for.</summary>
    protected abstract int Most { get; }

    protected abstract IReadOnlyList<Reward> RewardsOf(int count);

    /// <returns>What was paid; nothing when it can't be done.</returns>
    protected abstract IReadOnlyList<ItemBase> Skip(int count);

    protected sealed override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_EVENT_SKIP"), Icon = CurrencyIcons.Ticket, ContentHeight = 380,
            Content =
            [
                new Label(LocalizeHelper.FromDescription(ExplainTerm)) { Area = new(0, 0, 648, 80), Size = 25, Wraps = true, Align = Alignment.MiddleCenter },
                _facts = new Picture(Paint) { Anchor = Anchor.Fill },
                _less = new StepButton(-1, Row.Left + 48, Row.MidY) { Components = [new HoldOnModule(() => Choose(_count - 1))] },
                _more = new StepButton(1, Row.Right - 48, Row.MidY) { Components = [new HoldOnModule(() => Choose(_count + 1))] },
            ],
            Answers = [_answer = new PaperButton { Click = Answer }],
        },
    ];

    /// <summary>Call it once with the first proposal.</summary>
    protected void Choose(int count)
    {
        // The upper bound is never below 1, because Math.Clamp throws when the maximum is less
        // than the minimum. With Most at 3, a wish for 5 becomes 3; with Most at 0 the count is 1
        // and both step buttons are off.
        _count = Math.Clamp(count, 1, Math.Max(1, Most));
        _less.Interactable = _count > 1;
        _more.Interactable = _count < Most;
        _answer.Text = LocalizeHelper.FromDescription("DESC_EVENT_SKIP_COUNT", _count);
        _facts.Refresh();
    }

    void Answer()
    {
        // This comes before Skip, so a press while the popup can't close spends nothing.
        if (!CanClose) return;
        var rewards = Skip(_count);
        OnClickClose();
        // An empty result means that nothing was paid: the popup has closed by then, and no result
        // popup follows.
        if (rewards.Count > 0) ResultPopupController.Open(LocalizeHelper.FromName("NAME_EVENT_SKIP_BACK"), LocalizeHelper.FromDescription("DESC_EVENT_SKIP_BACK", _count), [.. rewards]);
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, Row, 48);
        var ticket = ItemHelper.GetCurrencySprite(Ticket);
        // A fan of three tickets at most, each 30 further right and 4 lower: a count of 5 draws
        // them at 110, 80 and 50 left of the middle.
        for (var i = 0; i < Math.Min(3, _count); i++) ticket?.At(canvas, Row.MidX - 110 + i * 30, Row.MidY + i * 4, 84);
        Words.Draw(canvas, $"{_count.ToShortString()} / {Most.ToShortString()}", Row with { Left = Row.MidX + 30, Right = Row.Right - 88 }, 40, Theme.Ink, Weight.Figures);
        RewardTray.Draw(canvas, Rewards, RewardsOf(_count));
    }
}
