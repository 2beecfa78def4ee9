using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Shop.Purchases;

/// <summary>How goods look once they are out of their paper.</summary>
static class Parcels
{
    public static Reward RewardOf(ItemBase item) => new(
        ItemHelper.GetItemIconSprite(item.ItemGlobalIndex)!, item.AmountText, StringDefines.ToItemGradeString(ItemHelper.GroundOf(item.ItemGlobalIndex)),
        TableExtension.GetBaseTableByGlobalIndex(item.ItemGlobalIndex) is Equipment);
}
