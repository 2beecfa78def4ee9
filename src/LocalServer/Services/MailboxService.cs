using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.League;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>
/// The players' boxes. A letter that was opened stays until the game puts it away, having saved what was in it; whoever lost the answer,
/// or the save, opens it again. Nobody may write letters from outside: that would be money for the asking.
/// </summary>
sealed class MailboxService(ServerStore store, Prizes prizes, TimeProvider clock)
{
    const int MostSunk = 200;

    public static bool HasMail(Account account, DateTimeOffset now) => account.Letters.Exists(letter => IsValid(letter, now));

    public void Map(RpcRoutes routes)
    {
        routes.MapSignedIn<(int Skip, int Limit), MailSearchResponse>("/IMailboxService/SearchValid", Search);
        routes.MapSignedIn<(string Bundle, PaginationFilter Filter), MailSearchResponse>("/IMailboxService/Search", (account, request) =>
        {
            var page = Pages.Find(account.Letters.AsEnumerable().Reverse(), request.Filter, letter => letter.Subject);
            return new() { Data = page.Data, CurrentPage = page.CurrentPage, TotalPages = page.TotalPages, TotalCount = page.TotalCount, PageSize = page.PageSize };
        });
        routes.MapSignedIn<string, MailGetResponse>("/IMailboxService/Get", (account, id) => Find(account, id) is { } letter
            ? new() { Data = letter }
            : ResponseBase.Fail<MailGetResponse>(ServiceStatusCode.NotFound));
        routes.MapSignedIn<string, TakeItemsResponse>("/IMailboxService/TakeItems", Take);
        routes.MapSignedIn<(int Group, int Limit), TakeItemsResponse>("/IMailboxService/TakeAllItems", (account, request) =>
            Open([.. Valid(account).Where(letter => letter.Group == request.Group).Take(request.Limit > 0 ? request.Limit : int.MaxValue)]));
        routes.MapSignedIn<string, ResponseBase>("/IMailboxService/Delete", PutAway);
    }

    public MailSearchResponse Search(Account account, (int Skip, int Limit) request)
    {
        prizes.HandOut();
        DropSunk(account);
        MailDto[] letters = [.. Valid(account)];
        return new()
        {
            // The newest first; those opened already only wait to be put away.
            Data = [.. letters.Reverse().OrderBy(letter => letter.TakeTime is not null).Skip(request.Skip).Take(request.Limit)],
            TotalCount = letters.Length,
        };
    }

    TakeItemsResponse Take(Account account, string id) => Find(account, id) switch
    {
        null => ResponseBase.Fail<TakeItemsResponse>(ServiceStatusCode.NotFound),
        var letter when !IsValid(letter) => ResponseBase.Fail<TakeItemsResponse>(ServiceStatusCode.PeriodHasExpired),
        var letter => Open([letter]),
    };

    TakeItemsResponse Open(List<MailDto> letters)
    {
        foreach (var letter in letters) letter.TakeTime ??= clock.GetUtcNow();
        store.Save();
        return new()
        {
            Items = [.. letters.SelectMany(letter => letter.RewardItems ?? [], (letter, item) => new RewardGameItem { Type = letter.Id, Index = item.Index, Amount = item.Amount })],
        };
    }

    ResponseBase PutAway(Account account, string id)
    {
        if (account.Letters.RemoveAll(letter => letter.Id == id) == 0) return ResponseBase.Fail(ServiceStatusCode.NotFound);
        store.Save();
        return ResponseBase.Ok();
    }

    /// <summary>What has expired is only out of sight: perhaps the date is wrong today. The oldest make room in the end.</summary>
    void DropSunk(Account account)
    {
        MailDto[] dropped = [.. account.Letters.Where(letter => !IsValid(letter)).SkipLast(MostSunk)];
        if (dropped.Length == 0) return;
        account.Letters.RemoveAll(dropped.Contains);
        store.Save();
    }

    IEnumerable<MailDto> Valid(Account account) => account.Letters.Where(IsValid);

    bool IsValid(MailDto letter) => IsValid(letter, clock.GetUtcNow());

    /// <summary>What was opened in time can be opened again at any time.</summary>
    static bool IsValid(MailDto letter, DateTimeOffset now) => letter.TakeTime is not null || letter.ExpiryTime is not { } end || end > now;

    static MailDto? Find(Account account, string id) => account.Letters.Find(letter => letter.Id == id);
}
