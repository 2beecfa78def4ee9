/*
 * Lets the player pick a jewel for one slot of a constellation and compare it with the one already
 * there. OnPush takes the slot from the parameters, collects the jewels on offer and calls
 * DisplayJewelryCells, which also runs whenever the filter changes. A choice in the grid goes to
 * the lower panel through OnSelectedCell_Changed. The set button checks the choice, asks before
 * replacing a jewel, and closes the popup with a result only after the view model has accepted it.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Jewels;

/// <summary>Chooses a jewel for a star. Answers Ok when one was set, Other1 when the player wants to find some first.</summary>
public sealed class ConstellationJewelryPopupController : BrinefoldPopupController
{
    /// <summary>
    /// The caller must put a ConstellationJewelryPopupParamter under this key, as OnPush reads the
    /// slot from it.
    /// </summary>
    public const string ConstellationJewelryPopupParamKey = "ConstellationJewelryPopupParamKey";

    const float Side = 356, Gap = 28, Filter = 84;

    public readonly record struct ConstellationJewelryPopupParamter(ConstellationModel Constellation, ConstellationSlotModel SlotModel);

    [Inject] readonly ConstellationViewModel _constellationViewModel = null!;

    /// <summary>
    /// Build assigns these controls, so it has to run before OnPush uses them.
    /// </summary>
    ConstellationJewelryInfoArea _inSlotJewelryInfoArea = null!, _selectedJewelryInfoArea = null!;
    JewelFilter _filter = null!;
    JewelGrid _jewels = null!;
    Picture _emptySign = null!;
    PaperButton _equipJewelryButton = null!, _findButton = null!;
    ConstellationJewelryModelBase[] _allOfJewelries = [];
    ConstellationJewelryPopupParamter _parameter;
    /// <summary>
    /// True while EquipAsync runs, so that a second press can't ask or equip twice.
    /// </summary>
    bool _isAsking;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // The height is that of the left column: two panels of 300 with 42 between them, where
            // the arrow of 28 has 7 free above and below.
            SheetWidth = PopupArt.Large, ContentHeight = 642, Title = LocalizeHelper.FromName("NAME_JEWEL_CHOOSE"), Icon = JewelIcons.All[7][3],
            Content =
            [
                _inSlotJewelryInfoArea = new ConstellationJewelryInfoArea(LocalizeHelper.FromName("NAME_JEWEL_IN_STAR"), false) { Area = new(0, 0, Side, 300) },
                new Picture(PaintArrow) { Area = new(Side / 2 - 24, 307, Side / 2 + 24, 335) },
                _selectedJewelryInfoArea = new ConstellationJewelryInfoArea(LocalizeHelper.FromName("NAME_JEWEL_CHOSEN"), true) { Area = new(0, 342, Side, 642) },
                _filter = new JewelFilter
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(-Side - Gap, 66), AnchoredPosition = new((Side + Gap) / 2, 0),
                    Changed = DisplayJewelryCells,
                },
                _jewels = new JewelGrid(124, 16)
                {
                    Anchor = Anchor.Fill, SizeDelta = new(-Side - Gap, -Filter), AnchoredPosition = new((Side + Gap) / 2, -Filter / 2),
                    Changed = OnSelectedCell_Changed,
                },
                _emptySign = new Picture((canvas, area) => EmptySign.Draw(canvas, area, LocalizeHelper.FromName("NAME_JEWEL_NONE"), LocalizeHelper.FromDescription("DESC_JEWEL_NONE")))
                {
                    // The same place as the grid: 384 stay free on the left for the panels and 84
                    // at the top for the filter. The shift is half of what the size loses, so the
                    // right and lower edges stay put.
                    Anchor = Anchor.Fill, SizeDelta = new(-Side - Gap, -Filter), AnchoredPosition = new((Side + Gap) / 2, -Filter / 2),
                },
            ],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_CANCEL"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                _findButton = new PaperButton
                {
                    Text = LocalizeHelper.FromName("NAME_STARS_FIND"), Icon = MenuIcons.Bottle,
                    Click = () => Answer(DialogResult.Other1),
                },
                _equipJewelryButton = new PaperButton { Text = LocalizeHelper.FromName("NAME_STARS_SET"), Sound = null, Click = OnEquipButton_Click },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _parameter = parameters!.GetValue<ConstellationJewelryPopupParamter>(ConstellationJewelryPopupParamKey);
        _inSlotJewelryInfoArea.SetJewelryInfoArea(_parameter.SlotModel.JewelryModelBase);
        // Collected once per opening. The filter only narrows this array and doesn't ask the view
        // model again.
        _allOfJewelries = [.. _constellationViewModel.AllOfJewelryModel().Where(jewelry => jewelry.Replacable)];
        // Just one of the two buttons shows. The whole collection decides, not the filtered list,
        // so a cut without jewels doesn't bring up the find button.
        _equipJewelryButton.Active = _allOfJewelries.Length > 0;
        _findButton.Active = _allOfJewelries.Length == 0;
        DisplayJewelryCells();
    }

    void DisplayJewelryCells()
    {
        // Clearing the choice first also empties the lower panel through Changed, and the new
        // cells then start with none marked. A jewel hidden by the filter thus can't be set.
        _jewels.Choose(null);
        var shown = _allOfJewelries.Where(jewelry => _filter.GroupIndex is null || jewelry.TableData.GroupIndex == _filter.GroupIndex).ToArray();
        _emptySign.Active = shown.Length == 0;
        // The highest level comes first, then the cut by its index. Grade only orders jewels equal
        // in both, and the order toggle turns just this last key: descending, grades 1 and 3 sort
        // as -1 and -3, so 3 leads.
        _jewels.Show(shown.OrderByDescending(jewelry => jewelry.CurrentLevel).ThenBy(jewelry => jewelry.TableData.GroupIndex)
            .ThenBy(jewelry => _filter.IsDescending ? -jewelry.TableData.Grade : jewelry.TableData.Grade));
    }

    void OnSelectedCell_Changed() => _selectedJewelryInfoArea.SetJewelryInfoArea(_jewels.Chosen);

    void OnEquipButton_Click()
    {
        // The checks run in order: nothing chosen, then no better than the old one, then a
        // question still open. IsNoBetter compares grade before level, so grade 3 at level 0
        // passes against grade 2 at level 5, while an equal pair is refused. A jewel with another
        // GroupIndex passes in any case.
        if (_jewels.Chosen is not { } jewelry) Notice.Refuse(LocalizeHelper.FromDescription("DESC_PLEASE_SELECT_GEM_TO_BE_EQUIP"));
        else if (_parameter.SlotModel.JewelryModelBase is { } old && IsNoBetter(jewelry, old)) Notice.Refuse(LocalizeHelper.FromDescription("DESC_GEMS_NOTICE_0003"));
        else if (!_isAsking) EquipAsync(jewelry).Forget();
    }

    async Task EquipAsync(ConstellationJewelryModelBase jewelry)
    {
        _isAsking = true;
        try
        {
            // An empty slot needs no question. If the player declines, the popup stays open with
            // the choice kept.
            if (_parameter.SlotModel.HasJewelry && !await ConstellationPopups.AskToReplaceAsync()) return;
            if (_constellationViewModel.EquipConstellationJewelry(_parameter.Constellation, _parameter.SlotModel, jewelry)) Answer(DialogResult.Ok);
        }
        finally
        {
            // Runs after a refusal or an exception too; otherwise the button would stay dead.
            _isAsking = false;
        }
    }

    void Answer(DialogResult result)
    {
        // The result is set before closing, so that it is in place when the popup goes.
        SetResult(result);
        OnClickClose();
    }

    /// <summary>Jewels of different cuts can't be compared.</summary>
    static bool IsNoBetter(ConstellationJewelryModelBase jewelry, ConstellationJewelryModelBase old) =>
        jewelry.TableData.GroupIndex == old.TableData.GroupIndex && (jewelry.TableData.Grade, jewelry.CurrentLevel).CompareTo((old.TableData.Grade, old.CurrentLevel)) <= 0;

    static void PaintArrow(SKCanvas canvas, SKRect area)
    {
        using var arrow = Curve.Polygon(new(area.Left, area.Top), new(area.Right, area.Top), new(area.MidX, area.Bottom));
        Paper.Fill(canvas, arrow, Theme.Leaf);
    }
}
