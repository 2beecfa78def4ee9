/*
 * Turns items into rewards for a tray, leaving out those without an amount above zero or without
 * an icon.
 */
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas;

/// <summary>Items as they lie on a reward tray.</summary>
static class SecretSeaRewards
{
    /// <summary>
    /// The index is the number of rewards kept so far, so a skipped item uses up no ground and the
    /// fifth reward starts again at "RR".
    /// </summary>
    static readonly string[] Grounds = ["RR", "U", "A", "S"];

    public static IReadOnlyList<Reward> Of(IEnumerable<ItemBase> items)
    {
        var rewards = new List<Reward>();
        foreach (var item in items)
            if (item.ItemAmount > 0 && ItemHelper.GetItemIconSprite(item.ItemGlobalIndex) is { } icon)
                rewards.Add(new(icon, item.ItemAmount.ToShortString(), Grounds[rewards.Count % Grounds.Length]));
        return rewards;
    }
}
