/*
 * Stores the flow index and its sequence together, as one step of progress.
 */
using Quellor.Game.App;

namespace Quellor.Game.Tutorial;

public sealed class TutorialCompleteUseCase(TutorialRepository repository) : IUseCase
{
    public void Execute(TutorialProgressModel progress) => repository.Update(progress.TutorialIndex, progress.FlowSequence);
}
