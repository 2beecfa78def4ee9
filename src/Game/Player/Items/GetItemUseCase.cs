using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Items;

/// <summary>Gives an item to whoever keeps its kind: every <see cref="IItemManageable"/> of the visit. Kinds that nobody keeps are dropped.</summary>
public sealed class GetItemUseCase(Container container) : IUseCase
{
    readonly Dictionary<TableName, IItemManageable> _itemManageables = container.ResolveAll<IItemManageable>().ToDictionary(owner => owner.GetTableName());

    public void Execute(ItemBase item)
    {
        // Shells are traded, never given.
        if (item.ItemGlobalIndex is (int)CurrencyType.Conch or (int)CurrencyType.Pearl) return;
        if (_itemManageables.TryGetValue(TableExtension.GetTableNameByGlobalIndex(item.ItemGlobalIndex), out var owner)) owner.VariateItem(item);
    }

    public void Execute(IEnumerable<ItemBase> items)
    {
        foreach (var item in items) Execute(item);
    }
}
