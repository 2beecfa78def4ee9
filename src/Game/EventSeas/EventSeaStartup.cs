/*
 * Binds what the event seas need into the container: SecretSeas as a single shared object, the use
 * cases as transients, and one EventSea for each of four game modes. Such an entry joins a mode to
 * its manager type and to a callback that prepares the mode's view model from the scene, the stage
 * and a further value.
 */
using Quellor.Engine.Injection;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;
using Quellor.Game.EventSeas.SecretSea.FishingContest;
using Quellor.Game.EventSeas.SecretSea.GoldenFishery;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas;

/// <summary>What the event seas consist of, beside their view models. Use cases are made anew for whoever asks.</summary>
public static class EventSeaStartup
{
    /// <summary>
    /// The callbacks are static and capture nothing, so they resolve their view model from the
    /// scene handed to them. Golden fishery and contest use the stage, the conqueror neither value.
    /// The monsters need a boxed int as the last one: null or another type makes the cast throw.
    /// </summary>
    public static void AddEventSeas(Container container) => container
        .BindSingle<SecretSeas>()
        .BindTransient<EventEnteringUseCase>()
        .BindTransient<SecretSeaEnteringUseCase>()
        .BindTransient<SecretSeaSkipUseCase>()
        .BindTransient<SecretSeaGoldenFisheryRecordBestProgressUseCase>()
        .BindTransient<SecretSeaFishingContestRecordBestProgressUseCase>()
        .BindTransient<SecretSeaConquerorOfSeaRecordBestProgressUseCase>()
        .BindTransient<SecretSeaMonstersOfSeaRecordBestProgressUseCase>()
        .BindInstance(EventSea.Of<GoldenFisheryModeManager>(GameMode.GoldenFishery, static (scene, stage, _) =>
            scene.Resolve<SecretSeaGoldenFisheryViewModel>().GotoSecretSeaModeSpecificStage(stage, 1, 1)))
        .BindInstance(EventSea.Of<FishingContestModeManager>(GameMode.FishingContest, static (scene, stage, _) =>
            scene.Resolve<SecretSeaFishingContestViewModel>().GotoSecretSeaModeSpecificStage(stage, 1)))
        .BindInstance(EventSea.Of<ConquerorOfSeaModeManager>(GameMode.ConquerorOfSea, static (scene, _, _) =>
            scene.Resolve<SecretSeaConquerorOfSeaViewModel>().GotoSecretSeaMode()))
        .BindInstance(EventSea.Of<MonstersOfSeaModeManager>(GameMode.MonsterOfSea, static (scene, _, fish) =>
            scene.Resolve<SecretSeaMonstersOfSeaViewModel>().SetConfig((int)fish!)));
}
