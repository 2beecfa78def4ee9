/*
 * Checks the maps and stage bands, then the fish that live on them, then the event seas with their
 * waves, monsters and rewards. Each of the three steps reads the tables through the same Rules
 * object and adds to its list of faults, without handing anything to the next step. Many rules
 * come in pairs: one looks at the rows that are there, the other makes sure that the needed rows
 * exist at all.
 */
using Quellor.Art.Fish;
using Quellor.Art.Maps;
using Quellor.Art.Monsters;

namespace ContentTool.Checks;

/// <summary>Maps, stages and fish, at home and in the event seas.</summary>
static class SeaRules
{
    public static void Check(Rules rules)
    {
        Maps(rules);
        Fish(rules);
        Events(rules);
    }

    static void Maps(Rules rules)
    {
        // Places are counted within a mode, so rows of other modes may stand between these. Normal
        // maps hold 1, 2, 3 and so on; hard maps start at Map.HardMaps + 1.
        Map[] home = [.. rules.All<Map>().Where(m => m.GameMode == GameMode.Normal)], hard = [.. rules.All<Map>().Where(m => m.GameMode == GameMode.Hard)];
        foreach (var (map, place) in home.Select((m, i) => (m, i + 1)).Concat(hard.Select((m, i) => (m, i + 1 + Map.HardMaps))))
            if (map.Index != place) rules.Fault(map, nameof(Map.Index), $"{map.Index} stands where {place} should");
        // Hard maps pair with normal ones by position, so with 10 normal maps the eleventh hard
        // one, hard[10], is the first without a partner.
        if (hard.Length > home.Length) rules.Fault(hard[home.Length], nameof(Map.Index), "has no twin on the normal route");
        rules.Covers((Map m) => m.GameMode, Enum.GetValues<GameMode>().Where(m => m != GameMode.ShipwreckSeaArea));
        rules.Each((Map m) => m.StageAmount, m => m.StageAmount > 0, "stages are too few");
        rules.Refers((Map m) => m.ResourcesIndex, SeaMaps.All.Select(s => s.Name), "painted sea");
        rules.Refers((Map m) => m.ThumbnailIndex, SeaMaps.All.Select(s => s.Name), "painted sea");
        // Only skills used by fish will do here, whereas a fish's own override further down may
        // name any skill, or INVAILD_INDEX for none.
        rules.Refers((Map m) => m.BasicAttackGlobalIndex, rules.All<CharacterSkill>().Where(s => s.User == UnitType.Fish).Select(s => s.GlobalIndex), "attack of a fish");

        // Bands must start at 1 and each must begin right after the one before: after 1 to 100
        // comes 101. The last has to end at int.MaxValue itself, so that no stage is left without
        // a row. Bands counts in long, so the step past that end doesn't overflow.
        rules.Bands((Stage s) => s.StageMin, s => s.StageMax, 1, _ => int.MaxValue);
        rules.Bands((StageRewardWeight s) => s.MinLevel, s => s.MaxLevel, 1, _ => 5000);
        rules.Bands((AccountExpWeight s) => s.MinLevel, s => s.MaxLevel, 1, _ => int.MaxValue);

        // Numbers beyond 1e308 are no numbers any more; some room is left for what multiplies them.
        Func<Stage, float>[] weights = [s => s.CommonHpWeight, s => s.BossUniqueHpWeight, s => s.CommonAtkWeight, s => s.BossUniqueAtkWeight];
        // Adding logarithms stands for multiplying the weight once per stage: 1.01 over 10000
        // stages adds about 43, a factor of 1e43. The sum may reach 250. The endless last band
        // must therefore stay very close to 1 or below; even 1.001 over two billion stages goes
        // far beyond the limit. Each weight is summed by itself, and the cast to double keeps the
        // stage count from overflowing int.
        foreach (var weight in weights)
            if (rules.All<Stage>().Sum(s => ((double)s.StageMax - s.StageMin + 1) * Math.Log10(weight(s))) > 250) rules.Fault(rules.All<Stage>().Last(), nameof(Stage.StageMax), "fish grow beyond all numbers");
    }

