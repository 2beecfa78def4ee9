using Quellor.Engine;

namespace Quellor.Game.Services.Platform;

/// <summary>What the network tells about one video.</summary>
public static class CSJRewardAd
{
    public sealed class RewardVideoAdListener(CSJHelper context, string placementId)
    {
        public void OnRewardVideoAdLoad(ICSJRewardVideoAd ad) => context.Show(ad, placementId);

        public void OnError(int code, string message) => context.LoadFailed(placementId, code, message);
    }

    public sealed class RewardAdInteractionListener(CSJHelper context, string placementId)
    {
        public void OnVideoComplete() => context.SetReward(placementId, true);

        /// <summary>The network's own word, which counts more than that the video has ended.</summary>
        public void OnRewardArrived(bool isRewardValid) => context.SetReward(placementId, isRewardValid);

        public void OnVideoSkip() => context.Close(placementId);

        public void OnAdClose() => context.Close(placementId);

        public void OnVideoError()
        {
            context.SetReward(placementId, false);
            context.Close(placementId);
        }
    }

    /// <summary>Lets the player see another one for the network's own reward; the game grants nothing for it.</summary>
    public sealed class RewardAdPlayAgainController
    {
        public (string RewardName, string RewardAmount) GetPlayAgainCondition(int nextPlayAgainCount)
        {
            Log.Debug(nameof(CSJRewardAd), "Reward GetPlayAgainCondition");
            return ("金币", $"{nextPlayAgainCount}个");
        }
    }
}
