using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Lobby.Missions;

/// <summary>A chain of goals in the list.</summary>
public sealed class AchievementCellModel(AchievementProgressModel achievementProgress) : CellModelBase
{
    public AchievementProgressModel AchievementProgress { get; } = achievementProgress;
}
