/*
 * Plays a league through the service clients of a test device, with a clock that the tests move by
 * hand. Most of the checks follow one path: enter as an angler, report scores, move the clock,
 * then ask for a board or count the letters in the mailbox. Seasons, prizes and the scores of the
 * other anglers all depend on that clock, so the order of reports, jumps and requests matters.
 * ServicesOf, AskAsync and CountAsync keep these steps short.
 */
using Quellor.Game.Server.Clients;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Social;

/// <summary>The league of a real server, over days that pass in no time.</summary>
public sealed class SeasonTests
{
    const int WeekOfAmber = 1, DayOfAmber = 10001, Levels = 2000, OceanRuler = 1000;

    /// <summary>A Wednesday morning.</summary>
    readonly TestClock _clock = new();

    [Fact]
    public void A_place_wins_its_prize_once_the_season_has_closed() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice(_clock);
        await device.EnterAsync("Marlin");
        var (league, box) = ServicesOf(device);
        // The weaker score comes second, so a board that kept the latest instead of the best would
        // show 4,000.
        foreach (var score in new[] { 9_000_000, 4_000 })
        {
            await league.ReportScoreAsync(score, 6061, WeekOfAmber);
            await league.ReportScoreAsync(score, 6061, DayOfAmber);
        }
        await league.ReportScoreAsync(12, -2, Levels);

        var today = await AskAsync(league, DayOfAmber);
        Assert.Equal((1, 9_000_000, device.Account.VeskoId), (today.MyScore!.Rank, today.MyScore.Score, today.MyScore.VeskoId));
        Assert.Equal(new DateTimeOffset(2026, 3, 4, 23, 59, 0, TimeSpan.Zero), today.ClosingTime);
        var before = await CountAsync(box);

        // Exactly the closing time, not a moment later: the day's season has to be over at that
        // very instant while the week's goes on.
        _clock.Now = today.ClosingTime;
        Assert.Null((await AskAsync(league, DayOfAmber)).MyScore);
        Assert.NotNull((await AskAsync(league, WeekOfAmber)).MyScore);
        // One letter more, for the day board alone. Counting against the number from before keeps
        // letters that were already there out of the check.
        Assert.Equal(before + 1, await CountAsync(box));
        var prize = (await box.SearchValid(0, 100)).Data![0];
        Assert.Equal("NAME_MAIL_RANK_FIRST|NAME_RANKING_TYPE_0003+NAME_MAP_0001|1", prize.Subject);
        Assert.Equal((5000, 20), (prize.RewardItems!.Single().Index, prize.RewardItems!.Single().Amount));

