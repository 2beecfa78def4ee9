using Quellor.Art.Ui;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas;

/// <summary>Items as they lie on a reward tray.</summary>
static class TrayRewards
{
    /// <param name="grounds">Grades that colour the slots one after the other; the last one holds for all further slots.</param>
    public static IReadOnlyList<Reward> Of(IEnumerable<ItemBase> items, params string[] grounds)
    {
        var rewards = new List<Reward>();
        foreach (var item in items)
            if (item.ItemAmount > 0 && ItemHelper.GetItemIconSprite(item.ItemGlobalIndex) is { } icon)
                rewards.Add(new(icon, item.AmountText, grounds[Math.Min(rewards.Count, grounds.Length - 1)]));
        return rewards;
    }
}
