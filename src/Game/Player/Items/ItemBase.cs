namespace Quellor.Game.Player.Items;

/// <summary>An item and how many of it: a reward, or with a negative amount a cost.</summary>
public class ItemBase(int itemGlobalIndex, double itemAmount)
{
    public int ItemGlobalIndex { get; } = itemGlobalIndex;
    public double ItemAmount { get; } = itemAmount;
    public int GlobalIndex => ItemGlobalIndex;

    /// <summary>As small places show it.</summary>
    public string AmountText => ItemHelper.ToShortString(ItemGlobalIndex, ItemAmount);

    /// <summary>Same things together, in the order in which they first come.</summary>
    public static ItemBase[] SumUp(IEnumerable<ItemBase> items) =>
        [.. items.GroupBy(item => item.ItemGlobalIndex, (index, same) => new ItemBase(index, same.Sum(item => item.ItemAmount)))];

    public override string ToString() => $"보상정보: {ItemGlobalIndex}, 수량: {ItemAmount}";
}
