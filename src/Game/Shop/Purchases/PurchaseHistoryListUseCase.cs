using Quellor.Game.App;
using Quellor.Game.MasterData;

namespace Quellor.Game.Shop.Purchases;

/// <summary>All products, each with what this player has bought of it.</summary>
public sealed class PurchaseHistoryListUseCase(ShopRepository repository) : IUseCase
{
    public List<ShopModel> Execute() => [.. MasterData.Shop.Manager.Where(row => row.StoreType == StoreType.Google)
        .Select(row => repository.Request(row.GlobalIndex) is { } bought ? new ShopModel(row, bought.purchaseCount, bought.isPackagePopuped) : new ShopModel(row, 0, false))];
}
