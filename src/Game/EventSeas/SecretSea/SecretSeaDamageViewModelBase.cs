using System.Numerics;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>A sea whose one inhabitant can't be caught: what counts is how hard it was hit.</summary>
public abstract class SecretSeaDamageViewModelBase : SecretSeaViewModelBase
{
    /// <summary>Of the trip under way.</summary>
    public BigInteger CumulativeDamage { get; private set; }

    public CurrencyVo currentReward { get; private set; }

    public override IReadOnlyList<CurrencyVo> Rewards => [currentReward];

    public override BigInteger Score => CumulativeDamage;

    /// <summary>What the sea pays for a trip without a single blow, and for one that could not go better.</summary>
    public abstract int LeastReward { get; }
    public BigInteger HighestReward => RewardFor(Constants.SECRET_SEA_CONQUEROR_OF_SEA_MAX_REWARD);

    public abstract CurrencyType RewardType { get; }

    /// <summary>By how much the angler's growth raises it.</summary>
    protected virtual double Bonus => 0;

    public void ClearRecords()
    {
        (CumulativeDamage, currentReward) = (0, new(RewardType, LeastReward));
        BeginTrip();
    }

    public void UpdateCumulativeDamage(BigInteger damage)
    {
        CumulativeDamage += damage;
        currentReward = new(RewardType, RewardFor(CumulativeDamage));
        StateHasChanged(false);
    }

    /// <summary>Keeps the trip if it hit harder than all before.</summary>
    public abstract void SaveRecord();

    public override bool CanNextWave() => false;

    public override ProgressChangeState NextWave() => ProgressChangeState.NextMap;

    /// <summary>Each ten times as much damage is worth the same step.</summary>
    public BigInteger RewardFor(BigInteger damage)
    {
        var counted = (double)BigInteger.Min(damage, Constants.SECRET_SEA_CONQUEROR_OF_SEA_MAX_REWARD);
        return LeastReward + new BigInteger(LeastReward * Constants.SECRET_SEA_CONQUEROR_OF_SEA_REWARD_FACTOR * Math.Log10(1 + counted) * (1 + Bonus));
    }
}
