/*
 * Adds a level to a held item; the changing methods don't look at MaxLevel, so callers ask
 * CanLevelUp first.
 */
namespace Quellor.Game.Player.Items;

/// <summary>An item that can be raised.</summary>
public abstract class LevelItemData(int itemIndex, double maxAmount, double amount, int level) : ItemDataBase(itemIndex, maxAmount, amount)
{
    public int Level { get; private set; } = level;
    public abstract int MaxLevel { get; }

    public void IncreaseLevel(int levels) => Level += levels;

    public void ChangeLevel(int level) => Level = level;

    /// <summary>
    /// Reaching the maximum exactly is allowed: from 98 of 100, 2 passes and 3 doesn't.
    /// </summary>
    public bool CanLevelUp(int levels) => MaxLevel >= Level + levels;
}
