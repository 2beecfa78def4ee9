/*
 * Plays the angler's clips and keeps what belongs to them: the face, the health gauge, the lure's
 * position and what hangs on the line. A Setup method starts each phase by playing a clip, and
 * named events within that clip then call back here to move the lure, make sounds and splashes, or
 * report the hook. Leaving a casting clip publishes a message, so waiting code depends on the
 * clips running through. The line's end and the time it changed are always set together.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.Foundation;
using R3;

namespace Quellor.Game.Fishing.Scene;

/// <summary>
/// The angler. The fishing states set up each phase; the clips call back when the cast has landed and when the hook is set, and the
/// states wait for that.
/// </summary>
public class GameCharacterController : AnimatorBehaviour
{
    /// <summary>
    /// Both injected fields are null until the container has filled them, so the constructor must
    /// not touch them.
    /// </summary>
    [Inject] readonly FishingShareData _shareData = null!;
    [Inject] readonly GameEnvironmentViewController _gameEnvironmentView = null!;

    /// <summary>From leaving the rod to dropping on the water, as the clips have it.</summary>
    const float LureFlightSeconds = 0.6f;

    /// <summary>
    /// Event times are seconds from the clip's start. The lure leaves at 0.55 and flies for 0.6,
    /// which makes the splash due at 1.15; in the joint clip 1.65 leads to 2.25 in the same way.
    /// Change the flight time and these entries together. Hook has neither a loop nor a next clip,
    /// so the following phase has to start one.
    /// </summary>
    static readonly AnimationClip[] Clips =
    [
        new(nameof(CharacterAnimatorType.Idle), 2, Loops: true),
        new(nameof(CharacterAnimatorType.Cast), 1.5, Next: nameof(CharacterAnimatorType.Idle))
        {
            Events = [(0.45, nameof(OnPlaySound_Casting)), (0.55, nameof(SetLurePointSetParentToRoot)), (1.15, nameof(CreateDropOnWater))],
        },
        new(nameof(CharacterAnimatorType.Hook), 0.8)
        {
            Events = [(0.35, nameof(OnFishComeOutOfWater)), (0.7, nameof(EndHookAnimator))],
        },
        new(nameof(CharacterAnimatorType.Pull), 1, Loops: true),
        new(nameof(CharacterAnimatorType.Release), 1, Loops: true),
        new(nameof(CharacterAnimatorType.Landing), 1.3, Next: nameof(CharacterAnimatorType.Idle)),
        new(nameof(CharacterAnimatorType.LandingAndCasting), 2.6, Next: nameof(CharacterAnimatorType.Idle))
        {
            Events = [(1.55, nameof(OnPlaySound_Casting)), (1.65, nameof(SetLurePointSetParentToRoot)), (2.25, nameof(CreateDropOnWater))],
        },
        new(nameof(CharacterAnimatorType.Failure), 1.6, Next: nameof(CharacterAnimatorType.Idle)),
    ];

    public GameCharacterController() : base(Clips)
    {
        WorldPosition = new(5, 41);
        foreach (var point in (SceneObject[])[CenterPoint, FloaterPoint, RodEndPoint, SeaFacePoint, FishTargetPoint]) AddChild(point);
        // As a child of the sea face, the lure rests on the water when its local position is zero;
        // the flight relies on that.
        SeaFacePoint.AddChild(LurePoint);
        // Events are matched by name, so a handler needs the same name here as in the clip table.
        var events = Add(new AnimationEventObserver(Animator));
        events.Register(nameof(OnPlaySound_Casting), OnPlaySound_Casting);
        events.Register(nameof(SetLurePointSetParentToRoot), SetLurePointSetParentToRoot);
        events.Register(nameof(CreateDropOnWater), CreateDropOnWater);
        events.Register(nameof(OnFishComeOutOfWater), OnFishComeOutOfWater);
        events.Register(nameof(EndHookAnimator), EndHookAnimator);
        Animator.StateExit += OnStateExit;
    }

    public SceneObject CenterPoint { get; } = new("Center") { LocalPosition = new(0, 4) };
    public SceneObject FloaterPoint { get; } = new("Floater") { LocalPosition = new(10.5f, 5) };
    public SceneObject RodEndPoint { get; } = new("Rod end") { LocalPosition = new(-8, 12) };
    /// <summary>Where the lure rests on the water.</summary>
    public SceneObject SeaFacePoint { get; } = new("Sea face") { LocalPosition = new(-33, -4) };
    /// <summary>Where fish bite.</summary>
    public SceneObject FishTargetPoint { get; } = new("Fish target") { LocalPosition = new(-35, -14) };
    public SceneObject LurePoint { get; } = new("Lure");

    public HealthGageController HealthGage { get; } = new();

    /// <summary>Tells true each time the hook is set.</summary>
    public ReactiveProperty<bool> HookAwaitProp { get; } = new();

    public CharacterFacialMinorType Face { get; private set; }

    public LineEnd LineEnd { get; private set; }
    /// <summary>Game time at which the line's end last changed.</summary>
    public double LineEndSince { get; private set; }

    public void SetupShipArrival()
    {
        SetLineEnd(LineEnd.LureOnRod);
        HealthGage.Initialize(0, false, true);
    }

    /// <param name="isPlayAnimation">False when the cast is already under way, as after a landing.</param>
    public void SetupCasting(bool isPlayAnimation)
    {
        // Clears the true left by the previous catch, so that a wait for this hook can't be
        // satisfied by the old one.
        HookAwaitProp.Value = false;
        SeaFacePoint.Active = true;
        if (isPlayAnimation) PlayAnimationByType(CharacterAnimatorType.Cast);
    }

    public void SetupHook()
    {
        AudioHelper.PlayAtSea(Fx.EFFECT_FISH_STRUGGLING);
        PlayAnimationByType(CharacterAnimatorType.Hook);
        SetLineEnd(LineEnd.Fish);
    }

    public void SetupFighting()
    {
        PlayAnimationByType(CharacterAnimatorType.Release);
        ChangeCharacterFacial(CharacterFacialMajorType.Smile);
        HealthGage.SetActive(true);
    }

    /// <summary>Pulls and eases off in turn until the token ends it.</summary>
    public async Task PlayFightingAnimationAsync(CancellationToken token)
    {
        // The Release clip from SetupFighting runs through this first pause, which is why the loop
        // begins with a pull.
        await Frame.Delay(Util.RandomRange(2f, 2.5f), token);
        // There is no exit condition: only an exception ends the loop, such as that of a delay
        // cancelled by the token.
        for (var pulls = true; ; pulls = !pulls)
        {
            PlayAnimationByType(pulls ? CharacterAnimatorType.Pull : CharacterAnimatorType.Release);
            if (pulls) AudioHelper.PlayAtSea(Fx.EFFECT_FISHING_CASTING_PULL);
            // Pulling always strains the face; easing off does so only below half health. At a
            // ratio of 0.4 both look sad, at 0.8 only the pull does. Without character data the
            // comparison is false, which leaves the calm face.
            var isSad = pulls || _shareData.CharacterData?.HealthRatio < 0.5f;
            ChangeCharacterFacial(isSad ? CharacterFacialMajorType.Sad : CharacterFacialMajorType.Basic);
            await Frame.Delay(Util.RandomRange(2f, 3f), token);
        }
    }

    public void SetupWaitForLanding()
    {
        ChangeCharacterFacial(CharacterFacialMajorType.Smile);
        HealthGage.Alpha = 0;
        PlayAnimationByType(CharacterAnimatorType.Pull);
    }

    public void SetupLanding()
    {
        PlayAnimationByType(CharacterAnimatorType.Landing);
        ChangeCharacterFacial(CharacterFacialMajorType.Smile);
    }

    public void SetupLandingAndCasting()
    {
        // This clip contains the next cast, so casting is then set up without playing an
        // animation, or the throw would start over.
        PlayAnimationByType(CharacterAnimatorType.LandingAndCasting);
        ChangeCharacterFacial(CharacterFacialMajorType.Smile);
    }

    public void SetupFailure()
    {
        PlayAnimationByType(CharacterAnimatorType.Failure);
        SetLineEnd(LineEnd.None);
    }

    /// <summary>The catch is over: the lure is the line's end again.</summary>
    public void Finish()
    {
        HealthGage.Alpha = 0;
        SeaFacePoint.Active = true;
        // Only a fish is replaced. After a joint landing and cast the lure may already be flying
        // or on the water, and putting it back on the rod would undo that cast; after a failure
        // the end stays None.
        if (LineEnd == LineEnd.Fish) SetLineEnd(LineEnd.LureOnRod);
    }

    public void Deinitialize()
    {
        PlayAnimationByType(CharacterAnimatorType.Idle);
        Finish();
    }

    /// <summary>
    /// Clip names are the enum members' names, so each member needs a clip of the same name in the
    /// table.
    /// </summary>
    public void PlayAnimationByType(CharacterAnimatorType type) => PlayAnimation(type.ToString());

    /// <summary>One of the faces of that kind.</summary>
    public void ChangeCharacterFacial(CharacterFacialMajorType major) => ChangeSpecificCharacterFacial(major switch
    {
        CharacterFacialMajorType.Smile => Among(CharacterFacialMinorType.Smile_00, CharacterFacialMinorType.Smile_02),
        CharacterFacialMajorType.Sad => Among(CharacterFacialMinorType.Sad_00, CharacterFacialMinorType.Sad_03),
        _ => CharacterFacialMinorType.Basic,
    });

    public void ChangeSpecificCharacterFacial(CharacterFacialMinorType minor) => Face = minor;

    /// <summary>
    /// The upper bound is exclusive, hence the + 1: Sad_00 to Sad_03 are 4 to 7, drawn from 4 up to
    /// 8. This needs the faces of one kind to stay adjacent in the enum.
    /// </summary>
    static CharacterFacialMinorType Among(CharacterFacialMinorType first, CharacterFacialMinorType last) =>
        (CharacterFacialMinorType)Util.RandomRange((int)first, (int)last + 1);

    /// <summary>
    /// The time is renewed even if the end stays the same.
    /// </summary>
    void SetLineEnd(LineEnd end) => (LineEnd, LineEndSince) = (end, GameLoop.Current.Clock.Time);

    void OnStateExit(string state)
    {
        // Both clips that contain a throw count, so the message also comes after a landing that
        // went straight into a cast.
        if (state is nameof(CharacterAnimatorType.Cast) or nameof(CharacterAnimatorType.LandingAndCasting)) ExitCastAnimator();
    }

    static void ExitCastAnimator() => MessageBrokerHelper.Publish(new CastingAwaitMessage());

    static void OnPlaySound_Casting() => AudioHelper.PlayAtSea(Fx.EFFECT_FISHING_CASTING_START);

    /// <summary>The lure leaves the rod and flies to its place on the water.</summary>
    void SetLurePointSetParentToRoot()
    {
        SetLineEnd(LineEnd.LureCast);
        // The world position has to be set first, since the local one read next is then the rod
        // end's offset from the resting place. The tween shrinks that offset: half remains at part
        // 0.5, and at 1 the lure lies at zero, on the water.
        LurePoint.WorldPosition = RodEndPoint.WorldPosition;
        var from = LurePoint.LocalPosition;
        Tweens.Run(LureFlightSeconds, part => LurePoint.LocalPosition = from * (1 - part)).With(Easing.Linear).On(this, "lure");
    }

    void CreateDropOnWater()
    {
        AudioHelper.PlayAtSea(Fx.EFFECT_FISHING_CASTING_END);
        _gameEnvironmentView.PlayDropOnWaterEffect();
    }

    void OnFishComeOutOfWater() => _gameEnvironmentView.OnFishComeOutOfWater();

    /// <summary>Told anew even when it was true already.</summary>
    void EndHookAnimator() => HookAwaitProp.OnNext(true);
}
