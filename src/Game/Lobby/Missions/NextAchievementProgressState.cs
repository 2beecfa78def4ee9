namespace Quellor.Game.Lobby.Missions;

/// <summary>What follows a goal once it is claimed: nothing, the next of its chain, or the same with a higher mark.</summary>
public enum NextAchievementProgressState
{
    Complete, NextAchievement, NextRequireProgress,
}
