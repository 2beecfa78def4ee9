/*
 * Builds an item's tip from its translated name, a sentence and its icon, each looked up by global
 * index.
 */
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Player.Views;

public static class ItemTips
{
    /// <summary>What a reward is good for, where it has a sentence of its own.</summary>
    public static Tip Of(ItemBase item, string? text = null) =>
        new(ItemHelper.GetTranslatedItemName(item.ItemGlobalIndex), text ?? SentenceOf(item.ItemGlobalIndex), ItemHelper.GetItemIconSprite(item.ItemGlobalIndex));

    /// <summary>
    /// The type of the item's table row picks the sentence: jewelry of GroupIndex 3 reads
    /// DESC_GEMS_1003, and other kinds get an empty text.
    /// </summary>
    static string SentenceOf(int globalIndex) => TableExtension.GetBaseTableByGlobalIndex(globalIndex) switch
    {
        Currency currency => LocalizeHelper.FromDescription(currency.TooltipIndex),
        ConstellationJewelry jewelry => LocalizeHelper.FromDescription($"DESC_GEMS_{1000 + jewelry.GroupIndex}"),
        _ => "",
    };
}
