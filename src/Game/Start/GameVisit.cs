using Quellor.Engine.Injection;
using Quellor.Game.App.Clocks;
using Quellor.Game.Aquarium;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Tasks;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save;

namespace Quellor.Game.Start;

/// <summary>
/// One visit to the game: its systems, how the save comes to life in them, and their end. Whoever plays without a window makes one
/// too, and binds what is to take the place of the usual before <see cref="Begin"/>.
/// </summary>
public sealed class GameVisit
{
    GameManager? _fishing;

    public GameVisit(Container scene)
    {
        Scene = scene;
        GameSystemStartup.AddGameSystems(scene);
    }

    public Container Scene { get; }

    /// <summary>Call once the save is loaded. The order matters: each line relies on those above it.</summary>
    public void Begin()
    {
        GameSystemStartup.UseGameSystems(Scene);
        var time = Scene.Resolve<TimeManager>();
        var secondsAway = time.CalculateLogOffSeconds();
        time.StartTimer(Scene.Resolve<BehaviourTrackingManager>().AddBehaviourValue);
        Scene.Resolve<OfflineRewardViewModel>().StackLogOffReward(secondsAway);
        Scene.Resolve<ViewContentManager>().Initialize();
        foreach (var monster in SaveUsStartup.MonstersOf(Scene)) monster.CheckOfflineSeconds(secondsAway);
        AquariumStartup.CatchUp(Scene, secondsAway);
        Scene.Resolve<DailyTaskController>().Start();
    }

    /// <summary>From here on the ship sails whenever the lobby asks.</summary>
    public GameManager BeginFishing() => _fishing = Scene.Resolve<GameManager>();

    /// <summary>Before the save is written for the last time.</summary>
    public void End()
    {
        (_fishing?.CurrentMode as EventModeManagerBase)?.BreakOff();
        ViewModelStartup.DisposeViewModels(Scene);
        TimeHelper.RemoveAllTimeCheckEvent();
    }
}
