/*
 * Reads and changes the saved state of three monster events, kept together in one bundle that
 * Initialize must fetch before anything else is called. Public methods reach their part of it
 * through Monster, which turns the group into the matching field. Reads join saved values with the
 * rows of the master tables, so a stage or tile without a saved entry still shows up. Writes
 * change the bundle in memory, and nothing here stores it to disk.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>The monster events. A group is the content of its monster: kraken, leviathan or hydra.</summary>
public sealed class SaveUsRepository : IRepository
{
    SaveUsBundle _monsters = null!;

    public void Initialize() => _monsters = Loaded.Bundle<SaveUsBundle>();

    public SaveUsContentBundle GetContentBundle(ContentType group) => Monster(group);

    public KrakenDto ReadMonster(ContentType group)
    {
        var monster = Monster(group);
        // The query is lazy: rows are read and records built when Levels is enumerated, and again
        // on a second enumeration. A stage without a saved entry then gets a new, unsaved one each
        // time, so a caller that means to change its reward flags should enumerate once and hand
        // them back through UpdateRecord.
        var levels = KrakenReward.Manager.Where(row => row.Group == group).Select(row =>
        {
            var level = LoadLevelBundleSet(group, row.Stage);
            return new KrakenLevelDto(row, level.hasObtainHealthRewards, level.totalDamage, level.clearCount);
        });
        return new KrakenDto(monster.openLevel, monster.durationSecondsForCharge, levels);
    }

    public int ReadSeasonIndex(ContentType group) => Monster(group).seasonIndex;

    /// <summary>Starts the event over. Who has its avatar already starts with an open bingo board.</summary>
    public void NewSeason(ContentType group, bool obtainAvatar, int seasonIndex)
    {
        // A whole new bundle takes the place of the old one, so open level, stages, charge time
        // and bingo fall back to their initial values. Bundles and reward arrays handed out
        // earlier no longer belong to the save.
        var fresh = new SaveUsContentBundle { seasonIndex = seasonIndex, hasObtainAvatarAvatar = obtainAvatar };
        if (obtainAvatar)
            fresh.bingoBundleSet = [.. TilesOf(group).Select(row => new SaveUsBingoBundleSet { index = row.TileIndex, openCount = 1 })];
        Monster(group) = fresh;
    }

    public void UpdateRecord(ContentType group, KrakenRecordDto dto)
    {
        var monster = Monster(group);
        // The entry may be saved or brand new. On the first record for stage 3 nothing is found,
        // so a new entry is filled and then added below; the second record finds that entry and
        // only overwrites it.
        var level = LoadLevelBundleSet(group, dto.Stage);
        (level.clearCount, level.totalDamage, level.hasObtainHealthRewards) = (dto.ClearCount, dto.TotalDamage, dto.HasObtainFirstRewards);
        // Overwritten without a comparison, so the caller must pass the highest open stage and not
        // just the one played.
        monster.openLevel = dto.OpenedLevel;
        if (!monster.levelBundleSet.Contains(level)) monster.levelBundleSet.Add(level);
    }

    public void UpdateChargeTime(ContentType group, float seconds) => Monster(group).durationSecondsForCharge = seconds;

    public SaveUsBingoDao ReadBingo(ContentType group)
    {
        var monster = Monster(group);
        // Spreading into an array runs the query at once, so when this returns every tile of the
        // group has its saved entry.
        return new SaveUsBingoDao([.. TilesOf(group).Select(row => new SaveUsBingoAreaDao(row, OpenCountOf(row.TileIndex)))], monster.hasObtainAvatarAvatar);

        int OpenCountOf(int tile)
        {
            var set = monster.bingoBundleSet.Find(set => set.index == tile);
            // Reading also writes: a missing tile is added here, and UpdateBingo relies on it.
            if (set is null) monster.bingoBundleSet.Add(set = new SaveUsBingoBundleSet { index = tile });
            return set.openCount;
        }
    }

    /// <summary>
    /// Throws when the tile has no entry yet, so ReadBingo, or a new season with the avatar, has to
    /// come first.
    /// </summary>
    public void UpdateBingo(ContentType group, SaveUsBingoDto dto) =>
        Monster(group).bingoBundleSet.First(set => set.index == dto.Index).openCount = dto.OpenCount;

    public void UpdateObtainAvatar(ContentType group, bool obtainAvatar) => Monster(group).hasObtainAvatarAvatar = obtainAvatar;

    SaveUsLevelBundleSet LoadLevelBundleSet(ContentType group, int stage) =>
        Monster(group).levelBundleSet.Find(set => set.stage == stage) ?? new SaveUsLevelBundleSet { stage = stage };

    static IEnumerable<MorayBingo> TilesOf(ContentType group) => MorayBingo.Manager.Where(row => row.Group == group);

    /// <summary>
    /// Returns the field by reference so that NewSeason can put a new bundle into it; the other
    /// callers only use the object it holds.
    /// </summary>
    ref SaveUsContentBundle Monster(ContentType group)
    {
        switch (group)
        {
            case ContentType.SaveUsKraken: return ref _monsters.kraken;
            case ContentType.SaveUsLeviathan: return ref _monsters.leviathan;
            case ContentType.SaveUsHydra: return ref _monsters.hydra;
            default: throw new ArgumentOutOfRangeException(nameof(group), group, "no monster event");
        }
    }
}

public readonly record struct KrakenDto(int OpenLevel, float DurationSeconds, IEnumerable<KrakenLevelDto> Levels);

/// <summary>The array of first rewards is the saved one itself.</summary>
public readonly record struct KrakenLevelDto(KrakenReward TableData, bool[] HasObtainFirstRewards, double TotalDamage, int ClearCount);

public readonly record struct KrakenRecordDto(int OpenedLevel, int Stage, bool[] HasObtainFirstRewards, double TotalDamage, int ClearCount);

public readonly record struct SaveUsBingoDao(SaveUsBingoAreaDao[] AreaDaos, bool HasObtainAvatar);

public readonly record struct SaveUsBingoAreaDao(MorayBingo TableData, int OpenCounts);

public readonly record struct SaveUsBingoDto(int Index, int OpenCount);
