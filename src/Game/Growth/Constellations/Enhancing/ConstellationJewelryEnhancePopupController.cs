/*
 * Runs the popup in which a jewel is fed and then enhanced. Steps on the food cards gather in
 * _temporaryInvestmentData, which is only a plan; feeding hands it to the view model, which pays
 * and saves. Once the jewel's growth is full, the feeding buttons give way to the star button. An
 * attempt is decided and saved first, then shown by the stage, and only then are the other views
 * told. ResetInvestmentData starts each round with an empty plan and redraws everything.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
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
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Constellations.Enhancing;

/// <summary>Feeds a shining jewel, then calls a star that may raise its level. What is laid out is paid only when it is fed.</summary>
public sealed class ConstellationJewelryEnhancePopupController : BrinefoldPopupController
{
    public const string PopupParamKey = "PopupParamKey";

    /// <summary>
    /// A touch before this many seconds doesn't cut the show short: one at 1 second is ignored, one
    /// at 2 seconds ends it.
    /// </summary>
    const double SkippableEnhanceDirectionSeconds = 1.5;
    /// <summary>
    /// Width of the jewel's side and the space beside it. The food part is narrowed by their sum,
    /// 644, and moved right by half of it, 322, so that it fills just the rest.
    /// </summary>
    const float Side = 612, Gap = 32;

    /// <summary>
    /// Units for each step, in the order of the tabs: the chosen tab's number is the index here,
    /// and the tab texts are made from the same array.
    /// </summary>
    static readonly int[] Multipliers = [10, 100, 1000, 10000];
    static readonly Icon FallingStar = new(s =>
    {
        s.Flat("M-.5 .1L1 -1L.1 .5Z", Theme.Cloud.Fade(0.7f));
        s.Star(-0.3f, 0.3f, 0.68f, 0.34f, 5, Theme.Honey);
    });

    [Inject] readonly ConstellationSetting _constellationSetting = null!;
    [Inject] readonly ConstellationViewModel _constellationViewModel = null!;
    [Inject] readonly ICurrencyManageable _currencyManageable = null!;

    PopupSheet _sheet = null!;
    JewelStage _stage = null!;
    BrinefoldTabToggleContainer _multipliers = null!;
    ConstellationJewelryEnhanceInvestmentArea[] _investmentAreas = [];
    /// <summary>
    /// Lies over the whole popup during the show and takes the touches, so that a touch to skip
    /// doesn't reach a button.
    /// </summary>
    UiObject _touchCover = null!;
    ExpGage _expGage = null!;
    Label _maxLevelText = null!;
    PaperButton _resetButton = null!, _investigateExpButton = null!, _enhanceButton = null!;
    ConstellationJewelryUniqueModel _targetModel = null!;
    /// <summary>
    /// Replaced, not emptied, at each reset, because its limit comes from the growth that the jewel
    /// lacks at that moment.
    /// </summary>
    TemporaryInvestmentData _temporaryInvestmentData = null!;

    /// <summary>The purse stays in sight above the popup.</summary>
    protected override StatusBarOption StatusBarOption =>
        StatusBarOption.CurrenciesOnly([.. _constellationSetting.CurrencyRatio.Select(food => food.RequireCurrencyType)]) with { OrderInLayer = SortingOrders.Popup + 1 };

    /// <summary>
    /// The jewel travels under PopupParamKey, and OnPush reads it back by the same key and type.
    /// </summary>
    public static void Push(ConstellationJewelryUniqueModel jewelry) =>
        NavigationHelper.PushPopup(Popup.ConstellationJewelryEnhancePopup, NavigationHelper.SpawnParam(PopupParamKey, jewelry));

    /// <summary>
    /// The star button, the top level text and the feeding buttons share the bottom strip, so
    /// UpdateJewelryInfo must show only one group at a time. The order of CurrencyRatio sets the
    /// order of the cards, and each card's callback keeps its own index for the click handler.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            SheetWidth = PopupArt.Large, ContentHeight = 760, Title = LocalizeHelper.FromName("NAME_JEWEL_ENHANCE"), Icon = JewelIcons.All[7][4],
            Content =
            [
                _stage = new JewelStage { Anchor = Anchor.LeftStrip, SizeDelta = new(Side, 0) },
                new UiObject("Food")
                {
                    Anchor = Anchor.Fill, SizeDelta = new(-Side - Gap, 0), AnchoredPosition = new((Side + Gap) / 2, 0),
                    Children =
                    [
                        _multipliers = new BrinefoldTabToggleContainer(TabLook.Choice, [.. Multipliers.Select(multiplier => $"×{multiplier.ToShortString()}")])
                        {
                            Anchor = Anchor.TopStrip, SizeDelta = new(0, 62),
                            Changed = _ => RefreshAreas(),
                        },
                        new Column
                        {
                            Anchor = Anchor.Fill, SizeDelta = new(0, -248), AnchoredPosition = new(0, 44), Spacing = 12, Stretches = true,
                            Children = _investmentAreas = [.. _constellationSetting.CurrencyRatio.Select((food, i) => new ConstellationJewelryEnhanceInvestmentArea(food, () => OnTemporaryInvestigateExpButton_Click(i)) { Grows = 1 })],
                        },
                        _expGage = new ExpGage { Anchor = Anchor.BottomStrip, SizeDelta = new(0, 40), AnchoredPosition = new(0, 110) },
                        _resetButton = new PaperButton
                        {
                            Anchor = Anchor.BottomLeft, SizeDelta = new(200, 90),
                            Kind = ButtonKind.Quiet, FontSize = 27, Text = LocalizeHelper.FromName("NAME_JEWEL_UNDO"),
                            Click = ResetInvestmentData,
                        },
                        _investigateExpButton = new PaperButton
                        {
                            Anchor = Anchor.BottomStrip, SizeDelta = new(-216, 90), AnchoredPosition = new(108, 0),
                            FontSize = 32, Text = LocalizeHelper.FromName("NAME_JEWEL_FEED"), Sound = null,
                            Click = OnApplyExpButton_Click,
                        },
                        _enhanceButton = new PaperButton
                        {
                            Anchor = Anchor.BottomStrip, SizeDelta = new(0, 90),
                            FontSize = 32, Icon = FallingStar, Text = LocalizeHelper.FromName("NAME_JEWEL_CALL_STAR"), Sound = null,
                            Click = OnEnhanceButton_Click,
                        },
                        _maxLevelText = new Label(LocalizeHelper.FromDescription("DESC_JEWEL_MAX"))
                        {
                            Anchor = Anchor.BottomStrip, SizeDelta = new(0, 90),
                            Size = 28, Wraps = true, Align = Alignment.MiddleCenter,
                        },
                    ],
                },
            ],
        },
        _touchCover = new UiObject("TouchCover") { Anchor = Anchor.Fill, TakesTouches = true, Active = false },
    ];

    /// <summary>
    /// Needs the jewel in the parameters. The sheet is built without one, so its icon is replaced
    /// here, and the reset at the end makes the first plan and draws the rest.
    /// </summary>
    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _targetModel = parameters!.GetValue<ConstellationJewelryUniqueModel>(PopupParamKey);
        _sheet.Icon = _targetModel.GetSprite;
        ResetInvestmentData();
    }

    void UpdateJewelryInfo()
    {
        // CanEnhance is false at the top level, so at most one of the two is true; with neither,
        // the jewel can still be fed.
        var (isMax, isFull) = (_targetModel.IsMaxLevel, ConstellationViewModel.CanEnhance(_targetModel));
        _stage.Refresh(_targetModel);
        _maxLevelText.Active = isMax;
        _enhanceButton.Active = isFull;
        _resetButton.Active = _investigateExpButton.Active = !isMax && !isFull;
        RefreshAreas();
        // At the top level the gauge is simply drawn full, and leaving here keeps RequireExp out
        // of the divisions below.
        if (isMax)
        {
            _expGage.Show(LocalizeHelper.FromDescription("DESC_LEVEL_MAX"), 1, 1);
            return;
        }
        // The gauge shows the saved growth and the planned growth together. With Exp 300, 200 laid
        // out and 1000 needed, the text is made from 500 and 1000, and the two fractions are 0.3
        // and 0.5.
        var (exp, expected, need) = (_targetModel.Exp, _targetModel.Exp + _temporaryInvestmentData.InvestedExp, _targetModel.RequireExp);
        _expGage.Show(ConstellationHelper.ToExpString(expected, need), (float)(exp / need), (float)(expected / need));
    }

    /// <summary>
    /// Also run when another multiplier is chosen, since the size of the next step, and so whether
    /// it can be paid, depends on it.
    /// </summary>
    void RefreshAreas()
    {
        foreach (var area in _investmentAreas)
        {
            area.Investigate(_temporaryInvestmentData.InvestedCurrencyCountDict[area.CurrencyType]);
            // Worked out after each step, so holding the button stops by itself at a full jewel or
            // a light purse instead of repeating the refusal.
            area.CanRepeat = CountToAdd(area.CurrencyType) > 0;
        }
    }

    /// <summary>
    /// Dropping the plan costs nothing, as the purse is untouched until feeding. The currencies are
    /// given so that each card's entry can be read from the start.
    /// </summary>
    void ResetInvestmentData()
    {
        _temporaryInvestmentData = new(_targetModel.IsMaxLevel ? 0 : _targetModel.RemainExp, _investmentAreas.Select(area => area.CurrencyType));
        UpdateJewelryInfo();
    }

    /// <summary>Units of the next step: no more than the jewel can eat. 0 when it is full or the purse is too light.</summary>
    int CountToAdd(CurrencyType currency)
    {
        if (_targetModel.IsMaxLevel || !_temporaryInvestmentData.CanInvestigate) return 0;
        // A choice below 0 counts as the first tab, so the step is then 10 units.
        var count = _temporaryInvestmentData.CountFor(Multipliers[Math.Max(0, _multipliers.Chosen)], _constellationSetting.GetRatio(currency));
        // What is laid out hasn't left the purse yet, so it must be counted along: with 900 laid
        // out and a step of 100, the purse has to hold 1000. A step that can't be paid whole is
        // refused, not shortened.
        return _currencyManageable.EnoughCurrency(currency, _temporaryInvestmentData.InvestedCurrencyCountDict[currency] + count) ? count : 0;
    }

    void OnTemporaryInvestigateExpButton_Click(int index)
    {
        var currency = _investmentAreas[index].CurrencyType;
        // The count is worked out at the click, not taken from the last drawing. On 0 the reason
        // is found in order: top level, then a light purse if the jewel could still eat, otherwise
        // a full jewel.
        if (CountToAdd(currency) is > 0 and var count)
        {
            _temporaryInvestmentData.AddCount(currency, count, _constellationSetting.GetRatio(currency));
            UpdateJewelryInfo();
        }
        else Notice.Refuse(_targetModel.IsMaxLevel ? LocalizeHelper.FromDescription("DESC_GEM_0004")
            : _temporaryInvestmentData.CanInvestigate ? ItemHelper.GetLocalizedLackDescription(currency)
            : LocalizeHelper.FromDescription("DESC_GEM_0002"));
    }

    void OnApplyExpButton_Click()
    {
        // With nothing laid out the second part isn't run, so an empty plan never reaches the use
        // case.
        if (_temporaryInvestmentData.InvestedExp > 0 && _constellationViewModel.InvestigateExpJewelry(_targetModel, _temporaryInvestmentData))
        {
            AudioHelper.Play(Fx.EFFECT_ENHANCE);
            // The old plan has been paid. A new one takes its limit from the grown jewel, and the
            // redraw brings up the star button if it is full now.
            ResetInvestmentData();
        }
        else Notice.Refuse(LocalizeHelper.FromDescription("DESC_GEM_0003"));
    }

    void OnEnhanceButton_Click()
    {
        // Checked again at the click, whatever the button showed, before anything is spent on an
        // attempt.
        if (!CanClose || !ConstellationViewModel.CanEnhance(_targetModel)) return;
        // Read before the attempt, because it changes this same model and the old values would be
        // gone for the "before → after" text.
        var before = (Ability: ConstellationHelper.GetJewelryAbility(_targetModel), Wishes: _targetModel.DesirePoint);
        // The outcome is fixed and saved here; the show that follows only tells it, so cutting it
        // short changes nothing.
        var success = _constellationViewModel.EnhanceJewelry(_targetModel);
        var ability = ConstellationHelper.GetJewelryAbility(_targetModel);
        if (success)
            _stage.CallStar(
                true, LocalizeHelper.FromDescription("DESC_JEWEL_SUCCESS", _targetModel.Level),
                (ability.AbilityType.GetAbilityNameString(), $"+{before.Ability.ToAbilityString()} → +{ability.ToAbilityString()}"));
        else
            _stage.CallStar(false, LocalizeHelper.FromName("NAME_JEWEL_FAILURE"),
                (LocalizeHelper.FromName("NAME_JEWEL_WISHES"), $"{ConstellationHelper.ToPercentString(before.Wishes)} → {ConstellationHelper.ToPercentString(_targetModel.DesirePoint)}"));
        // Not awaited, so the click handler returns while the show runs on.
        ShowEnhanceResultDirectionAsync(success).Forget();
    }

    /// <summary>It ends by itself, or by a touch once the star has been seen.</summary>
    async Task ShowEnhanceResultDirectionAsync(bool success)
    {
        var pointer = GameLoop.Current.Pointer;
        // Back stays off until the show ends, and the finally block turns it on again.
        SetActiveBackKey(false);
        (_touchCover.Active, _enhanceButton.Interactable) = (true, false);
        // Even if a wait throws, the finally block takes the cover away and frees the button and
        // the back key; otherwise the popup would stay blocked. The reset after it runs only when
        // both waits end normally.
        try
        {
            await Frame.Until(() => _stage.Elapsed >= WishingStar.Length || (pointer.WentDown && _stage.Elapsed >= SkippableEnhanceDirectionSeconds), Life);
            // The touch that ended it presses nothing else.
            await Frame.Until(() => !pointer.IsDown, Life);
        }
        finally
        {
            _stage.EndShow();
            (_touchCover.Active, _enhanceButton.Interactable) = (false, true);
            SetActiveBackKey(true);
            // EnhanceJewelry tells no views, so it is done here, where it can't give away the
            // result before the show is over.
            _constellationViewModel.StateHasChanged(success);
        }
        // Draws the level and growth that the attempt left, with a fresh plan to match.
        ResetInvestmentData();
    }
}
