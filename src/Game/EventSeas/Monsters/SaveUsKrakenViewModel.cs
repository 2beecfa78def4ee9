/*
 * Tells SaveUsBaseViewModel which content, mode, ticket, token and push reminder are the Kraken's;
 * it holds no state of its own.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.Monsters;

public sealed class SaveUsKrakenViewModel : SaveUsBaseViewModel
{
    public override ContentType ContentType => ContentType.SaveUsKraken;
    public override GameMode GameMode => GameMode.SaveUsKraken;
    public override CurrencyType Ticket => CurrencyType.KrakenTicket;
    public override CurrencyType Token => CurrencyType.MorayPoint;

    protected override PushType? Reminder => PushType.KrakenEvent;
}
