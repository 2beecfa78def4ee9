namespace Quellor.Game.Save.Records;

/// <summary>What a catch meant for the player's record of that fish.</summary>
public enum CatchFishState
{
    New, LighterOrEqual, Heavier,
}
