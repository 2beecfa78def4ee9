using Quellor.Game.App;

namespace Quellor.Game.Tutorial;

/// <summary>The easy first fish has been landed.</summary>
public sealed class TutorialFishCatchUseCase(TutorialRepository repository) : IUseCase
{
    public void Execute() => repository.Update();
}
