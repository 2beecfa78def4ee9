/*
 * Holds the working state of one slot, copied from its saved value. The licence grade is fixed,
 * while the ability, its grade and its value change together through SetAbility, so a bonus can't
 * be half replaced.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Licence;

/// <summary>A slot of the licence and the bonus in it.</summary>
public sealed class LicenceGradeSlotUiState(LicenceStatusDto.SlotValue saved)
{
    public LicenceGradeType LicenceGrade { get; } = saved.LicenceGrade;
    public AbilityType Ability { get; private set; } = saved.Ability;
    public LicenceAbilityGradeType AbilityGrade { get; private set; } = saved.AbilityGrade;
    public int AbilityValue { get; private set; } = saved.AbilityValue;
    public bool Locked { get; set; } = saved.Locked;
    public bool Opened { get; set; } = saved.Opened;

    /// <summary>
    /// Looked up in the ability table on each read, so the slot should hold an ability before this
    /// is asked.
    /// </summary>
    public AbilityRefType RefType => LicenceAbility.Manager.GetItemByAbility(Ability).RefType;

    public void SetAbility(LicenceAbilityGradeType grade, AbilityType ability, int value) => (AbilityGrade, Ability, AbilityValue) = (grade, ability, value);
}
