using Quellor.Game.App;

namespace Quellor.Game.Player.Ads;

/// <summary>Pays for a clip. It must outlive the screen from which the clip was started: the player may have left that meanwhile.</summary>
public interface IRewardAdsHandler
{
    /// <summary>Seconds until the clip is offered again.</summary>
    double GetCoolTime(AdsType ad);

    /// <summary>The clip was watched to its end.</summary>
    void DoOnSuccess(AdsType ad);
}
