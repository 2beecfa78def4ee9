/*
 * Reads and writes the levels of the gold upgrades in the save bundle, pairing each with its table
 * row. Initialize must run before the rest.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Character;

public sealed class CharacterNormalUpgradeRepository : IRepository
{
    CharacterLevelupBundle _character = null!;

    public void Initialize() => _character = Loaded.Bundle<CharacterLevelupBundle>();

    public IEnumerable<NormalAbilityUpgradeDao> ReadAll() => NormalAbilityUpgrade.Manager.Select(Read);

    /// <summary>
    /// Row indexes start one above the save slots: row 1 reads slot 0. Update takes the slot, not
    /// the row's index.
    /// </summary>
    public NormalAbilityUpgradeDao Read(NormalAbilityUpgrade row) => new(row, _character.LoadNormalUpgrade(row.Index - 1));

    public void Update(int arrayIndex, int value) => _character.SaveNormalUpgrade(arrayIndex, value);
}

public readonly record struct NormalAbilityUpgradeDao(NormalAbilityUpgrade TableData, int Level);
