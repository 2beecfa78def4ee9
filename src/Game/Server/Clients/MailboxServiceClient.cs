/*
 * Client of the mailbox service. The three methods that add mail use CallOnceAsync; searching,
 * reading, deleting and taking items use CallAsync.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class MailboxServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IMailboxService)), IMailboxService
{
    public Task<ResponseBase> AddList(AddMailRequest request) => CallOnceAsync<AddMailRequest, ResponseBase>(request);

    public Task<ResponseBase> AddFilter(AddMailFilter filter) => CallOnceAsync<AddMailFilter, ResponseBase>(filter);

    /// <summary>
    /// Wraps the same filter as AddFilter, with the time put before it.
    /// </summary>
    public Task<ResponseBase> AddScheduleFilter(DateTimeOffset schedule, AddMailFilter filter) =>
        CallOnceAsync<(DateTimeOffset, AddMailFilter), ResponseBase>((schedule, filter));

    public Task<ResponseBase> Delete(string mailId) => CallAsync<string, ResponseBase>(mailId);

    /// <summary>
    /// Both values are ints, so swapping skip and limit would compile and fetch the wrong stretch
    /// of mails.
    /// </summary>
    public Task<MailSearchResponse> SearchValid(int skip, int limit) => CallAsync<(int, int), MailSearchResponse>((skip, limit));

    public Task<MailSearchResponse> Search(string bundleId, PaginationFilter filter) =>
        CallAsync<(string, PaginationFilter), MailSearchResponse>((bundleId, filter));

    public Task<MailGetResponse> Get(string mailId) => CallAsync<string, MailGetResponse>(mailId);

    /// <summary>
    /// Goes through CallAsync although it takes items out of a mail, unlike the reward calls of
    /// AccountServiceClient such as GetSevenDayRewards.
    /// </summary>
    public Task<TakeItemsResponse> TakeItems(string mailId) => CallAsync<string, TakeItemsResponse>(mailId);

    public Task<TakeItemsResponse> TakeAllItems(int group, int limit) => CallAsync<(int, int), TakeItemsResponse>((group, limit));
}
