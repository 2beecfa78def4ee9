/*
 * Shows the licence tab and turns its clicks into promotions, resets and changes of preset. Build
 * makes the controls, OnPush ties them to LicenceViewModel, and from then on each state change
 * runs Refresh, which reads costs, buttons, card and slots anew. The click handlers decide whether
 * to refuse, ask or go on, and the two use cases do the paying and the changing. The subscription
 * lasts until OnDestroyed.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Tips;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.Growth.Licence;

/// <summary>The fishing licence: its next grade, and the bonuses of its slots.</summary>
public sealed class CharacterLicenceSheet : BrinefoldTabSheetController
{
    /// <summary>
    /// Each position builds on the one before: the card starts at 68 + 84 = 152, and the list at
    /// 152 + 110 + 12 = 274.
    /// </summary>
    const float Top = 68, CardTop = Top + 84, CardHeight = 110, ListTop = CardTop + CardHeight + 12;

    [Inject] readonly LicenceViewModel _licenceViewModel = null!;
    /// <summary>
    /// Used here only to ask whether a reset can be paid; the use cases take the money.
    /// </summary>
    [Inject] readonly ICurrencyManageable _purse = null!;
    [Inject] readonly LicencePromoteUseCase _promoteUseCase = null!;
    [Inject] readonly LicenceResetUseCase _resetUseCase = null!;

    readonly CompositeDisposable _subscriptions = [];
    BrinefoldTabToggleContainer _presetToggles = null!;
    CurrencyButtonModule _resetButton = null!;
    HoldOnModule _resetHold = null!;
    Picture _card = null!;
    UpgradeFlash _promoted = null!;
    Column _slots = null!;

    /// <summary>
    /// Null until Build has run.
    /// </summary>
    public CurrencyButtonModule PromoteButton { get; private set; } = null!;

    protected override StatusBarOption StatusBarOption { get; } = new() { ShowCurrencyTypes = [CurrencyType.FishMedal, CurrencyType.VeskoCoin, CurrencyType.Gold] };

    /// <summary>The first grade is a present.</summary>
    public void EnhanceButton_ClickOnTutorial() => Promote(forFree: true);

    /// <summary>
    /// The slot rows are made here, one for each grade that GetGradeSlots returns. Refresh only
    /// updates them, which is enough because each row looks its slot up by grade. The view model
    /// must therefore be injected before this runs.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        _presetToggles = new BrinefoldTabToggleContainer(TabLook.Choice, "1", "2", "3", "4", "5")
        {
            Area = new(0, Top + 8, 380, Top + 64),
            Components = [new HasTip(static () => new Tip(LocalizeHelper.FromName("NAME_LICENSE_PRESETS"), LocalizeHelper.FromDescription("DESC_LICENSE_PRESETS")))],
        },
        _resetButton = new CurrencyButtonModule
        {
            Area = new(392, Top, 632, Top + 72), Text = LocalizeHelper.FromName("NAME_LICENSE_RESET"), Sound = null,
            Components = [_resetHold = HoldOnModule.ForPurchases(() => ResetButton_Click().Forget())],
        },
        _card = new Picture(PaintCard) { Area = new(0, CardTop, 632, CardTop + CardHeight) },
        new UiObject("Card") { Area = new(0, CardTop, 632, CardTop + CardHeight), Children = [_promoted = new UpgradeFlash()] },
        new RoundButton { Area = new(372, CardTop + 27, 428, CardTop + 83), Icon = SystemIcons.Info, Click = OnClick_Info },
        PromoteButton = new CurrencyButtonModule
        {
            Area = new(440, CardTop + 18, 620, CardTop + 92),
            Kind = ButtonKind.Main, Sound = null,
            Click = EnhanceButton_Click,
        },
        _slots = new Column
        {
            Anchor = Anchor.Fill, SizeDelta = new(0, -ListTop), AnchoredPosition = new(0, -ListTop / 2), Stretches = true, Spacing = 8,
            Children = [.. _licenceViewModel.GetGradeSlots().Select(slot => new LicenceSlotCellView(slot.LicenceGrade, _licenceViewModel))],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Set before Changed is attached, so showing the stored preset doesn't itself ask for a
        // change of preset.
        _presetToggles.Chosen = _licenceViewModel.SelectedPresetIndex;
        _presetToggles.Changed = _licenceViewModel.ChangePreset;
        _licenceViewModel.StateChangedAsObservable().Subscribe(_ => Refresh()).AddTo(_subscriptions);
        // Fills the controls for the first showing, without waiting for a state change.
        Refresh();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _subscriptions.Dispose();
    }

    void Refresh()
    {
        var (currency, amount) = _licenceViewModel.GetResetCost();
        _resetButton.SetWholeInfo(currency, amount);
        // The question that guards a good bonus mustn't open under a held button.
        _resetHold.UseModule = _licenceViewModel.CanReset.CurrentValue && !_licenceViewModel.HasHighestAbilityGrade();
        // Off when the preset has no slot that is both open and unlocked, as a reset would have
        // nothing to draw. A short purse doesn't switch it off here: ResetButton_Click answers
        // that with a refusal.
        _resetButton.Interactable = _licenceViewModel.GetGradeSlots().Exists(slot => slot is { Opened: true, Locked: false });

        // At the last grade the button is hidden, but its price is still filled in below, so
        // GetNextGradeDesc has to return something for that grade too.
        var next = _licenceViewModel.GetNextGradeDesc();
        PromoteButton.Active = _licenceViewModel.GetNextGradeState() != LicenceNextGradeState.Max;
        PromoteButton.Text = LocalizeHelper.FromName(_licenceViewModel.CurrentLicenceGrade == LicenceGradeType.None ? "NAME_LICENSE_GET" : "NAME_LICENSE_UPGRADE");
        PromoteButton.SetWholeInfo(next.Currency, next.Amount);
        _card.Refresh();
        // The cast relies on Build putting nothing but LicenceSlotCellView into this column.
        foreach (var slot in _slots.Children) ((LicenceSlotCellView)slot).RefreshCellData();
    }

    static void OnClick_Info() => ConfirmPopupController.Open(new(ConfirmType.LicenceInfo));

    void EnhanceButton_Click()
    {
        // Checked before Promote, which plays its sound before it knows whether the use case
        // agrees.
        if (_licenceViewModel.GetNextGradeState() != LicenceNextGradeState.Possible)
        {
            RefuseForMedals();
            return;
        }
        Promote(forFree: false);
    }

    void Promote(bool forFree)
    {
        AudioHelper.Play(Fx.EFFECT_LICENSE_UPGRADE);
        // Execute returns false when the licence can't be raised, and then the card doesn't flash.
        if (_promoteUseCase.Execute(forFree)) _promoted.Play();
    }

    /// <summary>
    /// The purse comes first, so a player who can't pay isn't asked to give up a good bonus.
    /// Execute checks the purse once more, which matters because it can change while the question
    /// is open.
    /// </summary>
    async Task ResetButton_Click()
    {
        var (currency, amount) = _licenceViewModel.GetResetCost();
        if (!_purse.EnoughCurrency(currency, amount))
        {
            RefuseForMedals();
            return;
        }
        // Without a precious slot there is no question and the reset goes on at once. An answer of
        // no leaves here before anything is paid or drawn.
        if (_licenceViewModel.GetPreciousSlot() is { } precious && !await AskAsync(precious)) return;
        AudioHelper.Play(Fx.EFFECT_LICENSE_RESET);
        _resetUseCase.Execute();
    }

    /// <summary>
    /// Names the grade and the ability at stake, so the player can tell which bonus would be lost.
    /// </summary>
    static Task<bool> AskAsync(LicenceGradeSlotUiState precious)
    {
        AudioHelper.Play(Fx.EFFECT_LICENSE_POPUPOPEN);
        return ConfirmPopupController.AskAsync(new(
            ConfirmType.Notice, new NoticeParameter(
                LocalizeHelper.FromName("NAME_NOTICE"),
                LocalizeHelper.FromDescription("DESC_LICENSE_RESET_WARNING", precious.AbilityGrade, precious.Ability.GetAbilityNameString()),
                ActiveCancel: true)));
    }

    static void RefuseForMedals() => Notice.Refuse(ItemHelper.GetLocalizedLackDescription(CurrencyType.FishMedal));

    /// <summary>
    /// Reads the view model while painting, so a change of grade shows only after Refresh has asked
    /// the card to repaint.
    /// </summary>
    void PaintCard(SKCanvas canvas, SKRect area)
    {
        Panel.Card(canvas, area);
        var room = area.Inset(14);
        var current = _licenceViewModel.CurrentLicenceGrade;
        var seal = room.TakeLeft(room.Height, 18);
        // Without a licence a medal takes the place of the seal. The icons start with the first
        // grade, hence the minus one: a grade of value 1 takes index 0.
        if (current == LicenceGradeType.None) Tray.Icon(canvas, seal, CurrencyIcons.FishMedal, 0.8f);
        else LicenceIcons.All[(int)current - 1].At(canvas, seal.MidX, seal.MidY, seal.Height + 8);
        // Keeps the words clear of the buttons: the inset leaves a right edge of 632 - 14 = 618,
        // and 618 - 256 = 362 ends just before the info button at 372.
        room.Right -= 256;
        Words.Draw(canvas, LocalizeHelper.FromName(current == LicenceGradeType.None ? "NAME_LICENSE_NONE" : LicenceGrade.Manager.GetItemByGrade(current)!.NameIndex),
            room.TakeTop(40, 2), 27, Theme.Ink, Weight.Heavy);
        // At the highest grade the closing text is used, and no next grade is looked up.
        var next = current >= LicenceViewModel.MaxGradeType
            ? LocalizeHelper.FromName("NAME_LICENSE_COMPLETE")
            : LocalizeHelper.FromDescription("DESC_LICENSE_NEXT", LocalizeHelper.FromName(_licenceViewModel.GetNextGradeDesc().NameIndex));
        Words.Draw(canvas, next, room, 22, Theme.InkSoft);
    }
}
