using Quellor.Art.Market;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Ui.Controls;
using Quellor.Wire;
using R3;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>Flags are out: the harbour celebrates something. A dot tells of a feast that has begun, and of what was reached.</summary>
public sealed class ActivityButton() : StatusButton(MarketIcons.Bunting, "NAME_ACTIVITIES")
{
    [Inject] readonly ActivityController _activityController = null!;
    [Inject] readonly AchievementViewModel _achievementViewModel = null!;
    [Inject] readonly MailViewModel _mailViewModel = null!;
    [Inject] readonly IContentAccess _contents = null!;

    bool _hadNews, _wasOpened;
    int _goal;

    internal void Construct() => _activityController.StateChangedAsObservable().Merge(_achievementViewModel.StateChangedAsObservable()).Merge(TutorialState.EndTutorialMsg.Select(static _ => true)).Prepend(default(bool)).Subscribe(_ =>
    {
        // A question that failed is asked again with the next goal.
        var goal = _achievementViewModel.GetMainAchievementProgressModel.InProgressArrayIndex;
        if (_goal != goal && _goal > 0) _activityController.UpdateActivityInfoAsync().Forget();
        _goal = goal;

        // Days of purchases are no greeting for newcomers.
        Active = _achievementViewModel.IsPastFirstSteps && _activityController.Running.Any(static activity => activity.Type != ActivitiesType.LeiChong || !TutorialState.InTutorial);
        _wasOpened &= Active;
        // What was reached comes by mail.
        if (!_hadNews && _activityController.HasNews) _mailViewModel.RequestMailDatas().Forget();
        _hadNews = _activityController.HasNews;
        HasNotice = _hadNews || !_wasOpened;
    }).RegisterTo(Life);

    /// <summary>What was reached lies in the letter box.</summary>
    protected override DotRank DotRank => _hadNews ? DotRank.Door : DotRank.Invitation;

    protected override string Explain() => LocalizeHelper.FromDescription(_hadNews ? "DESC_ACTIVITY_REACHED" : "DESC_ACTIVITY_TIP");

    protected override void Open() => OpenAsync().Forget();

    async Task OpenAsync()
    {
        await _activityController.UpdateActivityInfoAsync();
        _contents.PushAndRelease(Popup.ActivityPopup, null, ContentLayer.Popup);
        (_wasOpened, HasNotice) = (true, _activityController.HasNews);
    }
}
