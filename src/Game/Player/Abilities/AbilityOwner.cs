/*
 * Names the fighter whose stats an AbilityManager holds; damage formulas branch on it.
 */
namespace Quellor.Game.Player.Abilities;

public enum AbilityOwner
{
    MainCharacter1, MainCharacter2, Enemy,
}
