/*
 * Translates the state of the stage and the shared fight data into one Moment, the picture of the
 * sea for the current frame. Direct refreshes it in a fixed order: blows first, then fish, line,
 * angler and effects, as later steps read what earlier ones left in Now, SinceBlow and the eased
 * fields. Those fields carry over between frames, and their easing counts on one call of Direct
 * per frame. Prepare has to run before skill effects can be seen, and Dispose releases the
 * pictures.
 */
using Quellor.Art.Effects;
using Quellor.Art.Fish;
using Quellor.Art.Icons;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.View;

/// <summary>Turns what the actors do into what is seen of it at this moment.</summary>
sealed class SeaDirector(FishingStage stage, FishingShareData shareData) : IDisposable
{
    const float SurfaceHeight = Sea.Surface;
    /// <summary>Seconds; later times are too coarse for smooth movement. All land stands where it began by then.</summary>
    const double LongestTime = 20_000;
    /// <summary>No boss is smaller, whatever its kind.</summary>
    public const float BossLength = 13.5f;

    const float MonsterFlash = 0.5f;

    readonly FishPictures _fish = new();
    readonly MonsterPictures _monsters = new();
    readonly AnglerMotion _angler = new();
    SkillPictures? _skills;
    GameFishController? _target;
    /// <summary>
    /// Approach eases the pull on the line, its slack and the growth of a boss from frame to frame.
    /// _fishHeight keeps the height of the last frame, to notice when the surface is crossed.
    /// </summary>
    float _tug, _slack, _fishHeight, _growth = 1;

    public Moment Now { get; } = new();

    /// <summary>Seconds since fish and angler were last hit, and how hard the fish was.</summary>
    public (float Fish, float Strength, float Angler) SinceBlow { get; private set; } = (9, 0, 9);

    /// <summary>Part of its health that the fish on the line has left.</summary>
    public float FishHealth => shareData.TargetFishFightingData?.HealthRatio ?? 1;

    /// <summary>Somebody is in the water to be caught.</summary>
    bool IsOccupied => Now.Fish is not null || Now.Monster is not null;

    static double Time => GameLoop.Current.Clock.Time;

    /// <summary>Makes what would hold up the fight.</summary>
    public void Prepare() => _skills ??= new SkillPictures();

    public Task PrepareMonsterAsync(string name) => _monsters.PrepareAsync(name);

    /// <summary>Their sea is left behind.</summary>
    public void ForgetMonsters()
    {
        Now.Monster = null;
        _monsters.Dispose();
    }

    public void Direct()
    {
        // Reduced as a double and only then narrowed to float. Near 20,000 a float still has steps
        // of about 0.002 seconds; at 20,005 seconds the time shown is 5 again.
        Now.Time = (float)((Time - stage.Environment.StartedAt) % LongestTime);
        FindBlows();
        Now.ShipX = Ship.HomeX + stage.Ship.Offset;
        Now.SinceBox = stage.Ship.SinceLanding;
        Now.Cheer = stage.Ship.Cheer;
        // Before ShowLine, which asks IsOccupied about the fish or monster set here. The fish in
        // turn moves with the _tug that ShowLine left in the frame before.
        ShowFish();
        ShowLine();
        ShowAngler();
        ShowEffects();
    }

    public void Dispose()
    {
        _fish.Dispose();
        _monsters.Dispose();
        _skills?.Dispose();
    }

    void FindBlows()
    {
        // Only floaters up to one second old count, so 9 means that no recent blow was found.
        var (fish, strength, angler) = (9f, 0f, 9f);
        for (var i = 0; i < stage.Floaters.Floaters.Count; i++)
        {
            var floater = stage.Floaters.Floaters[i];
            var since = (float)(Time - floater.StartedAt);
            if (since is < 0 or > 1) continue;
            var type = floater.Data.EffectType;
            // The range test relies on the order of values in EffectValueType: a new kind of fish
            // damage has to lie between the two ends. The latest blow wins; of two equally recent
            // ones the first in the list sets the strength.
            if (type == EffectValueType.PlayerDamage) angler = MathF.Min(angler, since);
            else if (type is >= EffectValueType.FishDamage and <= EffectValueType.SkillTransCriticalX3Damage && since < fish)
                (fish, strength) = (since, type is EffectValueType.FishDamage ? 0.35f : floater.IsSkill ? 1 : 0.75f);
        }
        SinceBlow = (fish, strength, angler);
    }

