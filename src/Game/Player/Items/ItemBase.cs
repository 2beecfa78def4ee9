namespace Quellor.Game.Player.Items;

/// <summary>An item and how many of it: a reward, or with a negative amount a cost.</summary>
public class ItemBase(int itemGlobalIndex, double itemAmount)
{
    public int ItemGlobalIndex { get; } = itemGlobalIndex;
    public double ItemAmount { get; } = itemAmount;
    public int GlobalIndex => ItemGlobalIndex;

    public override string ToString() => $"보상정보: {ItemGlobalIndex}, 수량: {ItemAmount}";
}
