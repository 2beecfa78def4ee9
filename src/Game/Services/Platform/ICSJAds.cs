namespace Quellor.Game.Services.Platform;

/// <summary>A network whose videos are loaded one by one, when they are asked for. It calls back on the game's own thread.</summary>
public interface ICSJAds
{
    /// <param name="started">Whether it answers, and what it says.</param>
    void Init(string appId, string appName, Action<bool, string> started);

    void LoadRewardVideoAd(CSJAdSlot slot, CSJRewardAd.RewardVideoAdListener listener);
}

public sealed record CSJAdSlot(string CodeId, string UserId, string RewardName);

/// <summary>A video that is ready to be shown.</summary>
public interface ICSJRewardVideoAd : IDisposable
{
    void ShowRewardVideoAd(CSJRewardAd.RewardAdInteractionListener listener, CSJRewardAd.RewardAdPlayAgainController again);
}
