/*
 * Merges rewards by ItemGlobalIndex: adding 5 and then 3 of one item leaves a single entry of 8,
 * in its first place.
 */
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Adds up what comes from several sides, one entry for each item.</summary>
sealed class Rewards
{
    readonly List<ItemBase> _items = [];

    public IReadOnlyList<ItemBase> Items => _items;

    public void Clear() => _items.Clear();

    public void Add(ItemBase item, double times = 1)
    {
        if (item.ItemAmount * times <= 0) return;
        var held = _items.FindIndex(other => other.ItemGlobalIndex == item.ItemGlobalIndex);
        // A new item holds the amount, so the caller's own is never altered.
        if (held < 0) _items.Add(new(item.ItemGlobalIndex, item.ItemAmount * times));
        else _items[held] = new(item.ItemGlobalIndex, _items[held].ItemAmount + item.ItemAmount * times);
    }
}
