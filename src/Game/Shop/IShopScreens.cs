using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Wire;

namespace Quellor.Game.Shop;

/// <summary>What buying shows the player. Runs without screens, and tests, put their own in its place.</summary>
public interface IShopScreens
{
    void Tell(string text);

    /// <summary>What has arrived; it is in the save already.</summary>
    Task ShowGoodsAsync(IReadOnlyList<ItemBase> items, IReadOnlyList<CharacterAvatar> outfits);

    /// <summary>Sends the player to the payment page and waits for what comes of it.</summary>
    /// <param name="ask">How the order stands.</param>
    /// <returns>WaitPay when the player doesn't want to wait any longer.</returns>
    Task<ServiceStatusCode> PayAsync(string page, Func<Task<ServiceStatusCode>> ask);
}
