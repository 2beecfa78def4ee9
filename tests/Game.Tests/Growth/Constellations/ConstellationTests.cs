/*
 * Plays through the constellations of a game: opening stars, setting jewels, completing a figure,
 * fusing, feeding and enhancing. Tests hand out items and currency, act through the view model and
 * compare amounts, states and the totals of the abilities. ComeBack then restarts the game, to
 * show that the same state returns from the save. Util.Rng is static and is replaced in one test,
 * so Dispose resets it.
 */
using System.Numerics;
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Growth.Constellations;

public sealed class ConstellationTests : IDisposable
{
    /// <summary>
    /// Embers pile up in one model with an Amount; the two shining items become unique jewels with
    /// their own level.
    /// </summary>
    const int Ember = 21000, ShiningEmber = 21004, ShiningDrop = 21009;

    readonly Visit _game = new();

    /// <summary>
    /// Looked up at each use, so that a test doesn't go on after ComeBack with a view model from
    /// before it.
    /// </summary>
    ConstellationViewModel Sky => _game.Get<ConstellationViewModel>();
    ItemViewModel Purse => _game.Get<ItemViewModel>();

    /// <summary>The first outfit is everybody's, and so is its figure.</summary>
    ConstellationModel Lighthouse => Sky.ConstellationDict[1];

    public void Dispose()
    {
        Util.Rng = Random.Shared;
        _game.Dispose();
    }

    [Fact]
    public void A_full_figure_wakes_once_and_its_gifts_outlive_a_restart()
    {
        var (before, bonus) = (Totals(), Lighthouse.GetAbilitySet);
        // The figure has seven stars: two take the shining jewels, five take embers.
        Give(Ember, 5);
        Give(ShiningEmber, 1);
        Give(ShiningDrop, 1);
        OpenAllStars();
        var shining = Sky.GetUniqueJewelryModels().ToArray();
        Set(0, shining[0]);
        Set(1, shining[1]);
        for (var star = 2; star < 6; star++) Set(star, Common);
        // Six of seven stars are filled, and the figure's bonus must not count yet.
        Assert.Equal(before[bonus.AbilityType], Totals()[bonus.AbilityType]);

        Set(6, Common);
        Enhance(shining[0]);

        Assert.True(Lighthouse.Complete);
        var live = Totals();
        Assert.Equal(before[bonus.AbilityType] + bonus.AbilityValue, live[bonus.AbilityType]);
        // The second shining jewel adds its own ability on top, apart from the bonus of the
        // figure.
        Assert.Equal(before[AbilityType.Health] + ConstellationHelper.GetJewelryAbility(shining[1]).AbilityValue, Percent(AbilityType.Health));
        _game.ComeBack();
        Assert.Equal(live, Totals());
        Assert.True(Lighthouse.Complete);
        // The enhanced level was saved, and all five embers are used up in their stars.
        Assert.Equal((1, 0.0), (Sky.GetUniqueJewelryModels()[0].Level, Common.Amount));

        // Full figures stay awake when a jewel gives way to another.
        Give(Ember, 1);
        Set(0, Common);
        live = Totals();
        Assert.Equal(before[bonus.AbilityType] + bonus.AbilityValue, live[bonus.AbilityType]);
        // The unique jewel that gave way is gone for good and doesn't return to the owner's stock.
        Assert.Equal([shining[1].UniqueIndex], Sky.GetUniqueJewelryModels().Select(jewel => jewel.UniqueIndex));
        _game.ComeBack();
        Assert.Equal(live, Totals());
        Assert.Single(Sky.GetUniqueJewelryModels());
    }

    [Fact]
    public void A_jewel_goes_only_into_an_open_star_and_only_once()
    {
        Give(ShiningEmber, 3);
        // Three of the same shining item still make a single unique jewel.
        var jewel = Assert.Single(Sky.GetUniqueJewelryModels());
        Assert.False(Sky.EquipConstellationJewelry(Lighthouse, Lighthouse.SlotModels[1], jewel));
        // Without coins the star stays locked.
        Assert.False(Sky.UnlockSlotState(Lighthouse, Lighthouse.SlotModels[1]));
        Purse.VariateCurrency(CurrencyType.VeskoCoin, 107);
        Assert.True(Sky.UnlockSlotState(Lighthouse, Lighthouse.SlotModels[1]));
        // A star that is open already can't be bought again: 107 - 100 leaves 7, so the second
        // attempt took nothing.
        Assert.False(Sky.UnlockSlotState(Lighthouse, Lighthouse.SlotModels[1]));
        Assert.Equal(7, _game.Coins);

        Set(1, jewel);
        var totals = Totals();
        // Star 0 is open, but the jewel already sits in star 1.
        Assert.False(Sky.EquipConstellationJewelry(Lighthouse, Lighthouse.SlotModels[0], jewel));
        // A save that names it twice, or names one that nobody has, doesn't multiply it.
        var saved = ManagedBundleSystem.Default.GetBundle<ConstellationBundle>()!.Load(1);
        (saved.inSlotJewelryIndexes[2], saved.slotStates[2]) = (jewel.UniqueIndex, true);
        (saved.inSlotJewelryIndexes[3], saved.slotStates[3]) = (100777, true);
        _game.ComeBack();
        Assert.Equal(totals, Totals());
        // The two stars named wrongly in the save stay open but empty, and the one good entry
        // keeps its jewel.
        Assert.Equal(
            [ConstellationSlotState.Empty, ConstellationSlotState.InJewelry, ConstellationSlotState.Empty, ConstellationSlotState.Empty, ConstellationSlotState.Locked],
            Lighthouse.SlotModels.Take(5).Select(slot => slot.State));
    }

