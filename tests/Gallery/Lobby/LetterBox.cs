/*
 * Keeps mail in a list in memory and answers the mailbox calls with finished tasks. Scenes fill
 * Letters directly, usually with Write, and a search pages through that list. Taking one letter or
 * a whole group goes through Take, which removes the letters and returns their rewards. With
 * IsLost set, searching fails while taking still works.
 */
using Quellor.Wire;

namespace Quellor.Gallery.Lobby;

/// <summary>A letter box without a server.</summary>
public sealed class LetterBox : IMailboxService
{
    public List<MailDto> Letters { get; } = [Write("NAME_MAIL_WELCOME", "DESC_MAIL_WELCOME", null)];
    public bool IsLost { get; set; }

    /// <summary>
    /// Adding a null keeps to the current time gives null, so such a letter has no expiry. The
    /// random number in the Id lets letters with the same subject be told apart when one is taken.
    /// </summary>
    public static MailDto Write(string subject, string content, TimeSpan? keeps, int group = 1) => new()
    {
        Id = $"{subject}{Random.Shared.Next()}", Subject = subject, Content = content, Group = group, ExpiryTime = TimeProvider.System.GetUtcNow() + keeps,
        RewardItems = [new RewardGameItem { Index = 5000, Amount = 60 }, new RewardGameItem { Index = 5011, Amount = 1 }],
    };

    /// <summary>
    /// The failure is a faulted task and not a direct throw, so the caller meets it on awaiting, as
    /// with a real timeout. A skip past the end gives an empty Data.
    /// </summary>
    public Task<MailSearchResponse> SearchValid(int skip, int limit) => IsLost
        ? Task.FromException<MailSearchResponse>(new Grpc.Core.RpcException(new(Grpc.Core.StatusCode.DeadlineExceeded, "")))
        : Task.FromResult(new MailSearchResponse { Data = [.. Letters.Skip(skip).Take(limit)] });

    public Task<TakeItemsResponse> TakeItems(string mailId) => Take(letter => letter.Id == mailId);

    public Task<TakeItemsResponse> TakeAllItems(int group, int limit) => Take(letter => letter.Group == group);

    public Task<ResponseBase> Delete(string mailId) => Task.FromResult(ResponseBase.Ok());

    public Task<ResponseBase> AddList(AddMailRequest request) => throw new NotSupportedException();

    public Task<ResponseBase> AddFilter(AddMailFilter filter) => throw new NotSupportedException();

    public Task<ResponseBase> AddScheduleFilter(DateTimeOffset schedule, AddMailFilter filter) => throw new NotSupportedException();

    public Task<MailSearchResponse> Search(string bundleId, PaginationFilter filter) => throw new NotSupportedException();

    public Task<MailGetResponse> Get(string mailId) => throw new NotSupportedException();

    Task<TakeItemsResponse> Take(Predicate<MailDto> chosen)
    {
        // The letters are collected before they are removed, because their rewards are read
        // afterwards. Every chosen letter must have RewardItems.
        var taken = Letters.FindAll(chosen);
        Letters.RemoveAll(chosen);
        return Task.FromResult(new TakeItemsResponse
        {
            Items = [.. taken.SelectMany(letter => letter.RewardItems!, (letter, item) => new RewardGameItem { Type = letter.Id, Index = item.Index, Amount = item.Amount })],
        });
    }
}