    void ShowFish()
    {
        Now.Passers.Clear();
        for (var i = 0; i < stage.Fishes.EnvironmentFishes.Count; i++)
            if (stage.Fishes.EnvironmentFishes[i] is { IsAlive: true, FishData: { } data } passer) ShowPasser(Figure(passer, data.FishTableData));

        if (shareData.TargetFishController is not { IsAlive: true, FishData: { } caught } target)
        {
            (Now.Fish, Now.Monster) = (null, null);
            return;
        }
        if (target is GameMonsterController monster)
        {
            ShowMonster(monster, caught.FishTableData.ResourcesIndex);
            return;
        }
        Now.Monster = null;
        if (target != _target) (_target, _growth) = (target, 1);
        // A common fish that fights as a boss shows it once it is hooked.
        var isBoss = shareData.IngameFishData is { IsBossFish: true } && (stage.Character.LineEnd == LineEnd.Fish || _growth > 1);
        var figure = Figure(target, caught.FishTableData, isBoss);
        var (push, turn) = Jolt.Recoil(SinceBlow.Fish, SinceBlow.Strength);
        // The goal is a factor: a length of 4.5 grows by 13.5 / 4.5 = 3, one above 13.5 stays at
        // 1. At pace 5 about 63% of the way is done after 0.2 seconds, whatever the frame rate.
        Approach(ref _growth, isBoss ? MathF.Max(1, BossLength / GameFishController.LengthOf(caught.FishTableData)) : 1, 5);
        // Sine for the height and cosine for the tilt keep the two a quarter turn apart, so the
        // added tilt is greatest while it passes the middle of its plunge.
        Now.Fish = figure with
        {
            Length = figure.Length * _growth,
            // On the hook it also plunges and rears up.
            At = new(figure.At.X + push.X * figure.Facing, figure.At.Y - push.Y + 1.1f * _tug * MathF.Sin(Now.Time * 3.3f)),
            Tilt = figure.Tilt + turn + 7 * _tug * MathF.Cos(Now.Time * 3.3f),
            Alpha = (float)Math.Clamp((Time - target.AppearedAt) / 0.3, 0, 1),
        };
        // A blow of strength 0.75 gives 0.75 * (1 - 0.05 / 0.15) = 0.5 after 0.05 seconds. From
        // 0.15 seconds on it adds no light.
        Now.Flash = MathF.Max(target.Flash, SinceBlow.Strength * (1 - SinceBlow.Fish / 0.15f));
        // Only a rise through the surface splashes, measured without the recoil and plunging added
        // above, so these set off none. A length of 10 gives a size of 1.2 + 0.8 = 2.
        if (_fishHeight < SurfaceHeight && figure.At.Y >= SurfaceHeight) shareData.GameSea.Splash(figure.At.X, 1.2f + figure.Length * 0.08f);
        _fishHeight = figure.At.Y;
    }

    void ShowMonster(GameMonsterController monster, string name)
    {
        Now.Fish = null;
        // Usually it is there already; the greater form only shows itself in a rage.
        var shown = monster.IsBerserker ? MonsterPictures.TwinOf(name) : name;
        // Until the twin is prepared the usual form stands in. PrepareAsync is asked again in each
        // frame until then, so it must bear repeated calls.
        if (_monsters[shown] is null) _monsters.PrepareAsync(shown).Forget();
        Now.Monster = _monsters[shown] ?? _monsters[name];
        if (Now.Monster is not { } picture) return;
        // Only blows from skills reach strength 1 in FindBlows. After a lesser one the pose gets
        // float.MaxValue, as if the monster had never been hit.
        var flinches = SinceBlow.Strength >= 1;
        Now.MonsterPose = MonsterMotion.At(picture, monster, flinches ? SinceBlow.Fish : float.MaxValue, SinceBlow.Angler);
        Now.SinceMonsterBlow = (float)Math.Min(99, Time - monster.BlowAt);
        // So much of it would flicker: only great blows light it up, and less than a fish.
        Now.Flash = flinches ? MonsterFlash * (1 - SinceBlow.Fish / 0.15f) : 0;
    }

    /// <summary>Farther away than the one to be caught.</summary>
    void ShowPasser(FishFigure fish) => Now.Passers.Add(fish with { Length = fish.Length * 0.64f, Alpha = 0.85f });

    FishFigure Figure(GameFishController fish, Fish row, bool isBoss = false)
    {
        var at = fish.WorldPosition;
        return new(_fish[row, isBoss], new(at.X, at.Y), GameFishController.LengthOf(row) * fish.LocalScale.X)
        {
            Facing = fish.Facing,
            Tilt = fish.Climb - fish.Tilt,
            Phase = row.Index % 7,
            Swim = SwimOf(fish.AnimatorState),
        };
    }

    internal static Swim SwimOf(FishAnimatorState state) => state switch
    {
        FishAnimatorState.Running => Swim.Running,
        FishAnimatorState.Wring => Swim.Wringing,
        FishAnimatorState.ShakeBody => Swim.Shaking,
        _ => Swim.Cruising,
    };

