/*
 * Shows one type of gear at a time as a grid, with a card for the chosen piece, and turns its
 * buttons into calls on the equipment view model. OnPush picks the tab, ChangeType fills the grid
 * for it, and RefreshDetails redraws the card from the chosen cell. The enhance, transcend and
 * fuse handlers ask the view model whether the step is possible, refuse with a notice if not, and
 * otherwise play sound and flash before running it. Build assigns the controls that all of these
 * use, so it has to run first.
 */
using Quellor.Art.Gear;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Growth.Gear;

/// <summary>Rods, reels and lures.</summary>
public sealed class EquipmentGearSheet : PickSheet
{
    public const string TabIndexParamKey = "EquipmentGearSheetTabIndex";

    /// <summary>
    /// The tabs are 66 high, which leaves a gap of 12 above the card.
    /// </summary>
    const float CardTop = Top + 78, CardHeight = 214, NoticeHeight = 32;

    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;
    [Inject] readonly ItemViewModel _itemViewModel = null!;

    BrinefoldTabToggleContainer _typeTabs = null!;
    PaperButton _allSyntheticButton = null!, _equipButton = null!;
    CurrencyButtonModule _enhanceButton = null!;
    EquipmentButtonModule _pieceButton = null!;
    PaperPriceButton _syntheticButton = null!;
    TranscendenceButton _transcendenceButton = null!;
    Picture _maxLevelObj = null!;
    Label _coolTimeNotice = null!;
    EquipmentDetails _details = null!;
    FusionResult _fusionResult = null!;
    UpgradeFlash _upgradeDirectionObj = null!;
    HoldOnModule _hold = null!;

    protected override App.ViewModelBase Model => _equipmentViewModel;

    /// <summary>
    /// The tab index is cast straight to the enum, so the order of the tabs in Build must follow
    /// the numeric values of EquipmentType. A negative index, with no tab chosen, counts as 0.
    /// </summary>
    EquipmentType CurrentType => (EquipmentType)Math.Max(0, _typeTabs.Chosen);
    /// <summary>
    /// Needs a chosen cell; with none, the null passes the cast and reading Equipment throws.
    /// </summary>
    EquipmentModel Piece => ((EquipmentCellView)Chosen!).Equipment;

    /// <summary>
    /// Calls ChangeType outright, so the grid is filled again even when that tab was already
    /// chosen.
    /// </summary>
    public void ManuallyChangeEquipmentTypeTab(int type)
    {
        _typeTabs.Chosen = type;
        ChangeType();
    }

