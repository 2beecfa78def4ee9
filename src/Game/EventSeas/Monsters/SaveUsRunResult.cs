using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>What a trip to a monster came to.</summary>
/// <param name="WornDown">Part of its health that all trips together have taken.</param>
/// <param name="OpenedStage">0 when no other stage has opened.</param>
public sealed record SaveUsRunResult(int Stage, double Damage, double WornDown, bool IsWon, int OpenedStage, IReadOnlyList<ItemBase> Rewards);
