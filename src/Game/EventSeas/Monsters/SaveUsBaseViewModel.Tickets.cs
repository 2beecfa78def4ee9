using Quellor.Game.App.Clocks;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Services.Reminders;
using R3;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Tickets come by themselves, one after the other, until three are held. Bought ones may be more.</summary>
public abstract partial class SaveUsBaseViewModel
{
    public const double ChargeSeconds = 10800;
    public const int MostCharged = ItemDefines.BaseTicketItemAmount;

    TimeCheckForRepeatModel? _charge;
    IDisposable? _ticketWatch;

    public int Tickets => (int)_purse.GetCurrencyAmount(Ticket);

    /// <summary>0 while there are enough.</summary>
    public double SecondsToNextTicket => _charge is { Played: true } ? Math.Max(0, _charge.RemainToNextSeconds) : 0;

    public bool HasExpired => Content.Manager.GetItemByContentType(ContentType)?.ExpiredDate is { } end && TimeHelper.Expired(end);

    protected virtual PushType? Reminder => null;

    /// <summary>Call once at the start of a visit: brings what has come due meanwhile, and counts on from there.</summary>
    public void CheckOfflineSeconds(double seconds)
    {
        if (HasExpired || _charge is not null) return;
        var left = (double)_repository.ReadMonster(ContentType).DurationSeconds;
        if (left is <= 0 or > ChargeSeconds) left = ChargeSeconds;
        if (Tickets < MostCharged)
        {
            var due = seconds < left ? 0 : 1 + Math.Floor((seconds - left) / ChargeSeconds);
            left += due * ChargeSeconds - seconds;
            if (due > 0) _purse.VariateCurrency(Ticket, Math.Min(due, MostCharged - Tickets));
        }

        _charge = new TimeCheckForRepeatModel(ChargeSeconds, NoteCharge, Charge);
        _timeManager.RegistAlarmForRepeatly($"SaveUsTicket_{ContentType}", _charge);
        _charge.SetElapsedSeconds(ChargeSeconds - left);
        _ticketWatch = _purse.GetReactiveCurrencyAmount(Ticket).Subscribe(_ => CheckCharge(_charge));
    }

    void Charge()
    {
        if (Tickets < MostCharged) _purse.VariateCurrency(Ticket, 1);
    }

    /// <summary>In whole seconds: the save is written whenever something in it has changed.</summary>
    void NoteCharge() => _repository.UpdateChargeTime(ContentType, (float)Math.Ceiling(SecondsToNextTicket));

    void CheckCharge(TimeCheckForRepeatModel charge)
    {
        if (Tickets >= MostCharged) charge.Stop();
        else if (!charge.Played) charge.Start();
        NoteCharge();
        _contents.SetNotificationState(ContentType, Tickets > 0 && !HasExpired);
        Remind();
    }

    void Remind()
    {
        if (Reminder is not { } type) return;
        PushHelper.Cancel(type);
        if (SecondsToNextTicket > 0 && _contents.AccessibleContentsPage(ContentType))
            PushHelper.Send(type, TimeHelper.Now.AddSeconds(SecondsToNextTicket));
    }
}
