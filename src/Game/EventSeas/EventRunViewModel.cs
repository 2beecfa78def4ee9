using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.EventSeas;

/// <summary>
/// The trip that a ticket was given for. Ticket, earnings and this note reach the disk together, so that in whatever second the game
/// ends, the ticket is still there or the trip is paid.
/// </summary>
public sealed class EventRunViewModel : ViewModelBase
{
    [Inject] readonly EventRunRepository _repository = null!;
    [Inject] readonly ICurrencyManageable _currencyManager = null!;
    [Inject] readonly GetItemUseCase _getItemUseCase = null!;

    /// <summary>The event whose trip the last visit broke off, and whether its ticket came back. Whoever tells the player clears it.</summary>
    public (GameMode Mode, bool IsTicketBack)? Interrupted { get; set; }

    public bool IsUnderWay => _repository.Read() is not null;

    public override void InitializeFinally()
    {
        if (_repository.Read() is not { } run) return;
        var isTicketBack = Close(isBroken: true);
        Interrupted = (run.Mode, isTicketBack);
        Log.Warning(nameof(EventRunViewModel), $"{run.Mode} was broken off: {(isTicketBack ? "ticket returned" : "paid")}");
    }

    /// <summary>Takes the ticket. False, and nothing taken, when there are too few.</summary>
    public bool Begin(GameMode mode, CurrencyType ticket, double fee)
    {
        Close();
        if (!_currencyManager.EnoughCurrency(ticket, fee)) return false;
        _currencyManager.VariateCurrency(ticket, -fee);
        _repository.Begin(new EventRunDto(mode, ticket, fee));
        BundleHelper.SaveToLocal(true);
        return true;
    }

    /// <summary>Call whenever the trip has paid something at once.</summary>
    public void MarkEarned() => _repository.MarkEarned();

    /// <summary>What the trip will have paid of this item when it ends. Each call replaces the one before.</summary>
    public void Owe(int itemGlobalIndex, double amount)
    {
        if (IsUnderWay) _repository.UpdateDue(itemGlobalIndex, amount);
    }

    /// <summary>The trip is over: pays what it owes. Once, however often it is called.</summary>
    /// <param name="isBroken">It isn't the player's doing: if it has brought nothing yet, the ticket comes back.</param>
    /// <returns>Whether the ticket came back.</returns>
    public bool Close(bool isBroken = false)
    {
        if (_repository.Read() is not { } run) return false;
        var dues = _repository.ReadDues().Select(due => new ItemBase(due.GlobalIndex, due.Amount)).ToArray();
        _repository.Clear();
        var isTicketBack = isBroken && !run.IsEarned && dues.Length == 0;
        if (isTicketBack) _currencyManager.VariateCurrency(run.Ticket, run.Fee);
        _getItemUseCase.Execute(dues);
        BundleHelper.SaveToLocal(true);
        return isTicketBack;
    }
}
