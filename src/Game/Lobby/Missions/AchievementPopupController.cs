/*
 * Shows lasting goals, daily goals and daily tasks as three tabs of one popup. Build creates the
 * tab view, which the later callbacks rely on. While the popup is open, changes from the goals'
 * view model or the task controller renew the notice marks on the tabs. Closing it saves when the
 * view model is marked dirty.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Tasks;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Lobby.Missions;

/// <summary>What there is to do besides the main quest: lasting goals, those of the day, and the day's tasks.</summary>
public sealed class AchievementPopupController : BrinefoldPopupController
{
    /// <summary>Height of the tabs, and the gap below them.</summary>
    public const float TabRoom = 74;

    /// <summary>Goals pay in one currency only.</summary>
    internal static readonly StatusBarOption Purse = StatusBarOption.PurseOverPopup(CurrencyType.VeskoCoin);

    [Inject] readonly AchievementViewModel _achievementViewModel = null!;
    [Inject] readonly DailyTaskController _dailyTaskController = null!;

    /// <summary>
    /// Set in Build, so it is null until then.
    /// </summary>
    CommonTabViewController _commonTabView = null!;

    public AchievementPopupController() => OverrideStatusBarOption = false; // the sheets do it

    protected override StatusBarOption StatusBarOption => Purse;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_MISSIONS"), Icon = MenuIcons.Goals, SheetWidth = PopupArt.Large, ContentHeight = 760,
            Content =
            [
                _commonTabView = new CommonTabViewController
                {
                    Tabs = new BrinefoldTabToggleContainer(
                        TabLook.Strip, LocalizeHelper.FromName("NAME_MISSIONS_LONG"), LocalizeHelper.FromName("NAME_MISSIONS_DAILY"), LocalizeHelper.FromName("NAME_MISSIONS_TASKS"))
                    {
                        Anchor = Anchor.Top, SizeDelta = new(940, 58),
                    },
                    SheetControllers = [new AchievementSheet(AchievementType.Common), new AchievementSheet(AchievementType.Daily), new AchievementDailyTaskSheet()],
                },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Prepend sets the marks at once, without waiting for a first change. The bool of the
        // state change is dropped so that both sources can be merged.
        _achievementViewModel.StateChangedAsObservable().AsUnitObservable().Merge(_dailyTaskController.Changed).Prepend(Unit.Default).TakeUntilPopped(this).Subscribe(_ => CheckNotices());
    }

    protected override Task OnForegroundingAsync(string viewName) => _commonTabView.ForegroundingAsync(viewName);

    protected override void OnPop()
    {
        base.OnPop();
        if (!_achievementViewModel.IsDirty) return;
        // Lowered together with the save, so that closing the popup again without a new claim
        // saves nothing.
        _achievementViewModel.IsDirty = false;
        BundleHelper.SaveToLocal(true);
    }

    void CheckNotices()
    {
        // The indices follow the order of Tabs in Build, and SheetControllers keeps that order
        // too. Whoever moves a tab has to change all three places.
        var tabs = _commonTabView.Tabs;
        tabs[0].HasNotice = _achievementViewModel.AnyCompletableAchievement(AchievementType.Common);
        tabs[1].HasNotice = _achievementViewModel.AnyCompletableAchievement(AchievementType.Daily);
        tabs[2].HasNotice = _dailyTaskController.Tasks.HasReward;
    }
}