    [Fact]
    public void The_door_tells_of_a_jewel_that_a_star_waits_for()
    {
        Give(Ember, 1);
        // While the constellations are still closed to the player, a waiting jewel isn't
        // announced.
        Assert.False(HasNotice);
        _game.Contents.OpenContentFromTutorial(ContentType.Constellation);
        Assert.True(HasNotice);
        Set(0, Common);
        Assert.False(HasNotice);
        Give(Ember, 1);
        // The one open star is filled and the others are locked, so another ember has nowhere to
        // go.
        Assert.False(HasNotice);
        // An outfit brings its figure, whose first star is open.
        Give(9001, 1);
        Assert.True(HasNotice);
    }

    /// <summary>
    /// Fusing uses up 3 jewels. Keeping the kind costs a ticket or else 50 coins: 60 coins leave
    /// 10, 49 are too few. A random result needs no payment. When something is missing, all amounts
    /// stay as they were.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 500, false, 2, 0, 500, null)] // too few jewels
    [InlineData(3, 0, 0, false, 0, 0, 0, 2)]
    [InlineData(2, 9, 500, true, 2, 9, 500, null)]
    [InlineData(3, 0, 49, true, 3, 0, 49, null)] // neither tickets nor coins
    [InlineData(3, 0, 60, true, 0, 0, 10, 2)]
    [InlineData(4, 2, 60, true, 1, 1, 60, 2)] // tickets first
    public void Fusing_takes_all_or_nothing(int jewels, int tickets, int coins, bool keepsKind, int jewelsLeft, int ticketsLeft, int coinsLeft, int? grade)
    {
        Give(Ember, jewels);
        Purse.VariateCurrency(CurrencyType.SyntheticSaveTypeTicket, tickets);
        Purse.VariateCurrency(CurrencyType.VeskoCoin, coins);

        var result = keepsKind ? Sky.SaveSyntheticJewelry(1, 1) : Sky.RandomSyntheticJewelry(1, 1);

        Assert.Equal((jewelsLeft, ticketsLeft, coinsLeft), (Common.Amount, Purse.GetCurrencyAmount(CurrencyType.SyntheticSaveTypeTicket), _game.Coins));
        var row = result is null ? null : ConstellationJewelry.Manager.Single(row => row.GlobalIndex == result.ItemGlobalIndex);
        Assert.Equal(grade, row?.Grade);
        if (keepsKind && row is not null) Assert.Equal(1, row.GroupIndex);
        // Counts what is there besides the embers: one new jewel after a success, none after a
        // refusal.
        Assert.Equal(row is null ? 0 : 1, Sky.AllOfJewelryModel().Where(jewel => jewel != Common).Sum(jewel => jewel.Amount));
    }

    [Fact]
    public void Failures_eat_the_food_and_save_wishes_until_the_next_one_is_sure()
    {
        Give(ShiningEmber, 1);
        var jewel = Sky.GetUniqueJewelryModels()[0];
        Set(0, jewel);
        // Enhancing a jewel that lacks experience is an error and throws, unlike a failed roll,
        // which returns false.
        Assert.Throws<InvalidOperationException>(() => Sky.EnhanceJewelry(jewel));
        // Brings the jewel to level 1 before the dice are replaced; the loop below relies on that
        // level.
        Enhance(jewel);
        Util.Rng = new Unlucky();

        var (totals, tries) = (Totals(), 0);
        while (jewel.DesirePoint < 10000)
        {
            Assert.False(Enhance(jewel));
            // A failure takes the experience and adds 1900 points up to 10000, so the sixth one,
            // 11400 by count, fills the wish.
            Assert.Equal((1, 0.0, Math.Min(10000, ++tries * 1900)), (jewel.Level, jewel.Exp, jewel.DesirePoint));
            Assert.Equal(totals, Totals());
        }
        _game.ComeBack();
        // Fetched again, because the jewel from before the restart isn't the one that was loaded.
        jewel = Sky.GetUniqueJewelryModels()[0];
        Assert.Equal((1, 10000), (jewel.Level, jewel.DesirePoint));

        // The dice are still at their worst, so the full wish alone makes this succeed, and it is
        // spent by that.
        Assert.True(Enhance(jewel));
        Assert.Equal((2, 0), (jewel.Level, jewel.DesirePoint));
        Assert.True(Totals()[AbilityType.AttackDamage] > totals[AbilityType.AttackDamage]);
    }

