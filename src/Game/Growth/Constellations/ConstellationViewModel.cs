using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using R3;

namespace Quellor.Game.Growth.Constellations;

/// <summary>
/// The figures of the sky and the player's jewels. Each step that costs something is done whole and saved before anything shows it.
/// This file has the figures; the jewels stand beside it.
/// </summary>
public sealed partial class ConstellationViewModel : ViewModelBase, IItemManageable
{
    [Inject] readonly ConstellationRepository _constellationRepository = null!;
    [Inject] readonly ConstellationJewelryRepository _constellationJewelryRepository = null!;
    [Inject] readonly IContentAccess _viewContentManager = null!;
    [Inject] readonly Container _container = null!;
    [Inject] readonly ConstellationEquipUseCase _constellationEquipUseCase = null!;
    [Inject] readonly ConstellationUnlockSlotUseCase _constellationUnlockSlotUseCase = null!;
    [Inject] readonly ConstellationAbilities _abilities = null!;
    [Inject] readonly AvatarViewModel _avatarViewModel = null!;
    [Inject] readonly ICurrencyManageable _currencyManageable = null!;

    IDisposable? _opening;

    /// <summary>By the key of the row, in the order of the table.</summary>
    public Dictionary<int, ConstellationModel> ConstellationDict { get; } = [];

    public override void Initialize() => LoadJewels();

    /// <summary>After the outfits, which open the figures.</summary>
    public override void InitializeFinally()
    {
        foreach (var saved in _constellationRepository.ReadAll())
        {
            var board = Load(saved);
            if (board.Unlocked) _abilities.Add(board);
            ConstellationDict.Add(board.Index, board);
        }
        _opening = _viewContentManager.OnChangeOpenStateObservable(ContentType.Constellation).Subscribe(_ => CheckNotificationState());
    }

    public override void Dispose() => _opening?.Dispose();

    /// <summary>Figures that are awake.</summary>
    public IEnumerable<ConstellationModel> GetCompleteConstellations() => ConstellationDict.Values.Where(board => board.Complete);

    /// <summary>What lies in a figure's stars, by kind of jewel.</summary>
    public List<ConstellationInSlotModel> GetConstellationInSlotJewelry(ConstellationModel board) =>
        [.. board.SlotModels.Where(slot => slot.HasJewelry).GroupBy(slot => slot.JewelryModelBase!.TableData).Select(kind => InSlot(kind.Key, kind))];

    /// <summary>What lies in all stars, by cut and then by grade.</summary>
    public List<ConstellationJewelryGroupCellModel> GetConstellationJewelryGroupCellModels()
    {
        var placed = ConstellationDict.Values.SelectMany(board => board.SlotModels).Where(slot => slot.HasJewelry).ToLookup(slot => slot.JewelryModelBase!.TableData);
        return [.. ConstellationJewelry.Manager.GroupBy(row => row.GroupIndex, (group, rows) => new ConstellationJewelryGroupCellModel(group, [.. rows.Select(row => InSlot(row, placed[row]))]))];
    }

    /// <summary>The red dot of one figure.</summary>
    public bool HasNotice(ConstellationModel board) => _viewContentManager.AccessibleContentsPage(ContentType.Constellation) && board.HasNotice && AnyJewelryHas();

    public void CheckNotificationState() =>
        _viewContentManager.SetNotificationState(ContentType.Constellation, ConstellationDict.Values.Any(HasNotice));

    /// <summary>Opens the figure of an outfit, if it has one yet.</summary>
    public void UnlockConstellation(int avatarGlobalIndex)
    {
        var board = ConstellationDict.Values.FirstOrDefault(board => board.TableData.AvatarIndex == avatarGlobalIndex);
        if (board is not { TableData.Activate: true, Unlocked: false }) return;
        board.Unlocked = true;
        _constellationRepository.Update(new ConstellationUnlockDto(board.TableData.SlotGroup, true));
        _abilities.Add(board);
        CheckNotificationState();
    }

    /// <summary>Pays for a star. Ask first.</summary>
    public bool UnlockSlotState(ConstellationModel board, ConstellationSlotModel slot)
    {
        if (!_constellationUnlockSlotUseCase.Execute(slot, board)) return false;
        BundleHelper.SaveToLocal(true);
        CheckNotificationState();
        return true;
    }

    /// <summary>What lay in the star is lost. Ask first.</summary>
    public bool EquipConstellationJewelry(ConstellationModel board, ConstellationSlotModel slot, ConstellationJewelryModelBase jewelry)
    {
        var old = slot.JewelryModelBase;
        if (!_constellationEquipUseCase.Execute(slot, board, jewelry)) return false;
        if (old is ConstellationJewelryUniqueModel gone) _constellationUniqueJewelryModels.Remove(gone);
        BundleHelper.SaveToLocal(true);
        StateHasChanged(true);
        CheckNotificationState();
        return true;
    }

    static ConstellationInSlotModel InSlot(ConstellationJewelry row, IEnumerable<ConstellationSlotModel> slots)
    {
        var abilities = slots.Select(slot => ConstellationHelper.GetJewelryAbility(slot.JewelryModelBase!).AbilityValue).ToArray();
        return new(row, abilities.Length, abilities.Sum());
    }

    ConstellationModel Load(ConstellationDao saved)
    {
        var row = saved.Constellation;
        var unlocked = row.Activate && (saved.Unlocked || _avatarViewModel.HasUnlockedAvatar(row.AvatarIndex));
        return new ConstellationModel(row, unlocked,
            [.. saved.ConstellationSlots.Select((slot, i) => new ConstellationSlotModel(i, slot, saved.SlotStates[i], TakePlaced(saved.InSlotJewelryIndexes[i])))]);
    }
}
