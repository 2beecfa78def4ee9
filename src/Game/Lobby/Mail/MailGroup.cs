namespace Quellor.Game.Lobby.Mail;

/// <summary>Where a letter lies: each group has its tab.</summary>
public enum MailGroup
{
    None = 0,
    Common = 1,
    Purchase = 2,
}
