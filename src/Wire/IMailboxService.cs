namespace Quellor.Wire;

public interface IMailboxService
{
    Task<ResponseBase> AddList(AddMailRequest request);
    Task<ResponseBase> AddFilter(AddMailFilter filter);

    /// <summary>Sends the letters at a later time.</summary>
    Task<ResponseBase> AddScheduleFilter(DateTimeOffset schedule, AddMailFilter filter);

    /// <summary>Ends a mail. The game does so once its rewards are safe in the save; until then they can be taken again.</summary>
    Task<ResponseBase> Delete(string mailId);

    /// <summary>The player's mails whose rewards can still be taken.</summary>
    Task<MailSearchResponse> SearchValid(int skip, int limit);
    Task<MailSearchResponse> Search(string bundleId, PaginationFilter filter);
    Task<MailGetResponse> Get(string mailId);

    /// <summary>Gives the mail's rewards. Asked again, it gives the same answer: the first one may have been lost.</summary>
    Task<TakeItemsResponse> TakeItems(string mailId);

    /// <summary>The same for all mails of a group.</summary>
    /// <param name="limit">The most mails; 0 for all.</param>
    Task<TakeItemsResponse> TakeAllItems(int group, int limit);
}
