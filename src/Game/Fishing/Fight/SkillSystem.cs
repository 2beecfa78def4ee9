using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Fishing.Fight;

/// <summary>
/// The skills of one fighter. Each goes round: it cools down, waits its turn, is used, strikes once or several times, and cools down
/// again.
/// </summary>
public sealed class SkillSystem(FightingDataBase owner) : IDisposable
{
    readonly Queue<CharacterSkillModel> _usableGlobalSkills = new();
    readonly Queue<CharacterSkillModel> _usableSkills = new();
    CancellationTokenSource? _run;
    CancellationToken _life;
    IReadOnlyList<CharacterSkillModel> _skills = [];
    ITrackingManageable? _tracking;

    /// <summary>How many states hold it back. While there is one, it neither cools down nor uses anything.</summary>
    public int Holds { get; set; }

    public bool Pause => Holds > 0;

    /// <summary>Told of each use. What a skill that waits for its animation does begins when the listener says so.</summary>
    public Action<SkillProcessData>? OnUseSkill { get; set; }

    /// <param name="tracking">Counts the uses; none for fish.</param>
    public void Initialize(IReadOnlyList<CharacterSkillModel> skills, ITrackingManageable? tracking) => (_skills, _tracking) = (skills, tracking);

    /// <summary>All skills go round until the token, or the end of this fighter, stops them.</summary>
    public void StartCoolTime(CancellationToken token)
    {
        Dispose();
        _run = CancellationTokenSource.CreateLinkedTokenSource(token);
        _life = _run.Token;
        foreach (var skill in _skills) CoolDownAsync(skill, true, _life).Forget();
    }

    /// <summary>A fight that is decided needs no more skills: what is ready stays so for the next one.</summary>
    bool IsDecided => owner.IsDead || owner.Other is { IsDead: true };

    /// <summary>One of the skills that keep half a second between each other.</summary>
    public bool CanUseGlobalSkill() => !Pause && _usableGlobalSkills.Count > 0 && !IsDecided;

    public bool CanUseSkill() => !Pause && _usableSkills.Count > 0 && !IsDecided;

    public void UseGlobalSkill() => Use(_usableGlobalSkills.Dequeue());

    public void UseSkill() => Use(_usableSkills.Dequeue());

    public void Dispose()
    {
        _run?.Cancel();
        _run?.Dispose();
        _run = null;
    }

    async Task CoolDownAsync(CharacterSkillModel skill, bool firstTime, CancellationToken token)
    {
        // A skill that isn't learnt yet begins when it is.
        await Frame.Until(() => skill.IsGet, token);
        var seconds = (double)skill.GetCooldown(owner.Abilities, firstTime);
        if (Log.Level <= LogLevel.Verbose) Log.Verbose(nameof(SkillSystem), $"스킬 쿨타임 : {skill.LocalizedName}, 시간: {seconds}");
        skill.Cooldown = (seconds, seconds);
        while (skill.Cooldown.Left > 0)
        {
            if (!Pause) skill.Cooldown = (skill.Cooldown.Left - GameLoop.Current.Clock.Delta, seconds);
            await Frame.Next(token);
        }
        (skill.UseGlobalCooldown ? _usableGlobalSkills : _usableSkills).Enqueue(skill);
    }

    void Use(CharacterSkillModel skill)
    {
        if (skill is not SkillBasicAttack) _tracking?.AddBehaviourValue(TrackingType.UseCharacterSkill, skill, 1);
        if (OnUseSkill is null) ProcessAsync(skill, _life).Forget();
        else Announce(skill, OnUseSkill, _life);
    }

    void Announce(CharacterSkillModel skill, Action<SkillProcessData> listener, CancellationToken life)
    {
        var isBegun = false;
        listener(new SkillProcessData(skill, Begin));
        if (skill.CharacterSkillTableData.SkillProcessTimeType == SkillProcessTimeType.Immediately) Begin();

        void Begin()
        {
            if (isBegun) return;
            isBegun = true;
            ProcessAsync(skill, life).Forget();
        }
    }

    async Task ProcessAsync(CharacterSkillModel skill, CancellationToken token)
    {
        var ticks = skill.GetNumberOfTicks();
        var interval = skill.GetTickInterval();
        if (Log.Level <= LogLevel.Verbose)
            Log.Verbose(nameof(SkillSystem), $"스킬 사용 : {skill.GlobalIndex}({skill.LocalizedName}), Num Of Ticks({ticks}), TickInterval({interval})");
        for (var tick = 0; tick < ticks; tick++)
        {
            await Frame.Delay(interval, token);
            Strike(skill, tick == 0);
        }
        CoolDownAsync(skill, false, token).Forget();
    }

    void Strike(CharacterSkillModel skill, bool isFirst)
    {
        var target = skill.CharacterSkillTableData.TargetType == TargetType.Me ? owner : owner.Other;
        // Nor does what is left of a longer skill change anything.
        if (target is null || IsDecided) return;
        try
        {
            skill.Use(owner.UnitType, target.UnitType, isFirst, skill, owner.Abilities, target is FightingFishData { IsBossFish: true } && target != owner);
        }
        catch (Exception error)
        {
            // A hit that fails is lost; the skill is not.
            Log.Error(nameof(SkillSystem), $"{skill.GlobalIndex}: {error}");
        }
    }
}
