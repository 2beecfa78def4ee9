using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Mail;

public sealed class MailTakeAllItemsUseCase(IMailboxService mailboxService, LetterOpener opener, IServerNotices notices) : ServerServiceUseCaseBase(notices), IUseCase
{
    const int NoLimit = 0;

    /// <param name="held">The group's letters that the player sees. The server may have got others meanwhile.</param>
    public async Task<(bool Success, ItemBase[] Items)> Execute(MailGroup group, IReadOnlyCollection<string> held) =>
        await AskAsync(() => mailboxService.TakeAllItems((int)group, NoLimit)) is { StatusCode: ServiceStatusCode.Ok } answer
            ? (true, opener.Accept(held, answer.Items, LetterOf))
            : (false, []);

    /// <summary>Some servers write the letter there, others the table that the item is from.</summary>
    static string? LetterOf(RewardGameItem item) => string.IsNullOrEmpty(item.Type) || Enum.IsDefined(typeof(TableName), item.Type) ? null : item.Type;
}
