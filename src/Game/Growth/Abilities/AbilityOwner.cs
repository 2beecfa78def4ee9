/*
 * Names whose ability is meant: one of two main characters, or the enemy.
 */
namespace Quellor.Game.Growth.Abilities;

public enum AbilityOwner
{
    MainCharacter1, MainCharacter2, Enemy,
}
