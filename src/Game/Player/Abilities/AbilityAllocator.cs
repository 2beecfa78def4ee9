namespace Quellor.Game.Player.Abilities;

/// <summary>Where a part of a stat comes from. The member's name is the key under which the part is kept.</summary>
public enum AbilityAllocator
{
    MainCharacterBase, MainCharacterCoinBuff, MainCharacterBaitBuff, MainCharacterNormalAbility,
    MainCharacterProfessionalAbility, MainCharacterLicenseAbility, MainCharacterOwnAvatarAbility,
    MainCharacterEquipAvatarAbility, Constellation, ConstellationJewelry,
    MainCharacterEquipment1Rod, MainCharacterEquipment1Reel, MainCharacterEquipment1Hook,
    MainCharacterEquipment2Rod, MainCharacterEquipment2Reel, MainCharacterEquipment2Hook,
    MainCharacterArtifact, EnemyBase, EnemyByDifficulty, BerserkerState,
}
