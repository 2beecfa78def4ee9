using Quellor.Engine.Injection;
using Quellor.Engine.Objects;
using Quellor.Game.Fishing.Fight;

namespace Quellor.Game.Fishing.Scene;

/// <summary>The sea with everybody in it. Fishing runs on it whether or not somebody looks.</summary>
public sealed class FishingStage : SceneObject
{
    readonly SceneObject _effects = new("Particles");

    public FishingStage()
    {
        foreach (var actor in (SceneObject[])[Environment, Fishes, Ship, Character, Camera, _effects]) AddChild(actor);
    }

    public GameEnvironmentViewController Environment { get; } = new();
    public GameFishContainer Fishes { get; } = new();
    public GameShipController Ship { get; } = new();
    public GameCharacterController Character { get; } = new();
    public GameFollowCameraController Camera { get; } = new();
    public GameCameraShakeController CameraShake { get; } = new();
    public FightingEffectValueFloaterController.Pool Floaters { get; } = new();

    /// <summary>One pool for each effect that a skill names.</summary>
    public Dictionary<string, EffectParticlePool> Effects { get; } = [];

    /// <summary>Makes the actors known. Inject the stage once everything else is bound too, and then bring it to life.</summary>
    public void BindTo(Container container)
    {
        container
            .BindInstance(Environment)
            .BindInstance(Fishes)
            .BindInstance(Ship)
            .BindInstance(Character)
            .BindInstance(Camera)
            .BindInstance(CameraShake)
            .BindInstance(Floaters);
        foreach (var name in SkillEffects.Names)
        {
            Effects[name] = new EffectParticlePool(name, _effects);
            container.BindInstance(Effects[name], name);
        }
    }
}