    /// <summary>
    /// Four controls share the middle place, column 1: gold, pieces, transcendence and the top
    /// level badge. RefreshDetails must leave just one of them active, or they would lie over each
    /// other.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        _typeTabs = new BrinefoldTabToggleContainer(
            (LocalizeHelper.FromName("NAME_ROD"), GearIcons.Rods[10]), (LocalizeHelper.FromName("NAME_REEL"), GearIcons.Reels[10]), (LocalizeHelper.FromName("NAME_LURE"), GearIcons.Lures[4]))
        {
            Area = new(0, Top, 474, Top + 66), Changed = _ => ChangeType(),
        },
        _allSyntheticButton = new PaperButton
        {
            Area = new(482, Top, 632, Top + 66),
            Kind = ButtonKind.Quiet, FontSize = 24, Text = LocalizeHelper.FromName("NAME_FUSE_ALL"), Sound = null,
            Click = AllSyntheticButton_Click,
        },
        new Picture((canvas, area) => Panel.Card(canvas, area)) { Area = new(0, CardTop, 632, CardTop + CardHeight) },
        new UiObject("Card") { Area = new(0, CardTop, 632, CardTop + CardHeight), Children = [_upgradeDirectionObj = new UpgradeFlash()] },
        _details = new EquipmentDetails { Area = new(14, CardTop + 14, 618, CardTop + 118) },
        _equipButton = new PaperButton { Area = ButtonPlace(0), Kind = ButtonKind.Main, Sound = null, Click = EquipButton_Click },
        _enhanceButton = new CurrencyButtonModule
        {
            Area = ButtonPlace(1),
            Text = LocalizeHelper.FromName("NAME_ENHANCE"), Sound = null,
            Components = [_hold = HoldOnModule.ForPurchases(EnhanceButton_Click)],
        },
        _pieceButton = new EquipmentButtonModule
        {
            Area = ButtonPlace(1),
            Text = LocalizeHelper.FromName("NAME_ENHANCE"), Sound = null,
            Click = PieceButton_Click,
        },
        _transcendenceButton = new TranscendenceButton
        {
            Area = ButtonPlace(1),
            Text = LocalizeHelper.FromName("NAME_TRANSCEND"), Sound = null,
            Click = TranscendenceButton_Click,
        },
        _maxLevelObj = new Picture((canvas, area) => Badge.Label(canvas, area.MidX, area.MidY, LocalizeHelper.FromName("NAME_MAX_LEVEL"), Art.Core.Theme.Leaf, 22)) { Area = ButtonPlace(1) },
        _syntheticButton = new PaperPriceButton
        {
            Area = ButtonPlace(2),
            Kind = ButtonKind.Calm, Text = LocalizeHelper.FromName("NAME_FUSE"), Sound = null,
            Click = SyntheticButton_Click,
        },
        _fusionResult = new FusionResult { Area = new(0, CardTop, 632, CardTop + CardHeight), Sound = null },
        MakeGrid(CardTop + CardHeight, 6, new(93, GearCell.Height(93))),
        _coolTimeNotice = new Label(LocalizeHelper.FromDescription("DESC_LURES_WORK"))
        {
            Anchor = Anchor.BottomStrip, SizeDelta = new(0, NoticeHeight),
            Size = 21, Color = Art.Core.Theme.InkSoft, Align = Alignment.MiddleCenter,
        },
    ];

    /// <summary>
    /// Without parameters, or without the key, tab 0 opens.
    /// </summary>
    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        ManuallyChangeEquipmentTypeTab(parameters?.GetValueOrDefault(TabIndexParamKey, 0, logWarning: false) ?? 0);
    }

    /// <summary>
    /// Everything on the card is worked out again from the chosen piece, so it can be called after
    /// any change to a level, an amount or a price.
    /// </summary>
    protected override void RefreshDetails()
    {
        var piece = Piece;
        _allSyntheticButton.Interactable = _equipmentViewModel.AnySyntheticEquipmentExist(CurrentType);
        _details.SetInfoView(piece, _equipmentViewModel.EquippedEquipments[piece.EquipmentType], _equipmentViewModel.GetKeptAmount(piece));
        // A piece not owned yet also reads as wearable, but CanEquip is true only in the Possess
        // state, so the button stays disabled for it as it does for the worn piece.
        _equipButton.Text = LocalizeHelper.FromName(piece.EquipmentState == EquipmentState.Equip ? "NAME_WORN" : "NAME_WEAR");
        _equipButton.Interactable = piece.CanEquip;
        // Nobody should be tempted to wear something worse.
        _equipButton.Kind = CellOf(piece).IsBetter ? ButtonKind.Main : ButtonKind.Quiet;

        // The conditions below exclude each other. At the level cap either the badge or
        // transcendence shows, depending on the transcendence level; below it, the kind of cost
        // decides between gold and pieces.
        var withGold = EquipmentViewModel.IsEnhancedWithGold(piece);
        _maxLevelObj.Active = piece.FullMaxLevel;
        _transcendenceButton.Active = piece.CanTranscendence;
        _enhanceButton.Active = withGold && !piece.FullMaxLevel && !piece.CanTranscendence;
        _pieceButton.Active = !withGold && !piece.FullMaxLevel && !piece.CanTranscendence;
        _enhanceButton.Interactable = _pieceButton.Interactable = piece.CanEnhance;
        // Enhance calls RefreshDetails after each level, so this is worked out anew each time and
        // turns false once gold or levels run out.
        _hold.UseModule = _enhanceButton.Active && _equipmentViewModel.CanEnhanceToCurrency(piece);
        if (_transcendenceButton.Active)
            _transcendenceButton.SetPrices(
                piece.GetTranscendenceCost1, _itemViewModel.EnoughCurrency(CurrencyType.TranscendenceStone, piece.GetTranscendenceCost1),
                piece.GetTranscendenceCost2, _itemViewModel.EnoughCurrency(CurrencyType.VeskoCoin, piece.GetTranscendenceCost2));
        if (_enhanceButton.Active) _enhanceButton.SetWholeInfo(CurrencyType.Gold, _equipmentViewModel.GetRequireCostForEnhanceToCurrency(piece));
        if (_pieceButton.Active) ShowPieceCost(piece);

        _syntheticButton.Active = !piece.MaxGradeEquipment;
        _syntheticButton.Icon = piece.GetSprite;
        // Shows the free amount and not the whole one: with 8 spares, 4 of them kept for a skill,
        // and 5 required, it reads 4/5.
        _syntheticButton.Price = $"{_equipmentViewModel.GetFreeAmount(piece).ToShortString()}/{ItemDefines.RequireAmountForEquipmentSynthetic}";
        // The price looks affordable only for Avail; a click in either other state is answered
        // with its own notice.
        _syntheticButton.Affordable = _equipmentViewModel.CanSyntheticEquipment(piece) == EquipmentSystheticState.Avail;
    }

    /// <summary>Each band of grades has its own row.</summary>
    protected override bool StartsRow(PickCell cell) => Grade.StartsBand((int)((EquipmentCellView)cell).Equipment.EquipmentTableData.ItemGrade);

    /// <summary>
    /// Three columns of width 196 with gaps of 8: column 1 runs from 218 to 414.
    /// </summary>
    static SkiaSharp.SKRect ButtonPlace(int column) => new(14 + column * 204, CardTop + 130, 14 + column * 204 + 196, CardTop + 200);

    /// <summary>
    /// Finds cells of the type now shown only, and throws when the piece has none, so the grid must
    /// hold that type already.
    /// </summary>
    EquipmentCellView CellOf(EquipmentModel piece) => Cells.Cast<EquipmentCellView>().First(cell => cell.Equipment == piece);

    /// <summary>What is worn comes first; a better piece has its mark in the grid.</summary>
    void ChangeType()
    {
        // A fusion result still showing would belong to the type just left.
        _fusionResult.Active = false;
        // The notice takes a strip at the bottom, so for lures the grid must give up that height.
        _coolTimeNotice.Active = CurrentType == EquipmentType.Lure;
        LeaveBelow(_coolTimeNotice.Active ? NoticeHeight : 0, CardTop + CardHeight);
        var worn = _equipmentViewModel.EquippedEquipments[CurrentType];
        // The cell holding the worn piece is matched by reference, so the view model must hand out
        // the same model objects in both calls.
        Fill(_equipmentViewModel.GetEquipmentsByType(CurrentType).Select(piece => new EquipmentCellView(piece, _equipmentViewModel)), cell => ((EquipmentCellView)cell).Equipment == worn);
    }

    /// <summary>
    /// Looks up the piece that will be consumed, to show its type and grade with the number needed.
    /// The cast to int drops a fraction, as the real payment does.
    /// </summary>
    void ShowPieceCost(EquipmentModel piece)
    {
        var needed = _equipmentViewModel.GetEquipmentModelByGlobalIndex(piece.EquipmentTableData.RequireItemGlobalIndexForEnhance);
        var info = new RequireEquipmentInfo(needed.EquipmentType, needed.EquipmentTableData.ItemGrade, (int)_equipmentViewModel.GetRequireCostForEnhanceToEquipment(piece));
        _pieceButton.SetWholeInfo(info, _equipmentViewModel.CanEnhanceToEquipment(piece));
    }

    void EquipButton_Click()
    {
        AudioHelper.Play(Fx.EFFECT_GEAR_WEARING);
        _equipmentViewModel.EquipEquipment(Piece, true);
        _upgradeDirectionObj.Play();
    }

    /// <summary>
    /// RefreshDetails shows this button only below the level cap and enables it only for an owned
    /// piece, so a refusal here is put down to gold.
    /// </summary>
    void EnhanceButton_Click()
    {
        if (_equipmentViewModel.CanEnhanceToCurrency(Piece)) Enhance();
        else Notice.Refuse(ItemHelper.GetLocalizedLackDescription(CurrencyType.Gold));
    }

    /// <summary>
    /// Does the paid step without asking again, so it must be reached only through the check in
    /// EnhanceButton_Click.
    /// </summary>
    void Enhance()
    {
        AudioHelper.Play(Fx.EFFECT_ENHANCE);
        _upgradeDirectionObj.Play();
        _equipmentViewModel.EnhanceEquipmentToCurrency(Piece, inTutorialEnhance: false);
        RefreshDetails();
    }

    /// <summary>
    /// The price is in pieces of other gear, so the refusal speaks of equipment and not of a
    /// currency.
    /// </summary>
    void PieceButton_Click()
    {
        if (!_equipmentViewModel.CanEnhanceToEquipment(Piece))
        {
            Notice.Refuse(LocalizeHelper.FromDescription("DESC_LACK_EQUIPMENT"));
            return;
        }
        AudioHelper.Play(Fx.EFFECT_ENHANCE);
        _upgradeDirectionObj.Play();
        _equipmentViewModel.EnhanceEquipmentToEquipment(Piece);
    }

    void TranscendenceButton_Click()
    {
        if (!_equipmentViewModel.CanTranscendence(Piece))
        {
            // Names one currency at a time, stones first: with both short it tells of stones, and
            // of coins only when the stones suffice.
            var hasStones = _itemViewModel.EnoughCurrency(CurrencyType.TranscendenceStone, Piece.GetTranscendenceCost1);
            Notice.Refuse(ItemHelper.GetLocalizedLackDescription(hasStones ? CurrencyType.VeskoCoin : CurrencyType.TranscendenceStone));
            return;
        }
        AudioHelper.Play(Fx.EFFECT_GEAR_BREAKTHROUGH);
        _upgradeDirectionObj.Play();
        _equipmentViewModel.TranscendenceEquipment(Piece);
    }

    /// <summary>
    /// The two refusals differ because a player can hold enough spares and still be stopped by
    /// those kept for a skill. Only Avail falls through the switch to the fusing.
    /// </summary>
    void SyntheticButton_Click()
    {
        switch (_equipmentViewModel.CanSyntheticEquipment(Piece))
        {
            case EquipmentSystheticState.NotEnoughAmount:
                Notice.Refuse(LocalizeHelper.FromDescription("DESC_LACK_EQUIPMENT_FOR_SYNTHESIZE"));
                return;
            case EquipmentSystheticState.RequireForCharacterSkill:
                Notice.Refuse(LocalizeHelper.FromDescription("DESC_REQUIRE_FOR_OBTAIN_CHARACTER_SKILL"));
                return;
        }
        AudioHelper.Play(Fx.EFFECT_GEAR_FUSE);
        _upgradeDirectionObj.Play();
        _equipmentViewModel.SyntheticEquipment(Piece);
        // Fusing leaves the chosen piece as the source, so the product is looked up through its
        // table row. Both are shown in this grid, which lets CellOf find the product.
        var product = _equipmentViewModel.GetEquipmentModelByIndex(Piece.EquipmentTableData.SyntheticEquipmentIndex);
        CellOf(product).Flash();
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_FUSED", ItemHelper.NameOf(product.EquipmentTableData)));
    }

    /// <summary>
    /// Fuses whatever is free in the current type and then flashes each piece there is more of.
    /// </summary>
    void AllSyntheticButton_Click()
    {
        AudioHelper.Play(Fx.EFFECT_GEAR_FUSE);
        var fused = _equipmentViewModel.AllSyntheticEquipment(CurrentType);
        // An empty list would make the search for the best piece below fail.
        if (fused.Count == 0) return;
        foreach (var (piece, _) in fused) CellOf(piece).Flash();
        // On equal grades MaxBy keeps the first one, in the order of the list.
        var best = CellOf(fused.MaxBy(made => made.Piece.EquipmentTableData.ItemGrade).Piece);
        // The choice moves only to a piece marked as better. Otherwise the old one stays chosen,
        // and its card must be redrawn because its amounts may have changed.
        if (best.IsBetter) Pick(best);
        else RefreshDetails();
        ScrollTo(best);
        _fusionResult.Show(fused);
    }
}
