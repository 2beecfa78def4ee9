/*
 * Finds the outfit that a product contains, and turns it into the effects on its card, the tip
 * that explains it and the question before a purchase. Each of these goes through OutfitOf, and a
 * product without an outfit gives no effects, no tip and no question. AskAsync only answers; the
 * purchase itself is left to the caller.
 */
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Shop.Stall;

/// <summary>What the market says of an outfit: what it does, on the shelf and before somebody buys it.</summary>
static class OutfitTalk
{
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
        // True comes back at once for anything but a purchasable outfit with a price in currency,
        // so it also comes back for sold-out goods and doesn't promise that a purchase can follow.
        if (row.PurchaseType != PurchaseType.Currency || !product.CanPurchase || OutfitOf(product) is not { } outfit) return true;
        var question = new PurchaseItemPopup.ProductParameter(
            outfit.GetName, (canvas, area) => GoodsWindow.Draw(canvas, area, GoodsPictures.Of(row)), outfit.GetEffectsDesc,
            LocalizeHelper.FromName("NAME_AVATAR_BUY_IT"), new(row.CurrencyTypeForPurchase, row.Price));
        return await PurchaseItemPopup.AskIfDearAsync(question, purse);
    }

    /// <summary>
    /// Takes the first avatar row whose GlobalIndex is among the product's ProductIndexes; a second
    /// outfit in the same product would go unmentioned.
    /// </summary>
    static AvatarModel? OutfitOf(ShopModel product) =>
        CharacterAvatar.Manager.FirstOrDefault(row => product.TableData.ProductIndexes.Contains(row.GlobalIndex)) is { } row ? new AvatarModel(row, AvatarState.None) : null;

    static Reward Effect(AbilityData ability) => new(Pictures.Find(TableExtension.GetAbility(ability.AbilityType).IconIndex)!, "+" + ability.ToAbilityString());
}
