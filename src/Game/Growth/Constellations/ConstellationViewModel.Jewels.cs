/*
 * Keeps the player's jewels and runs what is done with them: gaining, merging, feeding and
 * enhancing. LoadJewels fills two lists from the save, and the figures then claim their jewels
 * through TakePlaced, so the lists must be loaded first. Gains and losses arrive through
 * VariateItem, which changes both the list and the repository. The costly steps are left to use
 * cases, after which the methods here save to local.
 */
using Quellor.Engine;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.Growth.Constellations;

public enum CanSaveTypeSyntheticResultType { NotEnoughCurrency, NotEnoughAmount, Can }

public sealed partial class ConstellationViewModel
{
    /// <summary>
    /// One model for each kind, with its count in Amount. A kind stays listed when its count falls
    /// to 0.
    /// </summary>
    readonly List<ConstellationJewelryModelBase> _constellationCommonJewelryModels = [];
    /// <summary>
    /// One model for each single jewel, told apart by UniqueIndex, since two of the same kind can
    /// differ in level and growth.
    /// </summary>
    readonly List<ConstellationJewelryUniqueModel> _constellationUniqueJewelryModels = [];

    public TableName GetTableName() => TableName.ConstellationJewelry;

    /// <summary>The single jewels first, then the others.</summary>
    public IEnumerable<ConstellationJewelryModelBase> AllOfJewelryModel() => [.. _constellationUniqueJewelryModels, .. _constellationCommonJewelryModels];

    public IReadOnlyList<ConstellationJewelryUniqueModel> GetUniqueJewelryModels() => _constellationUniqueJewelryModels;

    /// <summary>Nothing for a kind that was never held.</summary>
    public ConstellationJewelryModelBase? GetJewelryModelBase(int groupIndex, int grade) =>
        _constellationCommonJewelryModels.Find(jewel => jewel.TableData.GroupIndex == groupIndex && jewel.TableData.Grade == grade);

    /// <summary>How many of a kind could be set into a star.</summary>
    public double GetFreeAmount(ConstellationJewelry row) =>
        AllOfJewelryModel().Where(jewel => jewel.TableData == row && jewel.Replacable).Sum(jewel => jewel.Amount);

    /// <summary>A single jewel counts even in its star.</summary>
    public bool AnyJewelryHas() => _constellationUniqueJewelryModels.Count > 0 || _constellationCommonJewelryModels.Exists(jewel => jewel.Amount >= 1);

    /// <summary>
    /// Entry for changes in held jewels, with a negative amount for a loss. The grade picks the way
    /// of storing: the topmost grade becomes single jewels, the others a count.
    /// </summary>
    public void VariateItem(ItemBase item)
    {
        // First throws when no jewel row has the item's index, so only jewel items may come here.
        var row = ConstellationJewelry.Manager.First(jewel => jewel.GlobalIndex == item.ItemGlobalIndex);
        if (row.Grade == ConstellationHelper.TopMostGrade) AddUnique(row, item.ItemAmount);
        else AddCommon(row, item.ItemAmount);
        // The red dot depends on holding a jewel, so it is worked out again after each change.
        CheckNotificationState();
    }

    /// <summary>What a draw brings, in ten-thousandths, from the lowest grade up.</summary>
    public int[] GetConstellationJewelryProbInfo() =>
        [.. Enumerable.Range(1, ConstellationHelper.TopMostGrade).Select(grade => ConstellationJewelry.Manager.Where(row => row.Grade == grade)
            .Sum(row => GachaItem.Manager.First(item => item.ItemGlobalIndex == row.GlobalIndex).Probability))];

    /// <summary>
    /// A kind without a model gives null, and null &gt;= a number is false, so it can't be merged.
    /// </summary>
    public bool CanRandomSynthetic(int groupIndex, int grade) =>
        GetJewelryModelBase(groupIndex, grade)?.Amount >= ConstellationHelper.GetSyntheticTableData(grade).RequireAmount;

    /// <summary>
    /// Money is tested before the amount: a player who lacks both is told NotEnoughCurrency.
    /// </summary>
    public CanSaveTypeSyntheticResultType CanSaveTypeSynthetic(int groupIndex, int grade)
    {
        var price = GetCurrencyVoForSynthetic(grade);
        return !_currencyManageable.EnoughCurrency(price.Type, (double)price.Amount) ? CanSaveTypeSyntheticResultType.NotEnoughCurrency
            : CanRandomSynthetic(groupIndex, grade) ? CanSaveTypeSyntheticResultType.Can
            : CanSaveTypeSyntheticResultType.NotEnoughAmount;
    }

    /// <summary>Price of keeping the kind.</summary>
    public CurrencyVo GetCurrencyVoForSynthetic(int grade) =>
        ConstellationJewelrySyntheticUseCase.PriceOf(ConstellationHelper.GetSyntheticTableData(grade), _currencyManageable);

    /// <summary>The clam's whole meal was shown in this visit: once is enough.</summary>
    public bool HasSeenFusion { get; set; }

    /// <returns>The new jewel; nothing when it can't be had.</returns>
    public ItemBase? RandomSyntheticJewelry(int groupIndex, int grade) => Synthesize(false, groupIndex, grade);

