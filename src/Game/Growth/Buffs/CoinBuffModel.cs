/*
 * Holds one coin buff's table row, its place in the list and whether it is permanent; the base
 * class gets the saved time and starts on duration only if that is above 0.
 */
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Tips;
using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>Started by a clip; every further one adds its time.</summary>
public sealed class CoinBuffModel(int arrayIndex, double remainDurationSeconds, CoinBuff row)
    : BuffModelBase(remainDurationSeconds, remainDurationSeconds > 0 ? Buffs.BuffState.OnDuration : Buffs.BuffState.Idle), IGetSprite, IGetName
{
    public int ArrayIndex => arrayIndex;
    public CoinBuff CoinBuffTable => row;
    /// <summary>
    /// Views read this when PersistForEternallyMsg arrives, so set it before sending.
    /// </summary>
    public bool HasPersistEternally { get; set; }

    /// <summary>Once, when the buff becomes permanent.</summary>
    public Subject<Unit> PersistForEternallyMsg { get; } = new();

    public Icon? GetSprite => Pictures.Find(row.IconIndex);
    public string GetName => LocalizeHelper.FromName(row.NameIndex);
}
