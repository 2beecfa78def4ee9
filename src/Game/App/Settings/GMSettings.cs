namespace Quellor.Game.App.Settings;

/// <summary>Short cuts that the developer's line opens in other features. Off in every player's game, and after each start.</summary>
public static class GMSettings
{
    /// <summary>The chart shows no locks.</summary>
    public static bool gmUnlockMap { get; set; }

    /// <summary>The next purchase costs nothing.</summary>
    public static bool gmShop { get; set; }

    /// <summary>Everything of the lobby shows before the first steps are done.</summary>
    public static bool gmNewActivity { get; set; }

    /// <summary>Clips count as watched.</summary>
    public static bool gmSkipAd { get; set; }

    /// <summary>There are no lessons.</summary>
    public static bool skipTutorial { get; set; }

    /// <summary>Asked by a purchase that is about to be paid: true once.</summary>
    public static bool TakeFreePurchase()
    {
        var isFree = gmShop;
        gmShop = false;
        return isFree;
    }
}
