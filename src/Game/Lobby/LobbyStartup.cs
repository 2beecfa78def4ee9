/*
 * Registers the lobby's services with the injection container in one chained call. The mail
 * classes depend on the lifetimes chosen here: LetterOpener is bound as a single, so the letters
 * it has accepted and its flag for a running put-away are shared by whoever resolves it.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Lobby.Settings;
using Quellor.Game.Lobby.Tasks;

namespace Quellor.Game.Lobby;

/// <summary>What the lobby consists of, beside its view models. Use cases are made anew for whoever asks.</summary>
public static class LobbyStartup
{
    /// <summary>
    /// MailTakeItemUseCase keeps the server's refusal in a property, which is why each request
    /// resolves a fresh one.
    /// </summary>
    public static void AddLobby(Container container) => container
        .BindInterfacesAndSelf<ViewContentManager>()
        .BindSingle<DailyTaskController>()
        .BindTransient<AchievementGetListUseCase>()
        .BindTransient<AchievementChangeProgressUseCase>()
        .BindTransient<AchievementCompleteUseCase>()
        .BindTransient<AchievementCompleteAllUseCase>()
        .BindTransient<AchievementClearUseCase>()
        .BindTransient<GetOffLineRewardUseCase>()
        .BindSingle<LetterOpener>()
        .BindTransient<RedeemCouponUseCase>()
        .BindTransient<MailGetUserCase>()
        .BindTransient<MailTakeItemUseCase>()
        .BindTransient<MailTakeAllItemsUseCase>();
}
