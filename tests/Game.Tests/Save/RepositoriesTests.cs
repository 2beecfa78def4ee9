/*
 * Checks the repositories over the saved bundles: first amounts, records, rewards, and what is
 * left after a restart. Several tests change a SavedGame through a repository or straight in its
 * bundles, call Restart, and fetch the repository again, so that they see what was kept and not
 * the old objects. Those on tasks and logs need no restart, as they look at ordering and clean-up.
 * The last one builds its containers itself and checks the wiring.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Licence;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Start;

namespace Quellor.Game.Tests.Save;

public sealed class RepositoriesTests : IDisposable
{
    readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_new_game_starts_with_its_first_amounts()
    {
        var purse = _game.Repository<CurrencyRepository>().ReadAll().ToDictionary(dao => dao.TableData.CurrencyType, dao => dao.Amount);

        Assert.Equal((300, 3, 0), (purse[CurrencyType.EnergyOfSea], purse[CurrencyType.KrakenTicket], purse[CurrencyType.Gold]));
        Assert.Equal((1, 0), _game.Repository<AccountRepository>().ReadUseLevelInfo());
        Assert.Equal((1, 1), (_game.Bundle<ProgressBundle>().inProgressBundleSets.map, _game.Bundle<ProgressBundle>().highestMapIndex));
        // Five presets have a slot for each grade, and in a new game none is open.
        Assert.Equal(5 * LicenceGrade.Manager.Count, _game.Repository<LicenceRepository>().GetLicenceStatus().Slots.Count(slot => !slot.Opened));
    }

    [Fact]
    public void Catches_become_records_and_rewards()
    {
        var fish = Fish.Manager.First(row => row.AppearInCollection);
        var catches = _game.Repository<CatchFishRepository>();

        // Without an earlier catch the state is New; after that the weights are compared, and an
        // equal one counts as LighterOrEqual.
        Assert.Equal(CatchFishState.New, catches.Update(fish, 2.5f, hasCaught: false));
        Assert.Equal(CatchFishState.LighterOrEqual, catches.Update(fish, 2.5f, hasCaught: true));
        Assert.Equal(CatchFishState.Heavier, catches.Update(fish, 3.1f, hasCaught: true));
        _game.Restart();

        catches = _game.Repository<CatchFishRepository>();
        var entry = _game.Bundle<CatchFishBundle>().catchFishSets.Single(set => set.index == fish.Index);
        Assert.Equal((3, 3.1f, CatchFishState.Heavier), (entry.count, entry.weight, entry.catchFishState));
        // The first catch and the one new record weight paid; the second catch of 2.5 added
        // nothing.
        Assert.Equal(fish.CollectionRewardCurrencyAmount + fish.WeightUpdateCurrencyAmount, entry.rewardAmount);
        // Called with the index alone, Update clears the reward to 0 and takes the state back from
        // Heavier.
        catches.Update(fish.Index);
        Assert.Equal((0, CatchFishState.LighterOrEqual), (entry.rewardAmount, entry.catchFishState));
    }

    [Fact]
    public void A_reached_grade_opens_its_slot_in_every_preset()
    {
        var licence = _game.Repository<LicenceRepository>();
        // Opening a grade puts the value 7 into all five presets; the reset after it touches the
        // preset with index 2 alone, the third in the list.
        licence.OpenGrade(new LicencePromoteDto(LicenceGradeType.Beginner, LicenceAbilityGradeType.D, AbilityType.Health, 7));
        licence.ResetGradeSlots(new LicenceGradeSlotResetDto(2, [new(LicenceGradeType.Beginner, AbilityType.AttackDamage, LicenceAbilityGradeType.S, 9)]));
        _game.Restart();

        var slots = _game.Repository<LicenceRepository>().GetLicenceStatus().Slots;
        Assert.Equal([7, 7, 9, 7, 7], slots.Where(slot => slot.Opened).Select(slot => slot.AbilityValue));
        Assert.Equal(slots.OrderBy(slot => slot.PresetIndex).ThenBy(slot => slot.LicenceGrade), slots);
    }

    [Fact]
    public void Single_jewels_get_numbers_of_their_own()
    {
        var jewels = _game.Repository<ConstellationJewelryRepository>();
        var top = ConstellationJewelry.Manager.First(row => row.Grade == 5).Index;

        Assert.Equal(100001, jewels.Update(new ConstellationJewelryObtainDto(top)));
        // Reading this property uses a number up, so the next jewel gets 100003 and not 100002.
        Assert.Equal(100002, jewels.GetNewUniqueIndex);
        Assert.Equal(100003, jewels.Update(new ConstellationJewelryObtainDto(top)));
        jewels.Update(new ConstellationUniqueJewelryDeleteDto(100001));
        // A counted entry for this grade 5 jewel leaves no trace: after the restart there is
        // neither a further single jewel nor a stock of it.
        jewels.Update(new ConstellationJewelryDto(top, 2));
        _game.Restart();

        jewels = _game.Repository<ConstellationJewelryRepository>();
        Assert.Equal([100003], jewels.ReadAllTopMostGrade().Select(jewel => jewel.ConstellationJewelryBundleSet.uniqueIndex));
        Assert.Empty(jewels.ReadAll());
    }

    /// <summary>A save made when the tables were shorter has shorter lists than the game now needs.</summary>
    [Fact]
    public void A_save_of_smaller_tables_grows_with_the_game()
    {
        // The lists are cut short or emptied, with known values left in some, so the restart has
        // to fill the gaps without overwriting what is there.
        _game.Bundle<CharacterLevelupBundle>().proSkillUpgradeLevels.Clear();
        _game.Bundle<CharacterLevelupBundle>().normalUpgradeLevels = [5];
        _game.Bundle<DailyTaskBundle>().DailyTaskInfos.RemoveRange(1, _game.Bundle<DailyTaskBundle>().DailyTaskInfos.Count - 1);
        _game.Bundle<DailyTaskBundle>().DailyTaskInfos[0].progress = 3;
        _game.Bundle<ConstellationBundle>().bundleSet[0].slotStates = [true];
        _game.Bundle<ConstellationBundle>().bundleSet[0].inSlotJewelryIndexes = [4];
        _game.Bundle<GachaInfoBundle>().gachaInfoBundleDatas.ForEach(set => set.getReward = []);
        _game.Bundle<CurrencyBundle>().currencyData.RemoveAll(set => set.currencyType == CurrencyType.EnergyOfSea);
        _game.Bundle<ShopBundle>().shopBundleDatas.RemoveAt(0);
        _game.Restart();

        var upgrades = _game.Repository<CharacterNormalUpgradeRepository>().ReadAll().Select(dao => dao.Level).ToArray();
        // The 5 survives and the last added upgrade starts at 1, whereas pro skills start at 0.
        Assert.Equal((5, 1, NormalAbilityUpgrade.Manager.Count), (upgrades[0], upgrades[^1], upgrades.Length));
        Assert.All(_game.Repository<CharacterProSkillUpgradeRepository>().ReadAll(), dao => Assert.Equal(0, dao.Level));
        var tasks = _game.Bundle<DailyTaskBundle>();
        Assert.Equal((3, DailyTask.Manager.Count), (tasks.GetDailyTaskInfo(DailyTask.Manager[0].Index)!.progress, tasks.DailyTaskInfos.Count));
        var stars = _game.Repository<ConstellationRepository>().ReadAll().First(dao => dao.Constellation.SlotGroup == 1);
        Assert.Equal(stars.ConstellationSlots.Length, stars.SlotStates.Count);
        // The 4 stays, and the last of the slots added behind it holds -1.
        Assert.Equal((4, -1), (stars.InSlotJewelryIndexes[0], stars.InSlotJewelryIndexes[^1]));
        Assert.Contains(_game.Bundle<GachaInfoBundle>().gachaInfoBundleDatas, set => set.getReward.Length > 0);
        // A currency missing from the save gets its first amount of 300, and not 0.
        Assert.Equal(300, _game.Bundle<CurrencyBundle>().Load(CurrencyType.EnergyOfSea)!.amountValue);
        // The first entry was removed, so the refilled list must be in the order of GlobalIndex
        // and not just added to.
        Assert.Equal(Quellor.Game.MasterData.Shop.Manager.GetItems().Select(row => row.GlobalIndex).Order(), _game.Bundle<ShopBundle>().shopBundleDatas.Select(set => set.globalIndex));
    }

    [Fact]
    public void Tasks_with_a_waiting_reward_come_first()
    {
        var tasks = _game.Bundle<DailyTaskBundle>();
        var rows = DailyTask.Manager.Take(4).ToArray();
        // One task is collected, two are finished and wait, and rows[1] is untouched, so it must
        // come between the two groups.
        tasks.SetDailyTaskReceived(rows[0].Index);
        tasks.SetDailyTaskProgress(rows[2].Index, rows[2].Aim);
        tasks.SetDailyTaskProgress(rows[3].Index, rows[3].Aim);

        var order = tasks.GetDailyTaskInfoList().Select(task => task.index).ToArray();

        Assert.Equal([rows[2].Index, rows[3].Index], order[..2]);
        Assert.Equal(rows[0].Index, order[^1]);
    }

    [Fact]
    public void Logs_keep_three_days_across_the_turn_of_the_year()
    {
        // The number in front is the day of the year. Seen from 2 January, 364 lies three days
        // back and stays, 363 lies four days back and goes, and a line without a number goes too.
        var lines = new List<string> { "363_1_a", "364_1_b", "2_1_c", "no day" };

        SaveLog.RemoveOld(lines, new DateTime(2027, 1, 2));

        Assert.Equal(["364_1_b", "2_1_c"], lines);
        // Adding clears old lines as well: on 3 January, 364 is four days back.
        SaveLog.Add(lines, "3_1_d", new DateTime(2027, 1, 3));
        Assert.Equal(["2_1_c", "3_1_d"], lines);
        // The line holds day 2, the time 03:04:05, the 6001 passed in, and the weight with two
        // places.
        Assert.Equal("2_030405_6001_1.50", new CatchFishLogDto(new DateTime(2027, 1, 2, 3, 4, 5), 6001, 1.5f).ToBundleData);
    }

    [Fact]
    public void A_season_starts_the_monster_event_over()
    {
        var monsters = _game.Repository<SaveUsRepository>();
        monsters.UpdateRecord(ContentType.SaveUsHydra, new KrakenRecordDto(4, 3, [true, false, false, false, false], 12.5, 1));
        _game.Restart();

        monsters = _game.Repository<SaveUsRepository>();
        var level = monsters.ReadMonster(ContentType.SaveUsHydra).Levels.First(level => level.TableData.Stage == 3);
        Assert.Equal((12.5, 1, true), (level.TotalDamage, level.ClearCount, level.HasObtainFirstRewards[0]));
        // The new season puts the open level back to 1 and takes 2 as its index.
        monsters.NewSeason(ContentType.SaveUsHydra, obtainAvatar: true, 2);
        Assert.Equal((1, 2), (monsters.ReadMonster(ContentType.SaveUsHydra).OpenLevel, monsters.ReadSeasonIndex(ContentType.SaveUsHydra)));
        Assert.All(monsters.ReadBingo(ContentType.SaveUsHydra).AreaDaos, area => Assert.Equal(1, area.OpenCounts));
        Assert.Equal(1, monsters.ReadMonster(ContentType.SaveUsKraken).OpenLevel);
    }

    [Fact]
    public void All_repositories_start_in_every_visit()
    {
        // The second round starts from a fresh container, so the start must not depend on being
        // run just once.
        for (var visit = 0; visit < 2; visit++)
        {
            using var scene = new Container();
            RepositoryStartup.AddRepositories(scene);
            RepositoryStartup.UseRepositories(scene);

            // Both ways must give one instance, or the interface and the class would lead to two
            // separate repositories.
            Assert.Same(scene.Resolve<LicenceRepository>(), scene.Resolve<ILicenceRepository>());
            var ads = scene.Resolve<RewardAdsRepository>();
            var end = new DateTime(2027, 1, 2, 3, 4, 5);
            ads.Update(new RewardAdsDto(AdsType.rv_reward_gacha_rod, 2, end));
            Assert.Equal((2, end), (ads.Read(AdsType.rv_reward_gacha_rod).ShowCount, ads.Read(AdsType.rv_reward_gacha_rod).EndCoolTimeDate));
        }
    }
}
