/*
 * Registers the use cases and the three event seas of the monsters, and collects their view
 * models. Each sea ties a game mode to its mode manager and to the view model that starts the
 * trip.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>What the great monsters consist of, beside their view models.</summary>
public static class SaveUsStartup
{
    public static void AddMonsters(Container container) => container
        .BindTransient<SaveUsMonsterEnterUseCase>()
        .BindTransient<SaveUsMonsterSkipUseCase>()
        .BindTransient<SaveUsBingoOpenUseCase>()
        .BindInstance(SeaOf<SaveUsKrakenModeManager, SaveUsKrakenViewModel>(GameMode.SaveUsKraken))
        .BindInstance(SeaOf<SaveUsLeviathanModeManager, SaveUsLeviathanViewModel>(GameMode.SaveUsLeviathan))
        .BindInstance(SeaOf<SaveUsHydraModeManager, SaveUsHydraViewModel>(GameMode.SaveUsHydra));

    /// <summary>
    /// Resolves all three at the call, so the view models must be bound in the container by then.
    /// </summary>
    public static IEnumerable<SaveUsBaseViewModel> MonstersOf(Container container) =>
        [container.Resolve<SaveUsKrakenViewModel>(), container.Resolve<SaveUsLeviathanViewModel>(), container.Resolve<SaveUsHydraViewModel>()];

    /// <summary>
    /// The view model is resolved inside the callback, from the scene given to it, so binding a sea
    /// does not need the view model yet.
    /// </summary>
    static EventSea SeaOf<TMode, TViewModel>(GameMode mode) where TMode : SaveUsBaseModeManager where TViewModel : SaveUsBaseViewModel =>
        EventSea.Of<TMode>(mode, (scene, _, _) => scene.Resolve<TViewModel>().GotoMode());
}
