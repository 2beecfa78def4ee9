namespace Quellor.Game.Fishing.Fight;

/// <summary>The skills of one fighter.</summary>
public sealed class SkillSystem(FightingDataBase owner)
{
    /// <summary>Neither cools down nor uses anything.</summary>
    public bool Pause { get; set; }

    internal FightingDataBase Owner => owner;
}
