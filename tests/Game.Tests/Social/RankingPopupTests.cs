/*
 * Drives the ranking popup against a league whose answers the test hands out by itself. The
 * constructor pushes the popup, which sends the first request, so request 0 exists before a test
 * begins. Choose picks a board and may add a request, and Answer completes one by its place in
 * that list, in whatever order the test likes.
 */
using Quellor.Game.App.Clocks;
using Quellor.Game.Navigation;
using Quellor.Game.Social.League;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Social;

public sealed class RankingPopupTests : IDisposable
{
    readonly Visit _visit = new();
    readonly RankingPopup _popup = new();

    public RankingPopupTests()
    {
        _visit.Scene.Inject(_popup);
        _visit.Loop.Stage.Add(_popup);
        _popup.Push(new Parameters());
        _visit.Loop.Run(0.1);
    }

    public void Dispose()
    {
        _visit.Dispose();
        // The clock is static, so the one a test has set would otherwise stay for the tests after
        // it.
        TimeHelper.Clock = new GameClock(TimeProvider.System);
    }

    [Fact]
    public void The_board_chosen_last_is_shown_whatever_answer_comes_last()
    {
        Choose(3);
        Choose(2);
        Choose(2); // on its way already
        // 1000 was asked for by opening the popup, 1 by kind 3 and 10001 by kind 2, while the
        // repeated choice added nothing.
        Assert.Equal([1000, 1, 10001], _visit.League.Asked.Select(asked => asked.Board));

        Answer(2, "Fog");
        Answer(1, "Pip");
        Answer(0, "Nixie");

        Assert.Equal(10001, List.LeaderboardType);
        Assert.Equal("Fog", Assert.Single(Assert.IsType<PodiumModel>(Assert.Single(List.GetModels())).First).Name);
    }

    [Fact]
    public void A_board_that_could_not_be_fetched_can_be_asked_for_again()
    {
        _visit.League.Asked[0].Answer.SetException(new Grpc.Core.RpcException(new(Grpc.Core.StatusCode.DeadlineExceeded, "")));
        _visit.Loop.Run(0.1);
        Choose(0);
        Answer(1, "Fog");
        Assert.Equal((2, 1000), (_visit.League.Asked.Count, List.LeaderboardType));
    }

    [Fact]
    public void A_season_that_ends_before_the_players_eyes_makes_room_for_the_next()
    {
        var clock = new TestClock { Now = TimeProvider.System.GetUtcNow() };
        TimeHelper.Clock = new GameClock(clock);
        Answer(0, "Fog");
        _visit.Loop.Run(5);
        Assert.Single(_visit.League.Asked);

        clock.Now += TimeSpan.FromHours(1);
        _visit.Loop.Run(5);
        // Closing times count from the real now. The test clock is already an hour ahead, so the
        // usual half hour would be over on arrival, while two hours leave one to go.
        Answer(1, "Pip", hours: 2);
        _visit.Loop.Run(5);

        Assert.Equal([1000, 1000], _visit.League.Asked.Select(asked => asked.Board));
    }

    RankingListSubView List => _popup.GetInChildren<RankingListSubView>()!;

    void Choose(int kind)
    {
        var kinds = new List<LeaderboardTypeCellView>();
        _popup.GetInChildren<LeaderboardSelectSubView>()!.GetAllInChildren(kinds);
        kinds[kind].ToSelectableCellModel!.ValueChange();
        _visit.Loop.Run(0.1);
    }

    void Answer(int request, string first, double hours = 0.5)
    {
        _visit.League.Asked[request].Answer.SetResult(new()
        {
            Scores = [new PlayerScoreDto { Rank = 1, Nickname = first, Score = 5, VeskoId = "1" }], ClosingTime = TimeProvider.System.GetUtcNow().AddHours(hours),
        });
        _visit.Loop.Run(0.1);
    }
}
