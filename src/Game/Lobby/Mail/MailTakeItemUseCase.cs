/*
 * Asks the server for one letter's rewards and hands an Ok answer to LetterOpener, which puts them
 * into the save. Refusal is only written once an answer has come.
 */
using Quellor.Game.App;
using Quellor.Game.Player.Items;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Mail;

public sealed class MailTakeItemUseCase(IMailboxService mailboxService, LetterOpener opener, IServerNotices notices) : ServerServiceUseCaseBase(notices), IUseCase
{
    /// <summary>Why the server has refused, when it has.</summary>
    public ServiceStatusCode Refusal { get; private set; }

    public async Task<(bool Success, ItemBase[] Items)> Execute(string mailId)
    {
        if (await AskAsync(() => mailboxService.TakeItems(mailId)) is not { } answer) return (false, []);
        Refusal = answer.StatusCode;
        // The items are all credited to the letter asked for, so the opener drops them if it was
        // opened before.
        return Refusal == ServiceStatusCode.Ok ? (true, opener.Accept([mailId], answer.Items, _ => mailId)) : (false, []);
    }
}
