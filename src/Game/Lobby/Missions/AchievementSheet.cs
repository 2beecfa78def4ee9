/*
 * Lists the chains of one achievement type in a recycling scroll list, above a button that
 * collects every reward that is ready. GetData takes the sorted cells from the view model. Until
 * the sheet is popped, each state change checks the button again and refreshes the cells, or marks
 * a hidden sheet for a deep change.
 */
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
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Lobby.Missions;

/// <summary>The lasting goals, or those of the day.</summary>
public sealed class AchievementSheet(AchievementType achievementType) : BrinefoldTabSheetWithRecyclingScroll<AchievementCellModel>
{
    /// <summary>
    /// The height of the button, 84, and a gap of 26 above it.
    /// </summary>
    const float Foot = 84 + 26;
    /// <summary>
    /// Ends the collecting loop even if a repeating goal stays ready round after round, which would
    /// otherwise freeze the game.
    /// </summary>
    const int MostRounds = 500;

    [Inject] readonly AchievementViewModel _achievementViewModel = null!;

    PaperButton _allCompleteButton = null!;

    protected override StatusBarOption StatusBarOption => AchievementPopupController.Purse;

    protected override IEnumerable<AchievementCellModel> GetData() => _achievementViewModel.SetCellViewData(achievementType);

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new UiObject("List")
        {
            // The list gives up 74 for the tabs and 110 for the button. Moving its centre by (110
            // - 74) / 2 = 18 keeps it clear of both.
            Anchor = Anchor.Fill, SizeDelta = new(0, -AchievementPopupController.TabRoom - Foot), AnchoredPosition = new(0, (Foot - AchievementPopupController.TabRoom) / 2),
            Children =
            [
                new Picture((canvas, area) => PinBoard.Draw(canvas, area)) { Anchor = Anchor.Fill, SizeDelta = new(36, 18), Bleed = Panel.ShadowRoom },
                ScrollLoader = new RecyclingScrollLoader
                {
                    Anchor = Anchor.Fill,
                    Padding = new(0, 6, 20, 12), CellTemplate = RecyclingScrollerResources.Add<AchievementCellView>(),
                },
            ],
        },
        _allCompleteButton = new PaperButton
        {
            Anchor = Anchor.Bottom, SizeDelta = new(360, 84), FontSize = 31, Sound = null, Text = LocalizeHelper.FromName("NAME_COLLECT_ALL"),
            Components = [new HoldOnModule(OnReceiveAllButton_Click)],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _achievementViewModel.StateChangedAsObservable().TakeUntilPopped(this).Subscribe(Refresh);
        // Gives the button its first state, before a change is reported.
        CheckButton();
    }

    void Refresh(bool isDeepChange)
    {
        CheckButton();
        // Sheets that aren't seen read all anew when they are.
        if (!Showed) RequireDeepChange = true;
        else ScrollLoader.RefreshCellViews(isDeepChange);
    }

    void CheckButton() => _allCompleteButton.Interactable = _achievementViewModel.AnyCompletableAchievement(achievementType);

    /// <summary>A chain's next goal may be reached as well: nothing that is ready stays behind.</summary>
    void OnReceiveAllButton_Click()
    {
        var sum = 0.0;
        // CompleteAll takes one goal from each chain, so a chain with three goals ready needs
        // three rounds.
        for (var round = 0; round < MostRounds && _achievementViewModel.AnyCompletableAchievement(achievementType); round++) sum += _achievementViewModel.CompleteAll(achievementType);
        // A sum below 1, such as 0.7, becomes 0 and ends without sound or message. The button has
        // no sound of its own, so the reward sound is heard only when there is something to
        // report.
        var total = Math.Truncate(sum);
        if (total <= 0) return;
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        NavigationHelper.PushToastMessage(ItemHelper.GetTranslatedItemObtain((int)CurrencyType.VeskoCoin, total));
    }
}