        // Three weeks away from the harbour: the week's fish and the level have won, and the level still counts.
        _clock.Now = _clock.Now.AddDays(21);
        // Three prizes in all by now: the day's from before, the week's and the level's.
        Assert.Equal(before + 3, await CountAsync(box));
        // Asked twice on purpose, since looking into the box must not hand out the same prizes
        // again.
        Assert.Equal(before + 3, await CountAsync(box));
        Assert.Equal(12, (await AskAsync(league, Levels)).MyScore!.Score);
        Assert.Null((await AskAsync(league, WeekOfAmber)).MyScore);
    });

    [Fact]
    public void Nobody_gets_to_see_an_id_with_which_one_can_sign_in() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice(_clock);
        await device.EnterAsync("Marlin");
        // Taken now, because the device goes on as Sprat and the board is then seen through
        // another player's eyes.
        var first = device.Account.VeskoId;
        await ServicesOf(device).League.ReportScoreAsync(9_000_000, 6061, WeekOfAmber);
        await device.EnterAsync("Sprat");

        var rows = (await AskAsync(ServicesOf(device).League, WeekOfAmber)).Scores!;

        Assert.Equal("Marlin", rows[0].Nickname);
        Assert.DoesNotContain(rows, row => row.VeskoId == first);
        // The ids shown must still tell the rows apart, so one common id for all would not do.
        Assert.Equal(rows.Count, rows.Select(row => row.VeskoId).Distinct().Count());
    });

    [Fact]
    public void A_board_can_be_leafed_through_and_any_angler_found_on_all_of_them() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice(_clock);
        await device.EnterAsync("Marlin");
        var league = ServicesOf(device).League;
        await league.ReportScoreAsync(9_000_000, 6061, WeekOfAmber);
        await league.ReportScoreAsync(900, -2, Levels);

        var whole = (await AskAsync(league, WeekOfAmber)).Scores!;
        var second = await league.GetLeaderboardAsync("", WeekOfAmber, new() { PageNumber = 2, PageSize = 10 });
        // Page numbers start at 1, so page 2 of 10 has to match rows 11 to 20 of the whole board.
        Assert.Equal(whole.Skip(10).Take(10).Select(row => row.VeskoId), second.Data!.Select(row => row.VeskoId));
        // Adding 9 before the whole-number division rounds up: 41 rows give 50 / 10 = 5 pages, 40
        // rows give 49 / 10 = 4.
        Assert.Equal((2, 10, (second.TotalCount + 9) / 10), (second.CurrentPage, second.PageSize, second.TotalPages));
        // Part of a name in another case is enough to find Marlin.
        var found = await league.GetLeaderboardAsync("", WeekOfAmber, new() { Keyword = "marl" });
        var own = found.Data!.Single(row => row.Nickname == "Marlin");

        var places = await league.GetRankAsync("", device.Account.VeskoId);
        // Sorted by board and then rank, so the order in which the service lists the places
        // doesn't matter.
        Assert.Equal([(WeekOfAmber, 1), (Levels, 1)], places.Ranks!.Select(place => (place.LeaderboardType, place.Rank)).Order());
        // The id shown in a row differs from the account's own, yet both must lead to the same
        // angler's two places.
        Assert.Equal(2, (await league.GetRankAsync("", own.VeskoId!)).Ranks!.Count);
        Assert.NotEqual(device.Account.VeskoId, own.VeskoId);
        Assert.Empty((await league.GetRankAsync("", "nobody")).Ranks!);
    });

    [Theory]
    [InlineData(WeekOfAmber, 30)]
    [InlineData(20003, 30)]
    [InlineData(Levels, 100)]
    [InlineData(1000, 50)]
    public void The_others_records_grow_with_the_days_and_never_shrink(int board, int anglers) => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice(_clock);
        await device.EnterAsync("Marlin");
        var league = ServicesOf(device).League;
        Dictionary<string, double> before = [];
        var total = 0.0;
        // Twelve looks, eight hours apart, from hour 0 to hour 88.
        for (var hour = 0; hour < 96; hour += 8, _clock.Now = _clock.Now.AddHours(8))
        {
            var rows = (await AskAsync(league, board)).Scores!;
            // An angler not seen before counts as 0 in the lookup, so a newcomer only needs a
            // score above zero, while a known one may not fall below the last look.
            Assert.All(rows, row => Assert.True(row.Score >= before.GetValueOrDefault(row.VeskoId!) && row.Score > 0));
            foreach (var row in rows) before[row.VeskoId!] = row.Score;
            Assert.True(rows.Sum(row => row.Score) >= total);
            total = rows.Sum(row => row.Score);
        }
        // The dictionary gathers ids over all the looks, so this counts the different anglers met.
        // Ids that changed between looks would soon push it past the upper bound.
        Assert.InRange(before.Count, anglers, 320);
    });

    /// <summary>The player gets three times as strong each day, as one does in the first weeks.</summary>
    [Fact]
    public void The_others_fight_about_as_well_as_the_player() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice(_clock);
        await device.EnterAsync("Marlin");
        var league = ServicesOf(device).League;
        // Thirteen reports, from 1e6 up to about 5.3e11. The clock moves after each one, the last
        // included, so the board is read a day after the strongest fight.
        for (var damage = 1e6; damage < 1e12; damage *= 3, _clock.Now = _clock.Now.AddDays(1)) await league.ReportScoreAsync(damage, -1, OceanRuler);

        var rows = await AskAsync(league, OceanRuler);
        // The player may be near the top but not first, and the leader may have at most five times
        // the player's score.
        Assert.InRange(rows.MyScore!.Rank, 2, 40);
        Assert.InRange(rows.Scores![0].Score / rows.MyScore.Score, 1, 5);
    });

    /// <summary>Signed up while the date was wrong.</summary>
    [Theory]
    [InlineData(1971)]
    [InlineData(2000)]
    [InlineData(2040)]
    public void A_wrong_date_spoils_no_board(int year) => FrameLoop.Run(async () =>
    {
        var today = _clock.Now;
        _clock.Now = new(year, 1, 1, 12, 0, 0, TimeSpan.Zero);
        await using var device = new TestDevice(_clock);
        await device.EnterAsync("Marlin");
        // Only the sign-up happened in the wrong year. The player signs in again and reads the
        // board at the right date, with an account whose beginning lies far in the past or the
        // future.
        _clock.Now = today;
        await device.SignInAsync();

        var rows = (await AskAsync(ServicesOf(device).League, Levels)).Scores!;
        Assert.InRange(rows.Count, 50, 320);
        Assert.InRange(rows[0].Score, 100, 5000);
    });

    [Theory]
    [InlineData(30)]
    [InlineData(90)]
    [InlineData(4000)]
    public void A_date_that_was_ahead_leaves_the_others_as_they_were(int days) => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice(_clock);
        await device.EnterAsync("Marlin");
        var league = ServicesOf(device).League;
        await AskAsync(league, Levels);
        _clock.Now = _clock.Now.AddDays(10);
        // The standard to compare with is taken ten days in, after an earlier look, so the others
        // already have some history that a jump could spoil.
        var before = (await AskAsync(league, Levels)).Scores!.Select(row => row.Score);
        for (var time = 0; time < 2; time++)
        {
            _clock.Now = _clock.Now.AddDays(days);
            // Asking while the date is ahead matters, as it gives the league the chance to reckon
            // with the wrong day before the clock goes back.
            await AskAsync(league, Levels);
            _clock.Now = _clock.Now.AddDays(-days);
            Assert.Equal(before, (await AskAsync(league, Levels)).Scores!.Select(row => row.Score));
        }
    });

    [Fact]
    public void A_long_absence_wins_no_more_than_a_short_one() => FrameLoop.Run(async () =>
    {
        var start = _clock.Now;
        List<IEnumerable<string?>> prizes = [];
        foreach (var days in new[] { 40, 100 })
        {
            // Both rounds begin at the same moment with a device of their own, so the length of
            // the absence is the only difference.
            _clock.Now = start;
            await using var device = new TestDevice(_clock);
            await device.EnterAsync("Marlin");
            var (league, box) = ServicesOf(device);
            foreach (var board in new[] { WeekOfAmber, DayOfAmber, 20001 }) await league.ReportScoreAsync(900, 6061, board);
            await league.ReportScoreAsync(12, -2, Levels);
            _clock.Now = start.AddDays(days);
            // Only letters about ranks are compared, since the box may hold others.
            prizes.Add((await box.SearchValid(0, 100)).Data!.Select(letter => letter.Subject).Where(subject => subject!.StartsWith("NAME_MAIL_RANK", StringComparison.Ordinal)));
        }
        // Four boards were played, so there are four prizes, one for each, however many seasons
        // went by meanwhile.
        Assert.Equal(4, prizes[0].Count());
        Assert.Equal(prizes[0], prizes[1]);
    });

    static (ILeagueService League, IMailboxService Box) ServicesOf(TestDevice device) =>
        (new LeagueServiceClient(device.Client.CreateSignedInPipe()), new MailboxServiceClient(device.Client.CreateSignedInPipe()));

    static Task<MyLeaderboardResponse> AskAsync(ILeagueService league, int board) => league.GetMyLeaderboardAsync(new() { LeaderboardType = board, Limit = 100 });

    static async Task<int> CountAsync(IMailboxService box) => (await box.SearchValid(0, 100)).Data!.Count;
}
