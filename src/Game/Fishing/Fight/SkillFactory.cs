/*
 * Picks the model class by skill type: basic attacks become SkillBasicAttack, which SkillSystem
 * leaves out of its use count.
 */
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Fight;

public static class SkillFactory
{
    public static CharacterSkillModel Create(bool isGet, int level, CharacterSkill skill) => skill.SkillType == SkillType.BasicAttack
        ? new SkillBasicAttack(isGet, level, skill)
        : new CharacterSkillModel(isGet, level, skill);
}
