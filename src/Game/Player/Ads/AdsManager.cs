using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Player.Ads;

/// <summary>Clips that earn a reward. After each one its offer rests for a while, and some are offered only a few times a day.</summary>
public sealed class AdsManager(RewardAdsRepository repository, AccountViewModel account) : IRefreshable
{
    /// <summary>No clip rests longer. What says so was written while the computer's clock ran ahead.</summary>
    const double LongestCoolTime = 24 * 60 * 60;

    /// <summary>Seconds until the clip is offered again.</summary>
    public double GetRemainCoolTime(AdsType ad)
    {
        var left = (repository.Read(ad).EndCoolTimeDate - TimeHelper.UtcNow).TotalSeconds;
        return left is > 0 and <= LongestCoolTime ? left : 0;
    }

    /// <summary>Nothing for clips without a limit of their own.</summary>
    public int? GetLeftToday(AdsType ad) => LimitOf(ad) is { } limit ? Math.Max(0, limit - repository.Read(ad).ShowCount) : null;

    /// <param name="earned">Called when the clip was watched to its end.</param>
    public void Show(AdsType ad, double coolTimeSeconds, Action earned, Action? failed = null)
    {
        if (WhyNot(ad) is { } reason)
        {
            NavigationHelper.PushToastMessage(reason);
            failed?.Invoke();
            return;
        }
        MediationHelper.Show(ad, account.AccountData.AccountID, isEarned =>
        {
            TapDBHelper.TrackEvent(TapDBHelper.CreateWatchAdGameEvent(ad, isEarned));
            if (!isEarned)
            {
                MediationHelper.TellFailure(ad);
                failed?.Invoke();
                return;
            }
            repository.Update(new RewardAdsDto(ad, repository.Read(ad).ShowCount + 1, TimeHelper.UtcNow.AddSeconds(coolTimeSeconds)));
            AnalyticsHelper.Log(ad);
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

    public void Refresh(RefreshDurationType durationType)
    {
        if (durationType != RefreshDurationType.Daily) return;
        foreach (var (ad, count, end) in repository.ReadAll())
            if (count > 0) repository.Update(new RewardAdsDto(ad, 0, end));
    }

    string? WhyNot(AdsType ad) =>
        GetLeftToday(ad) == 0 ? LocalizeHelper.FromDescription("DESC_ADS_LIMIT", TimeText.Words(TimeHelper.UtcNow.Tomorrow(0, 0, 0) - TimeHelper.UtcNow))
        : GetRemainCoolTime(ad) > 0 ? LocalizeHelper.FromDescription("DESC_ADS_IS_COOLTIME")
        : null;

    static int? LimitOf(AdsType ad) => ad == AdsType.rv_reward_roulette_freecoin ? Constants.MAX_ROULETTE_AD_COUNT_PER_DAY : null;
}
