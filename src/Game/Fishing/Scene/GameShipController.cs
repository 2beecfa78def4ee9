using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.Fishing.Scene;

public enum ShipAnimatorState
{
    Arrival, Departure,
}

/// <summary>The ship that carries the angler, the box for the fish, and the cat that cheers while a bait buff lasts.</summary>
public class GameShipController() : AnimatorBehaviour(
    new AnimationClip(nameof(ShipAnimatorState.Arrival), 2.6),
    new AnimationClip(nameof(ShipAnimatorState.Departure), 2.4))
{
    const float Left = -110, Right = 75;
    const float CheerSeconds = 0.3f;

    [Inject(Optional = true)] readonly BuffViewModel? _buffs = null;
    [Inject(Optional = true)] readonly IContentAccess? _contents = null;
    [Inject(Optional = true)] readonly ICharacterAbilityManager? _stats = null;

    readonly List<IDisposable> _subscriptions = [];
    double _landedAt = double.MinValue, _cheerChangedAt = double.MinValue, _cheerToldAt = double.MinValue;

    /// <summary>The way of a landed fish over the stern into the box.</summary>
    public IReadOnlyList<Vector2> FishTargetPositions { get; } =
        [new(-18, 40), new(-9, 50), new(-1, 56), new(6, 56), new(11, 51), new(14, 43)];

    /// <summary>The way of a great fish from before the ship into the box.</summary>
    public IReadOnlyList<Vector2> FishPathPositions { get; } = [new(3, 57), new(11, 51), new(14, 43)];

    /// <summary>How far the ship is from its place: it sails in from the left and out to the right.</summary>
    public float Offset => Animator.State switch
    {
        nameof(ShipAnimatorState.Arrival) => Left * MathF.Pow(1 - MathF.Min(1, (float)Animator.Time / 2.6f), 3),
        nameof(ShipAnimatorState.Departure) => Right * MathF.Pow(MathF.Min(1, (float)Animator.Time / 2.4f), 2.4f),
        _ => 0,
    };

    public bool IsCheering { get; private set; }

    /// <summary>0 still, 1 in full swing.</summary>
    public float Cheer
    {
        get
        {
            var part = (float)Math.Clamp((GameLoop.Current.Clock.Time - _cheerChangedAt) / CheerSeconds, 0, 1);
            return IsCheering ? part : 1 - part;
        }
    }

    /// <summary>What the cheering adds to damage and speed, and for how many seconds that has been told.</summary>
    public (string Damage, string Speed) CheerWorth { get; private set; } = ("", "");
    public float SinceCheerTold => (float)Math.Min(99, GameLoop.Current.Clock.Time - _cheerToldAt);

    /// <summary>Seconds since a fish fell into the box.</summary>
    public float SinceLanding => (float)Math.Min(99, GameLoop.Current.Clock.Time - _landedAt);

    /// <returns>Seconds.</returns>
    public float PlayAnimation(ShipAnimatorState state) => PlayAnimationAndGetLength(state.ToString());

    /// <summary>A fish has fallen into the box.</summary>
    public void PlayFishBoxAni()
    {
        AudioHelper.PlayAtSea(Fx.EFFECT_FISHING_CASTING_GET);
        AudioHelper.PlayAtSea(Fx.EFFECT_FISHING_SUCCESS);
        _landedAt = GameLoop.Current.Clock.Time;
    }

    public void PlayBaitAnimation(BaitBuffMessage message)
    {
        if (message.IsShow)
        {
            AudioHelper.PlayAtSea(Fx.EFFECT_CAT_CHEERING);
            TellWorth();
        }
        if (IsCheering == message.IsShow) return;
        IsCheering = message.IsShow;
        _cheerChangedAt = GameLoop.Current.Clock.Time;
    }

    void TellWorth()
    {
        if (_stats?.GetAbilities() is not { } abilities) return;
        CheerWorth = (Percent(AbilityType.BaitAttackDamagePercent), Percent(AbilityType.BaitAttackSpeed));
        _cheerToldAt = GameLoop.Current.Clock.Time;

        string Percent(AbilityType type) => "+" + AbilityExtension.ToPercentFullString(abilities[type]);
    }

    protected override void OnCreated()
    {
        _subscriptions.Add(MessageBrokerHelper.Receive<BaitBuffMessage>().Subscribe(PlayBaitAnimation));
        if (_contents is null || _buffs is null) return;
        _subscriptions.Add(_contents.OpenedContents.Where(content => content == ContentType.BaitBuff).Subscribe(_ => InitAnimation()));
        StartCheeringAsync().Forget();
    }

    protected override void OnDestroyed()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
    }

    async Task StartCheeringAsync()
    {
        await Frame.Until(() => _buffs!.BaitBuffModel is not null, Life);
        InitAnimation();
    }

    /// <summary>A buff that ran when the game was closed goes on, and the cat with it.</summary>
    void InitAnimation()
    {
        if (_contents!.AccessibleContentsPage(ContentType.BaitBuff) && _buffs!.BaitBuffModel.IsRunning) _buffs.UseBaitBuff(false);
    }
}