    static void Fish(Rules rules)
    {
        rules.Refers((Fish f) => f.ResourcesIndex, FishCatalog.All.Select(f => f.Name).Concat(Bestiary.All.Select(m => m.Name)), "painted fish");
        rules.Refers((Fish f) => f.AppearanceMap, rules.All<Map>().Select(m => m.Index), "map");
        rules.Each((Fish f) => f.DefaultWeight, f => f.DefaultWeight > 0 && f.DefaultScale > 0 && f.RenderTextureScale > 0, "kg, and no size: nobody would see it");
        rules.Refers((Fish f) => f.OverrideBasicAttackGlobalIndex, rules.All<CharacterSkill>().Select(s => s.GlobalIndex).Append(Constants.INVAILD_INDEX), "skill");
        // Evenly is left off here, so a group filled with -1 is a fault: the rates must add up to
        // BASE_VALUE_FOR_PROBABILITY.
        rules.Chances((Fish f) => f.AppearanceProbRate, f => f.GroupIndex);
        // The first fish of a group sets type, map and tab, and those that differ from it are
        // reported. The column needs the full type name, because Fish alone in an expression means
        // the method around it.
        foreach (var group in rules.All<Fish>().GroupBy(f => f.GroupIndex))
            foreach (var stranger in group.Where(f => (f.FishType, f.AppearanceMap, f.TabIndex) != (group.First().FishType, group.First().AppearanceMap, group.First().TabIndex)))
                rules.Fault(stranger, nameof(Quellor.Game.MasterData.Fish.GroupIndex), $"{group.Key} has another type, map or tab");

        // The condition reads as "if the index is 1, then common"; other fish pass untouched.
        rules.Each((Fish f) => f.Index, f => f.Index != 1 || f.FishType == FishType.Common, "is the first catch and must be common");
        rules.Each((FishCollection c) => c.Index, c => c.Index == c.GroupIndex, "is not its group");
        rules.Refers((FishCollection c) => c.GroupIndex, rules.All<Fish>().Select(f => f.GroupIndex), "group with fish");
        // The rule above forbids collection entries without fish; this one forbids fish marked for
        // the collection without an entry. Both are needed to keep the two tables in step.
        rules.Covers((FishCollection c) => c.GroupIndex, rules.All<Fish>().Where(f => f.AppearInCollection).Select(f => f.GroupIndex));
        rules.Covers((FishGradeType g) => g.FishType, Enum.GetValues<FishType>().Where(t => t != FishType.None));
        rules.Unique((FishGradeType g) => g.FishType);
        // Equal amounts are faults too, since the upper one counts as out of reach: 3 and 4 pass,
        // 3 and 3 don't.
        rules.Each((FishGradeType g) => g.MaxTransStoneAmount, g => g.MaxTransStoneAmount > g.MinTransStoneAmount, "is never reached and must lie above the smallest amount");

        foreach (var map in rules.All<Map>())
        {
            // Which great fish a map must have depends on its mode. A mode not named here falls to
            // the last arm and needs a UniqueBoss, so a new mode gets that demand unless it is
            // given its own arm.
            FishType[] wanted = map.GameMode switch
            {
                GameMode.Normal or GameMode.GoldenFishery => [FishType.UniqueNormal, FishType.UniqueBoss],
                GameMode.Hard or GameMode.FishingContest => [],
                _ => [FishType.UniqueBoss],
            };
            foreach (var type in wanted)
                if (!rules.All<Fish>().Any(f => f.AppearanceMap == map.Index && f.FishType == type)) rules.Fault(map, nameof(Map.Index), $"{map.Index} has no {type}");
        }
    }

    static void Events(Rules rules)
    {
        rules.CountsUp((GoldenFisheryStage s) => s.Stage, 1);
        rules.CountsUp((GoldenFisheryWave w) => w.Cycle, 1, w => w.Stage);
        // CountsUp has made sure that the cycles of a stage run 1, 2, 3, so counting them is
        // enough to know that the last needed one is there. More cycles than the constant are
        // accepted.
        foreach (var stage in rules.All<GoldenFisheryStage>())
            if (rules.All<GoldenFisheryWave>().Count(w => w.Stage == stage.Stage) < Constants.SECRET_SEA_GOLDEN_FISHERY_MAX_CYCLE) rules.Fault(stage, nameof(stage.Stage), $"{stage.Stage} lacks cycles");
        rules.CountsUp((FishingContestStage s) => s.Stage, 1);
        rules.Refers((FishingContestStage s) => s.AppearanceMap, rules.All<Fish>().Where(f => f.FishType == FishType.UniqueBoss).Select(f => f.AppearanceMap), "map with great fish");
        // Bands below only sees stages that have waves; a stage without any would slip through if
        // it weren't asked for here.
        rules.Covers((FishingContestWave w) => w.Stage, rules.All<FishingContestStage>().Select(s => s.Stage));
        rules.Bands((FishingContestWave w) => w.WaveRange.min, w => w.WaveRange.max, 1, _ => Constants.SECRET_SEA_FISHING_CONTEST_MAX_WAVE, w => w.Stage);

        int[] skills = [.. rules.All<CharacterSkill>().Select(s => s.GlobalIndex)];
        rules.Refers((MonsterDesc m) => m.FishGlobalIndex, rules.All<Fish>().Select(f => f.GlobalIndex), "fish");
        rules.ReferAll((MonsterDesc m) => m.Skills, skills, "skill");
        rules.CountsUp((KrakenBossInfo b) => b.Stage, 1, b => b.Group);
        rules.CountsUp((KrakenReward r) => r.Stage, 1, r => r.Group);
        // This and the next rule compare the pairs of group and stage in both directions, so that
        // neither a fight without a reward nor a reward without a fight remains.
        rules.Covers((KrakenReward r) => (r.Group, r.Stage), rules.All<KrakenBossInfo>().Select(b => (b.Group, b.Stage)), nameof(KrakenReward.Stage));
        rules.Covers((KrakenBossInfo r) => (r.Group, r.Stage), rules.All<KrakenReward>().Select(b => (b.Group, b.Stage)), nameof(KrakenBossInfo.Stage));
        // The limit binds only the SaveUsKraken group; other groups may have more stages.
        rules.Each((KrakenReward r) => r.Stage, r => r.Group != ContentType.SaveUsKraken || r.Stage <= 5, "has no kraken: it knows skills for five stages");
        // The three lists belong together by position, so they must be equally long; three empty
        // lists pass.
        rules.Each((KrakenReward r) => r.Stage, r => r.FirstRewardPercents.Count == r.FirstRewardGlobalIndexes.Count && r.FirstRewardPercents.Count == r.FirstRewardAmounts.Count, "has first rewards of unequal number");
        rules.Unique((MorayBingo t) => (t.Group, t.TileIndex), nameof(MorayBingo.TileIndex));
    }
}
