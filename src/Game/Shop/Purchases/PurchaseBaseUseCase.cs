using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.Shop.Purchases;

/// <summary>The one road on which products reach the player, whoever has paid and however.</summary>
public class PurchaseBaseUseCase(ShopViewModel shop, ShopRepository repository, GetItemUseCase getItemUseCase, AvatarViewModel avatars, IShopScreens screens) : IUseCase
{
    protected IShopScreens Screens => screens;

    /// <summary>Everything up to the save happens at once: nothing can come between.</summary>
    /// <param name="order">The paid order behind it; a save takes each order once.</param>
    /// <returns>Ends once the player has seen what arrived.</returns>
    public Task DealDuiHuanAsync(ShopModel product, string order = "")
    {
        if (order.Length > 0 && !repository.TryAddOrder(order)) return Task.CompletedTask;
        HashSet<int> before = [.. avatars.OwnedAvatars];
        var unlocked = product.Unlocks is { } system && ConfigHelper.SetUnlockStateGameSystem(system, true);
        repository.Update(new ItemPurchaseInfoDto(product.TableData.GlobalIndex, ++product.PurchaseCount));
        var twice = product.IsWardrobe && product.Items.Any(item => before.Contains(item.ItemGlobalIndex));
        if (twice) repository.OutfitsToReport = avatars.GetUnlockedAvatars();
        var items = getItemUseCase.Execute(product.Items);
        // Before the save: what the purchase changes elsewhere belongs to it.
        shop.TellPurchased(product);
        BundleHelper.SaveToLocal(true);

        BundleHelper.AutoSaveToServer();
        AnalyticsHelper.Log_Shop(product.TableData.LogId);
        var outfits = avatars.OwnedAvatars.Except(before).ToHashSet();
        return ShowAsync([.. items.Where(item => !outfits.Contains(item.ItemGlobalIndex))], [.. CharacterAvatar.Manager.Where(row => outfits.Contains(row.GlobalIndex))],
            unlocked ? LocalizeHelper.FromDescription("DESC_MARKET_UNLOCKED", product.GetName) : twice ? LocalizeHelper.FromDescription("DESC_MARKET_OUTFITS_TWICE") : "");
    }

    /// <param name="note">Told last: before, it would lie on the parcel.</param>
    async Task ShowAsync(IReadOnlyList<ItemBase> items, IReadOnlyList<CharacterAvatar> outfits, string note)
    {
        await screens.ShowGoodsAsync(items, outfits);
        if (note.Length > 0) screens.Tell(note);
    }
}
