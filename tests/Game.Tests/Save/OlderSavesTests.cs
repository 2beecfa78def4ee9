/*
 * Checks what migrations make of records saved in older forms. Three tests fill bundles with old
 * data and call Migrations directly. The one on counted jewels goes through the repository, which
 * changes slots and stock together.
 */
using Quellor.Game.Growth.Constellations;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Tests.Save;

/// <summary>What saves of older games become.</summary>
public sealed class OlderSavesTests
{
    [Fact]
    public void Single_jewels_are_numbered_anew_in_their_slots_and_out_of_them()
    {
        using var game = new SavedGame();
        var sky = new ConstellationBundle { SaveVersion = 12 };
        // Numbers of single jewels drop by 100000, 234567 becoming 134567, while 21005 and -1
        // stay. The jewel record below must move by the same amount, or the slot would no longer
        // match its jewel.
        sky.bundleSet[0].inSlotJewelryIndexes = [234567, 21005, -1];
        var jewels = new ConstellationJewelryBundle { SaveVersion = 12, jewelryUniqueIndex = 234568, uniqueBundleSet = [new() { uniqueIndex = 234567 }] };

        sky.Migrations();
        jewels.Migrations();

        Assert.Equal([134567, 21005, -1], sky.bundleSet[0].inSlotJewelryIndexes);
        Assert.Equal((134567, 134568), (jewels.uniqueBundleSet[0].uniqueIndex, jewels.jewelryUniqueIndex));
        Assert.False(sky.NeedToMigrationV12 || jewels.NeedToMigrationV12);
    }

    [Fact]
    public void Counted_jewels_of_the_top_grade_become_single_ones()
    {
        using var game = new SavedGame();
        var (top, plain) = (RowOfGrade(ConstellationHelper.TopMostGrade), RowOfGrade(1));
        var sky = game.Bundle<ConstellationBundle>();
        sky.bundleSet[0].inSlotJewelryIndexes[0] = top;
        sky.bundleSet[0].inSlotJewelryIndexes[1] = plain;
        var jewels = game.Bundle<ConstellationJewelryBundle>();
        // The jewel in the slot and the 2.5 in stock become four single ones, so a part counts as
        // a whole, and the first number goes to the slot. The plain jewel keeps its index there.
        jewels.Save(new ConstellationjewelryBundleSet { index = top, amount = 2.5 });
        jewels.Save(new ConstellationjewelryBundleSet { index = plain, amount = 4 });
        Assert.True(sky.NeedToMigrationV12 && jewels.NeedToMigrationV12); // as in every new record

        game.Repository<ConstellationJewelryRepository>().Initialize(); // for the second time: it happens once

        Assert.Equal([100001, plain], sky.bundleSet[0].inSlotJewelryIndexes[..2]);
        Assert.Equal([100001, 100002, 100003, 100004], jewels.uniqueBundleSet.Select(jewel => jewel.uniqueIndex));
        Assert.All(jewels.uniqueBundleSet, jewel => Assert.Equal(top, jewel.jewelryIndex));

        static int RowOfGrade(int grade) => ConstellationJewelry.Manager.First(row => row.Grade == grade).Index;
    }

    [Fact]
    public void Adverts_shown_are_counted_by_name()
    {
        // The old list goes by position: the first count goes to 3001, the next to 3002, and 3004,
        // for which there was none, starts at 0.
        var ads = new RewardAdsBundle { SaveVersion = 11, rewardAdsShowCounts = [5, 6, 7] };

        ads.Migrations();

        Assert.Equal([(3001, 5), (3002, 6), (3003, 7), (3004, 0)], ads.bundleSets.Select(set => (set.adsTypeEnumIndex, set.showCount)));
    }

    [Fact]
    public void Old_monsters_keep_their_records_under_new_names()
    {
        var seas = new SecretSeaSetBundle { SaveVersion = 11 };
        // 6533 and 6535 move to 7802 and 7804 with their damage; 6537 is dropped.
        seas.monstersOfSeaBundle.records = [.. new[] { 6533, 6535, 6537 }.Select(fish => new SecretSeaMonstersOfSeaBundle.Record { fishGlobalIndex = fish, maxDamage = $"{fish}" })];

        seas.Migrations();

        Assert.Equal([(7802, "6533"), (7804, "6535")], seas.monstersOfSeaBundle.records.Select(record => (record.fishGlobalIndex, record.maxDamage)));
    }
}
