/*
 * Fetches the valid letters with a limit of 100, and keeps an answer without data (an empty list)
 * apart from no answer at all (null).
 */
using Quellor.Game.App;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Mail;

public sealed class MailGetUserCase(IMailboxService mailboxService, IServerNotices notices) : ServerServiceUseCaseBase(notices), IUseCase
{
    const int Limit = 100;

    /// <returns>Nothing when the server couldn't be asked.</returns>
    public async Task<List<MailDto>?> Execute(bool showsProgress) =>
        await AskAsync(() => mailboxService.SearchValid(0, Limit), showsProgress) is { } answer ? answer.Data ?? [] : null;
}
