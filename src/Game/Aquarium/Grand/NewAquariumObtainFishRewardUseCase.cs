using Quellor.Game.App;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Takes the gift of a fish.</summary>
public sealed class NewAquariumObtainFishRewardUseCase(GetItemUseCase getItem, NewAquariumRepository repository) : IUseCase
{
    /// <returns>The gift; none when it holds nothing.</returns>
    public ItemBase? Execute(NewAquariumModel tank, int position)
    {
        var place = tank.PlaceOf(position);
        if (place.itemAmount <= 0) return null;
        var gift = new ItemBase(place.itemGlobalIndex, place.itemAmount);
        repository.Update(new NewAquariumObtainFishRewardDto(tank.Index, position));
        getItem.Execute(gift);
        return gift;
    }
}
