using Quellor.Art.Effects;
using Quellor.Art.Fish;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>Shows who is in the water: the one to be caught, be it a fish or a great monster, and those that only pass by.</summary>
sealed class FishDirector(FishingStage stage, FishingShareData shareData, Moment now) : IDisposable
{
    /// <summary>No boss is smaller, whatever its kind.</summary>
    public const float BossLength = 13.5f;

    const float MonsterFlash = 0.5f;

    /// <summary>A fish that is longer lights up less: so much white would blink.</summary>
    const float FlashLength = 6;

    /// <summary>Units over the water in which a boss begins to shine.</summary>
    const float TriumphHeight = 7;

    readonly FishPictures _fish = new();
    readonly MonsterPictures _monsters = new();
    GameFishController? _target;
    float _height, _growth = 1;

    /// <summary>Part of its health that the fish on the line has left.</summary>
    public float Health => shareData.TargetFishFightingData?.HealthRatio ?? 1;

    static double Time => GameLoop.Current.Clock.Time;

    public Task PrepareMonsterAsync(string name) => _monsters.PrepareAsync(name);

    /// <summary>Their sea is left behind.</summary>
    public void ForgetMonsters()
    {
        now.Monster = null;
        _monsters.Dispose();
    }

    public void Direct(LastBlows blows)
    {
        now.Passers.Clear();
        for (var i = 0; i < stage.Fishes.EnvironmentFishes.Count; i++)
            if (stage.Fishes.EnvironmentFishes[i] is { IsAlive: true, FishData: { } data } passer) ShowPasser(Figure(passer, data.FishTableData));

        (now.Fish, now.Monster, now.Triumph) = (null, null, 0);
        if (shareData.TargetFishController is not { IsAlive: true, FishData: { } caught } target) return;
        if (target is GameMonsterController monster) ShowMonster(monster, caught.FishTableData.ResourcesIndex, blows);
        else ShowTarget(target, caught.FishTableData, blows);
    }

    public void Dispose()
    {
        _fish.Dispose();
        _monsters.Dispose();
    }

    public static Swim SwimOf(FishAnimatorState state) => state switch
    {
        FishAnimatorState.Running => Swim.Running,
        FishAnimatorState.Wring => Swim.Wringing,
        FishAnimatorState.ShakeBody => Swim.Shaking,
        _ => Swim.Cruising,
    };

    void ShowTarget(GameFishController target, Fish row, LastBlows blows)
    {
        if (target != _target) (_target, _growth) = (target, 1);
        // A common fish that fights as a boss shows it once it is hooked.
        var isBoss = shareData.IngameFishData is { IsBossFish: true } && (stage.Character.LineEnd == LineEnd.Fish || _growth > 1);
        _growth = Glide.To(_growth, isBoss ? MathF.Max(1, BossLength / GameFishController.LengthOf(row)) : 1, 5);
        var figure = Figure(target, row, isBoss);
        var (push, turn) = Jolt.Recoil(blows.Fish, blows.Strength);
        now.Fish = figure with
        {
            Length = figure.Length * _growth,
            // On the hook it also plunges and rears up.
            At = new(figure.At.X + push.X * figure.Facing, figure.At.Y - push.Y + 1.1f * now.Force * MathF.Sin(now.Time * 3.3f)),
            Tilt = figure.Tilt + turn + 7 * now.Force * MathF.Cos(now.Time * 3.3f),
            Alpha = (float)Math.Clamp((Time - target.AppearedAt) / 0.3, 0, 1),
        };
        now.Flash = MathF.Max(target.Flash, blows.Strength * (1 - blows.Fish / 0.15f)) * MathF.Min(1, FlashLength / now.Fish.Value.Length);
        if (isBoss && shareData.IsFishFlying) now.Triumph = Math.Clamp((figure.At.Y - Sea.Surface) / TriumphHeight, 0, 1);
        if (_height < Sea.Surface && figure.At.Y >= Sea.Surface) shareData.GameSea.Splash(figure.At.X, 1.2f + now.Fish.Value.Length * 0.1f);
        _height = figure.At.Y;
    }

    void ShowMonster(GameMonsterController monster, string name, LastBlows blows)
    {
        // Usually it is there already; the greater form only shows itself in a rage.
        var shown = monster.IsBerserker ? MonsterPictures.TwinOf(name) : name;
        if (_monsters[shown] is null) _monsters.PrepareAsync(shown).Forget();
        now.Monster = _monsters[shown] ?? _monsters[name];
        if (now.Monster is not { } picture) return;
        var flinches = blows.Strength >= 1;
        now.MonsterPose = MonsterMotion.At(picture, monster, flinches ? blows.Fish : float.MaxValue, blows.Angler);
        now.SinceMonsterBlow = (float)Math.Min(99, Time - monster.BlowAt);
        // So much of it would flicker: only great blows light it up, and less than a fish.
        now.Flash = flinches ? MonsterFlash * (1 - blows.Fish / 0.15f) : 0;
    }

    /// <summary>Farther away than the one to be caught.</summary>
    void ShowPasser(FishFigure fish) => now.Passers.Add(fish with { Length = fish.Length * 0.64f, Alpha = 0.85f });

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
}
