/*
 * Tells SaveUsBaseViewModel which content, mode, ticket and token are the Hydra's; it holds no
 * state of its own.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.Monsters;

public sealed class SaveUsHydraViewModel : SaveUsBaseViewModel
{
    public override ContentType ContentType => ContentType.SaveUsHydra;
    public override GameMode GameMode => GameMode.SaveUsHydra;
    public override CurrencyType Ticket => CurrencyType.HydraTicket;
    public override CurrencyType Token => CurrencyType.NewCharacterPoint;
}
