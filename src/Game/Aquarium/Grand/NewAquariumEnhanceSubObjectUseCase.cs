using Quellor.Game.App;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Feeds an ornament.</summary>
public sealed class NewAquariumEnhanceSubObjectUseCase(ICurrencyManageable purse, NewAquariumRepository repository, NewAquariumViewModel aquariums) : IUseCase
{
    /// <returns>False when the player has nothing to feed it, or it can't grow any further.</returns>
    public bool Execute(NewAquariumModel tank, int place)
    {
        if (!tank.HasSubObject(place) || ObjectGrowth.Feed(purse, tank.SubObjects[place].ExpGroupIndex, tank.SubLevel(place)) is not { } level) return false;
        aquariums.Change(tank, () => repository.Update(new NewAquariumSubObjectLevelDto(tank.Index, place, level.Level, level.Exp)));
        return true;
    }
}
