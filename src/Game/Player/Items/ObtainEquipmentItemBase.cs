
namespace Quellor.Game.Player.Items;

/// <summary>A piece of gear and why it comes or goes.</summary>
public sealed class ObtainEquipmentItemBase(int itemGlobalIndex, double itemAmount, EquipmentBehaviourType equipmentBehaviourType)
    : ItemBase(itemGlobalIndex, itemAmount)
{
    public EquipmentBehaviourType EquipmentBehaviourType { get; } = equipmentBehaviourType;
}
