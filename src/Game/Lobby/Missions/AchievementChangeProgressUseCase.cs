using Quellor.Game.App;
using Quellor.Game.Growth.Gear;

namespace Quellor.Game.Lobby.Missions;

public sealed class AchievementChangeProgressUseCase(AchievementRepository repository, EquipmentViewModel equipmentViewModel) : IUseCase
{
    /// <param name="isTotal">The value is a mark that was reached: the highest one counts.</param>
    public void Execute(AchievementProgressModel model, double progressValue, bool isTotal = false)
    {
        model.ProgressValue = isTotal ? Math.Max(model.ProgressValue, progressValue) : model.ProgressValue + progressValue;
        LastUpgrades.Fill(model, equipmentViewModel);
        repository.Update(model.GroupIndex, model.ProgressValue);
    }
}
