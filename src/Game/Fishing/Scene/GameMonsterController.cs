using System.Numerics;
using Quellor.Art.Monsters;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.Fishing.Scene;

/// <summary>
/// A great monster. It rises out of the deep where it then stays, and plays its skills; the ship is too small to pull it anywhere.
/// </summary>
public abstract class GameMonsterController : GameFishController
{
    public const string Idle = "Idle", Skill01 = "Skill01", Defeated = "Defeated", Rise = "Rise", Dive = "Dive";
    public const float RiseSeconds = 1.8f, DiveSeconds = 1.6f;

    const string None = "None", Sound = "Sound";
    const float Depth = 26;

    [Inject] readonly FishingShareData _shareData = null!;
    [Inject] readonly GameCameraShakeController _cameraShake = null!;

    /// <param name="skillSeconds">Length of its great blow, and the moment at which it falls.</param>
    /// <param name="sound">Of the blow, unless its skills have sounds of their own; begins so many seconds before it.</param>
    protected GameMonsterController(float skillSeconds, float blow, Fx sound = Fx.None, float soundLead = 0)
    {
        Animator = Add(new Animator(
            new AnimationClip(Idle, 4, Loops: true),
            new AnimationClip(Skill01, skillSeconds, Next: Idle) { Events = [(blow - soundLead, Sound), (blow, Skill01)] },
            new AnimationClip(Defeated, 3.2),
            new AnimationClip(Rise, RiseSeconds, Next: Idle),
            new AnimationClip(Dive, DiveSeconds)));
        Animator.ClipEvent += name =>
        {
            if (name == Skill01)
            {
                BlowAt = GameLoop.Current.Clock.Time;
                _cameraShake.Shake();
            }
            else if (sound != Fx.None) AudioHelper.PlayAtSea(sound);
        };
        WorldPosition = new(Monster.HomeX, Depth);
    }

    public Animator Animator { get; }

    /// <summary>Game time at which its last great blow fell.</summary>
    public double BlowAt { get; private set; } = double.MinValue;

    /// <summary>Beside itself: it shows its greater form.</summary>
    public bool IsBerserker { get; private set; }

    public override void SetFishData(Catch.FishData fishData)
    {
        base.SetFishData(fishData);
        // Beside its head, where nothing of it moves.
        FloaterPoint.LocalPosition = new(12, 6);
    }

    /// <summary>Call once its fighting data is there: from then on it plays what its skills do.</summary>
    public virtual void PostCreateFightingEntities()
    {
        if (_shareData.TargetFishFightingData is { } fish) fish.SkillSystem.OnUseSkill = OnUseSkill;
    }

    /// <summary>It comes up beside the lure.</summary>
    public override async Task PathMoveToAsync(Vector2 targetPosition, CancellationToken token)
    {
        WorldPosition = new(Monster.HomeX, Depth);
        Animator.Play(Rise);
        _shareData.GameSea.Splash(Monster.HomeX, 3);
        await Frame.Delay(RiseSeconds, token);
    }

    public override Task FightingMoveAsync(Vector2 lurePosition, CancellationToken token) => Task.CompletedTask;

    public override void SetupRunaway()
    {
        TargetHealthGage.Alpha = 0;
        Animator.Play(Dive);
    }

    /// <summary>Too large for the ship's box: it gives in and sinks.</summary>
    public override Task SetupBeforeSuccessAsync(float duration, CancellationToken token)
    {
        Animator.Play(Defeated);
        return Task.CompletedTask;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        MessageBrokerHelper.Receive<BerserkerMessage>().Where(message => message.TargetUnit == UnitType.Fish)
            .Subscribe(message => IsBerserker = message.IsBerserker).RegisterTo(Life);
    }

    protected virtual void OnUseSkill(SkillProcessData skill)
    {
        var name = skill.SkillModel.CharacterSkillTableData.AnimationName;
        if (name != None) Animator.Play(name);
    }
}
