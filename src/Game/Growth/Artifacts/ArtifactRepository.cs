/*
 * Connects the artifact table with the saved levels and amounts. ReadAll goes through the table
 * and loads the saved set for each row, and Update writes one set back. Initialize must run first,
 * since it fetches the bundle that the others use.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Artifacts;

public sealed class ArtifactRepository : IRepository
{
    ArtifactBundle _artifacts = null!;

    public void Initialize() => _artifacts = Loaded.Bundle<ArtifactBundle>();

    public IEnumerable<ArtifactDao> ReadAll() => Artifact.Manager.Select(Read);

    public ArtifactDao Read(Artifact row)
    {
        var set = _artifacts.Load(row.Index);
        return new ArtifactDao(row, set.levelValue, set.amountValue);
    }

    /// <summary>
    /// Overwrites both values, so the caller passes the whole new state and not a difference.
    /// </summary>
    public void Update(ArtifactDto dto)
    {
        var set = _artifacts.Load(dto.Index);
        (set.levelValue, set.amountValue) = (dto.Level, dto.Amount);
        _artifacts.Save(set);
    }
}

public readonly record struct ArtifactDao(Artifact TableData, int Level, double Amount);

public readonly record struct ArtifactDto(int Index, int Level, double Amount);
