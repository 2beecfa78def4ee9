/*
 * Keeps the note of the current trip and what it owes in the loaded save bundle. A gameMode of 0
 * means no trip. Its methods change the bundle in memory; EventRunViewModel saves it to disk after
 * Begin and Clear.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.EventSeas;

public sealed class EventRunRepository : IRepository
{
    EventRunBundle _run = null!;

    public void Initialize() => _run = Loaded.Bundle<SecretSeaSetBundle>().runBundle;

    /// <summary>None when no trip is under way.</summary>
    public EventRunDto? Read() => _run.gameMode == 0 ? null : new((GameMode)_run.gameMode, (CurrencyType)_run.ticket, _run.fee, _run.isEarned);

    /// <summary>
    /// Lazy: the dues must be copied before Clear empties the list, as EventRunViewModel.Close does
    /// with ToArray.
    /// </summary>
    public IEnumerable<(int GlobalIndex, double Amount)> ReadDues() => _run.dues.Select(due => (due.globalIndex, due.amount));

    public void Begin(EventRunDto run)
    {
        (_run.gameMode, _run.ticket, _run.fee, _run.isEarned) = ((int)run.Mode, (int)run.Ticket, run.Fee, run.IsEarned);
        _run.dues.Clear();
    }

    public void MarkEarned() => _run.isEarned = true;

    /// <summary>
    /// Replaces the amount and doesn't add to it: 5 and then 8 for one item leave 8.
    /// </summary>
    public void UpdateDue(int globalIndex, double amount)
    {
        var due = _run.dues.Find(due => due.globalIndex == globalIndex);
        if (due is null) _run.dues.Add(due = new EventRunBundle.Due { globalIndex = globalIndex });
        due.amount = amount;
    }

    public void Clear()
    {
        _run.gameMode = 0;
        _run.dues.Clear();
    }
}

/// <param name="IsEarned">It has brought something already.</param>
public readonly record struct EventRunDto(GameMode Mode, CurrencyType Ticket, double Fee, bool IsEarned = false);
