/*
 * Answers the shop's screen calls without showing anything: texts and goods are dropped, and the
 * tasks come back already completed.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Shop;
using Quellor.Wire;

namespace Quellor.Simulation;

/// <summary>Nobody has to look at what was bought.</summary>
public sealed class SilentMarket : IShopScreens
{
    public void Tell(string text)
    {
    }

    public Task ShowGoodsAsync(IReadOnlyList<ItemBase> items, IReadOnlyList<CharacterAvatar> outfits) => Task.CompletedTask;

    /// <summary>
    /// Cancelled comes back without ask ever being called.
    /// </summary>
    public Task<ServiceStatusCode> PayAsync(string page, Func<Task<ServiceStatusCode>> ask) => Task.FromResult(ServiceStatusCode.Cancelled);
}
