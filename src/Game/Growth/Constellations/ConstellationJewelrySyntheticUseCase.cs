/*
 * Merges several jewels of one kind into one of the next grade. Execute runs its checks in order,
 * grade, amount, then payment, and from there picks a result at random and books both the loss and
 * the gain through the same item use case. PriceOf is public and static, so the price can be asked
 * for without merging.
 */
using Quellor.Engine;
using Quellor.Game.App;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Constellations;

/// <summary>Several jewels of a kind become one of the next grade: any, or for a price the same kind.</summary>
public sealed class ConstellationJewelrySyntheticUseCase(GetItemUseCase getItem, ICurrencyManageable purse) : IUseCase
{
    /// <returns>Nothing, and nothing has changed, when jewels or money are missing.</returns>
    public ItemBase? Execute(bool sameGroup, ConstellationJewelryModelBase material)
    {
        var grade = material.TableData.Grade;
        if (grade == ConstellationHelper.TopMostGrade)
        {
            Log.Error("ConstellationJewelrySyntheticUseCase", "최고 등급의 아이템이 합성으로 들어왔다. 확인 필요");
            return null;
        }
        var recipe = ConstellationHelper.GetSyntheticTableData(grade);
        if (material.Amount < recipe.RequireAmount) return null;
        // Comes after the check of the amount, so missing jewels cost nothing; without sameGroup
        // nothing is paid at all.
        if (sameGroup && !TryPay(PriceOf(recipe, purse))) return null;

        // A jewel of grade 2 can become any row of grade 3, or with sameGroup just those with its
        // own GroupIndex.
        ConstellationJewelry[] results =
            [.. ConstellationJewelry.Manager.Where(row => row.Grade == grade + 1 && (!sameGroup || row.GroupIndex == material.TableData.GroupIndex))];
        var result = new ItemBase(Util.Choice(results).GlobalIndex, 1);
        // A negative amount takes the materials away.
        getItem.Execute(new ItemBase(material.GlobalIndex, -recipe.RequireAmount));
        getItem.Execute(result);
        return result;
    }

    /// <summary>Of keeping the kind: tickets go first.</summary>
    public static CurrencyVo PriceOf(ConstellationJewelrySynthetic recipe, ICurrencyManageable purse) =>
        purse.EnoughCurrency(CurrencyType.SyntheticSaveTypeTicket, recipe.RequireSaveTypeTicketAmount)
            ? new(CurrencyType.SyntheticSaveTypeTicket, recipe.RequireSaveTypeTicketAmount)
            : new(recipe.RequireCurrencyType, recipe.RequireCurrencyAmount);

    bool TryPay(CurrencyVo price)
    {
        // Needed because PriceOf falls back on the other currency without asking whether there is
        // enough of it.
        if (!purse.EnoughCurrency(price.Type, (double)price.Amount)) return false;
        purse.VariateCurrency(price.Type, -(double)price.Amount);
        return true;
    }
}
