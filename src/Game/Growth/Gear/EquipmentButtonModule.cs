/*
 * Shows a price paid in gear: SetWholeInfo turns a type, a grade and an amount into an icon and a
 * text, and passes on whether there is enough.
 */
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Growth.Gear;

/// <summary>The pieces that an enhancement uses up.</summary>
public readonly record struct RequireEquipmentInfo(EquipmentType EquipmentType, ItemGradeType ItemGradeType, int RequireAmount);

/// <summary>A button whose price is gear.</summary>
public sealed class EquipmentButtonModule : PaperPriceButton
{
    public void SetWholeInfo(RequireEquipmentInfo info, bool enough)
    {
        // The first row of that type and grade lends its icon; First throws if there is none.
        var piece = Equipment.Manager.First(row => row.EquipmentType == info.EquipmentType && row.ItemGrade == info.ItemGradeType);
        Icon = ItemHelper.GetItemIconSprite(piece.GlobalIndex);
        (Price, Affordable) = ($"{StringDefines.ToItemGradeString(info.ItemGradeType)} x{info.RequireAmount}", enough);
    }
}
