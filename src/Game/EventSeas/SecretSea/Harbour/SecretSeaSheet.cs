/*
 * Lays out one secret sea and turns its buttons into choices, trips and skips. Build makes the
 * controls, Refresh alone sets their prices and whether they can be pressed, and Paint draws the
 * texts between them from SecretSeaWords. OnPush ties Refresh to the view model's changes and to
 * the tickets until the sheet is popped. The step buttons only change the chosen place in the view
 * model; the sheet itself keeps no copy of it.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Tips;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea.Harbour;

/// <summary>One secret sea: its postcard, the stage or monster, what a trip brings, and the ways out to it.</summary>
public sealed class SecretSeaSheet(SecretSeaViewModelBase sea) : BrinefoldTabSheetController
{
    const float Wide = 632, Top = 110;
    /// <summary>
    /// Four bands below each other, measured from Top. With Top at 110 they run from 110 to 354,
    /// 368 to 438, 452 to 580 and 596 to 680, so 14 lie between the first three and 16 above the
    /// buttons. Changing one height means moving all bands below it.
    /// </summary>
    static readonly SKRect
        Card = new(0, Top, Wide, Top + 244), StageRow = new(0, Top + 258, Wide, Top + 328), Facts = new(0, Top + 342, Wide, Top + 470),
        Buttons = new(0, Top + 486, Wide, Top + 570);

    [Inject] readonly Container _container = null!;

    readonly SecretSeaLook _look = SecretSeaLook.Of(sea);
    PostcardView _card = null!;
    Picture _facts = null!;
    PaperPriceButton _skipButton = null!;

    public StepButton PreviousStageButton { get; private set; } = null!;

    /// <summary>Lessons point at it, also where there is only one place to go.</summary>
    public StepButton NextStageButton { get; private set; } = null!;
    public CurrencyButtonModule EnterButton { get; private set; } = null!;

    protected override StatusBarOption StatusBarOption { get; } = new();

    /// <summary>
    /// Nothing here depends on the chosen stage or on the tickets: the click handlers read the view
    /// model when they are pressed, and Refresh sets the rest.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        _card = new PostcardView(sea)
        {
            Area = Card, TakesTouches = true,
            Components = [new HasTip(() => new Tip(LocalizeHelper.FromName(EventWaters.MapOf(sea.Mode).NameIndex), LocalizeHelper.FromDescription("DESC_EVENT_" + _look.Term), _look.Sign))],
        },
        _facts = new Picture(Paint) { Anchor = Anchor.Fill },
        PreviousStageButton = new StepButton(-1, StageRow.Left + 35, StageRow.MidY) { Click = () => sea.Choose(sea.Chosen - 1) },
        NextStageButton = new StepButton(1, StageRow.Right - 35, StageRow.MidY) { Click = () => sea.Choose(sea.Chosen + 1) },
        _skipButton = new PaperPriceButton
        {
            Area = Buttons with { Right = 200 },
            Kind = ButtonKind.Quiet, Text = LocalizeHelper.FromName("NAME_EVENT_SKIP"),
            Click = Skip,
        },
        EnterButton = new CurrencyButtonModule
        {
            Area = Buttons with { Left = 216 },
            Kind = ButtonKind.Main, Text = LocalizeHelper.FromName("NAME_EVENT_STAGE_SET_SAIL"), cooldownEnable = true,
            Click = SetSail,
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Both subscriptions end when the sheet is popped. Without that the view model, which is
        // handed in from outside, would go on refreshing a closed sheet.
        sea.StateChangedAsObservable().TakeUntilPopped(this).Subscribe(_ => Refresh());
        // Tickets come and go, also while the sheet is open.
        sea.CanEnter.CombineLatest(sea.CanSkip, static (_, _) => Unit.Default).TakeUntilPopped(this).Subscribe(_ => Refresh());
    }

    /// <summary>
    /// Sets everything anew from the view model, so it may run at any time and any number of times
    /// once Build has made the controls.
    /// </summary>
    void Refresh()
    {
        _card.Refresh();
        _facts.Refresh();
        // Places count from 1 to OpenedCount. These two limits keep the step buttons inside, as
        // their click handlers don't check: with 3 open and 3 chosen, only the way back can be
        // pressed.
        PreviousStageButton.Interactable = sea.Chosen > 1;
        NextStageButton.Interactable = sea.Chosen < sea.OpenedCount;
        EnterButton.SetWholeInfo(sea.Fee);
        // Skipping repeats the best trip, so without a score there is nothing to repeat. The
        // button then shows a hint in place of a price and can't be pressed.
        var hasRecord = sea.BestScore > 0;
        _skipButton.Icon = hasRecord ? ItemHelper.GetCurrencySprite(sea.Fee.Type) : null;
        _skipButton.Price = hasRecord ? sea.Fee.Amount.ToShortString() : LocalizeHelper.FromDescription("DESC_EVENT_SKIP_FIRST");
        // Without a record the hint must not look like a price one can't pay, so it counts as
        // affordable whatever tickets are held.
        _skipButton.Affordable = !hasRecord || sea.CanSkip.CurrentValue;
        _skipButton.Interactable = hasRecord;
    }

    /// <summary>
    /// The button isn't disabled for want of tickets, so the check is made here and a refusal names
    /// what is lacking.
    /// </summary>
    void SetSail()
    {
        if (sea.CanEnter.CurrentValue) SecretSeaVoyage.SetSailAsync(_container, sea).Forget();
        else Notice.Refuse(ItemHelper.GetLocalizedLackDescription(sea.Fee.Type));
    }

    /// <summary>
    /// Reached only with a record, since Refresh disables the button otherwise; the tickets are
    /// still checked at the press.
    /// </summary>
    void Skip()
    {
        if (!sea.CanSkip.CurrentValue) Notice.Refuse(ItemHelper.GetLocalizedLackDescription(sea.Fee.Type));
        else SecretSeaSkipPopupController.Open(sea);
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, StageRow, 35);
        // Leaves the ends of the row to the step buttons, whose centres lie 35 from either edge.
        // The place takes the upper line, the note the lower.
        var text = StageRow.Inset(78, 5);
        Words.Draw(canvas, SecretSeaWords.PlaceOf(sea), text with { Bottom = text.Top + 32 }, 28, Theme.Ink, Weight.Heavy, SKTextAlign.Center);
        Words.Draw(canvas, SecretSeaWords.NoteOn(sea), text with { Top = text.Top + 33 }, 21, Theme.InkSoft, Weight.Semi, SKTextAlign.Center);
        PaintFacts(canvas, 0, LocalizeHelper.FromName("NAME_EVENT_BEST_TRIP"), SecretSeaWords.BestOf(sea));
        // Seas that count damage pay once, by the whole trip; the others pay by the catch. The
        // title has to say which.
        PaintFacts(canvas, 1, LocalizeHelper.FromName(sea is SecretSeaDamageViewModelBase ? "NAME_EVENT_EACH_TRIP" : "NAME_EVENT_EACH_CATCH"), SecretSeaWords.GainsOf(sea));
    }

    /// <summary>
    /// Draws one of two cards side by side: column 0 is the best trip, column 1 the gains.
    /// </summary>
    static void PaintFacts(SKCanvas canvas, int column, string title, IReadOnlyList<(Icon Icon, string Amount, bool IsGreat)> things)
    {
        var card = Facts.Column(column, 2);
        Panel.Card(canvas, card);
        Words.Draw(canvas, title, new SKRect(card.Left + 16, card.Top + 8, card.Right - 16, card.Top + 40), 22, Theme.InkSoft, Weight.Bold);
        var room = new SKRect(card.Left + 12, card.Top + 42, card.Right - 12, card.Bottom - 8);
        if (things.Count == 0) Words.Block(canvas, LocalizeHelper.FromDescription("DESC_EVENT_NO_RECORD"), room.Inset(6, 12), 22, Theme.InkSoft, Weight.Semi, SKTextAlign.Center);
        // The things share the width evenly, so more of them means narrower cells, while icon and
        // text sizes stay the same. An empty list leaves only the text above.
        for (var i = 0; i < things.Count; i++)
        {
            var cell = room.Column(i, things.Count, 4);
            things[i].Icon.At(canvas, cell.MidX, cell.Top + 22, 42);
            // Only the great fish that ends a round brings these.
            if (things[i].IsGreat) SeaSigns.Crown.At(canvas, cell.MidX + 20, cell.Top + 6, 26);
            Words.Draw(canvas, things[i].Amount, cell with { Top = cell.Bottom - 32 }, 22, Theme.Ink, Weight.Heavy, SKTextAlign.Center);
        }
    }
}
