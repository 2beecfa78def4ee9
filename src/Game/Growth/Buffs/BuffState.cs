/*
 * Tells whether a buff waits, runs or rests; coin buffs skip the rest.
 */
namespace Quellor.Game.Growth.Buffs;

public enum BuffState
{
    Idle, OnDuration, OnCooltime,
}
