using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Shop.Stall;

/// <summary>What the market says of an outfit: what it does, on the shelf and before somebody buys it.</summary>
static class OutfitTalk
{
    /// <summary>More than this leaves nobody's purse unasked.</summary>
    const int DearPrice = 500;

    /// <summary>Worn first, then owned.</summary>
    public static Reward[] EffectsOf(ShopModel product) => OutfitOf(product)?.TableData is not { } row ? [] :
    [
        Effect(new AbilityData(row.EquipAbilityType, row.EquipAbilityAmount, row.EquipAbilityRefType)),
        Effect(new AbilityData(row.OwnAbilityType, row.OwnAbilityAmount, row.OwnAbilityRefType)),
    ];

    public static Tip? Explain(ShopModel product) => OutfitOf(product) is { } outfit ? Tip.Of(outfit, outfit.GetEffectsDesc) : null;

    /// <returns>Whether the player wants it; cheap things and those without an outfit need no question.</returns>
    public static async Task<bool> AskAsync(ShopModel product, ICurrencyManageable purse)
    {
        var row = product.TableData;
        if (row is not { PurchaseType: PurchaseType.Currency, CurrencyTypeForPurchase: CurrencyType.VeskoCoin, Price: > DearPrice } || OutfitOf(product) is not { } outfit) return true;
        // Nobody is asked whether they want what they can't have.
        if (!product.CanPurchase || !purse.EnoughCurrency(row.CurrencyTypeForPurchase, row.Price)) return true;
        var question = new PurchaseItemPopup.ProductParameter(
            outfit.GetName, (canvas, area) => GoodsWindow.Draw(canvas, area, GoodsPictures.Of(row)), outfit.GetEffectsDesc,
            LocalizeHelper.FromName("NAME_AVATAR_BUY_IT"), new(row.CurrencyTypeForPurchase, row.Price));
        return await NavigationHelper.WaitForPopPushPopupAsync(Popup.PurchaseItemPopup, NavigationHelper.SpawnParam(PurchaseItemPopup.PurchaseItemParamKey, question)) is { Result: DialogResult.Ok };
    }

    static AvatarModel? OutfitOf(ShopModel product) =>
        CharacterAvatar.Manager.FirstOrDefault(row => product.TableData.ProductIndexes.Contains(row.GlobalIndex)) is { } row ? new AvatarModel(row, AvatarState.None) : null;

    static Reward Effect(AbilityData ability) => new(Pictures.Find(TableExtension.GetAbility(ability.AbilityType).IconIndex)!, "+" + ability.ToAbilityString());
}
