namespace Quellor.Game.Services.Platform;

/// <summary>There are no ads on a desktop: whoever asks for one has earned the reward.</summary>
public class NoAds : AdvertisementMediationBehaviour
{
    protected override void OnInitialize() => IsReady = true;

    protected override void OnLoad(PlacementDesc placement) => SetLoadState(placement.Id, PageLoadState.Ready);

    protected override void ShowRewardedAd(string placementId)
    {
        OnRewardedVideoReceivedRewardEvent(placementId);
        OnRewardedVideoClosedEvent(placementId);
    }
}
