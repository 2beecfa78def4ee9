using Quellor.Engine.Injection;
using Quellor.Engine.Objects;
using Quellor.Game.Fishing.Catch;

namespace Quellor.Game.Fishing.Scene;

/// <summary>The map behind the fishing, and the maker of all fish in it.</summary>
public class GameEnvironmentViewController : SceneObject
{
    [Inject] readonly Container _diContainer = null!;
    [Inject] readonly FishingShareData _shareData = null!;
    [Inject] readonly GameCharacterController _gameCharacter = null!;
    [Inject] readonly GameFollowCameraController _gameFollowCamera = null!;

    /// <summary>What the next start shows.</summary>
    public void Initialize(int mapIndex, int fishAppearanceMapIndex)
    {
    }

    public Task StartAsync()
    {
        _gameFollowCamera.SetCamera(CameraFlowState.Idle);
        return Task.CompletedTask;
    }

    public Task DeinitializeAsync()
    {
        _shareData.GameSea.StopSeaFaceFountain();
        _gameCharacter.Deinitialize();
        DespawnFish();
        return Task.CompletedTask;
    }

    /// <summary>The caller places it.</summary>
    public Task<GameFishController> CreateGameFishController(FishData fishData)
    {
        var fish = new GameFishController();
        _diContainer.Inject(fish);
        fish.SetFishData(fishData);
        AddChild(fish);
        return Task.FromResult(fish);
    }

    /// <summary>Takes the fish of the present catch away, if there is one.</summary>
    public void DespawnFish()
    {
        _shareData.TargetFishController?.Destroy();
        _shareData.TargetFishController = null;
    }

    public void PlayDropOnWaterEffect()
    {
    }
}