    /// <returns>The new jewel; nothing when it can't be had.</returns>
    public ItemBase? SaveSyntheticJewelry(int groupIndex, int grade) => Synthesize(true, groupIndex, grade);

    /// <summary>
    /// At the top level this is false whatever the growth, so the popup never has to show both the
    /// star button and the top level text.
    /// </summary>
    public static bool CanEnhance(ConstellationJewelryUniqueModel jewelry) => !jewelry.IsMaxLevel && jewelry.MaxExp;

    public bool InvestigateExpJewelry(ConstellationJewelryUniqueModel jewelry, TemporaryInvestmentData investment)
    {
        // A refusal leaves before the save and the views are touched.
        if (!_container.Resolve<ConstellationJewelryInvestigateExpUseCase>().Execute(jewelry, investment)) return false;
        BundleHelper.SaveToLocal(true);
        StateHasChanged(false);
        return true;
    }

    /// <summary>One attempt. Tell the views yourself, once the player has seen how it ended.</summary>
    public bool EnhanceJewelry(ConstellationJewelryUniqueModel jewelry)
    {
        var success = _container.Resolve<ConstellationJewelryEnhanceUseCase>().Execute(jewelry);
        // A failed attempt is saved too, because it can still change the jewel's DesirePoint.
        BundleHelper.SaveToLocal(true);
        return success;
    }

    /// <summary>
    /// Shared by both ways of merging; sameGroup tells the use case whether the kind is to be kept.
    /// Either null check ends it with nothing saved and no view told.
    /// </summary>
    ItemBase? Synthesize(bool sameGroup, int groupIndex, int grade)
    {
        if (GetJewelryModelBase(groupIndex, grade) is not { } material) return null;
        if (_container.Resolve<ConstellationJewelrySyntheticUseCase>().Execute(sameGroup, material) is not { } result) return null;
        BundleHelper.SaveToLocal(true);
        StateHasChanged(true);
        return result;
    }

    /// <summary>
    /// Only fills the lists; the single jewels get their InSlot mark later, when TakePlaced hands
    /// them to a star.
    /// </summary>
    void LoadJewels()
    {
        _constellationCommonJewelryModels.AddRange(_constellationJewelryRepository.ReadAll()
            .Select(saved => new ConstellationJewelryModelBase(saved.ConstellationJewelry, saved.ConstellationJewelryBundleSet.amount)));
        _constellationUniqueJewelryModels.AddRange(_constellationJewelryRepository.ReadAllTopMostGrade()
            .Select(saved => new ConstellationJewelryUniqueModel(saved.ConstellationJewelry, saved.ConstellationJewelryBundleSet)));
    }

    /// <summary>The jewel that a star is saved with. One that doesn't exist, or lies in another star already, leaves the star empty.</summary>
    ConstellationJewelryModelBase? TakePlaced(int bundleIndex)
    {
        // Stars with the same common kind share one model, so no mark is set and the same index
        // may be taken repeatedly.
        if (!ConstellationHelper.IsUniqueJewelry(bundleIndex)) return _constellationCommonJewelryModels.Find(jewel => jewel.BundleIndex == bundleIndex);
        if (_constellationUniqueJewelryModels.Find(jewel => jewel.UniqueIndex == bundleIndex) is not { InSlot: false } unique) return null;
        // The mark makes a second star saved with this index come out empty, so one jewel can't
        // lie in two.
        unique.InSlot = true;
        return unique;
    }

    /// <summary>One jewel whatever the amount; none is ever taken away here.</summary>
    void AddUnique(ConstellationJewelry row, double amount)
    {
        if (amount < 0) return;
        // The repository saves first and returns the index that the new model needs to be found
        // again by TakePlaced.
        var uniqueIndex = _constellationJewelryRepository.Update(new ConstellationJewelryObtainDto(row.Index));
        _constellationUniqueJewelryModels.Add(new ConstellationJewelryUniqueModel(row, uniqueIndex));
    }

    void AddCommon(ConstellationJewelry row, double amount)
    {
        var jewel = _constellationCommonJewelryModels.Find(jewel => jewel.GlobalIndex == row.GlobalIndex);
        // The total may reach 0 but not go below it: with 2 held, -2 is done and leaves 0, while
        // -3 would give -1 and is logged and dropped unchanged.
        if ((jewel?.Amount ?? 0) + amount < 0)
        {
            Log.Error("ConstellationViewModel", jewel is null
                ? "보유하지 않은 보석의 수량을 차감하려한다."
                : $"수량이 부족한 보석의 수량을 차감하려한다. 보유: {jewel.Amount}, 차감: {amount}");
            return;
        }
        // A loss never gets here without a model, since 0 plus a negative amount was turned away
        // above.
        if (jewel is null) _constellationCommonJewelryModels.Add(jewel = new ConstellationJewelryModelBase(row, 0));
        jewel.VariateItemAmount(amount);
        // Saves the new total, not the change.
        _constellationJewelryRepository.Update(new ConstellationJewelryDto(jewel.BundleIndex, jewel.Amount));
    }
}
