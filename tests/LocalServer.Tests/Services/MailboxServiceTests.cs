/*
 * Checks that a wrong date on the machine doesn't cost the player the letters in the box.
 * MailboxService needs Prizes, and that needs most of the other services, so the test builds them
 * all by hand over one store and one clock. The clock jumps ahead and back, with a search at each
 * end.
 */
using Quellor.LocalServer.Data;
using Quellor.LocalServer.League;
using Quellor.LocalServer.Market;
using Quellor.LocalServer.Services;
using Quellor.LocalServer.Tests.Market;

namespace Quellor.LocalServer.Tests.Services;

public sealed class MailboxServiceTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("letters").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Letters_that_have_expired_come_back_with_the_right_date()
    {
        var clock = new Clock { Now = new(2026, 1, 31, 23, 0, 0, TimeSpan.Zero) };
        var (store, tables, post) = (new ServerStore(Path.Combine(_folder, "server.json")), new GameTables(_folder), new Post(clock));
        var harbour = new Harbour(store);
        var boards = new Boards(store, new Rivals(tables), harbour, new Cards(store, new Orders(store, tables, clock), post, clock));
        var box = new MailboxService(store, new Prizes(store, boards, harbour, tables, post, clock), clock);
        var account = new Account { VeskoId = "a", Username = "a", Nickname = "a" };
        for (var i = 0; i < 300; i++) post.Send(account, new Letter("NAME", "DESC") { Keeps = TimeSpan.FromDays(30) });

        var today = clock.Now;
        clock.Now = today.AddDays(400);
        // All 300 letters keep for 30 days and have expired by now. This search mustn't throw them
        // all away, or none could come back.
        Assert.Equal(0, box.Search(account, (0, 100)).TotalCount);
        clock.Now = today;
        // As many as a box keeps for this.
        Assert.Equal(200, box.Search(account, (0, 100)).TotalCount);
    }
}
