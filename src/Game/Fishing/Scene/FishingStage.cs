using Quellor.Engine.Injection;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>The sea with everybody in it. Fishing runs on it whether or not somebody looks.</summary>
public sealed class FishingStage : SceneObject
{
    public FishingStage()
    {
        foreach (var actor in (SceneObject[])[Environment, Fishes, Ship, Character, Camera]) AddChild(actor);
        CameraShake = Camera.Add(new GameCameraShakeController());
    }

    public GameEnvironmentViewController Environment { get; } = new();
    public GameFishContainer Fishes { get; } = new();
    public GameShipController Ship { get; } = new();
    public GameCharacterController Character { get; } = new();
    public GameFollowCameraController Camera { get; } = new();
    public GameCameraShakeController CameraShake { get; }

    /// <summary>Makes the actors known. Inject the stage once everything else is bound too, and then bring it to life.</summary>
    public void BindTo(Container container) => container
        .BindInstance(Environment)
        .BindInstance(Fishes)
        .BindInstance(Ship)
        .BindInstance(Character)
        .BindInstance(Camera)
        .BindInstance(CameraShake)
        .BindSingle<FightingEffectValueFloaterController.Pool>();
}
