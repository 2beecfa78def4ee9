/*
 * Adds the fish to the save and then to the model, at the end of both lists, so that their
 * positions keep matching.
 */
using Quellor.Game.Fishing.Catch;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>A fish moves into a tank.</summary>
public sealed class NewAquariumAssignFishUseCase(NewAquariumRepository repository)
{
    public void Execute(NewAquariumModel tank, FishData fish)
    {
        repository.Update(new NewAquariumAssignFishDto(tank.Index, tank.Fishes.Count, fish.FishTableData.Index));
        tank.MoveIn(fish);
    }
}
