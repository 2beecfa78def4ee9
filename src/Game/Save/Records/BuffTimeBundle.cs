using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Seconds left of each buff; the coin buffs by their place in the table.</summary>
public sealed class BuffTimeBundle : VersionedBundle
{
    public List<double> coinBuffRemainDurationSeconds = [.. new double[CoinBuff.Manager.Count]];
    public double baitBuffRemainDurationSeconds;
    public double baitBuffRemainCooltimeSeconds;

    public override void Initialize() => coinBuffRemainDurationSeconds.GrowTo(CoinBuff.Manager.Count, 0);

    public double GetCoinBuffRemainDurationSeconds(int arrayIndex)
    {
        coinBuffRemainDurationSeconds.GrowTo(arrayIndex + 1, 0);
        return coinBuffRemainDurationSeconds[arrayIndex];
    }
}
