/*
 * Gives access to the tutorial's part of the loaded save. Initialize takes the bundle and must run
 * before all else here, as the other members read or change its fields directly.
 */
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Tutorial;

public sealed class TutorialRepository : IRepository
{
    TutorialBundle _tutorial = null!;

    public bool HasCaughtTutorialFish => _tutorial.hasCaughtTutorialFish;

    public void Initialize() => _tutorial = Loaded.Bundle<TutorialBundle>();

    public TutorialGetProgressDto Read() =>
        new(_tutorial.onProgressTutorialFlow, _tutorial.subProgressAtCurrentTutorialFlow, _tutorial.hasCaughtTutorialFish);

    /// <summary>
    /// Sets both values at once and leaves the mark for the caught fish alone.
    /// </summary>
    public void Update(int onProgressTutorialFlow, int subProgress) =>
        (_tutorial.onProgressTutorialFlow, _tutorial.subProgressAtCurrentTutorialFlow) = (onProgressTutorialFlow, subProgress);

    /// <summary>The tutorial's fish has been caught.</summary>
    public void Update() => _tutorial.hasCaughtTutorialFish = true;
}

public readonly record struct TutorialGetProgressDto(int Flow, int Sequence, bool HasCaughtTutorialFish);
