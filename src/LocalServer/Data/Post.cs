using Quellor.Wire;
using static Quellor.LocalServer.Data.GameItem;

namespace Quellor.LocalServer.Data;

/// <summary>Puts letters into the players' boxes: the one way for every service that gives something away.</summary>
sealed class Post(TimeProvider clock)
{
    /// <summary>The caller saves, so that the letter and its reason are written together.</summary>
    public void Send(Account to, Letter letter)
    {
        var now = clock.GetUtcNow();
        to.Letters.Add(new MailDto
        {
            Id = Guid.NewGuid().ToString("N"),
            OwnerId = to.VeskoId,
            Group = (int)letter.Group,
            ReceiveTime = now,
            ExpiryTime = now + letter.Keeps,
            Sender = letter.Sender,
            Subject = letter.Subject,
            Content = letter.Content,
            RewardItems = [.. letter.Items.Select(item => new RewardGameItem { Index = item.GlobalIndex, Amount = item.Amount })],
        });
    }

    /// <summary>Greets a player once, with something in both parts of the box. The caller saves.</summary>
    public void Welcome(Account player)
    {
        if (player.IsWelcomed) return;
        player.IsWelcomed = true;
        Send(player, new Letter("NAME_MAIL_WELCOME", "DESC_MAIL_WELCOME") { Items = [(StarCoins, 100)] });
        Send(player, new Letter("NAME_MAIL_SAMPLE", "DESC_MAIL_SAMPLE")
        {
            Group = LetterGroup.Purchase, Sender = MailSender.Shop, Items = [(TicketForTenBottles, 1)],
        });
    }
}
