/*
 * Reads and writes the learnt flag and level of each skill in the saved bundle, found by the row's
 * Index; Initialize has to fetch the bundle before any other call.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Skills;

public sealed class CharacterSkillRepository : IRepository
{
    CharacterLevelupBundle _character = null!;

    public void Initialize() => _character = Loaded.Bundle<CharacterLevelupBundle>();

    public IEnumerable<CharacterSkillDao> ReadAll() => CharacterSkill.Manager.Select(Read);

    public CharacterSkillDao Read(CharacterSkill row)
    {
        var set = _character.Load(row.Index);
        return new CharacterSkillDao(row, set.levelValue, set.isGet);
    }

    public void Update(CharacterSkillDto dto)
    {
        // Loads the entry and changes only these two values, so whatever else it holds is saved
        // back as it was.
        var set = _character.Load(dto.Index);
        (set.levelValue, set.isGet) = (dto.Level, dto.IsGet);
        _character.Save(set);
    }
}

public readonly record struct CharacterSkillDao(CharacterSkill TableData, int Level, bool IsGet);

public readonly record struct CharacterSkillDto(int Index, int Level, bool IsGet);
