/*
 * Names a fish's motions; None is the enum's default value.
 */
namespace Quellor.Game.Fishing.Scene;

public enum FishAnimatorState
{
    None, Swimming, Running, Wring, ShakeBody,
}
