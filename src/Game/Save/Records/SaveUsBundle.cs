/*
 * Stores three monster events in the same shape, so code for one content bundle serves them all.
 * Each has its own open level, ticket charge, level results, bingo and season, and they share no
 * state.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>The three monster events.</summary>
public sealed class SaveUsBundle : VersionedBundle
{
    public SaveUsContentBundle kraken = new();
    public SaveUsContentBundle leviathan = new();
    public SaveUsContentBundle hydra = new();
}

public sealed class SaveUsContentBundle
{
    public int openLevel = 1;
    public float durationSecondsForCharge; // until the next ticket
    public List<SaveUsLevelBundleSet> levelBundleSet = [];
    public bool hasObtainAvatarAvatar;
    public List<SaveUsBingoBundleSet> bingoBundleSet = [];
    public int seasonIndex;
}

public sealed class SaveUsLevelBundleSet
{
    public int stage;
    public int clearCount;
    /// <summary>
    /// A fresh record has five flags, so valid positions are 0 to 4.
    /// </summary>
    public bool[] hasObtainHealthRewards = new bool[5];
    public double totalDamage;
}

public sealed class SaveUsBingoBundleSet
{
    public int index;
    public int openCount;
}
