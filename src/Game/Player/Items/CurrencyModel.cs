/*
 * Joins a currency's table row to the amount held, leaving storage and change notices to
 * ItemDataBase. With double.MaxValue as its limit, only the floor of 0 matters in practice.
 */
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Player.Items;

/// <summary>One currency of the purse.</summary>
public sealed class CurrencyModel(Currency row, double amount) : ItemDataBase(row.Index, double.MaxValue, amount), IContainGlobalIndex
{
    public Currency CurrencyTableData { get; } = row;

    /// <summary>
    /// Not the same key as ItemIndex, which the base takes from row.Index.
    /// </summary>
    public override int GlobalIndex => CurrencyTableData.GlobalIndex;
    public override Icon? GetSprite => ItemHelper.GetCurrencySprite(CurrencyTableData);
    public override string GetName => LocalizeHelper.FromName(CurrencyTableData.NameIndex);
    public override string GetDesc => LocalizeHelper.FromDescription(CurrencyTableData.DescIndex);
}
