using Quellor.Art.Maps;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Fishing.Scene;

/// <summary>The map behind the fishing, and the maker of all fish in it.</summary>
public class GameEnvironmentViewController : SceneObject
{
    [Inject] readonly Container _diContainer = null!;
    [Inject] readonly FishingShareData _shareData = null!;
    [Inject] readonly GameCharacterController _gameCharacter = null!;
    [Inject] readonly GameFollowCameraController _gameFollowCamera = null!;
    [Inject] readonly GameFishContainer _gameFishContainer = null!;
    [Inject] readonly FishSetting _fishSetting = null!;

    int _mapIndex, _fishAppearanceMapIndex;

    /// <summary>The waters that are shown: none before the first start, and none for a map without a picture.</summary>
    public SeaMap? Sea { get; private set; }

    /// <summary>Set by whoever shows the sea: the ship arrives when its picture is ready.</summary>
    public Func<SeaMap, Task>? PrepareView { get; set; }

    /// <summary>The same for a great monster, by its picture's name: it rises when it is painted.</summary>
    public Func<string, Task>? PrepareMonster { get; set; }

    /// <summary>From the first arrival on there is something to see.</summary>
    public bool HasStarted { get; private set; }

    /// <summary>Game time at which the ship came to these waters.</summary>
    public double StartedAt { get; private set; }

    /// <summary>What the next start shows.</summary>
    public void Initialize(int mapIndex, int fishAppearanceMapIndex) => (_mapIndex, _fishAppearanceMapIndex) = (mapIndex, fishAppearanceMapIndex);

    public async Task StartAsync()
    {
        var map = Map.Manager.GetItemByIndex(_mapIndex);
        var sea = Find(map);
        if (sea is not null && sea.Name != Sea?.Name && PrepareView is { } prepare) await prepare(sea);
        _gameFollowCamera.SetCamera(CameraFlowState.Idle);
        if (map is not null) MessageBrokerHelper.Publish(new ToastImagePopupContentMsg(ToastImageType.MapName, map));

        await CreateEnvironmentFishes();
        Sea = sea;
        (HasStarted, StartedAt) = (true, GameLoop.Current.Clock.Time);
        // Fishing needs water to throw the lure in, with or without a picture of it.
        _shareData.GameSea = new GameSeaContainer();
        if (Sea is null) Log.Error(nameof(GameEnvironmentViewController), $"Map/{map?.ResourcesIndex ?? $"{_mapIndex}"}不存在");
    }

    public Task DeinitializeAsync()
    {
        _shareData.GameSea.StopSeaFaceFountain();
        _gameCharacter.Deinitialize();
        DespawnFish();
        DespawnEnvironmentFishes();
        return Task.CompletedTask;
    }

    /// <summary>The aquarium covers the sea.</summary>
    public void ShowEnvironment(bool isShow) => _gameFollowCamera.Active = isShow;

    /// <summary>Blackens the water, until the ship comes to another.</summary>
    public void SetColor() => Sea = Sea?.Inked;

    /// <summary>The caller places it.</summary>
    public async Task<GameFishController> CreateGameFishController(FishData fishData)
    {
        var fish = GameFishController.Of(fishData.FishTableData);
        if (fish is GameMonsterController && PrepareMonster is { } prepare) await prepare(fishData.FishTableData.ResourcesIndex);
        _diContainer.Inject(fish);
        fish.SetFishData(fishData);
        AddChild(fish);
        return fish;
    }

    /// <summary>Takes the fish of the present catch away, if there is one.</summary>
    public void DespawnFish()
    {
        _shareData.TargetFishController?.Destroy();
        _shareData.TargetFishController = null;
    }

    public void DespawnEnvironmentFishes()
    {
        foreach (var fish in _gameFishContainer.ClearFishes()) fish?.Destroy();
    }

    public void DespawnEnvironmentFishOne(GameFishController fish) => fish.Destroy();

    public async Task CreateEnvironmentFishOne()
    {
        if (EnvironmentFishesLoader.LoadOne(_fishAppearanceMapIndex) is { } fish)
            _gameFishContainer.ContainFishOne(await CreateGameFishController(fish));
    }

    public void PlayDropOnWaterEffect() => _shareData.GameSea.Splash(_gameCharacter.SeaFacePoint.WorldPosition.X, 1);

    public void OnFishComeOutOfWater() => _shareData.GameSea.Splash(_gameCharacter.SeaFacePoint.WorldPosition.X, 1.7f);

    protected override void OnCreated()
    {
        _gameCharacter.HealthGage.SetActive(false);
        _gameFollowCamera.SetTarget(CameraFlowState.Casting, _gameCharacter.LurePoint);
        _gameFollowCamera.SetTarget(CameraFlowState.Landing, _gameCharacter.LurePoint);
    }

    async Task CreateEnvironmentFishes()
    {
        var (bosses, uniques, commons) = _fishSetting.EnvironmentFishAmounts;
        var fishes = new List<GameFishController>();
        foreach (var fish in EnvironmentFishesLoader.Load(_fishAppearanceMapIndex, bosses, uniques, commons))
            fishes.Add(await CreateGameFishController(fish));
        _gameFishContainer.ContainFish(fishes);
    }

    /// <summary>The hard twin of a map is the same sea in foul weather.</summary>
    static SeaMap? Find(Map? map)
    {
        var sea = Array.Find(SeaMaps.All, sea => sea.Name == map?.ResourcesIndex);
        return map?.Index > Map.HardMaps ? sea?.Stormbound : sea;
    }
}
