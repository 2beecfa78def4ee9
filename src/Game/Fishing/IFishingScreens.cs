using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing;

/// <summary>What the fishing asks of the pages and popups above it. A run without screens answers with nothing.</summary>
public interface IFishingScreens
{
    /// <summary>Nothing of the sea is to be seen, or soon won't be.</summary>
    bool IsCovered { get; }

    /// <summary>Hides everything and takes all touches while the map changes.</summary>
    void CoverMapChange(bool visible);

    /// <summary>The same on the way to an event.</summary>
    void CoverSecretSeaChange(bool visible);

    Task GoBackHomeAsync();

    void OfferNextMap();

    /// <summary>For whoever said "later".</summary>
    void RemindOfNextMap(Map map);

    void OfferHelpAfterLoss();
}
