/*
 * Shows the current goal of a chain as a painted row with a progress bar and a button. SetCellData
 * binds the chain and forces a full update; RefreshCellData repeats it for the same chain and
 * repaints the row only when goal, reward or claim has changed. Show works out that claim, Paint
 * draws it, and a press goes to AchievementViewModel. The goal is read from the model each time,
 * so the cell follows when the chain moves on.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Lobby.Missions;

/// <summary>A chain's goal: how far one is, what it brings, and the button that takes it. Held, the button takes one goal after the other.</summary>
public sealed class AchievementCellView : BrinefoldCellView
{
    const float RowWidth = 1228;

    [Inject] readonly AchievementViewModel _achievementViewModel = null!;

    readonly Picture _row;
    readonly PaperBar _progressGage;
    readonly PaperButton _completeButton;
    (int Goal, int Amount, Claim Claim) _shown;

    public AchievementCellView()
    {
        // Bar and button take their places from GoalRow, which also paints the row, so both keep
        // to the same layout.
        var area = SKRect.Create(RowWidth, GoalRow.Height);
        SizeDelta = new(RowWidth, GoalRow.Height);
        Children =
        [
            _row = new Picture(Paint) { Anchor = Anchor.Fill, TakesTouches = true, Components = [new HasTip(Explain)] },
            _progressGage = new PaperBar { Area = GoalRow.Progress(area) },
            _completeButton = new PaperButton
            {
                Area = GoalRow.Act(area), Kind = ButtonKind.Calm, FontSize = 25, Sound = null, Components = [new HoldOnModule(CompleteAchievementButton_Click)],
            },
        ];
    }

    AchievementProgressModel Model => ((AchievementCellModel)CellModel!).AchievementProgress;

    /// <summary>The last one stays to be seen when a chain is finished.</summary>
    Achievement Goal => Model.InProgressAchievement;

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        _completeButton.Text = LocalizeHelper.FromName("NAME_COLLECT");
        // Forgets what the previous chain showed, so that the comparison in Show doesn't skip the
        // repaint.
        _shown = default;
        Show(isNew: true);
    }

    public override void RefreshCellData() => Show(isNew: false);

    /// <summary>
    /// Progress is floored, since plain N0 would round up: 168 of 600 seconds reads 2 / 10, not 3 /
    /// 10.
    /// </summary>
    void Show(bool isNew)
    {
        var require = Model.RequireProgressValue;
        // A finished chain counts as full, and a daily goal stops at its target: 7 of 5 shows as 5
        // / 5. Other goals keep the surplus and show 7 / 5.
        var done = Model.CompleteSequence || (Goal.AchievementType == AchievementType.Daily && Model.ProgressValue > require) ? require : Model.ProgressValue;
        // Time at sea is counted in seconds.
        _progressGage.Text = Goal.TrackingType == TrackingType.PlaySeconds
            ? LocalizeHelper.FromDescription("DESC_MINUTE", string.Create(CultureInfo.InvariantCulture, $"{Math.Floor(done / 60):N0} / {require / 60:N0}"))
            : string.Create(CultureInfo.InvariantCulture, $"{Math.Floor(done):N0} / {require:N0}");
        if (isNew) _progressGage.Set((float)(done / require));
        else _progressGage.Value = (float)(done / require);

        // Completion is tested first, because the last goal stays in the model after the chain is
        // finished and must not be offered again.
        var claim = Model.CompleteSequence ? Claim.Taken : Model.Completable ? Claim.Ready : Claim.Waiting;
        // Text and bar are up to date by now; the rest depends on these three values alone.
        if (_shown == (Goal.Index, Goal.RewardAmount, claim)) return;
        // Must be set before the refresh, as Paint takes the claim from here.
        _shown = (Goal.Index, Goal.RewardAmount, claim);
        _progressGage.Color = claim == Claim.Waiting ? Theme.Honey : Theme.Leaf;
        (_completeButton.Active, _completeButton.Interactable) = (claim != Claim.Taken, claim == Claim.Ready);
        _row.Refresh();
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        if (CellModel is not null)
            GoalRow.Draw(
                canvas, area, GoalIcons.Of(Goal), LocalizeHelper.FromName(Goal.NameIndex), ItemHelper.GetCurrencySprite(CurrencyType.VeskoCoin)!,
                Goal.RewardAmount.ToShortString(), _shown.Claim);
    }

    /// <summary>
    /// A hint is given only while the goal is still being worked on; null means no tip.
    /// </summary>
    Tip? Explain() => CellModel is null || Model.Completable || Model.CompleteSequence ? null : new Tip(LocalizeHelper.FromName(Goal.NameIndex), GoalHints.Of(Goal));

    void CompleteAchievementButton_Click()
    {
        // Holding the button calls this repeatedly, so each call has to check whether the goal
        // reached by then can be taken.
        if (!Model.Completable) return;
        AudioHelper.Play(Fx.EFFECT_TASK_DONE);
        // The reward is read before the goal is completed, since Goal may stand for the next one
        // afterwards.
        NavigationHelper.PushToastMessage(ItemHelper.GetTranslatedItemObtain((int)CurrencyType.VeskoCoin, Goal.RewardAmount));
        _achievementViewModel.CompleteAchievementProcess(Model);
    }
}
