/*
 * Puts a chain back to index, level and progress 0, in the model and in its saved record alike.
 */
using Quellor.Game.App;

namespace Quellor.Game.Lobby.Missions;

/// <summary>Starts a chain from its beginning.</summary>
public sealed class AchievementClearUseCase(AchievementRepository repository) : IUseCase
{
    public void Execute(AchievementProgressModel model)
    {
        (model.InProgressArrayIndex, model.ClearanceLevel, model.ProgressValue) = (0, 0, 0);
        repository.Update(model.GroupIndex, 0, 0, 0);
    }
}
