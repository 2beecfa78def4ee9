using Quellor.Game.Fishing;
using Quellor.Game.MasterData;

namespace Quellor.Simulation;

/// <summary>No pages, only the notice that a new map can be sailed to.</summary>
public sealed class SilentScreens : IFishingScreens
{
    public bool IsCovered { get; private set; }
    public bool HasNewMap { get; set; }

    public void CoverMapChange(bool visible) => IsCovered = visible;

    public void CoverSecretSeaChange(bool visible) => IsCovered = visible;

    public Task GoBackHomeAsync() => Task.CompletedTask;

    public void OfferNextMap() => HasNewMap = true;

    public void RemindOfNextMap(Map map)
    {
    }

    public void OfferHelpAfterLoss()
    {
    }
}
