using Quellor.Art.Scene;
using Quellor.Engine.Ui;

namespace Quellor.Game.Tutorial.Lessons;

/// <summary>What the cat says and points at while a view is on top.</summary>
/// <param name="View">Empty: whichever.</param>
/// <param name="Line">Of the lesson's texts; 0 for the paw alone.</param>
/// <param name="Target">Looked for again and again: views come and go.</param>
public sealed record Hint(string View, int Line, CatMood Mood, Func<Surroundings, Selectable?>? Target = null)
{
    public Func<Surroundings, bool> When { get; init; } = static _ => true;

    /// <summary>The view has to stand still for so long before the cat speaks about it.</summary>
    public double SettleSeconds { get; init; } = 0.5;

    /// <summary>Said instead when the player comes back without having done it; 0 for nothing.</summary>
    public int LineAgain { get; init; }

    /// <summary>What the target's next press does instead of its usual work, this once and for free.</summary>
    public Action<Surroundings>? Gift { get; init; }

    /// <summary>What the button says of its gift, where its usual words would promise something else.</summary>
    public Func<string?>? GiftWords { get; init; }
}
