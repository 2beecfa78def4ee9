using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Items;

/// <summary>Gives an item to whoever keeps its kind: every <see cref="IItemManageable"/> of the visit. Kinds that nobody keeps are dropped.</summary>
public sealed class GetItemUseCase(Container container) : IUseCase
{
    readonly Dictionary<TableName, IItemManageable> _itemManageables = container.ResolveAll<IItemManageable>().ToDictionary(owner => owner.GetTableName());

    /// <summary>False for an item that this version doesn't know: the others it came with must still arrive.</summary>
    public bool Execute(ItemBase item)
    {
        if (!TableExtension.IsKnownItem(item.ItemGlobalIndex))
        {
            Log.Error(nameof(GetItemUseCase), $"There is no item {item.ItemGlobalIndex} here; {item.ItemAmount} of it were left out.");
            return false;
        }
        // Shells are traded, never given.
        if (item.ItemGlobalIndex is (int)CurrencyType.Conch or (int)CurrencyType.Pearl) return true;
        if (_itemManageables.TryGetValue(TableExtension.GetTableNameByGlobalIndex(item.ItemGlobalIndex), out var owner)) owner.VariateItem(item);
        return true;
    }

    /// <returns>Those that can be shown.</returns>
    public ItemBase[] Execute(IEnumerable<ItemBase> items) => [.. items.Where(Execute)];
}
