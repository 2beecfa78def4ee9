using Quellor.Game.Fishing.Fight;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Its skills take effect when its heads reach the blow.</summary>
public sealed class GameHydraController : GameMonsterController
{
    /// <summary>What waits for an event of an animation, by its name.</summary>
    readonly Dictionary<string, Action> _onEventAction = [];

    public GameHydraController() : base(skillSeconds: 2.6f, blow: 1.2f)
    {
        Animator.ClipEvent += Take;
        // A clip that was cut short has skipped its event; a skill that never took effect would never come back.
        Animator.StateExit += Take;
    }

    protected override void OnUseSkill(SkillProcessData skill)
    {
        var row = skill.SkillModel.CharacterSkillTableData;
        if (row.SkillProcessTimeType != SkillProcessTimeType.SyncToAnimation)
        {
            base.OnUseSkill(skill);
            return;
        }
        // Heads that are already drawn back strike together.
        if (!_onEventAction.ContainsKey(row.AnimationName)) base.OnUseSkill(skill);
        _onEventAction[row.AnimationName] = _onEventAction.GetValueOrDefault(row.AnimationName) + skill.SkillProcessAction;
    }

    void Take(string name)
    {
        if (_onEventAction.Remove(name, out var action)) action();
    }
}
