namespace Quellor.Wire;

public interface IMailboxService
{
    /// <summary>The player's mails whose rewards can still be taken.</summary>
    Task<MailSearchResponse> SearchValid(int skip, int limit);
}
