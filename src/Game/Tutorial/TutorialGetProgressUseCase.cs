/*
 * Fetches the saved tutorial progress as one read-only value.
 */
using Quellor.Game.App;

namespace Quellor.Game.Tutorial;

public sealed class TutorialGetProgressUseCase(TutorialRepository repository) : IUseCase
{
    public TutorialGetProgressDto Execute() => repository.Read();
}
