/*
 * Holds the four seas in one fixed order and finds one of them by its game mode, going through the
 * list from the front.
 */
using Quellor.Game.EventSeas.ConquerorOfSea;
using Quellor.Game.EventSeas.FishingContest;
using Quellor.Game.EventSeas.GoldenFishery;
using Quellor.Game.EventSeas.MonstersOfSea;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas;

/// <summary>The four secret seas in the order of their tabs.</summary>
public sealed class SecretSeas(
    SecretSeaGoldenFisheryViewModel golden, SecretSeaFishingContestViewModel contest, SecretSeaConquerorOfSeaViewModel conqueror,
    SecretSeaMonstersOfSeaViewModel monsters)
{
    public IReadOnlyList<SecretSeaViewModelBase> All { get; } = [golden, contest, conqueror, monsters];

    /// <summary>
    /// Null for a mode that none of the four carries, so a caller must check it or pass a mode it
    /// knows to be here.
    /// </summary>
    public SecretSeaViewModelBase? Of(GameMode mode) => All.FirstOrDefault(sea => sea.Mode == mode);
}
