/*
 * Loads a rewarded video only when one is to be shown, and passes the network's callbacks on to
 * the base class. ShowRewardedAd starts the progress display and the load; the load listener then
 * calls Show or LoadFailed, which both end that display, and the interaction listener calls
 * SetReward and Close. One ad is held at a time.
 */
using Quellor.Game.Navigation;

namespace Quellor.Game.Services.Platform;

/// <summary>Rewarded videos of that network: each is loaded and shown for one request, and gone after it.</summary>
public sealed class CSJHelper(ICSJAds network, string appId, string appName) : AdvertisementMediationBehaviour
{
    ICSJRewardVideoAd? _rewardAd;

    protected override void OnInitialize() => network.Init(appId, appName, (isStarted, message) =>
    {
        LogDebug($"sdk初始化结束：success: {isStarted}, message: {message}");
        IsReady = isStarted;
    });

    /// <summary>Nothing is kept ready.</summary>
    protected override void OnLoad(PlacementDesc placement) => SetLoadState(placement.Id, PageLoadState.NotLoading);

    protected override void ShowRewardedAd(string placementId)
    {
        Forget();
        NavigationHelper.BeginNetworkProgress();
        network.LoadRewardVideoAd(new(placementId, UserId, placementId), new(this, placementId));
    }

    internal void Show(ICSJRewardVideoAd ad, string placementId)
    {
        NavigationHelper.EndNetworkProgress();
        _rewardAd = ad;
        ad.ShowRewardVideoAd(new(this, placementId), new());
    }

    internal void LoadFailed(string placementId, int code, string message)
    {
        NavigationHelper.EndNetworkProgress();
        LogError($"OnRewardError:{code} {message}");
        OnRewardedVideoFailedEvent(placementId);
    }

    /// <summary>
    /// The last call before the show is completed wins: a finished video sets true, and a later
    /// OnRewardArrived with false takes it back.
    /// </summary>
    internal void SetReward(string placementId, bool isValid)
    {
        if (isValid) OnRewardedVideoReceivedRewardEvent(placementId);
        else OnRewardedVideoFailedToPlayEvent(placementId);
    }

    /// <summary>A skip comes before its close: the first of them ends the show.</summary>
    internal void Close(string placementId)
    {
        if (_rewardAd is null) return;
        // Must come before the event: with the reward there, the caller's callback runs inside it
        // and may already request another video.
        Forget();
        OnRewardedVideoClosedEvent(placementId);
    }

    void Forget()
    {
        _rewardAd?.Dispose();
        _rewardAd = null;
    }
}
