using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Fight;

/// <summary>Rage needs no blow of its own: the state alone does the work.</summary>
public sealed class SkillBerserker(bool isGet, int level, CharacterSkill row) : CharacterSkillModel(isGet, level, row)
{
    public override void Use(UnitType owner, UnitType target, bool isActiveTime, CharacterSkillModel skillModel, AbilityManager abilities, bool isBossFish)
    {
    }
}
