namespace Quellor.Game.Player.Tracking;

// What counts for today's tasks.

/// <summary>Abilities raised.</summary>
public readonly record struct DailyTaskEnhanceAttrMsg(int AddCount);

/// <summary>Relics drawn.</summary>
public readonly record struct DailyTaskGachaArtifactMsg(int AddCount);

/// <summary>Gear drawn.</summary>
public readonly record struct DailyTaskGachaEquipMsg(int AddCount);

/// <summary>Clips watched to their end.</summary>
public readonly record struct DailyTaskOpenAdsMsg(int AddCount);

/// <summary>Attacks made.</summary>
public readonly record struct DailyTaskUseSkillMsg(int AddCount);

/// <summary>Special seas entered.</summary>
public readonly record struct DailyTaskAttackSecretSeaMsg(int AddCount);

/// <summary>Lines said on the radio. Guests only listen there, which counts as well.</summary>
public readonly record struct DailyTaskChatMsg(int AddCount);
