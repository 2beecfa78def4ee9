using Quellor.Game.Growth.Skills;

namespace Quellor.Game.Fishing.Fight;

/// <summary>A skill that is being used.</summary>
/// <param name="SkillProcessAction">Lets it take effect. Only the first call counts.</param>
public readonly record struct SkillProcessData(CharacterSkillModel SkillModel, Action SkillProcessAction);
