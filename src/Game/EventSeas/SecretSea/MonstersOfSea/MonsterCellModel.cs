/*
 * Pairs a monster's row with its fish, looked up once when made; a row without a fish throws.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.SecretSea.MonstersOfSea;

/// <summary>A monster that can be challenged.</summary>
public sealed record MonsterCellModel(MonsterDesc Row)
{
    public int FishGlobalIndex => Row.FishGlobalIndex;
    public Fish Fish { get; } = Fish.Manager.First(fish => fish.GlobalIndex == Row.FishGlobalIndex);
}
