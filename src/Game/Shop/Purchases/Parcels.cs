using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Shop.Purchases;

/// <summary>How goods look once they are out of their paper.</summary>
static class Parcels
{
    /// <summary>For what has no grade: neighbours stand on different grounds.</summary>
    static readonly string[] Grounds = ["S", "RR", "U", "B"];

    public static Reward RewardOf(ItemBase item, int place)
    {
        var gear = TableExtension.GetBaseTableByGlobalIndex(item.ItemGlobalIndex) as Equipment;
        return new(ItemHelper.GetItemIconSprite(item.ItemGlobalIndex)!, item.AmountText, gear is null ? Grounds[place % Grounds.Length] : StringDefines.ToItemGradeString(gear.ItemGrade), gear is not null);
    }
}
