using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Player.Ads;

/// <summary>Clips that earn a reward; after each one its offer rests for a while.</summary>
public sealed class AdsManager(RewardAdsRepository repository, AccountViewModel account)
{
    /// <summary>Seconds until the clip is offered again.</summary>
    public double GetRemainCoolTime(AdsType ad) => Math.Max(0, (repository.Read(ad).EndCoolTimeDate - TimeHelper.UtcNow).TotalSeconds);

    /// <param name="earned">Called when the clip was watched to its end.</param>
    public void Show(AdsType ad, double coolTimeSeconds, Action earned, Action? failed = null)
    {
        if (GetRemainCoolTime(ad) > 0)
        {
            failed?.Invoke();
            return;
        }
        MediationHelper.Show(ad, account.AccountData.AccountID, isEarned =>
        {
            TapDBHelper.TrackEvent(TapDBHelper.CreateWatchAdGameEvent(ad, isEarned));
            if (!isEarned)
            {
                NavigationHelper.PushToastMessageWithLocalized("DESC_ADS_FAIL");
                failed?.Invoke();
                return;
            }
            repository.Update(new RewardAdsDto(ad, repository.Read(ad).ShowCount + 1, TimeHelper.UtcNow.AddSeconds(coolTimeSeconds)));
            MessageBrokerHelper.Publish(new DailyTaskOpenAdsMsg(1));
            earned();
        });
    }

    /// <summary>True when the clip was watched to its end. Its limit is the asker's.</summary>
    public Task<bool> ShowAsync(AdsType ad)
    {
        var shown = new TaskCompletionSource<bool>();
        Show(ad, 0, () => shown.TrySetResult(true), () => shown.TrySetResult(false));
        return shown.Task;
    }
}
