using Quellor.Game.MasterData;

namespace Quellor.Game.App.Clocks;

/// <summary>Has something that starts afresh with each day, week or month.</summary>
public interface IRefreshable
{
    void Refresh(RefreshDurationType durationType);
}
