using Quellor.Game.MasterData;

namespace Quellor.Game.Tutorial.Lessons;

/// <summary>
/// Something that the cat explains. It has no steps that could get stuck: of its hints always the first one holds that fits what the
/// player sees, however they came there.
/// </summary>
/// <param name="Goal">Of the main quest, at which it begins.</param>
public sealed record Lesson(int Goal, params Hint[] Hints)
{
    /// <summary>What it opens, when it begins or when it is passed over.</summary>
    public ContentType[] Opens { get; init; } = [];

    /// <summary>The last goal at which it still makes sense. After it the lesson is over, whatever was done.</summary>
    public int Until { get; init; } = Goal;

    public Action<Surroundings>? Begin { get; init; }
    public Func<Surroundings, bool> IsDone { get; init; } = ship => ship.IsReached(Goal);

    /// <summary>The last words. They are left out when the player is somewhere else by then.</summary>
    public Hint? End { get; init; }
}
