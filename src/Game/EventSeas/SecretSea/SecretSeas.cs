/*
 * Holds the view models of the secret seas in one fixed list and finds them by game mode.
 */
using Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;
using Quellor.Game.EventSeas.SecretSea.FishingContest;
using Quellor.Game.EventSeas.SecretSea.GoldenFishery;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>The four secret seas in the order of their tabs.</summary>
public sealed class SecretSeas(
    SecretSeaGoldenFisheryViewModel golden, SecretSeaFishingContestViewModel contest, SecretSeaConquerorOfSeaViewModel conqueror,
    SecretSeaMonstersOfSeaViewModel monsters)
{
    /// <summary>
    /// The page controller uses the index in this list as its harbour tab.
    /// </summary>
    public IReadOnlyList<SecretSeaViewModelBase> All { get; } = [golden, contest, conqueror, monsters];

    /// <summary>
    /// Null when no sea has this mode; the pages and result popups count on a match.
    /// </summary>
    public SecretSeaViewModelBase? Of(GameMode mode) => All.FirstOrDefault(sea => sea.Mode == mode);
}
