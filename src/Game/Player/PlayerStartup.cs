/*
 * Registers the player's shared services and use cases with the container.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Player;

/// <summary>What belongs to the player everywhere, beside its view models.</summary>
public static class PlayerStartup
{
    /// <summary>
    /// The tracking manager is bound under its interfaces as well as its class, because
    /// Interruptions asks for the class and VariateCurrencyUseCase for ITrackingManageable.
    /// </summary>
    public static void AddPlayer(Container container) => container
        .BindInterfacesAndSelf<BehaviourTrackingManager>()
        .BindSingle<AdsManager>()
        .BindSingle<Interruptions>()
        .BindTransient<AccountPlayCountIncreaseUseCase>()
        .BindTransient<GetItemUseCase>()
        .BindTransient<VariateCurrencyUseCase>();
}
