/*
 * Passes the recommended type order and grades to the repository, with the grades as plain
 * numbers.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Gear;

public sealed class EquipmentRecommendUseCase(EquipmentRepository repository) : IUseCase
{
    public void Execute(string typeOrder, IEnumerable<ItemGradeType> grades) =>
        repository.UpdateRecommendedEquipment(typeOrder, [.. grades.Select(grade => (int)grade)]);
}
