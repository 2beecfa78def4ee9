using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Gear;

/// <summary>Another piece is in use.</summary>
public readonly record struct EquipmentChangeMsg(EquipmentType EquipmentType, EquipmentModel EquipmentModel);
