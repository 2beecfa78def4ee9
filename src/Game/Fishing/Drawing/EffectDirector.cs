using Quellor.Art.Effects;
using Quellor.Art.Icons;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>Shows splashes, skills at work, and the states that fish and angler are in.</summary>
sealed class EffectDirector(FishingStage stage, FishingShareData shareData, Moment now) : IDisposable
{
    /// <summary>Units below the surface at which skills begin to fade. No fish fights as high as that.</summary>
    const float FadeDepth = 6;

    SkillPictures? _skills;

    static double Time => GameLoop.Current.Clock.Time;

    /// <summary>Makes what would hold up the fight.</summary>
    public void Prepare() => _skills ??= new SkillPictures();

    public void Direct()
    {
        now.Splashes.Clear();
        foreach (var (x, size, at) in shareData.GameSea.Splashes)
            if (size > 0 && Time - at < DropSplash.Life) now.Splashes.Add(new(x, (float)(Time - at), size));

        now.Skills.Clear();
        foreach (var (name, pool) in stage.Effects)
            for (var i = 0; i < pool.Effects.Count; i++)
                if (pool.Effects[i] is { IsOver: false } use && _skills?[name] is { } effect) ShowSkill(effect, use);

        ShowStates(now.FishStates, now.IsOccupied ? shareData.TargetFishFightingData : null);
        // What can't be caught at an event is so by nature: nothing has come over it.
        if (shareData.IsAtEvent) now.FishStates.RemoveAll(static shown => shown.Status == Status.LastBreath);
        ShowStates(now.AnglerStates, shareData.CharacterData);
    }

    public void Dispose() => _skills?.Dispose();

    void ShowSkill(SkillEffect effect, SkillEffectObject use)
    {
        // The blow of every effect lands at the same moment, whatever leads up to it.
        var age = (float)(Time - use.StartedAt) + MathF.Max(0, effect.Blow - SkillEffectObject.Lead);
        var strength = use.Target?.Parent is GameFishController fish ? StrengthOn(fish) : 1;
        if (age < effect.Life && strength > 0) now.Skills.Add(new(effect, age, use.Target?.Parent == stage.Character, use.LocalRotation, strength));
    }

    /// <summary>What works on a fish stays in the water: it fades on the way up, and goes with the fish.</summary>
    static float StrengthOn(GameFishController fish) => !fish.IsAlive ? 0
        : fish is GameMonsterController ? 1 : Math.Clamp((Sea.Surface - fish.WorldPosition.Y) / FadeDepth, 0, 1);

    static void ShowStates(List<(Status Status, float Age)> shown, FightingDataBase? fighter)
    {
        shown.Clear();
        if (fighter is null) return;
        var states = fighter.StateManager.States;
        for (var i = 0; i < states.Count; i++) shown.Add((StatusOf(states[i].StateType), (float)(Time - states[i].Since)));
    }

    static Status StatusOf(UnitStateType state) => state switch
    {
        UnitStateType.Invulnerable => Status.Shield,
        UnitStateType.Immortality => Status.LastBreath,
        UnitStateType.Berserker => Status.Berserk,
        UnitStateType.BlindFolded => Status.Blind,
        UnitStateType.Evade => Status.Dodge,
        UnitStateType.ElectricShock => Status.Shock,
        _ => Status.Stun,
    };
}
