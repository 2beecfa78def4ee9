/*
 * Routes an item to one of five view models by the table that its global index belongs to. The
 * owner then does all the work in VariateItem; nothing is stored here.
 */
using Quellor.Game.App;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth;

/// <summary>Gives an item to whoever keeps its kind. Kinds that nobody keeps are dropped.</summary>
public sealed class GetItemUseCase(
    ItemViewModel items, AvatarViewModel avatars, ArtifactViewModel artifacts, EquipmentViewModel equipment, ConstellationViewModel constellations) : IUseCase
{
    /// <summary>
    /// Each owner names its own table, and no two may name the same one, or ToDictionary throws on
    /// construction.
    /// </summary>
    readonly Dictionary<TableName, IItemManageable> _itemManageables =
        new IItemManageable[] { items, artifacts, avatars, equipment, constellations }.ToDictionary(owner => owner.GetTableName());

    public void Execute(ItemBase item)
    {
        // Shells are traded, never given.
        if (item.ItemGlobalIndex is (int)CurrencyType.Conch or (int)CurrencyType.Pearl) return;
        if (_itemManageables.TryGetValue(TableExtension.GetTableNameByGlobalIndex(item.ItemGlobalIndex), out var owner)) owner.VariateItem(item);
    }

    public void Execute(IEnumerable<ItemBase> items)
    {
        // Items are given one by one in order, so those before a failing one remain given.
        foreach (var item in items) Execute(item);
    }
}
