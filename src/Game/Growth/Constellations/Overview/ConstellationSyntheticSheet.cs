/*
 * Turns several jewels of one cut and grade into one new jewel. Two rows of toggles set the cut
 * and the grade, and every choice runs Refresh, which updates the offer in the clam and the two
 * recipes. A recipe button checks with the view model, lets it make the jewel, and passes the
 * result to Chew. Chew locks the choices and starts the clam's meal; the clam's Ended or Left
 * event then unlocks them and tells the player what came out.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Constellations.Jewels;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>Feeds jewels to the clam: choose a cut, then a grade, then what is to become of them.</summary>
public sealed class ConstellationSyntheticSheet : ConstellationSheetBase
{
    /// <summary>
    /// Cuts is the height kept for the row of cuts, 92 for the toggles and 16 of space below; the
    /// grades and the clam both start under it.
    /// </summary>
    const float Cuts = 108, Side = 560, Gap = 28;

    readonly JewelToggle[] _groupToggles, _gradeToggles;
    UiObject _choices = null!;
    ClamView _clam = null!;
    SyntheticRecipes _recipes = null!;
    /// <summary>
    /// Set by Chew before the clam starts, and read by the handlers of its events, which rely on it
    /// not being null.
    /// </summary>
    ItemBase? _result;
    bool _isQuick;
    /// <summary>
    /// Both count from 1, as the game data does, while toggles and icon arrays count from 0; hence
    /// the + 1 when choosing and the - 1 when looking up.
    /// </summary>
    int _seletedGroupIndex = 1, _selectedGrade = 1;

    public ConstellationSyntheticSheet()
    {
        _groupToggles = [.. JewelIcons.All.Select(cut => new JewelToggle((canvas, area) => cut[1].At(canvas, area.MidX, area.MidY, 62)) { Grows = 1 })];
        // The highest grade gets no toggle, because a fusion needs a grade above. Were
        // TopMostGrade 5, there would be toggles for 1 to 4.
        _gradeToggles = [.. Enumerable.Range(1, ConstellationHelper.TopMostGrade - 1).Select(grade => new JewelToggle((canvas, area) => PaintGrade(canvas, area, grade)) { IsCard = true, Grows = 1 })];
    }

    /// <summary>
    /// How many jewels of the selected grade one fusion uses up.
    /// </summary>
    int Wanted => ConstellationHelper.GetSyntheticTableData(_selectedGrade).RequireAmount;

    protected override StatusBarOption StatusBarOption { get; } = StatusBarOption.CurrenciesOnly(CurrencyType.SyntheticSaveTypeTicket, CurrencyType.VeskoCoin);

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _choices = new UiObject("Choices")
        {
            Anchor = Anchor.Fill,
            Children =
            [
                new Row { Anchor = Anchor.TopStrip, SizeDelta = new(0, Cuts - 16), Spacing = 12, Stretches = true, Children = _groupToggles },
                new Column
                {
                    Anchor = Anchor.LeftStrip, SizeDelta = new(Side, -Cuts), AnchoredPosition = new(0, -Cuts / 2),
                    Spacing = 14, Stretches = true,
                    Children = _gradeToggles,
                },
            ],
        },
        _clam = new ClamView
        {
            Anchor = Anchor.Fill, SizeDelta = new(-Side - Gap, -Cuts), AnchoredPosition = new((Side + Gap) / 2, -Cuts / 2),
            Children =
            [
                _recipes = new SyntheticRecipes(OnRandomSyntheticButton_Click, OnSaveTypeSyntheticButton_Click)
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(-48, 192), AnchoredPosition = new(0, 20),
                },
            ],
        },
    ];

    /// <summary>
    /// The clam and the parents of the toggles come from Build, so the wiring has to wait until the
    /// sheet has been built.
    /// </summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        _clam.Ended += ShowResult;
        _clam.Left += TellResult;
        Join(_groupToggles, index => _seletedGroupIndex = index + 1);
        Join(_gradeToggles, index => _selectedGrade = index + 1);
    }

    protected override void Refresh(bool deepChange)
    {
        // The grade cards paint the selected cut and its amounts, so they are repainted whenever
        // the cut or the stock may have changed.
        foreach (var toggle in _gradeToggles) toggle.Refresh();
        ChangeJewelryGrade();
    }

    /// <summary>
    /// Makes the toggles one exclusive choice by adding a ToggleArray to the row or column they
    /// already lie in. The new index is stored before Refresh, which reads it.
    /// </summary>
    void Join(JewelToggle[] toggles, Action<int> choose) => toggles[0].Parent!.Add(new ToggleArray(toggles)
    {
        Chosen = index =>
        {
            choose(index);
            Refresh(false);
        },
    });

    void ChangeJewelryGrade()
    {
        var cut = JewelIcons.All[_seletedGroupIndex - 1];
        var owned = ConstellationViewModel.GetJewelryModelBase(_seletedGroupIndex, _selectedGrade)?.Amount ?? 0;
        // Shows no more jewels than are wanted: 7 owned with 5 wanted offers 5. Taking the smaller
        // number first also keeps a huge stock from overflowing the int. A jewel without a model
        // counts as 0.
        _clam.Offer(cut[_selectedGrade - 1], Wanted, (int)Math.Min(owned, Wanted));
        // An index equal to the grade points to the next grade, as arrays count from 0: for grade
        // 2, cut[2] is the icon of grade 3.
        _recipes.Show(
            JewelTile.Surprise[_selectedGrade], cut[_selectedGrade], ConstellationViewModel.CanRandomSynthetic(_seletedGroupIndex, _selectedGrade),
            ConstellationViewModel.GetCurrencyVoForSynthetic(_selectedGrade));
    }

    void OnRandomSyntheticButton_Click()
    {
        // The recipe button can still be clicked when jewels are lacking, so the check is made
        // again here and a refusal names the amount needed.
        if (ConstellationViewModel.CanRandomSynthetic(_seletedGroupIndex, _selectedGrade)) Chew(ConstellationViewModel.RandomSyntheticJewelry(_seletedGroupIndex, _selectedGrade));
        else Notice.Refuse(LocalizeHelper.FromDescription("DESC_GEM_0001", Wanted));
    }

    void OnSaveTypeSyntheticButton_Click()
    {
        switch (ConstellationViewModel.CanSaveTypeSynthetic(_seletedGroupIndex, _selectedGrade))
        {
            case CanSaveTypeSyntheticResultType.NotEnoughCurrency:
                Notice.Refuse(ItemHelper.GetLocalizedLackDescription(ConstellationViewModel.GetCurrencyVoForSynthetic(_selectedGrade).Type));
                break;
            case CanSaveTypeSyntheticResultType.NotEnoughAmount:
                Notice.Refuse(LocalizeHelper.FromDescription("DESC_GEM_0001", Wanted));
                break;
            // Every result not named above fuses, so a new kind of refusal needs its own case.
            default:
                Chew(ConstellationViewModel.SaveSyntheticJewelry(_seletedGroupIndex, _selectedGrade));
                break;
        }
    }

    /// <summary>The new jewel is the player's already; the meal only shows it.</summary>
    void Chew(ItemBase? result)
    {
        // Without a result there is no meal, and nothing has been locked yet.
        if (result is null) return;
        _result = result;
        // Read before it is set in the next step: the first fusion gets the full meal, and later
        // ones the quick one.
        _isQuick = ConstellationViewModel.HasSeenFusion;
        ConstellationViewModel.HasSeenFusion = true;
        // Who fuses many keeps the pointer where it is.
        (_choices.Interactable, _recipes.Interactable, _recipes.Active) = (false, false, _isQuick);
        // Comes last, since the clam's events lead to handlers that need _result and _isQuick.
        _clam.Eat(result, _isQuick);
    }

    void ShowResult()
    {
        (_choices.Interactable, _recipes.Interactable, _recipes.Active) = (true, true, true);
        // A quick meal ends with a passing message, so that the next fusion can start at once; the
        // full one opens a popup with the jewel.
        if (_isQuick) NavigationHelper.PushToastMessage(ItemHelper.GetTranslatedItemObtain(_result!.ItemGlobalIndex, 1));
        else ConstellationPopups.ShowReceived(_result!);
    }

    void TellResult()
    {
        (_choices.Interactable, _recipes.Interactable, _recipes.Active) = (true, true, true);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_JEWEL_CLAM_GAVE", ItemHelper.GetTranslatedItemName(_result!.ItemGlobalIndex)), duration: 4);
    }

    /// <summary>
    /// Reads the selected cut while painting and not when the toggle is made, so the same cards
    /// serve every cut.
    /// </summary>
    void PaintGrade(SKCanvas canvas, SKRect area, int grade)
    {
        var row = ConstellationJewelry.Manager.GetItemByGroupAndGrade(_seletedGroupIndex, grade);
        var amount = ConstellationViewModel.GetJewelryModelBase(_seletedGroupIndex, grade)?.Amount ?? 0;
        var line = area.Inset(18, 0);
        // The tile wants the cut counted from 0 but the grade from 1. It is marked short when the
        // stock does not reach what one fusion of this grade needs.
        JewelTile.Draw(canvas, line.TakeLeft(112, 22).Middle(112, 112), _seletedGroupIndex - 1, grade, amount.ToString("N0", CultureInfo.InvariantCulture),
            @short: amount < ConstellationHelper.GetSyntheticTableData(grade).RequireAmount);
        Words.Draw(canvas, ConstellationHelper.GetLocalizedGradeName(grade), line with { Top = area.MidY - 40, Bottom = area.MidY }, 27, Theme.Ink, Weight.Heavy);
        // Level 0 gives the ability of a jewel that has not been enhanced.
        var ability = ConstellationHelper.GetJewelryAbility(row, 0);
        StatLine.Draw(canvas, line with { Top = area.MidY + 2, Bottom = area.MidY + 38 }, ability.AbilityType.GetAbilityNameString(), "+" + ability.ToAbilityString(), size: 23);
    }
}
