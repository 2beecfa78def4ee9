/*
 * Tells SaveUsBaseViewModel which content, mode, ticket, token and push reminder are the
 * Leviathan's; it holds no state of its own.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.Monsters;

public sealed class SaveUsLeviathanViewModel : SaveUsBaseViewModel
{
    public override ContentType ContentType => ContentType.SaveUsLeviathan;
    public override GameMode GameMode => GameMode.SaveUsLeviathan;
    public override CurrencyType Ticket => CurrencyType.LeviathanTicket;
    public override CurrencyType Token => CurrencyType.VictorPoint;

    protected override PushType? Reminder => PushType.LeviathanEvent;
}
