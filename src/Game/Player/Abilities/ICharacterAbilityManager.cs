namespace Quellor.Game.Player.Abilities;

/// <summary>Gives the angler's stats to every feature that reads or raises them.</summary>
public interface ICharacterAbilityManager
{
    AbilityManager GetAbilities();
}
