/*
 * Moves the bait buff through running and resting with two named timers. UseBaitBuff sets time and
 * state, and ApplyBaitBuff sets the abilities and counts down; the end of that takes them away and
 * starts the rest, which leads to Idle or, with automatic use unlocked, back to UseBaitBuff. Times
 * change through SetBaitRemaining and SetCooltime, which keep the save and the model equal.
 */
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>The cheering cat: half a minute of faster, harder blows, then a short rest.</summary>
public sealed partial class BuffViewModel
{
    const string BaitBuffKey = "UseBaitBuff";
    const string BaitCooltimeKey = "BaitBuffCooltime";

    /// <summary>Starts the full time again, whatever was left of it.</summary>
    public bool UseBaitBuff(bool addBehaviourValue)
    {
        MessageBrokerHelper.Publish(new BaitBuffMessage(true));
        // Has to come before ApplyBaitBuff, which takes the timer's length from it and sets no
        // abilities while the remaining time is zero.
        SetBaitRemaining(Constants.BAIT_BUFF_DURATION_SECONDS);
        BaitBuffModel.BuffState.Value = BuffState.OnDuration;
        ApplyBaitBuff();
        if (addBehaviourValue) _tracking.AddBehaviourValue(TrackingType.UseBaitBuff, CustomIdentifierType.None, 1);
        return true;
    }

    /// <summary>A running buff follows the stats that it is made of.</summary>
    public void UpgradeBaitBuffAbility()
    {
        if (!BaitBuffModel.IsRunning) return;
        var abilities = _characterAbilityManager.GetAbilities();
        abilities.SetDynamicAbilityValue(
            AbilityType.AttackDamage, AbilityAllocator.MainCharacterBaitBuff, abilities[AbilityType.BaitAttackDamagePercent], AbilityRefType.Percent);
        abilities.SetDynamicAbilityValue(
            AbilityType.AttackSpeed, AbilityAllocator.MainCharacterBaitBuff, abilities[AbilityType.BaitAttackSpeed], AbilityRefType.Percent);
    }

    void StartBaitBuff()
    {
        BaitBuffModel.UseMsg = new Subject<Unit>();
        BaitBuffModel.UseMsg.Subscribe(_ => UseBaitBuff(true)).AddTo(_subscriptions);
        // Automatic use comes first and starts a full buff, even over a saved rest. Otherwise a
        // saved buff or rest goes on with the seconds it had.
        if (IsUnlocked(GameSystem.UseBaitBuffAutomatically)) UseBaitBuff(true);
        else if (BaitBuffModel.IsRunning) ApplyBaitBuff();
        else if (BaitBuffModel.IsCooltime) ApplyBaitBuffCoolTime();
    }

    void UseBaitBuffAutomatically()
    {
        // A running buff is left alone: its end looks at the unlock itself and adds no new rest.
        if (BaitBuffModel.IsRunning) return;
        if (BaitBuffModel.IsCooltime)
        {
            // Otherwise the old rest timer would still reach its end and start the buff a second
            // time.
            TimeHelper.Unregister(BaitCooltimeKey);
            SetCooltime(0);
        }
        UseBaitBuff(true);
    }

    void ApplyBaitBuff()
    {
        UpgradeBaitBuffAbility();
        Count(BaitBuffKey, BaitBuffModel.RemainDurationSeconds.Value, SetBaitRemaining, () =>
        {
            SetBaitRemaining(0);
            // Rest seconds that are still saved are added to the new rest, which is 0 with
            // automatic use.
            SetCooltime((IsUnlocked(GameSystem.UseBaitBuffAutomatically) ? 0 : Constants.BAIT_BUFF_COOLTIME_SECONDS) + BaitBuffModel.RemainCooltimeSeconds.Value);
            // Set after both times, so whoever hears of the rest already reads its seconds.
            BaitBuffModel.BuffState.Value = BuffState.OnCooltime;
            var abilities = _characterAbilityManager.GetAbilities();
            // Must name the same abilities and allocator as UpgradeBaitBuffAbility, or the bonus
            // would outlast the buff.
            abilities.RemoveDynamicAbilityValue(AbilityType.AttackDamage, AbilityAllocator.MainCharacterBaitBuff, false);
            abilities.RemoveDynamicAbilityValue(AbilityType.AttackSpeed, AbilityAllocator.MainCharacterBaitBuff, false);
            ApplyBaitBuffCoolTime();
            MessageBrokerHelper.Publish(new BaitBuffMessage(false));
        });
    }

    void ApplyBaitBuffCoolTime() => Count(BaitCooltimeKey, BaitBuffModel.RemainCooltimeSeconds.Value, SetCooltime, () =>
    {
        SetCooltime(0);
        if (IsUnlocked(GameSystem.UseBaitBuffAutomatically)) UseBaitBuff(true);
        else BaitBuffModel.BuffState.Value = BuffState.Idle;
    });

    void SetBaitRemaining(double seconds)
    {
        // The save is written before the model tells its subscribers.
        _buffTimeBundle.baitBuffRemainDurationSeconds = seconds;
        BaitBuffModel.RemainDurationSeconds.Value = seconds;
    }

    void SetCooltime(double seconds)
    {
        _buffTimeBundle.baitBuffRemainCooltimeSeconds = seconds;
        BaitBuffModel.RemainCooltimeSeconds.Value = seconds;
    }
}
