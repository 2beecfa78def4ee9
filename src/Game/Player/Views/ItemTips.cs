using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Player.Views;

public static class ItemTips
{
    /// <summary>What a reward is good for. Only currencies have a sentence of their own.</summary>
    public static Tip Of(ItemBase item, string? text = null) => new(
        ItemHelper.GetTranslatedItemName(item.ItemGlobalIndex),
        text ?? (TableExtension.GetTableNameByGlobalIndex(item.ItemGlobalIndex) == TableName.Currency
            ? LocalizeHelper.FromDescription(TableExtension.GetCurrencyByCurrencyType((CurrencyType)item.ItemGlobalIndex).TooltipIndex) : ""),
        ItemHelper.GetItemIconSprite(item.ItemGlobalIndex));
}
