/*
 * Shows two lists side by side: the awake figures with their gifts on the left, and what the
 * jewels in the stars give, cut by cut, on the right. Build lays out the fixed parts once, with
 * two empty scrolls. Refresh then replaces the content of both scrolls from the view model,
 * wrapping the cells with List. Buttons under the left list lead to the jewel draw and to the sea
 * monsters.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>What the whole sky gives, and where more jewels come from.</summary>
public sealed class ConstellationOverViewSheet : ConstellationSheetBase
{
    /// <summary>
    /// Head is the room for a heading above each list. The left scroll also leaves 192 for the
    /// buttons below: it is 54 + 192 = 246 lower than its strip and moved up by (192 - 54) / 2 =
    /// 69, which leaves exactly 54 at the top and 192 at the bottom.
    /// </summary>
    const float Side = 560, Gap = 28, Head = 54;

    [Inject] readonly IContentAccess _viewContentManager = null!;

    Label _awakeText = null!;
    SleepingCat _cat = null!;
    PaperScroll _effectInfo = null!, _jewelryInfo = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>
    /// Whether the monsters button is there at all is asked once, while building; Refresh does not
    /// ask again.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        new UiObject("Figures")
        {
            Anchor = Anchor.LeftStrip, SizeDelta = new(Side, 0),
            Children =
            [
                _awakeText = new Label
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(-60, 44), AnchoredPosition = new(-30, 0),
                    Size = 28, Weight = Weight.Heavy, Color = Theme.Cloud,
                },
                new RoundButton { Anchor = Anchor.TopRight, SizeDelta = new(44, 44), Icon = SystemIcons.Info, Click = ConstellationPopups.Show },
                _cat = new SleepingCat(34) { Anchor = Anchor.Bottom, AnchoredPosition = new(-18, 318) },
                _effectInfo = new PaperScroll { Anchor = Anchor.Fill, SizeDelta = new(14, -Head - 192), AnchoredPosition = new(7, (192 - Head) / 2) },
                new PaperButton
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(0, 70), AnchoredPosition = new(0, 94), Kind = ButtonKind.Quiet, Icon = SeaSigns.Kraken, FontSize = 25,
                    Text = LocalizeHelper.FromName("NAME_STARS_MONSTERS"), Click = OnGotoKrakoonButton_Click, Active = _viewContentManager.HasView(ContentType.SecretSea),
                },
                new PaperButton
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(0, 78),
                    Icon = MenuIcons.Bottle, FontSize = 30, Text = LocalizeHelper.FromName("NAME_STARS_FIND"),
                    Click = _viewContentManager.OpenJewelDraw,
                },
            ],
        },
        new UiObject("Jewels")
        {
            Anchor = Anchor.Fill, SizeDelta = new(-Side - Gap, 0), AnchoredPosition = new((Side + Gap) / 2, 0),
            Children =
            [
                new Label(LocalizeHelper.FromName("NAME_STARS_IN_SKY"))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(0, 44),
                    Size = 28, Weight = Weight.Heavy, Color = Theme.Cloud,
                },
                _jewelryInfo = new PaperScroll { Anchor = Anchor.Fill, SizeDelta = new(14, -Head), AnchoredPosition = new(7, -Head / 2) },
            ],
        },
    ];

    /// <summary>
    /// Both lists are built anew whatever deepChange says, so the cells hold no state worth
    /// keeping.
    /// </summary>
    protected override void Refresh(bool deepChange)
    {
        // Made into an array because the figures are counted, compared and listed below, all from
        // one reading of the view model.
        var awake = ConstellationViewModel.GetCompleteConstellations().ToArray();
        _awakeText.Text = LocalizeHelper.FromDescription("DESC_STARS_AWAKE_COUNT", awake.Length, ConstellationViewModel.ConstellationDict.Count);
        // Below a longer list there is no room for her, and an empty one has its own picture.
        _cat.Active = awake.Length == 1;
        // With no figure awake, a single painted picture takes the place of the list and carries
        // the hint itself. Otherwise the hint follows as a label after the last figure.
        _effectInfo.Content = List(12, awake.Length == 0 ? [new Picture(PaintSleep) { SizeDelta = new(0, 380) }] :
        [
            .. awake.Select(board => new ConstellationEffectInfoCellView(board) { SizeDelta = new(0, 118) }),
            new Label(LocalizeHelper.FromDescription("DESC_STARS_HINT"))
            {
                SizeDelta = new(0, 90),
                Size = 23, Color = NightCard.Dim, Wraps = true, Align = Alignment.MiddleCenter,
            },
        ]);
        _jewelryInfo.Content = List(10, ConstellationViewModel.GetConstellationJewelryGroupCellModels().Select(jewels => new ConstellationJewelryGroupInfoCellView(jewels)));
    }

    /// <summary>
    /// The heights are tuned to the 380 given by Refresh: the icon is centred at 96, the heading
    /// runs from 176 to 216, and the hint has the 156 from 224 to the bottom.
    /// </summary>
    static void PaintSleep(SKCanvas canvas, SKRect area)
    {
        MenuIcons.Stars.At(canvas, area.MidX, area.Top + 96, 132);
        Words.Draw(canvas, LocalizeHelper.FromName("NAME_STARS_ASLEEP"), new(area.Left, area.Top + 176, area.Right, area.Top + 216), 28, Theme.Cloud, Weight.Heavy, SKTextAlign.Center);
        Words.Block(
            canvas, LocalizeHelper.FromDescription("DESC_STARS_HINT"), new SKRect(area.Left, area.Top + 224, area.Right, area.Bottom).Inset(24, 0),
            23, NightCard.Dim, align: SKTextAlign.Center);
    }

    /// <summary>
    /// Spreading the cells runs the lazy Select queries here, once, so each call makes its own new
    /// set of cells. The column grows with them, which gives the scroll its length.
    /// </summary>
    static Column List(float spacing, IEnumerable<UiObject> cells) =>
        new() { FitsHeight = true, Stretches = true, Spacing = spacing, Padding = new(0, 4, 14, 12), Children = [.. cells] };

    void OnGotoKrakoonButton_Click()
    {
        // The button appears with the SecretSea view, but the page behind it has its own
        // condition. Until that is met, a message tells the player instead of the page opening.
        if (_viewContentManager.AccessibleContentsPage(ContentType.SecretSeaMonstersOfSea)) _viewContentManager.OpenMonstersOfSea();
        else NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_SECRETZONE_LOCK_0003"));
    }
}
