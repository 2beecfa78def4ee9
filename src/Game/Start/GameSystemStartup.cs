/*
 * Sets up the systems of one visit in two phases. AddGameSystems only fills the container, and
 * GameVisit calls it from its constructor; UseGameSystems brings the systems to life in
 * GameVisit.Begin, after the save is loaded. Between the two a caller may still replace bindings,
 * so nothing should be resolved in the first phase.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.Aquarium;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Fishing;
using Quellor.Game.Growth;
using Quellor.Game.Lobby;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Player;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Social;
using Quellor.Game.Tutorial;

namespace Quellor.Game.Start;

/// <summary>All that a visit to the game consists of, except what is seen. What is bound later takes the place of what is bound here.</summary>
public static class GameSystemStartup
{
    public static void AddGameSystems(Container container)
    {
        // One shared TimeManager matters: the refreshables registered in UseGameSystems must reach
        // the same instance whose timer GameVisit.Begin starts.
        container
            .BindSingle<TimeManager>()
            .BindSingle<AsyncMessageBroker>();
        PlayerStartup.AddPlayer(container);
        GrowthStartup.AddGrowth(container);
        FishingStartup.AddFishing(container);
        ShopStartup.AddShop(container);
        EventSeaStartup.AddEventSeas(container);
        SaveUsStartup.AddMonsters(container);
        AquariumStartup.AddAquarium(container);
        Account.Startup.AddAccount(container);
        SocialStartup.AddSocial(container);
        LobbyStartup.AddLobby(container);
        TutorialStartup.AddTutorial(container);
        // This call and the next also rebuild the static type lists that UseGameSystems walks
        // later.
        RepositoryStartup.AddRepositories(container);
        ViewModelStartup.AddViewModels(container);
    }

    /// <summary>Call once the save is loaded. The order matters: each line relies on those above it.</summary>
    public static void UseGameSystems(Container container)
    {
        // Goes first so that the repositories are initialised before the view models at the end
        // start.
        RepositoryStartup.UseRepositories(container);
        container.Resolve<BehaviourTrackingManager>().LoadDataFromBundle();
        ConfigHelper.AccountFirstRun = container.Resolve<AccountPlayCountIncreaseUseCase>().Execute();
        // These three are not in the list of view models, whose refreshable members UseViewModels
        // registers itself, so they are registered by hand.
        foreach (var system in new IRefreshable[] { container.Resolve<AdsManager>(), container.Resolve<ViewContentManager>(), container.Resolve<ActivityNoticeController>() })
            container.Resolve<TimeManager>().RegistRefreshable(system);
        ViewModelStartup.UseViewModels(container);
    }
}
