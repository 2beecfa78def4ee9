/*
 * Checks that MediationHelper reports once for each request, whatever becomes of the ad. The test
 * class is the ad source itself: ShowAsync hands out one open task per request, and the test ends
 * them later. Ads is static, so Dispose puts NoAds back for the tests that follow.
 */
using Quellor.Game.App;
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Tests.Services.Platform;

public sealed class MediationHelperTests : IRewardedAds, IDisposable
{
    readonly List<TaskCompletionSource<bool>> _ads = [];
    readonly List<string> _reports = [];

    public MediationHelperTests() => MediationHelper.Ads = this;

    public void Dispose() => MediationHelper.Ads = new NoAds();

    public Task<bool> ShowAsync(AdsType ad, string userId)
    {
        _ads.Add(new TaskCompletionSource<bool>());
        return _ads[^1].Task;
    }

    [Fact]
    public void Every_request_gets_exactly_one_report()
    {
        foreach (var name in (string[])["replaced", "failed", "earned"])
            MediationHelper.Show(AdsType.rv_reward_buff_atkX2, "u1", isEarned => _reports.Add($"{name} {isEarned}"));
        // All three requests are already made. This true comes too late for the first, which a
        // later request replaced.
        _ads[0].SetResult(true);
        _ads[1].SetException(new IOException("no ad"));
        _ads[2].SetResult(true);

        Assert.Equal(["replaced False", "failed False", "earned True"], _reports);
    }
}
