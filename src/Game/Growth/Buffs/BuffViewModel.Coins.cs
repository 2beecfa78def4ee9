/*
 * Starts coin buffs, lengthens them, and makes them permanent once RemoveAds is unlocked. A
 * request on a model's UseMsg reaches UseCoinBuff, which adds the time and lets ApplyCoinBuff set
 * the ability and count down. UseCoinBuffForEternally sets the same ability without a timer, so
 * nothing takes it away.
 */
using System.Globalization;
using Quellor.Game.App.Clocks;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>The buffs that a clip starts. Who has bought the clips away keeps them for good.</summary>
public sealed partial class BuffViewModel
{
    /// <summary>
    /// An index past the end gives the last buff: with three models, 5 gives the one at 2. An empty
    /// array throws.
    /// </summary>
    public CoinBuffModel GetCoinBuffData(int index) => CoinBuffModels[Math.Min(index, CoinBuffModels.Length - 1)];

    public void UseCoinBuff(int arrayIndex)
    {
        // Counted before the check below, so a use is also tracked when the buffs are permanent.
        _tracking.AddBehaviourValue(TrackingType.UseBuff, arrayIndex.ToString(CultureInfo.InvariantCulture), 1);
        if (IsUnlocked(GameSystem.RemoveAds)) return;

        var model = CoinBuffModels[arrayIndex];
        // Adds to what is left instead of starting over: 60 seconds left and a duration of 600
        // make 660.
        SetRemaining(model, _buffTimeBundle.GetCoinBuffRemainDurationSeconds(arrayIndex) + model.CoinBuffTable.DurationSeconds);
        model.BuffState.Value = BuffState.OnDuration;
        ApplyCoinBuff(model);
    }

    /// <summary>The first one needs no clip. Who has bought the clips away has all of them already.</summary>
    public void UseCoinBuffOnTutorial(int arrayIndex)
    {
        if (IsUnlocked(GameSystem.RemoveAds)) _tracking.AddBehaviourValue(TrackingType.UseBuff, "1", 1);
        else UseCoinBuff(arrayIndex);
    }

    public void UseCoinBuffForEternally()
    {
        foreach (var model in CoinBuffModels)
        {
            model.HasPersistEternally = true;
            SetAbility(model.CoinBuffTable);
            // A timer still running would remove the ability at its end.
            TimeHelper.Unregister(CoinBuffKey(model));
            model.PersistForEternallyMsg.OnNext(Unit.Default);
        }
    }

    static string CoinBuffKey(CoinBuffModel model) => $"UseCoinBuff_{model.ArrayIndex}";

    void StartCoinBuffs()
    {
        if (IsUnlocked(GameSystem.RemoveAds))
        {
            // Permanent buffs get no UseMsg, as there is nothing left to ask for.
            UseCoinBuffForEternally();
            return;
        }
        foreach (var model in CoinBuffModels)
        {
            model.UseMsg = new Subject<Unit>();
            model.UseMsg.Subscribe(_ => UseCoinBuff(model.ArrayIndex)).AddTo(_subscriptions);
            // Goes on with the saved seconds; no time is added and no use is tracked.
            if (model.IsRunning) ApplyCoinBuff(model);
        }
    }

    void ApplyCoinBuff(CoinBuffModel model)
    {
        var row = model.CoinBuffTable;
        SetAbility(row);
        Count(CoinBuffKey(model), model.RemainDurationSeconds.Value, seconds => SetRemaining(model, seconds), () =>
        {
            SetRemaining(model, 0);
            // Ability, allocator and kind of value have to match what SetAbility set.
            _characterAbilityManager.GetAbilities().RemoveDynamicAbilityValue(
                row.AbilityType, AbilityAllocator.MainCharacterCoinBuff, row.AbilityRefType == AbilityRefType.Number);
            model.BuffState.Value = BuffState.Idle;
        });
    }

    void SetAbility(CoinBuff row) => _characterAbilityManager.GetAbilities().SetDynamicAbilityValue(
        row.AbilityType, AbilityAllocator.MainCharacterCoinBuff, row.AbilityAmount, row.AbilityRefType);

    void SetRemaining(CoinBuffModel model, double seconds)
    {
        _buffTimeBundle.coinBuffRemainDurationSeconds[model.ArrayIndex] = seconds;
        model.RemainDurationSeconds.Value = seconds;
    }
}
