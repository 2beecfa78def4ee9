/*
 * Holds what one side brings to a fight: health, abilities, skills and states, with a subclass
 * each for the angler and the fish. FightingLogic reads and changes both sides through the shared
 * base. The skill system and state manager belong to the side and end with its Dispose, while the
 * abilities come from outside and are left alone.
 */
using System.Numerics;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Fight;

/// <summary>One side of a fight.</summary>
public abstract class FightingDataBase : IDisposable
{
    protected FightingDataBase(BigInteger maxHealth, AbilityManager abilities, UnitType unitType)
    {
        // The two systems below are handed a half-built side: the skill system is made while
        // StateManager is still null.
        HealthSet = new HealthSet(maxHealth);
        Abilities = abilities;
        UnitType = unitType;
        SkillSystem = new SkillSystem(this);
        StateManager = new UnitStateManager(this);
    }

    /// <summary>
    /// RecoveryHealth puts a new object here, so a HealthSet kept from before no longer follows
    /// this side.
    /// </summary>
    public HealthSet HealthSet { get; private set; }
    public AbilityManager Abilities { get; }
    public UnitType UnitType { get; }
    public SkillSystem SkillSystem { get; }
    public UnitStateManager StateManager { get; }

    /// <summary>The opponent, while there is one.</summary>
    public FightingDataBase? Other { get; set; }

    public bool IsDead => HealthSet.IsDead;
    public float HealthRatio => HealthSet.Ratio;

    /// <summary>Full health, as much as the stats now give.</summary>
    public void RecoveryHealth() => HealthSet = new HealthSet(FormulaHelper.CalculateHealthValue(Abilities));

    public void Dispose()
    {
        SkillSystem.Dispose();
        StateManager.Dispose();
    }
}

public sealed class FightingCharacterData(BigInteger maxHealth, AbilityManager abilities)
    : FightingDataBase(maxHealth, abilities, UnitType.Player);

public sealed class FightingFishData(BigInteger maxHealth, AbilityManager abilities, FishType fishType)
    : FightingDataBase(maxHealth, abilities, UnitType.Fish)
{
    public FishType FishType { get; } = fishType;
    public bool IsBossFish => FishType is FishType.UniqueBoss or FishType.CommonBoss;
}
