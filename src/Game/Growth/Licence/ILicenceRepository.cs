/*
 * Sets out how the licence is stored: the chosen preset, the grade reached, and a slot for a pair
 * of preset and grade. State comes out as one snapshot and changes go in as small value records,
 * so callers don't handle the saved objects themselves.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Licence;

public interface ILicenceRepository
{
    LicenceStatusDto GetLicenceStatus();

    void UpdateSelectedPresetIndex(int presetIndex);

    void UpdateGradeSlotLock(LicenceGradeSlotLockDto dto);

    /// <summary>Other abilities in the slots of one preset.</summary>
    void ResetGradeSlots(LicenceGradeSlotResetDto dto);

    /// <summary>Reaches a grade: its slot opens in every preset, with one ability for all.</summary>
    void OpenGrade(LicencePromoteDto dto);
}

public readonly record struct LicenceStatusDto(int SelectedPresetIndex, LicenceGradeType LicenceGrade, List<LicenceStatusDto.SlotValue> Slots)
{
    /// <summary>
    /// The preset and the grade together name a slot; the defaults describe one that is closed,
    /// unlocked and empty.
    /// </summary>
    public record struct SlotValue(
        int PresetIndex,
        LicenceGradeType LicenceGrade,
        AbilityType Ability = AbilityType.None,
        LicenceAbilityGradeType AbilityGrade = LicenceAbilityGradeType.None,
        int AbilityValue = 0,
        bool Locked = false,
        bool Opened = false);
}

public record struct LicencePromoteDto(LicenceGradeType LicenceGrade, LicenceAbilityGradeType AbilityGradeType, AbilityType AbilityType, int AbilityValue);

public record struct LicenceGradeSlotLockDto(int PresetIndex, LicenceGradeType LicenceGrade, bool Locked);

/// <summary>
/// Values lists only the slots to change, and a slot left out keeps its bonus.
/// </summary>
public record struct LicenceGradeSlotResetDto(int PresetIndex, IEnumerable<LicenceGradeSlotResetDto.ResetValue> Values)
{
    public record struct ResetValue(LicenceGradeType LicenceGrade, AbilityType Ability, LicenceAbilityGradeType AbilityGrade, int AbilityValue);
}
