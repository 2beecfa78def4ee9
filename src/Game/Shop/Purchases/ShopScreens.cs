/*
 * Shows the player what the purchase code has to say: short messages, goods that arrived, and the
 * wait for a payment. Its tasks end only when the popups are closed, so callers can order their
 * next step by awaiting them.
 */
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Wire;

namespace Quellor.Game.Shop.Purchases;

public sealed class ShopScreens : IShopScreens
{
    public void Tell(string text) => NavigationHelper.PushToastMessage(text, duration: 4);

    /// <summary>
    /// The outfits wait until the parcel is closed; an empty list opens no popup.
    /// </summary>
    public async Task ShowGoodsAsync(IReadOnlyList<ItemBase> items, IReadOnlyList<CharacterAvatar> outfits)
    {
        if (items.Count > 0)
        {
            await NavigationHelper.WaitForPopPushPopupAsync(Popup.ParcelPopup, NavigationHelper.SpawnParam(ParcelPopupController.ItemsKey, items));
        }
        if (outfits.Count > 0)
        {
            await NavigationHelper.WaitForPopPushPopupAsync(Popup.ObtainAvatarPopup, NavigationHelper.SpawnParam(ObtainAvatarPopupController.CharacterAvatarParamKey, outfits));
        }
    }

    public async Task<ServiceStatusCode> PayAsync(string page, Func<Task<ServiceStatusCode>> ask)
    {
        var parameters = NavigationHelper.SpawnParam();
        // The language is added as the first query parameter, so the page address must come
        // without a query of its own.
        parameters[PayWaitPopupController.PageKey] = $"{page}?lang={LanguageConfig.Language.CurrentValue}";
        parameters[PayWaitPopupController.AskKey] = ask;
        var popup = (PayWaitPopupController)(await NavigationHelper.PushPopupAsync(Popup.PayWaitPopup, parameters))!;
        // State is final for this method only after the pop, whether the watch or the player
        // closed the popup.
        await popup.WaitForPopAsync();
        // It may have been paid in the very moment in which the player turned back.
        return popup.State == ServiceStatusCode.WaitPay ? await ask() : popup.State;
    }
}
