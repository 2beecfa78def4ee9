namespace Quellor.Game.Growth.Gear;

/// <summary>Whether spare pieces can be fused. Those that a skill still needs are kept back.</summary>
public enum EquipmentSystheticState
{
    Avail, RequireForCharacterSkill, NotEnoughAmount,
}
