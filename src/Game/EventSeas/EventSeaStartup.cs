using Quellor.Engine.Injection;
using Quellor.Game.EventSeas.GoldenFishery;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas;

/// <summary>What the event seas consist of, beside their view models. Use cases are made anew for whoever asks.</summary>
public static class EventSeaStartup
{
    public static void AddEventSeas(Container container) => container
        .BindTransient<EventEnteringUseCase>()
        .BindTransient<SecretSeaEnteringUseCase>()
        .BindTransient<SecretSeaGoldenFisheryRecordBestProgressUseCase>()
        .BindInstance(EventSea.Of<GoldenFisheryModeManager>(GameMode.GoldenFishery, (scene, stage, _) =>
            scene.Resolve<SecretSeaGoldenFisheryViewModel>().GotoSecretSeaModeSpecificStage(stage, 1, 1)));
}
