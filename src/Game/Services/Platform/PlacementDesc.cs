namespace Quellor.Game.Services.Platform;

/// <summary>What networks show; in the order of <see cref="MasterData.AdPageType"/>, the tables' word for it.</summary>
public enum AdFormat { None, Banner, Interstitial, RewardedVideo }

/// <summary>How far an ad is on its way.</summary>
public enum PageLoadState { None, Ready, Closed, Loading, NotLoading, NoFill, LoadingTimeout, Error }

/// <summary>A place where an ad may be shown.</summary>
/// <param name="Name">What the game calls it.</param>
/// <param name="Id">What the ad network calls it.</param>
public sealed record PlacementDesc(string Name, string Id, AdFormat Format)
{
    public PageLoadState LoadState { get; internal set; } = PageLoadState.NotLoading;

    public override string ToString() => $"{Name} : ({Id}, {Format})";
}
