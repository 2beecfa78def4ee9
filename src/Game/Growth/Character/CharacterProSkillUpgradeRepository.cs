/*
 * Does for professional skills what its gold counterpart does: joins table rows with saved levels,
 * once Initialize has fetched the bundle.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Character;

public sealed class CharacterProSkillUpgradeRepository : IRepository
{
    CharacterLevelupBundle _character = null!;

    public void Initialize() => _character = Loaded.Bundle<CharacterLevelupBundle>();

    public IEnumerable<ProSkillUpgradeDao> ReadAll() => ProSkillUpgrade.Manager.Select(Read);

    /// <summary>
    /// The slot is the row's index less one, so row 3 reads slot 2, while Update expects that slot
    /// directly.
    /// </summary>
    public ProSkillUpgradeDao Read(ProSkillUpgrade row) => new(row, _character.LoadProSkillUpgrade(row.Index - 1));

    public void Update(int arrayIndex, int value) => _character.SaveProSkillUpgrade(arrayIndex, value);
}

public readonly record struct ProSkillUpgradeDao(ProSkillUpgrade TableData, int Level);
