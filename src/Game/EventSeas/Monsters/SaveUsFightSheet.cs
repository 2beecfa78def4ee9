/*
 * Lays out the fight tab: a row to choose the stage, a card for the wear and its prizes, two
 * gains, tickets, and the buttons to skip or enter. Most of what is seen is painted by Paint into
 * one picture; tips, arrows, bar, clock and buttons are objects laid over it, placed by the same
 * rectangles. Nothing of the stage is kept here: everything reads Chosen, and Refresh repaints the
 * picture and sets the controls after a change. OnUpdate handles only the ticket clock. Entering
 * and skipping are handed on to a use case and a popup.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Which stage, how far the monster is worn down and what that brings, tickets, and the way out to it.</summary>
sealed class SaveUsFightSheet(SaveUsBaseViewModel monster) : SaveUsSheet(monster)
{
    /// <summary>
    /// Static fields are set in the order they are written, so WornCard must stay before Slots and
    /// TicketTray before PayNote; the other way round they would be built from an empty rectangle.
    /// </summary>
    static readonly SKRect
        StageRow = new(0, Top, 608, Top + 74), WornCard = new(0, Top + 88, 608, Top + 364), GainsRow = new(0, Top + 378, 608, Top + 490),
        // On the card: what each fifth brings.
        Slots = new(18, WornCard.Top + 96, 590, WornCard.Top + 220),
        TicketTray = new(0, Top + 504, 608, Top + 612), PayNote = new(20, TicketTray.Bottom, 588, Top + 670), Buttons = new(0, Top + 698, 608, Top + 794);

    [Inject] readonly Container _container = null!;

    Picture _facts = null!;
    StepButton _previous = null!, _next = null!;
    PaperBar _worn = null!;
    Label _wait = null!;
    CurrencyButtonModule _enterButton = null!;
    PaperPriceButton _skipButton = null!;
    /// <summary>
    /// The seconds that _wait shows now; -1 makes the next OnUpdate write the text.
    /// </summary>
    int _shownSeconds = -1;

    /// <summary>
    /// Looked up on each use, so that tips and clicks made once in Build still speak of the stage
    /// chosen later.
    /// </summary>
    SaveUsStageModel Chosen => Monster.GetCurrentStageModel();

    /// <summary>
    /// The number of threshold areas is taken once, from the stage chosen at this moment, while the
    /// text of each tip is made when it is asked for. The picture comes first, so that the controls
    /// lie over it.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        _facts = new Picture(Paint) { Anchor = Anchor.Fill },
        Why(
            WornCard,
            () => new Tip(LocalizeHelper.FromName("NAME_MONSTER_WORN"), LocalizeHelper.FromDescription("DESC_MONSTER_WHY_WORN", Chosen.TotalDamage.ToShortString(), Chosen.MaxHealth.ToShortString()))),
        .. Enumerable.Range(0, Chosen.Thresholds).Select(i => Why(
            Slots.Column(i, Chosen.Thresholds, 10),
            () => ItemTips.Of(Chosen.ThresholdReward(i), LocalizeHelper.FromDescription("DESC_MONSTER_WHY_THRESHOLD", Chosen.ThresholdAt(i) * 100)))),
        Why(
            GainsRow.Column(0, 2),
            () => ItemTips.Of(Chosen.DamageReward(), LocalizeHelper.FromDescription("DESC_MONSTER_WHY_DAMAGE", Chosen.DamageReward().AmountText, Chosen.MaxHealth.ToShortString()))),
        Why(GainsRow.Column(1, 2), () => ItemTips.Of(Chosen.ClearReward, LocalizeHelper.FromDescription("DESC_MONSTER_WHY_WIN"))),
        _previous = new StepButton(-1, StageRow.Left + 37, StageRow.MidY) { Click = () => Monster.ChooseStage(Chosen.Stage - 1) },
        _next = new StepButton(1, StageRow.Right - 37, StageRow.MidY) { Click = () => Monster.ChooseStage(Chosen.Stage + 1) },
        _worn = new PaperBar { Area = new(18, WornCard.Top + 54, 590, WornCard.Top + 82), Color = Theme.Coral },
        _wait = new Label
        {
            Area = new(TicketTray.Left + 330, TicketTray.MidY - 2, TicketTray.Right - 20, TicketTray.MidY + 40), Size = 28, Weight = Weight.Figures, Align = Alignment.MiddleRight,
        },
        _skipButton = new PaperPriceButton
        {
            Area = Buttons with { Right = 196 },
            Kind = ButtonKind.Quiet, Text = LocalizeHelper.FromName("NAME_EVENT_SKIP"),
            Click = SkipButton_Click,
        },
        _enterButton = new CurrencyButtonModule
        {
            Area = Buttons with { Left = 212 },
            Kind = ButtonKind.Main, Text = LocalizeHelper.FromName("NAME_MONSTER_CAST"), cooldownEnable = true,
            Click = () => EnterAsync().Forget(),
        },
    ];

    /// <summary>
    /// The picture has no parts that could be touched, so an area with a tip lies over each part
    /// that needs explaining. It must have the same rectangle as the painting: whoever moves one
    /// moves the other.
    /// </summary>
    static UiObject Why(SKRect area, Func<Tip> explain) => new("Why") { Area = area, TakesTouches = true, Components = [new HasTip(explain)] };

    protected override void Refresh()
    {
        _facts.Refresh();
        _worn.Value = (float)Chosen.WornDown;
        // The arrows keep the choice between 1 and OpenLevel. With OpenLevel 4, stage 1 has no way
        // back and stage 4 no way on.
        _previous.Active = Chosen.Stage > 1;
        _next.Active = Chosen.Stage < Monster.OpenLevel;
        _enterButton.SetWholeInfo(Monster.Ticket, 1);
        // The same rule as in SaveUsMonsterSkipUseCase, which brings nothing for a stage without a
        // win.
        var canSkip = Chosen.ClearCount > 0;
        _skipButton.Icon = canSkip ? ItemHelper.GetCurrencySprite(Monster.Ticket) : null;
        _skipButton.Price = canSkip ? "1" : LocalizeHelper.FromDescription("DESC_MONSTER_SKIP_AFTER");
        _skipButton.Interactable = canSkip;
        // Before the first win the price holds a sentence instead of a number, so it must not look
        // like a price one can't pay.
        _skipButton.Affordable = !canSkip || Monster.Tickets > 0;
        // Has the clock written again on the next update, even if the second is still the same.
        _shownSeconds = -1;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Rounded up, so the clock runs out only with the time itself: 0.2 seconds left still show
        // as 1, and at 0 the text is emptied.
        var seconds = (int)Math.Ceiling(Monster.SecondsToNextTicket);
        // Keeps the label from being set again on updates within the same second.
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _wait.Text = seconds == 0 ? "" : TimeText.Clock(seconds);
    }

    async Task EnterAsync()
    {
        // Both refusals come before the use case, so neither costs a ticket. The end of the event
        // goes first: without it, a player with no tickets would be told to wait for one that is
        // of no use.
        if (Monster.HasExpired) Notice.Refuse(LocalizeHelper.FromDescription("DESC_EVENT_END"));
        else if (Monster.Tickets < 1) Notice.Refuse(LocalizeHelper.FromDescription("DESC_EVENT_NO_TICKET"));
        // This sheet is gone before the ship arrives.
        else await _container.Resolve<SaveUsMonsterEnterUseCase>().Execute(Monster);
    }

    void SkipButton_Click()
    {
        // Whether the stage was won isn't asked here, because Refresh makes the button
        // interactable only after a win.
        if (Monster.Tickets < 1) Notice.Refuse(LocalizeHelper.FromDescription("DESC_EVENT_NO_TICKET"));
        else SaveUsSkipPopupController.Open(Monster);
    }

    /// <summary>
    /// Trays and cards are drawn before the words that lie on them. The stage text is set in by 80
    /// on both sides, from 80 to 528, which keeps it clear of the arrows centred at 37 and 571.
    /// </summary>
    void Paint(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, StageRow, 37);
        var text = StageRow.Inset(80, 6);
        Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_PHASE", Chosen.Stage), text with { Bottom = text.Top + 34 }, 30, Theme.Ink, Weight.Heavy, SKTextAlign.Center);
        Words.Draw(canvas, NoteOnStage(), text with { Top = text.Top + 36 }, 21, Theme.InkSoft, Weight.Semi, SKTextAlign.Center);
        PaintWorn(canvas);
        PaintGain(canvas, 0, LocalizeHelper.FromName("NAME_MONSTER_FOR_DAMAGE"), LocalizeHelper.FromDescription("DESC_EVENT_UP_TO", Chosen.DamageReward().AmountText), Chosen.DamageReward());
        PaintGain(canvas, 1, LocalizeHelper.FromName("NAME_MONSTER_FOR_WIN"), "+" + Chosen.ClearReward.AmountText, Chosen.ClearReward);
        PaintTickets(canvas);
    }

    /// <summary>
    /// Wins come first, so a last stage that was won shows its count and not that it is the last.
    /// </summary>
    string NoteOnStage() => Chosen.ClearCount > 0 ? LocalizeHelper.FromDescription("DESC_MONSTER_STAGE_WON", Chosen.ClearCount)
        : LocalizeHelper.FromDescription(Chosen.Stage == Monster.Stages.Count ? "DESC_MONSTER_LAST_STAGE" : "DESC_MONSTER_NEXT_STAGE");

    /// <summary>How far it is worn down, and a prize for every fifth.</summary>
    void PaintWorn(SKCanvas canvas)
    {
        Panel.Card(canvas, WornCard);
        var inner = WornCard.Inset(18, 12);
        var title = inner.TakeTop(34);
        // Rounded down, so 100% appears only when the monster is worn down entirely: 0.999 gives
        // 99%.
        Lettering.Draw(canvas, $"{Math.Floor(Chosen.WornDown * 100)}%", title.Right, title.MidY, 28, Theme.Coral.Sink(0.06f), Weight.Figures, SKTextAlign.Right);
        Words.Draw(canvas, LocalizeHelper.FromName("NAME_MONSTER_WORN"), title with { Right = title.Right - 90 }, 25, Theme.Ink, Weight.Heavy);
        for (var i = 0; i < Chosen.Thresholds; i++)
        {
            var slot = Slots.Column(i, Chosen.Thresholds, 10);
            var reward = Chosen.ThresholdReward(i);
            // Belongs to the chosen stage, so a prize taken on one stage can still be waiting on
            // the next.
            var isTaken = Chosen.HasObtainFirstRewards[i];
            // Without an icon the slot stays empty, but its percentage is still written below.
            if (ItemHelper.GetItemIconSprite(reward.ItemGlobalIndex) is { } icon)
                RewardSlot.Draw(canvas, slot, icon, reward.AmountText, isTaken ? Claim.Taken : Claim.Waiting);
            Lettering.Draw(canvas, $"{Chosen.ThresholdAt(i) * 100:0}%", slot.MidX, Slots.Bottom + 16, 22, isTaken ? Theme.Leaf.Sink(0.25f) : Theme.InkSoft, Weight.Heavy, SKTextAlign.Center);
        }
    }

    /// <summary>
    /// The amount comes as text beside the item, because the two cells word it differently: "up to"
    /// for damage, a plus for the win. The item itself gives only the icon.
    /// </summary>
    static void PaintGain(SKCanvas canvas, int column, string title, string amount, ItemBase item)
    {
        var cell = GainsRow.Column(column, 2);
        Panel.Card(canvas, cell);
        ItemHelper.GetItemIconSprite(item.ItemGlobalIndex)?.At(canvas, cell.Left + 50, cell.MidY, 68);
        var words = cell with { Left = cell.Left + 96, Right = cell.Right - 12 };
        Words.Draw(canvas, title, words with { Top = cell.Top + 14, Bottom = cell.Top + 46 }, 21, Theme.InkSoft, Weight.Semi);
        Words.Draw(canvas, amount, words with { Top = cell.Top + 48, Bottom = cell.Bottom - 14 }, 28, Theme.Ink, Weight.Heavy);
    }

    /// <summary>
    /// One icon for each ticket that recharges by time, pale where it is missing. Tickets beyond
    /// that get a badge with the whole number instead of more icons. The words start 330 from the
    /// left, which leaves room for three icons: the third is centred at 264 and ends at 312.
    /// </summary>
    void PaintTickets(SKCanvas canvas)
    {
        // The tray is stretched to 12 below the note, so that tickets and note share it, and it
        // still ends 16 above the buttons.
        Tray.Draw(canvas, TicketTray with { Bottom = PayNote.Bottom + 12 }, 22);
        var (held, most) = (Monster.Tickets, SaveUsBaseViewModel.MostCharged);
        var icon = ItemHelper.GetCurrencySprite(Monster.Ticket);
        for (var i = 0; i < most; i++)
        {
            using var faded = new SKPaint { Color = SKColors.White.Fade(i < held ? 1 : 0.28f) };
            icon?.At(canvas, TicketTray.Left + 64 + i * 100, TicketTray.MidY, 96, faded);
        }
        if (held > most) Badge.Label(canvas, TicketTray.Left + 64 + (most - 1) * 100 + 44, TicketTray.MidY - 42, "×" + held.ToShortString(), Theme.Leaf.Sink(0.08f), 21);
        var words = TicketTray with { Left = TicketTray.Left + 330, Right = TicketTray.Right - 20 };
        if (held >= most) Words.Block(canvas, LocalizeHelper.FromDescription("DESC_MONSTER_TICKETS_FULL"), words with { Top = words.MidY - 34 }, 22, Theme.InkSoft, align: SKTextAlign.Right);
        else Words.Draw(canvas, LocalizeHelper.FromName("NAME_MONSTER_NEXT_TICKET"), words with { Top = words.MidY - 42, Bottom = words.MidY - 6 }, 22, Theme.InkSoft, Weight.Semi, SKTextAlign.Right);
        // The text has one line, two or none, so its height is measured first and the block is
        // centred on the note's middle.
        var pay = WhatATicketPays();
        Words.Block(canvas, pay, PayNote with { Top = PayNote.MidY - Words.BlockHeight(pay, 22, PayNote.Width) / 2 }, 22, Theme.Ink, align: SKTextAlign.Center);
    }

    /// <summary>A stage that isn't won yet may pay far less than the one before it.</summary>
    string WhatATicketPays()
    {
        // Three cases. On a won stage this stays empty and the stage itself is found below, so
        // TrimStart cuts the line break in front. On stage 4 with 1 to 3 won, both lines appear,
        // the second for stage 3. With nothing won up to here, only the damage line remains.
        var damage = Chosen.ClearCount > 0 ? "" : LocalizeHelper.FromDescription("DESC_MONSTER_PAYS_DAMAGE");
        // The last match is the highest won stage only because the stages lie in rising order.
        if (Monster.Stages.LastOrDefault(stage => stage.Stage <= Chosen.Stage && stage.ClearCount > 0) is not { } won) return damage;
        // The first item stands for the whole pay: RewardsOf adds the damage reward before the
        // reward for the win.
        return $"{damage}\n{LocalizeHelper.FromDescription("DESC_MONSTER_SKIP_PAYS", won.Stage, SaveUsMonsterSkipUseCase.RewardsOf(won, 1)[0].AmountText)}".TrimStart();
    }
}
