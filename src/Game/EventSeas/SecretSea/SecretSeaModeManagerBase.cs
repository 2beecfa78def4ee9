using System.Numerics;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>A trip to a secret sea; its view model keeps stage, wave and records.</summary>
public abstract class SecretSeaModeManagerBase : EventModeManagerBase
{
    protected abstract SecretSeaViewModelBase ViewModel { get; }

    protected sealed override int TimeLimit => ViewModel.TimeLimit;

    public sealed override bool CanNextWave() => ViewModel.CanNextWave();

    public sealed override void GameModeFinished()
    {
        base.GameModeFinished();
        ViewModel.RefreshReactive();
    }

    /// <summary>For a catch, with all that raises it.</summary>
    protected BigInteger PayAtOnce(CurrencyType type, int amount)
    {
        var paid = ApplyCommonAdditionalOfReward(type, new BigInteger(GetIncreaseRewardPercentInGameMode() * amount));
        CurrencyManager.VariateCurrency(type, (double)paid);
        Run.MarkEarned();
        return paid;
    }

    /// <summary>For the stand on which the fish of a trip are shown.</summary>
    protected void NoteCatch()
    {
        if (ShareData.IngameFishData is { } fish) ViewModel.Caught.Add(fish.FishTableData);
    }

    protected sealed override FishingFsmState MoveOn() => ViewModel.NextWave() switch
    {
        ProgressChangeState.NextMap => FishingFsmState.Null,
        ProgressChangeState.NextStage => FishingFsmState.ChangeStage,
        _ => FishingFsmState.Casting,
    };
}
