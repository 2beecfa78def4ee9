/*
 * Reads and writes the saved amounts of the purse, pairing each currency row of the master table
 * with its saved entry.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Player.Items;

public sealed class CurrencyRepository : IRepository
{
    /// <summary>
    /// Null until Initialize has run, so that must come before any read or update.
    /// </summary>
    CurrencyBundle _purse = null!;

    public void Initialize() => _purse = Loaded.Bundle<CurrencyBundle>();

    public IEnumerable<CurrencyDao> ReadAll() => Currency.Manager.Select(Read);

    /// <summary>
    /// A currency without a saved entry reads as 0.
    /// </summary>
    public CurrencyDao Read(Currency row) => new(row, _purse.Load(row.CurrencyType)?.amountValue ?? 0);

    /// <summary>Sets the amount held.</summary>
    public void Update(CurrencyDto dto)
    {
        // Overwrites with the new total, not a difference. Where Load finds no entry, nothing is
        // written.
        if (_purse.Load(dto.CurrencyType) is { } set) set.amountValue = dto.Amount;
    }
}

public readonly record struct CurrencyDao(Currency TableData, double Amount);

public readonly record struct CurrencyDto(CurrencyType CurrencyType, double Amount);
