using Quellor.Game.App;
namespace Quellor.Game.Services.Platform;

public interface IRewardedAds
{
    /// <summary>Shows an ad. True when the player has earned its reward.</summary>
    Task<bool> ShowAsync(AdsType ad, string userId);
}

/// <summary>There are no ads on a desktop: whoever asks for one has earned the reward.</summary>
public sealed class NoAds : IRewardedAds
{
    public Task<bool> ShowAsync(AdsType ad, string userId) => Task.FromResult(true);
}
