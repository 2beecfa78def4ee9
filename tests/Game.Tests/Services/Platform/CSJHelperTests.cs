/*
 * Plays scripted courses of a rewarded ad through CSJHelper and checks that each request ends with
 * a single report. Network is both the ad service and the ad: it keeps the listeners that the
 * helper hands over, and the test calls them back one step at a time. The load has to be answered
 * first, because the playback listener arrives only when the helper shows the loaded ad.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Services.Platform;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Services.Platform;

public sealed class CSJHelperTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly Network _network = new();
    readonly CSJHelper _ads;

    public CSJHelperTests()
    {
        Screens.Add(_loop, _ => throw new NotSupportedException());
        _loop.Step(0);
        _ads = new CSJHelper(_network, "1", "Quellor");
        _ads.InitializeAsync(new Dictionary<string, PlacementDesc> { ["coins"] = new("coins", "c", AdFormat.RewardedVideo) }, autoNextLoad: false).Forget();
    }

    public void Dispose() => _loop.Dispose();

    /// <summary>
    /// A close earns the reward once the video is complete, and a skip after that takes nothing
    /// away. An OnRewardArrived(false) does: "complete invalid close" ends False. An error ends the
    /// request without any close, even after a complete video.
    /// </summary>
    [Theory]
    [InlineData("complete close", true)]
    [InlineData("complete skip close", true)]
    [InlineData("complete invalid close", false)]
    [InlineData("close", false)]
    [InlineData("complete error", false)]
    [InlineData("unloaded", false)]
    public void Each_request_ends_once_with_the_network_s_own_word(string course, bool isEarned)
    {
        var reports = new List<bool>();
        _ads.Show("coins", reports.Add);
        if (course == "unloaded") _network.Load!.OnError(-1, "nothing there");
        else _network.Load!.OnRewardVideoAdLoad(_network);
        // The course "unloaded" also passes through here as a single step. Tell has no case for it
        // and does nothing, which matters because no ad was shown and _playback is still null.
        foreach (var step in course.Split(' ')) _network.Tell(step);
        _loop.Run(1);
        Assert.Equal([isEarned], reports);
        // An ad that was loaded has to be disposed however its show ended, also after an error;
        // without a load there is nothing to dispose.
        Assert.Equal(course != "unloaded", _network.IsDisposed);
    }

    sealed class Network : ICSJAds, ICSJRewardVideoAd
    {
        CSJRewardAd.RewardAdInteractionListener? _playback;

        public CSJRewardAd.RewardVideoAdListener? Load { get; private set; }
        public bool IsDisposed { get; private set; }

        /// <summary>
        /// Reports success within the call, so the helper is ready for Show without a run of the
        /// loop.
        /// </summary>
        public void Init(string appId, string appName, Action<bool, string> started) => started(true, "");

        public void LoadRewardVideoAd(CSJAdSlot slot, CSJRewardAd.RewardVideoAdListener listener) => Load = listener;

        public void ShowRewardVideoAd(CSJRewardAd.RewardAdInteractionListener listener, CSJRewardAd.RewardAdPlayAgainController again) => _playback = listener;

        public void Dispose() => IsDisposed = true;

        public void Tell(string step)
        {
            switch (step)
            {
                case "complete": _playback!.OnVideoComplete(); break;
                case "invalid": _playback!.OnRewardArrived(false); break;
                case "skip": _playback!.OnVideoSkip(); break;
                case "close": _playback!.OnAdClose(); break;
                case "error": _playback!.OnVideoError(); break;
            }
        }
    }
}
