/*
 * Saves the tutorial flow the player is in and the progress within it; a new save starts at flow
 * 1, progress 0.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class TutorialBundle : VersionedBundle
{
    public int onProgressTutorialFlow = 1;
    public int subProgressAtCurrentTutorialFlow;
    public bool hasCaughtTutorialFish;
}
