using Quellor.Game.Ui.Cells;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Mail;

/// <summary>A letter that can be opened.</summary>
public sealed class MailModel(string mailId, MailGroup mailGroup, string title, string description, List<RewardGameItem> rewardItems, DateTime? expireDateTime) : CellModelBase
{
    public string MailId { get; } = mailId;
    public MailGroup MailGroup { get; } = mailGroup;
    public string Title { get; } = title;
    public string Description { get; } = description;
    public List<RewardGameItem> RewardItems { get; } = rewardItems;

    /// <summary>UTC; none for letters that keep for ever.</summary>
    public DateTime? ExpireDateTime { get; } = expireDateTime;
}
