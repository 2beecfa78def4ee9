using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Items;

/// <summary>Owns the items of one table.</summary>
public interface IItemManageable
{
    TableName GetTableName();

    /// <summary>Adds the item; a negative amount takes it away.</summary>
    void VariateItem(ItemBase item);
}
