using Quellor.Wire;

namespace Quellor.LocalServer.Data;

/// <summary>What a letter's group decides: the tab in which the game shows it.</summary>
enum LetterGroup
{
    Common = 1,
    Purchase = 2,
}

/// <param name="Subject">A term of the game's texts. What fills its places follows, each behind a "|": terms or plain text, several joined by "+".</param>
/// <param name="Content">The same for the lines below.</param>
sealed record Letter(string Subject, string Content)
{
    public LetterGroup Group { get; init; } = LetterGroup.Common;
    public MailSender Sender { get; init; } = MailSender.System;

    /// <summary>How long it can be opened; without an end when there is none.</summary>
    public TimeSpan? Keeps { get; init; }
    public (int GlobalIndex, double Amount)[] Items { get; init; } = [];
}
