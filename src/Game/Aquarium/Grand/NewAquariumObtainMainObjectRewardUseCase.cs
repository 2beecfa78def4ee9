/*
 * Empties the pile of a tank and hands its content to the player, then saves. ProductsOf merges
 * equal items, so entries of 40 and 40 come out as one of 80, and sorts by the last three digits
 * of the item number, where equipment carries its grade.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Takes all that the heart of a tank has made.</summary>
public sealed class NewAquariumObtainMainObjectRewardUseCase(GetItemUseCase getItem, NewAquariumRepository repository, NewAquariumViewModel aquariums) : IUseCase
{
    public void Execute(NewAquariumModel tank)
    {
        // A finished list, made before the update clears the rewards it is read from.
        var products = ProductsOf(tank);
        if (products.Count == 0) return;
        aquariums.Change(tank, () => repository.Update(new NewAquariumObtainObjectRewardDto(tank.Index)));
        getItem.Execute(products);
        BundleHelper.SaveToLocal(true);
    }

    /// <summary>The best first.</summary>
    public static IReadOnlyList<ItemBase> ProductsOf(NewAquariumModel tank) =>
    [
        .. (tank.Entry?.objectRewards ?? []).GroupBy(product => product.globalIndex).OrderByDescending(products => products.Key % 1000)
            .Select(products => ItemOf(products.Key, products.Sum(product => product.itemAmount))),
    ];

    /// <summary>
    /// Equipment is marked as coming from the aquarium; other items need no such mark.
    /// </summary>
    static ItemBase ItemOf(int item, double amount) => TableExtension.GetTableNameByGlobalIndex(item) == TableName.Equipment
        ? new ObtainEquipmentItemBase(item, amount, EquipmentBehaviourType.ObtainFromAquarium)
        : new ItemBase(item, amount);
}
