using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Constellations;

/// <summary>Star boards and jewels: keeps what the player is given.</summary>
public sealed class ConstellationViewModel : ViewModelBase, IItemManageable
{
    const int TopMostGrade = 5;

    [Inject] readonly ConstellationRepository _constellationRepository = null!;
    [Inject] readonly ConstellationJewelryRepository _constellationJewelryRepository = null!;
    [Inject] readonly AvatarViewModel _avatarViewModel = null!;

    readonly List<ConstellationJewelryModelBase> _constellationCommonJewelryModels = [];
    readonly List<ConstellationJewelryUniqueModel> _constellationUniqueJewelryModels = [];

    /// <summary>By the key of the row, in the order of the table.</summary>
    public Dictionary<int, ConstellationModel> ConstellationDict { get; private set; } = [];

    public override void Initialize()
    {
        _constellationCommonJewelryModels.AddRange(_constellationJewelryRepository.ReadAll()
            .Select(saved => new ConstellationJewelryModelBase(saved.ConstellationJewelry, saved.ConstellationJewelryBundleSet.amount)));
        _constellationUniqueJewelryModels.AddRange(_constellationJewelryRepository.ReadAllTopMostGrade()
            .Select(saved => new ConstellationJewelryUniqueModel(saved.ConstellationJewelry, saved.ConstellationJewelryBundleSet)));
    }

    public override void InitializeFinally() => ConstellationDict = _constellationRepository.ReadAll().ToDictionary(
        saved => saved.Constellation.Index,
        saved => new ConstellationModel(
            saved.Constellation,
            saved.Constellation.Activate && (saved.Unlocked || _avatarViewModel.HasUnlockedAvatar(saved.Constellation.AvatarIndex))));

    public TableName GetTableName() => TableName.ConstellationJewelry;

    /// <summary>The single jewels first, then the others.</summary>
    public IEnumerable<ConstellationJewelryModelBase> AllOfJewelryModel() => [.. _constellationUniqueJewelryModels, .. _constellationCommonJewelryModels];

    public void VariateItem(ItemBase item)
    {
        var row = ConstellationJewelry.Manager.First(jewel => jewel.GlobalIndex == item.ItemGlobalIndex);
        if (row.Grade == TopMostGrade) AddUnique(row, item.ItemAmount);
        else AddCommon(row, item.ItemAmount);
    }

    /// <summary>Opens the board of an outfit, if it has one yet.</summary>
    public void UnlockConstellation(int avatarGlobalIndex)
    {
        var board = ConstellationDict.Values.FirstOrDefault(board => board.TableData.AvatarIndex == avatarGlobalIndex);
        if (board is not { TableData.Activate: true }) return;
        board.Unlocked = true;
        _constellationRepository.Update(new ConstellationUnlockDto(board.TableData.SlotGroup, true));
    }

    /// <summary>One jewel whatever the amount; none is ever taken away here.</summary>
    void AddUnique(ConstellationJewelry row, double amount)
    {
        if (amount < 0) return;
        var uniqueIndex = _constellationJewelryRepository.Update(new ConstellationJewelryObtainDto(row.Index));
        _constellationUniqueJewelryModels.Add(new ConstellationJewelryUniqueModel(row, uniqueIndex));
    }

    void AddCommon(ConstellationJewelry row, double amount)
    {
        var jewel = _constellationCommonJewelryModels.Find(jewel => jewel.GlobalIndex == row.GlobalIndex);
        if ((jewel?.Amount ?? 0) + amount < 0)
        {
            Log.Error("ConstellationViewModel", jewel is null
                ? "보유하지 않은 보석의 수량을 차감하려한다."
                : $"수량이 부족한 보석의 수량을 차감하려한다. 보유: {jewel.Amount}, 차감: {amount}");
            return;
        }
        if (jewel is null) _constellationCommonJewelryModels.Add(jewel = new ConstellationJewelryModelBase(row, 0));
        jewel.VariateItemAmount(amount);
        _constellationJewelryRepository.Update(new ConstellationJewelryDto(jewel.BundleIndex, jewel.Amount));
    }
}
