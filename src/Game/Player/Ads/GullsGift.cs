using Quellor.Engine.Loop;
using Quellor.Game.Navigation;
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Player.Ads;

/// <summary>Where an advert would run, the harbour's gull brings the reward. She is seen doing so once a visit, so that it stays a treat.</summary>
public sealed class GullsGift : NoAds
{
    bool _wasSeen;

    protected override void ShowRewardedAd(string placementId)
    {
        // Tailwinds just start, often several together.
        if (_wasSeen || placementId.StartsWith("rv_reward_buff", StringComparison.Ordinal)) base.ShowRewardedAd(placementId);
        else ShowFilmAsync(placementId).Forget();
    }

    async Task ShowFilmAsync(string placementId)
    {
        _wasSeen = true;
        try
        {
            await NavigationHelper.WaitForPopPushPopupAsync(Popup.GiftFilmPopup);
            OnRewardedVideoReceivedRewardEvent(placementId);
        }
        finally
        {
            OnRewardedVideoClosedEvent(placementId);
        }
    }
}
