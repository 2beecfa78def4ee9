using Quellor.Game.App;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Feeds the heart of a tank.</summary>
public sealed class NewAquariumEnhanceMainObjectUseCase(ICurrencyManageable purse, NewAquariumRepository repository, NewAquariumViewModel aquariums) : IUseCase
{
    /// <returns>False when the player has nothing to feed it, or it can't grow any further.</returns>
    public bool Execute(NewAquariumModel tank)
    {
        if (!tank.IsOpen || ObjectGrowth.Feed(purse, tank.MainObject.ExpGroupIndex, tank.MainLevel) is not { } level) return false;
        aquariums.Change(tank, () => repository.Update(new NewAquariumMainObjectLevelDto(tank.Index, level.Level, level.Exp)));
        return true;
    }
}
