/*
 * Drives AdvertisementMediationBehaviour with a fake network and a game loop that runs only when
 * the test says so. Show writes the outcome of each request to _reports, while Network answers
 * loads at once and raises the reward, close and expiry events on demand. The loop has to run
 * after such an event, since late rewards and the next load depend on time passing.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Tests.Services.Platform;

public sealed class AdvertisementMediationBehaviourTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly Network _network = new();
    readonly List<string> _reports = [];

    public AdvertisementMediationBehaviourTests()
    {
        _loop.Step(0);
        var places = new[] { new PlacementDesc("coins", "c", AdFormat.RewardedVideo), new("chest", "k", AdFormat.RewardedVideo), new("strip", "s", AdFormat.Banner) };
        _network.InitializeAsync(places.ToDictionary(place => place.Name), autoNextLoad: true).Forget();
    }

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void Every_request_gets_exactly_one_report()
    {
        // Four of the five requests end False: both for coins because another request follows,
        // strip because it is a banner, and nowhere because no such place exists. Only chest is
        // still open when the ads close.
        foreach (var place in (string[])["coins", "strip", "nowhere", "coins", "chest"]) Show(place);
        _network.Close("c", rewardAfter: 0); // of an ad that was replaced
        _network.Close("k", rewardAfter: 0);
        _loop.Run(1);

        Assert.Equal(["coins False", "strip False", "nowhere False", "coins False", "chest True"], _reports);
    }

    /// <summary>
    /// A reward 0.05 seconds after the close still counts and one after 0.5 seconds is too late;
    /// where the limit lies between them is left open.
    /// </summary>
    [Theory]
    [InlineData(0.05, true)]
    [InlineData(0.5, false)]
    public void A_reward_may_come_a_moment_after_the_close(double seconds, bool isEarned)
    {
        Show("coins");
        _network.Close("c", seconds);
        _loop.Run(1);
        Assert.Equal([$"coins {isEarned}"], _reports);
    }

    [Fact]
    public void An_ad_that_is_too_old_ends_its_show_and_says_so()
    {
        var lines = new List<string>();
        // Listening starts after the constructor, so the lines compared below begin with the show
        // and hold nothing from the initialization.
        _network.HandleLog += lines.Add;
        Show("coins");
        _network.Expire("c");
        _loop.Run(0.1);

        Assert.Equal(["coins False"], _reports);
        Assert.Equal(["Show : coins : (c, RewardedVideo)", "c Expire", "coins change state [NotLoading -> NotLoading]", "coins LoadNextPlacementDelay"], lines);
    }

    [Fact]
    public void After_an_ad_the_next_one_is_loaded()
    {
        _network.Preload();
        _loop.Run(0.1);
        Assert.Equal((PageLoadState.Ready, PageLoadState.NotLoading), (_network.GetLoadState("coins"), _network.GetLoadState("strip")));

        // Set before the show, so that the load that follows the close finds nothing and ends in a
        // state other than Ready.
        _network.HasMore = false;
        Show("coins");
        _network.Close("c", 0);
        // Read before the loop runs again: the next load isn't started within the close itself but
        // after a delay, which the 1.5 seconds below cover.
        Assert.Equal(PageLoadState.Closed, _network.GetLoadState("coins"));
        _loop.Run(1.5);
        Assert.Equal(PageLoadState.NoFill, _network.GetLoadState("coins"));
    }

    void Show(string place) => _network.Show(place, isEarned => _reports.Add($"{place} {isEarned}"));

    sealed class Network : AdvertisementMediationBehaviour
    {
        public bool HasMore { get; set; } = true;

        public void Close(string id, double rewardAfter)
        {
            // With 0 the reward comes before the close. Otherwise RewardAsync runs only as far as
            // its delay and returns, so the close is raised first and the reward follows while the
            // loop runs.
            if (rewardAfter == 0) OnRewardedVideoReceivedRewardEvent(id);
            else RewardAsync().Forget();
            OnRewardedVideoClosedEvent(id);

            async Task RewardAsync()
            {
                await Frame.DelayUnscaled(rewardAfter);
                OnRewardedVideoReceivedRewardEvent(id);
            }
        }

        public void Expire(string id) => OnRewardedVideoExpiredEvent(id);

        protected override void OnInitialize() => IsReady = true;

        protected override void OnLoad(PlacementDesc placement)
        {
            // The answer comes within the load call, so a place never stays in a loading state
            // here.
            if (HasMore) OnRewardedVideoLoadedEvent(placement.Id);
            else OnRewardedVideoFailedEvent(placement.Id, PageLoadState.NoFill);
        }

        /// <summary>
        /// Does nothing, so a shown ad stays open until the test calls Close or Expire.
        /// </summary>
        protected override void ShowRewardedAd(string placementId)
        {
        }
    }
}
