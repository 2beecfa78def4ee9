namespace Quellor.Game.Player.Items;

/// <summary>Why the amount of a piece changed; saved as its number.</summary>
public enum EquipmentBehaviourType
{
    Unknown,
    ObtainFromSynthetic,
    ObtainFromGacha,
    ObtainFromAquarium,
    ObtainFromGachaLevelReward,
    ConsumeToSynthetic,
    ConsumeToObtainSkill,
    ConsumeToEnhanceSkill,
}
