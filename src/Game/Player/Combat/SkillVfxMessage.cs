using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Combat;

/// <summary>Effect and sound of a skill.</summary>
/// <param name="Target">The side on which the effect is placed.</param>
/// <param name="TemplateIndex">Name of the effect; empty for none.</param>
/// <param name="AttachBoneName">A part of the target to hold on to; empty for its middle.</param>
/// <param name="Flash">The fish lights up.</param>
/// <param name="Duration">Seconds; 0 keeps the effect's own length.</param>
/// <param name="IsPersist">The lasting effect of a skill, not that of one hit.</param>
public readonly record struct SkillVfxMessage(
    UnitType Owner,
    UnitType Target,
    string? TemplateIndex,
    TargetType AttachTargetType,
    string? AttachBoneName,
    bool Flash,
    int SkillGlobalIndex,
    float Duration,
    float StateDuration,
    UnitStateType State,
    bool IsPersist);
