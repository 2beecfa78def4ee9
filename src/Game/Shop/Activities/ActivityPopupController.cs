/*
 * Lists the running activities, one at a time, with a banner, a period and a row for each step.
 * Build takes the running ones from ActivityController into _shown and adds tabs when there are
 * several; with none it builds a sheet that says so. A change of tab merely repaints the one
 * Picture, whose Paint looks up the chosen activity and hands its steps to PaintStep. OnPush marks
 * the activities as seen, which quiets the controller's HasNews until further steps are reached.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using Quellor.Wire;
using R3;
using SkiaSharp;

namespace Quellor.Game.Shop.Activities;

/// <summary>What the harbour celebrates: until when, what it takes, and what it brings.</summary>
public sealed class ActivityPopupController : BrinefoldPopupController
{
    const float BannerHigh = 200, RowHigh = 92, Gap = 12;

    static readonly SKColor Done = Tint.Hex("#D6EFE6");

    [Inject] readonly ActivityController _activityController = null!;

    /// <summary>
    /// Taken once in Build and kept while the popup stands, so the tab indexes stay valid even if
    /// an activity ends or the controller reads new ones meanwhile.
    /// </summary>
    Activity[] _shown = [];
    BrinefoldTabToggleContainer? _tabs;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    /// <summary>
    /// Without tabs the index is 0, and a negative choice is raised to 0 as well. _shown must not
    /// be empty here; Build sees to that by making the painted list only after its check for none.
    /// </summary>
    Activity Chosen => _shown[Math.Max(0, _tabs?.Chosen ?? 0)];

    protected override IReadOnlyList<UiObject> Build()
    {
        _shown = [.. _activityController.Running];
        if (_shown.Length == 0) return [Nothing()];
        // Room for the tab strip and the gap below it: 58 + 12 = 70 with several activities,
        // otherwise 0. The list is made 70 shorter and moved down by half of that, 35, so that its
        // lower edge stays where it was.
        var head = _shown.Length > 1 ? 58 + Gap : 0;
        var list = new Picture(Paint) { Anchor = Anchor.Fill, SizeDelta = new(0, -head), AnchoredPosition = new(0, -head / 2) };
        var content = new List<UiObject> { list };
        if (_shown.Length > 1) content.Add(_tabs = new BrinefoldTabToggleContainer(TabLook.Strip, [.. _shown.Select(activity => (NameOf(activity), (Icon?)null))]) { Anchor = Anchor.TopStrip, SizeDelta = new(0, 58), Changed = _ => list.Refresh() });
        return
        [
            new PopupSheet(this)
            {
                // The sheet is as high as the activity with the most steps needs, because its
                // height doesn't follow the tabs. With tabs and at most 7 steps that is 70 + 200 +
                // 12 + 7 * 104 = 1010; a shorter activity leaves room at the bottom.
                Title = LocalizeHelper.FromName("NAME_ACTIVITIES"), Icon = MarketIcons.Bunting, SheetWidth = PopupArt.Medium,
                ContentHeight = head + BannerHigh + Gap + _shown.Max(activity => activity.Steps.Length) * (RowHigh + Gap), Content = content,
            },
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Covers all activities the controller holds, including those whose tab is never opened.
        _activityController.MarkSeen();
    }

    /// <summary>The last celebration may have ended since its sign was seen.</summary>
    PopupSheet Nothing() => new(this)
    {
        Title = LocalizeHelper.FromName("NAME_ACTIVITIES"), Icon = MarketIcons.Bunting, ContentHeight = 330,
        Content =
        [
            new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.TopStrip, SizeDelta = new(0, 250) },
            new SleepingCat(29) { Anchor = Anchor.Top, AnchoredPosition = new(-16, -162) },
            new Label(LocalizeHelper.FromDescription("DESC_ACTIVITY_NONE"))
            {
                Anchor = Anchor.BottomStrip, SizeDelta = new(0, 64),
                Size = 26, Align = Alignment.MiddleCenter,
            },
        ],
    };

    static string NameOf(Activity activity) => LocalizeHelper.FromName($"NAME_ACTIVITY_{activity.Type}".ToUpperInvariant());

    void Paint(SKCanvas canvas, SKRect area)
    {
        // TakeTop cuts the banner and its gap off the area, so the rows further down are counted
        // from what is left.
        var banner = area.TakeTop(BannerHigh, Gap);
        var activity = Chosen;
        ActivityPicture.Draw(canvas, banner, ActivityPicture.Of(activity.Type));
        var plate = new SKRect(banner.Left + 18, banner.Bottom - 64, banner.Left + 330, banner.Bottom - 16);
        Panel.Plate(canvas, plate, 20, 0.8f);
        Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_ACTIVITY_PERIOD", Write(activity.Start), Write(activity.End)), plate.Inset(18, 0), 24, Theme.Cloud, Weight.Heavy, SKTextAlign.Center);
        for (var i = 0; i < activity.Steps.Length; i++) PaintStep(canvas, area.Row(i, RowHigh, Gap), activity, activity.Steps[i]);
    }

    static void PaintStep(SKCanvas canvas, SKRect area, Activity activity, ActivityStep step)
    {
        var isReached = step.Aim <= activity.Progress;
        Panel.Card(canvas, area, isReached ? Done : null);
        var room = area.Inset(18, 10);
        // The place for the mark is cut off even when the step isn't reached, so that the presents
        // stand in the same columns in all rows.
        var mark = room.TakeRight(50, 8);
        if (isReached) Marks.Done(canvas, mark.MidX, mark.MidY, 18, Theme.Leaf.Sink(0.06f));
        // Places are taken from the right inwards, so the items are walked backwards to read in
        // their own order from left to right.
        foreach (var item in step.Items.Reverse())
        {
            // A present without a positive index, or one for which no icon is found, is drawn as a
            // chest.
            var place = room.TakeRight(128, 6);
            (item.GlobalIndex > 0 ? ItemHelper.GetItemIconSprite(item.GlobalIndex) ?? SystemIcons.Chest : SystemIcons.Chest).At(canvas, place.Left + 26, place.MidY, 50);
            Lettering.Draw(canvas, item.Amount, place.Left + 58, place.MidY, 25, Theme.Ink, Weight.Figures);
        }
        // All bars end where those of the richest step do.
        for (var free = activity.Steps.Max(other => other.Items.Length) - step.Items.Length; free > 0; free--) room.TakeRight(128, 6);
        var term = activity.Type == ActivitiesType.NiuDan ? "DESC_ACTIVITY_DRAWS" : "DESC_ACTIVITY_DAYS";
        var line = room;
        var head = room.TakeTop(32, 0);
        var state = isReached ? LocalizeHelper.FromDescription("DESC_ACTIVITY_REACHED") : $"{activity.Progress.ToShortString()}/{step.Aim.ToShortString()}";
        // Drawn before the condition because it cuts its width off head. It takes what its text
        // measures plus 8, but at most 55 percent of the line, so the condition keeps some room.
        Words.Draw(canvas, state, head.TakeRight(MathF.Min(head.Width * 0.55f, Lettering.Measure(state, 21) + 8), 12), 21, isReached ? Theme.Teal : Theme.InkSoft, Weight.Semi, SKTextAlign.Right);
        Words.Draw(canvas, LocalizeHelper.FromDescription(term, step.Aim), head, 25, Theme.Ink);
        Garland.Draw(canvas, line with { Left = line.Left + 4, Top = room.Top + 2, Right = line.Right - 12 }, (float)activity.Progress / step.Aim);
    }

    /// <summary>
    /// NAME_MONTHS has to hold twelve names in order, parted by "|". Months count from 1 and the
    /// parts from 0: 5 March takes day 5 and part 2.
    /// </summary>
    static string Write(DateTime day) => LocalizeHelper.FromDescription("DESC_ACTIVITY_DATE", day.Day, LocalizeHelper.FromName("NAME_MONTHS").Split('|')[day.Month - 1]);
}
