/*
 * Stores the angler's upgrades in two ways: levels of normal and pro skill upgrades in plain
 * lists, where the position is the key, and skills as entries found by their index. Initialize
 * brings the level lists up to the size of the tables and binds the skill lookup. The load and
 * save methods for upgrades lengthen the list themselves, so a position past its end works too.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>The angler's upgrades, by their place in the tables, and skills.</summary>
public sealed class CharacterLevelupBundle : VersionedBundle
{
    public List<int> normalUpgradeLevels = [];
    public List<int> proSkillUpgradeLevels = [];
    public List<CharacterSkillBundleSet> skillLevelBundleDatas = [];

    readonly KeyedList<int, CharacterSkillBundleSet> _skills = new(set => set.index, index => new CharacterSkillBundleSet { index = index });

    public override void Initialize()
    {
        // Normal upgrades begin at level 1, pro skill upgrades at 0. With 3 levels stored and 5
        // rows in the table, two are appended and the stored ones stay.
        normalUpgradeLevels.GrowTo(NormalAbilityUpgrade.Manager.Count, 1);
        proSkillUpgradeLevels.GrowTo(ProSkillUpgrade.Manager.Count, 0);
        _skills.Bind(skillLevelBundleDatas);
    }

    public CharacterSkillBundleSet Load(int index) => _skills.Load(index);

    public void Save(CharacterSkillBundleSet set) => _skills.Save(set);

    public int LoadNormalUpgrade(int arrayIndex)
    {
        // Reading lengthens the list as well: asking for position 6 of a list of 4 makes it 7 long
        // and gives 1.
        normalUpgradeLevels.GrowTo(arrayIndex + 1, 1);
        return normalUpgradeLevels[arrayIndex];
    }

    public void SaveNormalUpgrade(int arrayIndex, int value)
    {
        normalUpgradeLevels.GrowTo(arrayIndex + 1, 1);
        normalUpgradeLevels[arrayIndex] = value;
    }

    public int LoadProSkillUpgrade(int arrayIndex)
    {
        proSkillUpgradeLevels.GrowTo(arrayIndex + 1, 0);
        return proSkillUpgradeLevels[arrayIndex];
    }

    public void SaveProSkillUpgrade(int arrayIndex, int value)
    {
        proSkillUpgradeLevels.GrowTo(arrayIndex + 1, 0);
        proSkillUpgradeLevels[arrayIndex] = value;
    }
}

public sealed class CharacterSkillBundleSet
{
    public int index;
    public bool isGet;
    public int levelValue = 1;
}