    void ShowLine()
    {
        var since = (float)Math.Min(99, Time - stage.Character.LineEndSince);
        // A line that ends at the fish counts only while one is shown; otherwise the last arm puts
        // the lure back on the rod.
        Now.Tackle = stage.Character.LineEnd switch
        {
            LineEnd.LureCast => Tackle.LureCast,
            LineEnd.Fish when IsOccupied => Tackle.Fish,
            LineEnd.None => Tackle.None,
            _ => Tackle.LureOnRod,
        };
        (Now.SinceCast, Now.SinceHook) = (since, since);
        Now.IsSpraying = shareData.GameSea.IsFountainOn;

        var fish = Now.Tackle == Tackle.Fish ? shareData.TargetFishController : null;
        // With no fish on the line the null arm makes the goal 0. A monster pulls at 0.8 whatever
        // it does, a fish according to its movement.
        Approach(ref _tug, fish is GameMonsterController ? 0.8f : fish?.AnimatorState switch { null => 0, FishAnimatorState.Wring => 1, FishAnimatorState.Running => 0.6f, _ => 0.25f }, 6);
        Now.Force = _tug;
        var isEasedOff = stage.Character.Animator.State == nameof(CharacterAnimatorType.Release);
        Approach(ref _slack, Now.Tackle == Tackle.LureCast ? 0.8f : isEasedOff ? 0.16f : 0, 9);
        Now.Slack = _slack;
    }

    void ShowAngler()
    {
        var animator = stage.Character.Animator;
        var clip = animator.State switch
        {
            nameof(CharacterAnimatorType.Cast) => AnglerClip.Cast,
            nameof(CharacterAnimatorType.Hook) => AnglerClip.Hook,
            nameof(CharacterAnimatorType.Pull) => AnglerClip.Pull,
            nameof(CharacterAnimatorType.Release) => AnglerClip.Release,
            nameof(CharacterAnimatorType.Landing) => AnglerClip.Landing,
            nameof(CharacterAnimatorType.LandingAndCasting) => AnglerClip.LandingAndCasting,
            nameof(CharacterAnimatorType.Failure) => AnglerClip.Failure,
            _ => Now.Tackle == Tackle.LureCast ? AnglerClip.Waiting : AnglerClip.Idle,
        };
        // Swings between 0.1 and 1 times _tug, as 0.55 - 0.45 = 0.1 and 0.55 + 0.45 = 1.
        var tug = _tug * (0.55f + 0.45f * MathF.Sin(Now.Time * 11));
        Now.Pose = _angler.At(clip, (float)animator.Time, SinceBlow.Angler, tug);
        var variant = stage.Character.FaceVariant;
        // Adding the variant relies on the values of AnglerFace that follow Smile and Strain being
        // their variants, in order.
        Now.Face = stage.Character.Face switch
        {
            CharacterFacialMajorType.Smile => AnglerFace.Smile + variant,
            CharacterFacialMajorType.Sad => AnglerFace.Strain + variant,
            _ => AnglerFace.Calm,
        };
    }

    void ShowEffects()
    {
        Now.Splashes.Clear();
        foreach (var (x, size, at) in shareData.GameSea.Splashes)
            if (size > 0 && Time - at < DropSplash.Life) Now.Splashes.Add(new(x, (float)(Time - at), size));

        Now.Skills.Clear();
        foreach (var (name, pool) in stage.Effects)
            for (var i = 0; i < pool.Effects.Count; i++)
                if (pool.Effects[i] is { IsOver: false } use && _skills?[name] is { } effect)
                {
                    // The blow of every effect lands at the same moment, whatever leads up to it.
                    var age = (float)(Time - use.StartedAt) + MathF.Max(0, effect.Blow - SkillEffectObject.Lead);
                    // An effect whose blow comes later than Lead starts part of the way in: with a
                    // Blow of 0.8 and a Lead of 0.5 it would begin at age 0.3.
                    if (age < effect.Life) Now.Skills.Add(new(effect, age, use.Target?.Parent == stage.Character, use.LocalRotation));
                }

        Show(Now.FishStates, IsOccupied ? shareData.TargetFishFightingData : null);
        // What can't be caught at an event is so by nature: nothing has come over it.
        if (shareData.IsAtEvent) Now.FishStates.RemoveAll(static shown => shown.Item1 == Status.LastBreath);
        Show(Now.AnglerStates, shareData.CharacterData);
    }

    static void Show(List<(Status, float)> shown, FightingDataBase? fighter)
    {
        shown.Clear();
        if (fighter is null) return;
        var states = fighter.StateManager.States;
        for (var i = 0; i < states.Count; i++) shown.Add((StatusOf(states[i].StateType), (float)(Time - states[i].Since)));
    }

    /// <summary>
    /// A state without an arm of its own is shown as Stun, so a new UnitStateType needs one here to
    /// look different.
    /// </summary>
    public static Status StatusOf(UnitStateType state) => state switch
    {
        UnitStateType.Invulnerable => Status.Shield,
        UnitStateType.Immortality => Status.LastBreath,
        UnitStateType.Berserker => Status.Berserk,
        UnitStateType.BlindFolded => Status.Blind,
        UnitStateType.Evade => Status.Dodge,
        UnitStateType.ElectricShock => Status.Shock,
        _ => Status.Stun,
    };

    /// <summary>A part of the way with each frame.</summary>
    static void Approach(ref float value, float goal, float pace) => value += (goal - value) * (1 - MathF.Exp(-pace * (float)GameLoop.Current.Clock.Delta));
}
