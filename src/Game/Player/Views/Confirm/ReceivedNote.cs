using Quellor.Art.Effects.Screen;
using Quellor.Engine.Loop;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Player.Views.Confirm;

/// <summary>Shows what was handed out, once the player has seen it fly into the purse.</summary>
public static class ReceivedNote
{
    const double Look = 0.35;

    /// <param name="life">Of the view that handed it out: nobody is held up who has left it.</param>
    public static async Task ShowAsync(ItemBase[] items, CancellationToken life)
    {
        await Frame.DelayUnscaled(RewardFlight.Arrival + Look, life);
        ConfirmPopupController.Open(items is [var only] ? new(ConfirmType.ReceiveItem, only) : new(ConfirmType.ReceiveItems, new ReceiveItemsParameter(items)));
    }
}
