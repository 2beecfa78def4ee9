using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class MailboxServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IMailboxService)), IMailboxService
{
    public Task<MailSearchResponse> SearchValid(int skip, int limit) => CallAsync<(int, int), MailSearchResponse>((skip, limit));
}
