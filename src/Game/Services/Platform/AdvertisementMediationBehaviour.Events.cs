/*
 * Turns an adapter's reports into load states, the public load events and the one answer that Show
 * owes its caller. Loads, failures, expiries and dismissed interstitials are posted to a later
 * frame; a reward only sets the flag at once, and the close of a rewarded video runs through
 * CloseAsync, which may wait for that flag. Reports carry the placement's id, and Complete ignores
 * those that don't match the current show.
 */
using Quellor.Engine.Loop;

namespace Quellor.Game.Services.Platform;

// What a network tells, from whichever thread: the game hears of it at the start of its next frame.
public abstract partial class AdvertisementMediationBehaviour
{
    const double RewardMayFollow = 0.1; // seconds after the close of a video

    protected void OnBannerLoadedEvent(string placementId) => Loaded(placementId);

    protected void OnBannerFailedEvent(string placementId, PageLoadState error = PageLoadState.Error) => Failed(placementId, error);

    protected void OnInterstitialLoadedEvent(string placementId) => Loaded(placementId);

    protected void OnInterstitialFailedEvent(string placementId, PageLoadState error = PageLoadState.Error) => Failed(placementId, error);

    /// <summary>
    /// An interstitial has no reward to wait for, so its dismissal answers the caller of Show with
    /// true.
    /// </summary>
    protected void OnInterstitialDismissedEvent(string placementId) => Ended(placementId, PageLoadState.Closed, isRewarded: true);

    protected void OnInterstitialExpiredEvent(string placementId) => Expired(placementId);

    protected void OnRewardedVideoLoadedEvent(string placementId)
    {
        LogDebug($"RewardedVideo({placementId}) Loaded");
        Loaded(placementId);
    }

    protected void OnRewardedVideoFailedEvent(string placementId, PageLoadState error = PageLoadState.Error)
    {
        LogDebug($"RewardedVideo({placementId}) Failed");
        Failed(placementId, error);
    }

    protected void OnRewardedVideoExpiredEvent(string placementId) => Expired(placementId);

    /// <summary>Its close is still to come.</summary>
    protected void OnRewardedVideoFailedToPlayEvent(string placementId) => SetRewarded(placementId, false);

    protected void OnRewardedVideoReceivedRewardEvent(string placementId) => SetRewarded(placementId, true);

    /// <summary>Call it on the game's own thread. With the reward there already, the answer comes at once.</summary>
    protected void OnRewardedVideoClosedEvent(string placementId) => CloseAsync(placementId).Forget();

    protected void SetLoadState(string placementId, PageLoadState state)
    {
        // The dictionary is keyed by the game's names, so an id has to be searched for; an unknown
        // one changes nothing.
        if (_placements.Values.FirstOrDefault(placement => placement.Id == placementId) is not { } placement) return;
        LogVerbose($"{placement.Name} change state [{placement.LoadState} -> {state}]");
        placement.LoadState = state;
    }

    async Task CloseAsync(string placementId)
    {
        // Held across the wait to notice a newer show. Showing is a class and compares by
        // reference, so a second show of the same placement counts as another.
        var closed = _show;
        if (!_isRewarded)
        {
            // With a close at 12.0 and no reward yet, the wait ends at the reward or at 12.1,
            // whichever is first. Unscaled time lets it run out while the game is paused.
            var end = GameLoop.Current.Clock.UnscaledTime + RewardMayFollow;
            await Frame.Until(() => _isRewarded || GameLoop.Current.Clock.UnscaledTime >= end);
        }
        // Comes before Complete, so that a load begun in the caller's callback isn't overwritten
        // with Closed. It also applies when another show has taken over and only the answer is
        // dropped.
        SetLoadState(placementId, PageLoadState.Closed);
        if (_show != closed) return;
        LogDebug($"RewardedVideo CompleteToShow : Rewarded({_isRewarded})");
        Complete(placementId, _isRewarded);
    }

    void SetRewarded(string placementId, bool isRewarded)
    {
        // The flag belongs to the current show, and Show clears it; a reward for another placement
        // is dropped.
        if (_show?.Placement.Id == placementId) _isRewarded = isRewarded;
    }

    void Loaded(string placementId) => Frame.Post(() =>
    {
        SetLoadState(placementId, PageLoadState.Ready);
        OnAdLoadSucceed?.Invoke(FormatOf(placementId), placementId);
    });

    /// <summary>
    /// Also ends a show that was still waiting for its ad to load. After a failed preload of some
    /// other placement, Complete finds no match and does nothing.
    /// </summary>
    void Failed(string placementId, PageLoadState error) => Frame.Post(() =>
    {
        SetLoadState(placementId, error);
        OnAdLoadFailed?.Invoke(FormatOf(placementId), placementId);
        Complete(placementId, isRewarded: false);
    });

    void Expired(string placementId)
    {
        LogWarning(placementId + " Expire");
        Ended(placementId, PageLoadState.NotLoading, isRewarded: false);
    }

    void Ended(string placementId, PageLoadState state, bool isRewarded) => Frame.Post(() =>
    {
        SetLoadState(placementId, state);
        Complete(placementId, isRewarded);
    });

    AdFormat FormatOf(string placementId) => _placements.Values.FirstOrDefault(placement => placement.Id == placementId)?.Format ?? AdFormat.None;
}
