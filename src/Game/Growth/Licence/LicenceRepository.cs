/*
 * Keeps the licence in the loaded LicenceBundle and changes it in place. Initialize has to run
 * first: it fetches the bundle and adds slots that the save lacks, which the lookups in Slot
 * depend on. GetLicenceStatus copies the values out, so its callers don't share the bundle's slot
 * objects.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Licence;

public sealed class LicenceRepository : ILicenceRepository, IRepository
{
    const int Presets = Constants.LICENSE_NUMBER_OF_PRESETS;

    LicenceBundle _licence = null!;

    public void Initialize()
    {
        _licence = Loaded.Bundle<LicenceBundle>();
        AddMissingSlots();
    }

    public LicenceStatusDto GetLicenceStatus() => new(_licence.selectedPresetIndex, _licence.currentGradeType,
    [
        .. _licence.slots.Select(slot => new LicenceStatusDto.SlotValue(
            slot.presetIndex, slot.gradeType, slot.abilityType, slot.abilityGradeType, slot.abilityValue, slot.locked, slot.opened)),
    ]);

    public void UpdateSelectedPresetIndex(int presetIndex) => _licence.selectedPresetIndex = presetIndex;

    public void UpdateGradeSlotLock(LicenceGradeSlotLockDto dto) => Slot(dto.PresetIndex, dto.LicenceGrade).locked = dto.Locked;

    public void ResetGradeSlots(LicenceGradeSlotResetDto dto)
    {
        foreach (var value in dto.Values)
            Slot(dto.PresetIndex, value.LicenceGrade).SetAbility(value.AbilityGrade, value.Ability, value.AbilityValue);
    }

    public void OpenGrade(LicencePromoteDto dto)
    {
        _licence.currentGradeType = dto.LicenceGrade;
        // The slot of this grade is written in each preset, not just the selected one, and starts
        // unlocked.
        foreach (var slot in _licence.slots.Where(slot => slot.gradeType == dto.LicenceGrade))
        {
            (slot.opened, slot.locked) = (true, false);
            slot.SetAbility(dto.AbilityGradeType, dto.AbilityType, dto.AbilityValue);
        }
    }

    /// <summary>
    /// Throws when the pair doesn't exist, so a caller must pass a preset and a grade that have a
    /// slot.
    /// </summary>
    LicenceGradeSlotBundleSet Slot(int preset, LicenceGradeType grade) =>
        _licence.slots.First(slot => slot.presetIndex == preset && slot.gradeType == grade);

    void AddMissingSlots()
    {
        // Only the count is compared: with, say, 5 presets and 8 grades, a save of 40 slots ends
        // here.
        if (_licence.slots.Count >= Presets * LicenceGrade.Manager.Count) return;

        // Add returns false for a pair that is already there, so saved slots stay untouched and
        // only the gaps are filled.
        var there = _licence.slots.Select(slot => (slot.presetIndex, slot.gradeType)).ToHashSet();
        for (var preset = 0; preset < Presets; preset++)
            foreach (var grade in LicenceGrade.Manager.GetGradeTypes())
                if (there.Add((preset, grade)))
                    _licence.slots.Add(MakeSlot(preset, grade));
        // New slots were appended at the end, so the list is put back in order of preset and then
        // grade.
        _licence.slots = [.. _licence.slots.OrderBy(slot => slot.presetIndex).ThenBy(slot => slot.gradeType)];
    }

    LicenceGradeSlotBundleSet MakeSlot(int preset, LicenceGradeType grade)
    {
        // A slot added for a grade already reached must be open at once: with the third grade
        // reached, new slots for the first three are open and the fourth stays closed.
        var slot = new LicenceGradeSlotBundleSet { presetIndex = preset, gradeType = grade, opened = _licence.currentGradeType >= grade };
        if (!slot.opened) return slot;
        // An open slot needs a bonus to show. Each slot made here draws its own, whereas OpenGrade
        // gives one ability to all presets.
        var (abilityGrade, ability, value) = LicenceAbility.Manager.GenerateRandomAbility(isDefaultGrade: true);
        slot.SetAbility(abilityGrade, ability, value);
        return slot;
    }
}
