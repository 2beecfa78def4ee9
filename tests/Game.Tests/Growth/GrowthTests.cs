/*
 * Checks the growth systems together: gear, abilities, skills, licences, buffs and what they cost.
 * Each test works on a Visit, gets view models from it, changes them and reads the outcome through
 * Abilities, Purse or the tracking counts. ComeBack restarts the game, after which view models
 * have to be fetched again. The constructor ties the static clock to the visit's loop, so running
 * the loop also moves the dates, and Dispose hands the clock back.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Growth;

public sealed class GrowthTests : IDisposable
{
    readonly Visit _game = new();

    /// <summary>
    /// Field initialisers run before this body, so the visit is already built, on the clock it had
    /// before, when the clock is exchanged.
    /// </summary>
    public GrowthTests() => TimeHelper.Clock = new GameClock(new PlayTime(_game.Loop.Clock));

    AbilityManager Abilities => _game.Get<ICharacterAbilityManager>().GetAbilities();
    ItemViewModel Purse => _game.Get<ItemViewModel>();

    public void Dispose()
    {
        _game.Dispose();
        TimeHelper.Clock = new GameClock(TimeProvider.System);
    }

    [Fact]
    public void A_new_player_starts_with_gear_an_outfit_and_tickets_and_keeps_them()
    {
        // The same expectations hold in both rounds, except for the tickets, so the starting gifts
        // must not be handed out twice.
        for (var visit = 0; visit < 2; visit++)
        {
            var gear = _game.Get<EquipmentViewModel>();
            Assert.Equal([1000, 2000, 3000], gear.EquippedEquipments.Values.Select(piece => piece!.GlobalIndex));
            // The third piece is worn with an amount of 0: being equipped does not depend on spare
            // copies.
            Assert.Equal([5, 1, 0], gear.EquippedEquipments.Values.Select(piece => piece!.Amount));
            Assert.Equal(9000, _game.Get<AvatarViewModel>().CurrentEquippedAvatar.CurrentValue.GlobalIndex);
            // Three a day, and with the second visit this test's own clock begins.
            Assert.Equal(visit == 0 ? 3 : 6, Purse.GetCurrencyAmount(CurrencyType.GoldenSeaAreaTicket));
            // Starting gear must not count as gear the player obtained.
            Assert.Equal(0, _game.Counts.GetBehaviourValue(TrackingType.GetEquipment, "Rod"));
            _game.ComeBack();
        }
    }

    /// <summary>Whatever made the angler stronger does so again after the next start.</summary>
    [Fact]
    public void Stats_are_the_same_after_a_restart()
    {
        // Plenty of each currency, so that no step below fails for its price. None is an enum
        // value but no currency.
        foreach (var currency in Enum.GetValues<CurrencyType>().Where(type => type != CurrencyType.None)) Purse.VariateCurrency(currency, 1e12);
        var give = _game.Get<GetItemUseCase>();
        give.Execute([new ItemBase(1007, 40), new ItemBase(2001, 40), new ItemBase(3001, 40), new ItemBase(3007, 40), new ItemBase(4000, 9), new ItemBase(9003, 1), new ItemBase(9001, 1), new ItemBase(21000, 4), new ItemBase(21004, 1)]);

        var character = _game.Get<CharacterViewModel>();
        // ToArray settles the list before the first purchase. Without it the filter would run
        // between purchases and see the purse and levels they leave.
        foreach (var upgrade in character.SetAbilityCellViewData().Where(character.CanNormalAbilityLevelUp).ToArray()) character.NormalAbilityLevelUp(upgrade, true);
        foreach (var upgrade in character.SetProfessionalSkillCellViewData().Where(character.CanProSkillLevelUp).ToArray()) character.ProSkillLevelUp(upgrade);

        var gear = _game.Get<EquipmentViewModel>();
        var rod = gear.GetEquipmentModelByGlobalIndex(1007);
        gear.EquipEquipment(rod, true);
        gear.EnhanceEquipmentToCurrency(rod, false);

        var skills = _game.Get<CharacterSkillViewModel>();
        // Single also demands that the table holds exactly one passive skill.
        var passive = skills.characterSkillDatas.Values.Single(skill => skill.CharacterSkillTableData.IsPassiveSkill);
        skills.ObtainCharacterSkill(passive);
        // The enhancement uses up items of its own, so three are given first.
        _game.Get<GetItemUseCase>().Execute(new ItemBase(passive.GetGIdForEnhanceSkill, 3));
        skills.EnhanceCharacterSkill(passive, true);

        var artifact = _game.Get<ArtifactViewModel>().Artifacts[1];
        Assert.True(_game.Get<ArtifactViewModel>().EnhanceArtifact(artifact));
        _game.Get<AvatarViewModel>().EquipAvatarAsync(4).Forget();
        Assert.True(_game.Get<LicencePromoteUseCase>().Execute(false));
        // The count is filed under "1" and is read before the reset that follows.
        Assert.Equal(1, _game.Counts.GetBehaviourValue(TrackingType.NewLicense, "1"));
        Assert.True(_game.Get<LicenceResetUseCase>().Execute());

        var before = Totals();
        // Guards the comparison below: if nothing had raised attack, equal totals before and after
        // would prove nothing.
        Assert.True(before[AbilityType.AttackDamage] > TableExtension.GetAbility(AbilityType.AttackDamage).BaseAbilityForPlayer);
        // Copied into plain tuples before the restart, so the comparison does not look at live
        // models.
        var jewels = _game.Get<ConstellationViewModel>().AllOfJewelryModel().Select(jewel => (jewel.BundleIndex, jewel.Amount)).ToArray();
        _game.ComeBack();

        // The dictionaries are compared by content, so each ability must come back with exactly
        // the same value.
        Assert.Equal(before, Totals());
        Assert.Equal(jewels, _game.Get<ConstellationViewModel>().AllOfJewelryModel().Select(jewel => (jewel.BundleIndex, jewel.Amount)));
        // Five jewels of two kinds were given, and two entries are expected, so the four of 21000
        // share one.
        Assert.Equal(2, jewels.Length);
    }

    /// <summary>Drawing again asks first where it would throw away something good.</summary>
    [Theory]
    [InlineData(LicenceAbilityGradeType.A, false, false)]
    [InlineData(LicenceAbilityGradeType.S, false, true)]
    [InlineData(LicenceAbilityGradeType.G, false, true)]
    [InlineData(LicenceAbilityGradeType.G, true, false)]
    public void A_good_licence_bonus_that_is_not_locked_is_worth_a_question(LicenceAbilityGradeType grade, bool isLocked, bool asks)
    {
        // The promotion comes first, as the Beginner slot is fetched right after it and must not
        // be null.
        _game.Get<LicencePromoteUseCase>().Execute(forFree: true);
        var licence = _game.Get<LicenceViewModel>();
        // The bonus is set by hand, so the outcome hangs on grade and lock and not on a draw. A
        // does not ask, S and G do, and a locked G does not, since a lock keeps it from being
        // drawn away.
        licence.GetGradeSlot(LicenceGradeType.Beginner)!.SetAbility(grade, AbilityType.AttackDamage, 2927);
        licence.ChangeGradeSlotState(LicenceGradeType.Beginner, isLocked);
        Assert.Equal(asks, licence.HasHighestAbilityGrade());
    }

    [Fact]
    public void An_upgrade_costs_gold_and_is_refused_without_it()
    {
        var character = _game.Get<CharacterViewModel>();
        var attack = character.CurrentCharacter.NormalAbilityDatas[AbilityType.AttackDamage];
        var price = character.RequirePriceForNormalUpgrade(attack);
        var damage = character.GetTotalAbilityValue(AbilityType.AttackDamage);

        // One gold short must be refused, and the single coin added next must tip it. This relies
        // on a new player having no gold, which the 0 left after the purchase confirms.
        Purse.VariateCurrency(CurrencyType.Gold, price - 1);
        Assert.False(character.CanNormalAbilityLevelUp(attack));
        Purse.VariateCurrency(CurrencyType.Gold, 1);
        Assert.True(character.CanNormalAbilityLevelUp(attack));
        character.NormalAbilityLevelUp(attack, true);

        Assert.Equal((2, 0.0), (attack.Level, Purse.GetCurrencyAmount(CurrencyType.Gold)));
        Assert.True(character.GetTotalAbilityValue(AbilityType.AttackDamage) > damage);
        // The price is asked again on the same upgrade, now at level 2, and has to be higher than
        // at level 1.
        Assert.True(character.RequirePriceForNormalUpgrade(attack) > price);
        Assert.Equal(1, _game.Counts.GetBehaviourValue(TrackingType.NormalAbilityUpgrade, "1"));
    }

    /// <summary>
    /// The base price is multiplied once for each level up to and including the given one, so level
    /// 1 already costs 100 × 1.1 = 110. Level 21 lies outside both bands and still takes the last
    /// weight: 1605.98 × 1.2 = 1927.17.
    /// </summary>
    [Theory]
    [InlineData(12, 373.50)] // 100 × 1.1^10 × 1.2^2
    [InlineData(1, 110)]
    [InlineData(20, 1605.98)] // the last band, full
    [InlineData(21, 1927.17)] // and beyond it
    public void Prices_grow_through_their_bands(int level, double price) =>
        Assert.Equal(price, UpgradePrice.Of(100, level, [Band(1, 10, 1.1), Band(11, 20, 1.2)]), 2);

    /// <summary>
    /// Both ends belong to the band, so 1 to 10 makes ten steps.
    /// </summary>
    static NormalAbilityUpgradeWeight Band(int from, int to, double weight) => new(Cells.None) { MinLevel = from, MaxLevel = to, Weight = weight };

    [Fact]
    public void Fusing_all_climbs_the_grades_and_keeps_what_a_skill_needs()
    {
        var gear = _game.Get<EquipmentViewModel>();
        gear.VariateItem(new ItemBase(1000, 124)); // 129 spare; a skill needs 4 of them
        Assert.Equal(125, gear.GetFreeAmount(gear.GetEquipmentModelByGlobalIndex(1000)));
        // Five pieces make one of the next grade, and the climb goes on with what was just made:
        // 125 / 5 = 25, of which one is kept as owned. Of the 24 left, 20 make 4 and 4 stay; of
        // those 4, one is owned and 3 stay.
        var made = gear.AllSyntheticEquipment(EquipmentType.Rod);

        // 125 become 25, the first of which is owned; 20 become 4, again one owned.
        Assert.Equal([4, 4, 3], new[] { 1000, 1001, 1002 }.Select(gear.GetEquipmentAmountByGlobalIndex));
        // The list gives what remains of each grade after the climb: 25 made less 20 fused on is 5
        // for 1001. The owned piece is included here, unlike in the amounts above.
        Assert.Equal([(1001, 5), (1002, 4)], made.Select(fused => (fused.Piece.GlobalIndex, fused.Count)));
        // The count takes in all pieces made, also the 20 that were used up again.
        Assert.Equal(25 + 4, _game.Counts.GetBehaviourValue(TrackingType.SyntheticEquipment, "Rod"));
    }

    [Fact]
    public void Better_gear_is_recommended_until_it_is_settled()
    {
        var gear = _game.Get<EquipmentViewModel>();
        gear.VariateItem(new ItemBase(2001, 1));
        gear.VariateItem(new ItemBase(1002, 1));
        // This rod comes after the better 1002 and adds no second entry: a type stands in the list
        // once.
        gear.VariateItem(new ItemBase(1001, 1));
        Assert.Equal([EquipmentType.Reel, EquipmentType.Rod], gear.RecommendedEquipmentTypeOrderStack);

        // Both suggestions are answered after a restart, so they have to be kept in the save.
        _game.ComeBack();
        gear = _game.Get<EquipmentViewModel>();
        gear.DenyRecommendedEquipment(EquipmentType.Reel);
        gear.EquipRecommendedEquipment(EquipmentType.Rod);

        Assert.Empty(gear.RecommendedEquipmentTypeOrderStack);
        // The rod became 1002 and not the later 1001, while the denied reel left 2000 in place.
        Assert.Equal([1002, 2000, 3000], gear.EquippedEquipments.Values.Select(piece => piece!.GlobalIndex));
        // A denial settles the present suggestion, not the type: another copy of 2001 brings the
        // reel back.
        gear.VariateItem(new ItemBase(2001, 1));
        Assert.Equal([EquipmentType.Reel], gear.RecommendedEquipmentTypeOrderStack);
    }

    [Fact]
    public void A_young_piece_is_recommended_only_while_it_is_stronger()
    {
        var gear = _game.Get<EquipmentViewModel>();
        // The two loops below end when a level or a strength is reached and have no other way out,
        // so the gold must last for both.
        _game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 1e9);
        var (worn, young) = (gear.GetEquipmentModelByGlobalIndex(1000), gear.GetEquipmentModelByGlobalIndex(1001));
        gear.VariateItem(new ItemBase(1001, 1));
        Assert.Equal([EquipmentType.Rod], gear.RecommendedEquipmentTypeOrderStack);

        while (worn.Level < worn.MaxLevel) gear.EnhanceEquipmentToCurrency(worn, false);
        // Another copy makes the game weigh the two again, now against a rod at its highest level.
        gear.VariateItem(new ItemBase(1001, 1));
        Assert.Empty(gear.RecommendedEquipmentTypeOrderStack);

        while (!young.IsStrongerThan(worn)) gear.EnhanceEquipmentToCurrency(young, false);
        // No copy is added this time, so enhancing alone must bring the suggestion back.
        Assert.Equal([EquipmentType.Rod], gear.RecommendedEquipmentTypeOrderStack);
    }

    [Fact]
    public void The_bait_buff_raises_attack_for_its_time_and_rests_before_the_next()
    {
        var buffs = _game.Get<BuffViewModel>();
        var damage = Abilities[AbilityType.AttackDamage];
        buffs.UseBaitBuff(true);
        Assert.True(Abilities[AbilityType.AttackDamage] > damage);
        Assert.Equal(BuffState.OnDuration, buffs.BaitBuffModel.BuffState.Value);
        // Just past the buff's time. Attack must be back at exactly its old value while the buff
        // rests, and ten seconds more must end the rest.
        _game.Loop.Run(30.5);
        Assert.Equal((BuffState.OnCooltime, damage), (buffs.BaitBuffModel.BuffState.Value, Abilities[AbilityType.AttackDamage]));
        _game.Loop.Run(10);
        Assert.Equal(BuffState.Idle, buffs.BaitBuffModel.BuffState.Value);
    }

    [Fact]
    public void Buffs_add_up_and_go_on_after_a_restart()
    {
        var buffs = _game.Get<BuffViewModel>();
        var damage = Abilities[AbilityType.AttackDamage];
        buffs.UseBaitBuff(true);
        buffs.UseCoinBuff(0);
        buffs.UseCoinBuff(0);
        // The second use adds its time to the first instead of starting over.
        Assert.Equal(2 * CoinBuff.Manager[0].DurationSeconds, buffs.CoinBuffModels[0].RemainDurationSeconds.Value);
        _game.ComeBack();

        Assert.True(_game.Get<BuffViewModel>().BaitBuffModel.IsRunning);
        Assert.True(Abilities[AbilityType.AttackDamage] > damage);
        // Two uses lengthen the buff but do not strengthen it: the amount counts once, also after
        // the restart.
        Assert.Equal(CoinBuff.Manager[0].AbilityAmount, Abilities[CoinBuff.Manager[0].AbilityType]);
    }

    /// <summary>Dates that pass with the loop.</summary>
    sealed class PlayTime(Clock clock) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddSeconds(clock.UnscaledTime);
    }

    /// <summary>
    /// Reads the current value of each ability in the table into a new dictionary, so a result
    /// taken earlier does not change with the game. A type listed twice would throw.
    /// </summary>
    Dictionary<AbilityType, BigInteger> Totals() => Ability.Manager.ToDictionary(row => row.AbilityType, row => Abilities[row.AbilityType]);
}