    [Fact]
    public void Food_is_paid_whole_or_not_at_all()
    {
        Give(ShiningEmber, 1);
        var jewel = Sky.GetUniqueJewelryModels()[0];
        // Empties the purse: taking far too much leaves zero, and the exact amounts below depend
        // on it.
        foreach (var currency in _game.Get<ConstellationSetting>().CurrencyRatio) Purse.VariateCurrency(currency.RequireCurrencyType, -1e9);
        Purse.VariateCurrency(CurrencyType.FishMedal, 30);
        Purse.VariateCurrency(CurrencyType.EnergyOfSea, 99);
        var food = Food(jewel);
        food.AddCount(CurrencyType.FishMedal, 30, 10);
        food.AddCount(CurrencyType.EnergyOfSea, 100, 1);

        // One unit of EnergyOfSea is missing, so the medals, though sufficient, must not be taken
        // either.
        Assert.False(Sky.InvestigateExpJewelry(jewel, food));
        Assert.Equal((0, 30), (jewel.Exp, Purse.GetCurrencyAmount(CurrencyType.FishMedal)));
        Purse.VariateCurrency(CurrencyType.EnergyOfSea, 1);
        Assert.True(Sky.InvestigateExpJewelry(jewel, food));
        // 30 × 10 + 100 × 1 = 400.
        Assert.Equal((400, 0, 0), (jewel.Exp, Purse.GetCurrencyAmount(CurrencyType.FishMedal), Purse.GetCurrencyAmount(CurrencyType.EnergyOfSea)));
        // The experience still missing takes 12 units worth 50 each. An owner of 100 needs just
        // those 12, an owner of 10 can give no more than 10.
        Assert.Equal((12, 10), (Food(jewel).CountFor(100, 50), Food(jewel).CountFor(10, 50)));
    }

    bool HasNotice => _game.Contents.GetNotificationState(ContentType.Constellation);

    ConstellationJewelryModelBase Common => Sky.GetJewelryModelBase(1, 1)!;

    void Give(int item, int amount) => _game.Get<GetItemUseCase>().Execute(new ItemBase(item, amount));

    void OpenAllStars()
    {
        Purse.VariateCurrency(CurrencyType.VeskoCoin, 1e6);
        // The first star is open from the beginning, and unlocking it would return false.
        foreach (var slot in Lighthouse.SlotModels.Skip(1)) Assert.True(Sky.UnlockSlotState(Lighthouse, slot));
    }

    void Set(int star, ConstellationJewelryModelBase jewel) => Assert.True(Sky.EquipConstellationJewelry(Lighthouse, Lighthouse.SlotModels[star], jewel));

    /// <summary>
    /// Made anew for each feeding, because RemainExp shrinks with what has been paid.
    /// </summary>
    TemporaryInvestmentData Food(ConstellationJewelryUniqueModel jewel) => new(jewel.RemainExp, _game.Get<ConstellationSetting>().CurrencyRatio.Select(food => food.RequireCurrencyType));

    bool Enhance(ConstellationJewelryUniqueModel jewel)
    {
        var food = Food(jewel);
        // Buys exactly what is missing at one point a unit, so the jewel is full and the
        // enhancement may be tried.
        Purse.VariateCurrency(CurrencyType.EnergyOfSea, jewel.RemainExp);
        food.AddCount(CurrencyType.EnergyOfSea, jewel.RemainExp, 1);
        Assert.True(Sky.InvestigateExpJewelry(jewel, food));
        // Tells whether the roll succeeded; the payment before it must always go through.
        return Sky.EnhanceJewelry(jewel);
    }

    /// <summary>
    /// A snapshot over all abilities, so that a comparison also notices changes in ones the test
    /// doesn't name.
    /// </summary>
    Dictionary<AbilityType, BigInteger> Totals() => Ability.Manager.ToDictionary(row => row.AbilityType, row => Percent(row.AbilityType));

    BigInteger Percent(AbilityType type) => _game.Get<ICharacterAbilityManager>().GetAbilities().GetAbilityValuePercentOnly(type);

    /// <summary>Every roll is the highest.</summary>
    sealed class Unlucky : Random
    {
        /// <summary>
        /// The upper bound is exclusive, so this is the highest possible result, which counts as a
        /// failure when enhancing.
        /// </summary>
        public override int Next(int minValue, int maxValue) => maxValue - 1;
    }
}
