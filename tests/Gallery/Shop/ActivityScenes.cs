/*
 * Shows what the shop's activities add to the lobby: the corner itself, the activity popup, a
 * notice and an event banner. LaterLobbyScene prepares a player on top of PassScene and binds a
 * service that answers from memory; the other scenes inherit this and push one popup each in
 * ShowAsync. The Chinese variants change the language alone.
 */
using Quellor.Gallery.Lobby;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Cards;
using Quellor.Wire;

namespace Quellor.Gallery.Shop;

/// <summary>The lobby of somebody who has the first steps behind them: everything that stands at the upper right corner.</summary>
public class LaterLobbyScene : PassScene
{
    /// <summary>
    /// True for every content but the inherited one, SeasonPass.
    /// </summary>
    protected override bool IsOpen(ContentType content) => content != Content;

    protected override void Prepare(LobbyGame game)
    {
        // The base comes first: it raises the account to level 54 and takes a step of the pass,
        // and the rest builds on that.
        base.Prepare(game);
        game.Scene.BindInstance<IActivitiService>(new HarbourDays());
        game.Get<AchievementViewModel>().GetMainAchievementProgressModel.InProgressArrayIndex = 30;
        game.Get<SavingPotAndVIPController>().UpLoadSaveInfo(560);
        game.Get<SavingPotAndVIPController>().Take(new Vipinfo { MonthCard = true, MonthOverTime = 12 });
    }

    /// <summary>
    /// Answers every call with a finished task, so no server is needed and the scene looks the same
    /// each time.
    /// </summary>
    sealed class HarbourDays : IActivitiService
    {
        static ActivitiesReward Step(int aim, string items) => new() { Aim = aim, Rewards = items };

        public Task<List<ActivitiesResponse>?> GetActiviti(string veskoId) => Task.FromResult<List<ActivitiesResponse>?>(
        [
            new()
            {
                // The dates are counted from now, so the activity began three days ago and has six
                // left whenever the scene is opened. The aims rise from 50 to 1000.
                ActType = ActivitiesType.NiuDan, ActDetail = "1;1;180", StartTime = DateTime.UtcNow.AddDays(-3), StopTime = DateTime.UtcNow.AddDays(6),
                Rewards = [Step(50, "5000+50"), Step(150, "5006+100"), Step(400, "5000+150;5017+20"), Step(1000, "5000+300;5011|5010+1")],
            },
        ]);

        /// <summary>
        /// Reports success and keeps nothing of the progress it is given.
        /// </summary>
        public Task<ResponseBase> UpActivitiProgress(string veskoId, ActivitiesType type, int progress) => Task.FromResult(ResponseBase.Ok());

        public Task<List<JumpPicDto>?> GetJumpPic() => Task.FromResult<List<JumpPicDto>?>([new() { picName = "bottles" }]);
    }
}

public class ActivityScene : LaterLobbyScene
{
    protected override async Task ShowAsync(LobbyGame game, Engine.Loop.GameLoop loop)
    {
        // Awaited before the popup is pushed, so the popup opens after the update has ended.
        await game.Get<ActivityController>().UpdateActivityInfoAsync();
        await NavigationHelper.PushPopupAsync(Popup.ActivityPopup);
    }
}

public sealed class ActivityChineseScene : ActivityScene
{
    protected override string Language => "zh";
}

public class ActivityNoticeScene : LaterLobbyScene
{
    /// <summary>
    /// The notice travels as a navigation parameter under the controller's own key; its name is the
    /// one that GetJumpPic gives.
    /// </summary>
    protected override Task ShowAsync(LobbyGame game, Engine.Loop.GameLoop loop) =>
        NavigationHelper.PushPopupAsync(Popup.ActivityNoticePopup, NavigationHelper.SpawnParam(ActivityNoticePopupController.NoticeKey, new ActivityNotice("bottles", "")));
}

public sealed class ActivityNoticeChineseScene : ActivityNoticeScene
{
    protected override string Language => "zh";
}

public class EventBannerScene : LaterLobbyScene
{
    protected override Task ShowAsync(LobbyGame game, Engine.Loop.GameLoop loop) => NavigationHelper.PushPopupAsync(
        Popup.EventBannerPopup, NavigationHelper.SpawnParam(EventBannerPopupController.ParameterKey, new EventBannerPopupController.PopupParameter("market", null)));
}

public sealed class EventBannerChineseScene : EventBannerScene
{
    protected override string Language => "zh";
}
