using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;
using R3;

namespace Quellor.Game.Tutorial;

// The button that serves the goal in progress is lit; once the goal is reached, its card takes over.
public sealed partial class TutorialViewModel
{
    IDisposable? _indicator;

    TutorialIndicatorType WantedIndicator => _achievementViewModel.GetMainAchievementProgressModel is { IsInProgress: true, Completable: false, InProgressAchievement: var goal }
        ? TutorialHelper.ConvertToTutorialIndicatorType(goal.TrackingType, goal.CustomIdentifierType)
        : TutorialIndicatorType.None;

    void SetAchievementIndicator() => _indicator = _achievementViewModel.StateChangedAsObservable().Prepend(false).TakeWhile(static _ => InTutorial)
        .Select(_ => (_achievementViewModel.InProgressMainAchievementGid, WantedIndicator)).DistinctUntilChanged().Subscribe(now =>
        {
            OpenGachaTypes(now.InProgressMainAchievementGid);
            SetTutorialIndicatorType(now.WantedIndicator, false);
        });

    /// <summary>Also for those who never listen to the cat: a goal must not ask for what is locked.</summary>
    static void OpenGachaTypes(int reached)
    {
        foreach (var type in Enum.GetValues<GachaType>())
            if (GachaViewModel.OpeningGoalOf(type) is > 0 and var goal && goal <= reached) AddAccessibleGachaType([type]);
    }
}
