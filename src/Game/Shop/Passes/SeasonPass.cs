using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;

namespace Quellor.Game.Shop.Passes;

/// <summary>One season: what its levels give to everyone, and what to those who have its pass.</summary>
public sealed class SeasonPass(SeasonPassInfo row)
{
    public SeasonPassInfo Row => row;
    public IReadOnlyList<SeasonPassReward> Steps { get; } = [.. SeasonPassReward.Manager.Where(step => step.GroupIndex == row.Index)];
    public GameSystem System { get; } = GameSystem.SeasonPass1 + row.Index - 1;
    public bool IsBought => ConfigHelper.UnlockedGameSystem[System];
}
