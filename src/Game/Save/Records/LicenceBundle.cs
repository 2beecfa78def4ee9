using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>The fishing licence: five presets, each with one ability slot for every grade.</summary>
public sealed class LicenceBundle : VersionedBundle
{
    public int selectedPresetIndex;
    public LicenceGradeType currentGradeType;
    public List<LicenceGradeSlotBundleSet> slots = [];
}

public sealed class LicenceGradeSlotBundleSet
{
    public int presetIndex;
    public LicenceGradeType gradeType;
    public AbilityType abilityType;
    public LicenceAbilityGradeType abilityGradeType;
    public int abilityValue;
    public bool locked; // keeps its ability when the preset is drawn again
    public bool opened;

    public void SetAbility(LicenceAbilityGradeType grade, AbilityType type, int value) =>
        (abilityGradeType, abilityType, abilityValue) = (grade, type, value);
}
