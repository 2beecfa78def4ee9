/*
 * Holds a model for each saved piece of equipment, along with which one is worn per type, and
 * turns both into ability values of the character. Initialize builds the models from the
 * repository and must run before anything else, as the lookups are empty until then. Items arrive
 * through VariateItem, which adds them, counts them for tracking and may start a recommendation.
 * Wearing goes through EquipEquipment, which swaps the states, replaces the abilities of the type
 * and tells listeners. Owned pieces and worn pieces use separate ability keys, so one bonus does
 * not overwrite the other.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Growth.Gear;

/// <summary>All rods, reels and lures. Each owned piece makes the angler stronger, the one in use of each type even more.</summary>
public sealed partial class EquipmentViewModel : ViewModelBase, IItemManageable
{
    const int FirstRod = 1000, FirstReel = 2000, FirstLure = 3000;

    [Inject] readonly EquipmentRepository _equipmentRepository = null!;
    [Inject] readonly EquipmentLogRepository _equipmentLogRepository = null!;
    [Inject] readonly ICharacterAbilityManager _characterAbilityManager = null!;
    [Inject] readonly ITrackingManageable _tracking = null!;
    [Inject] readonly CharacterSkillViewModel _characterSkillViewModel = null!;
    [Inject] readonly EquipmentEquipUseCase _equipUseCase = null!;

    /// <summary>
    /// Keyed by table index, while the dictionary below holds the same model objects keyed by
    /// global index. A change made through one is therefore seen through the other.
    /// </summary>
    Dictionary<int, EquipmentModel> _models = [];
    Dictionary<int, EquipmentModel> _byGlobalIndex = [];

    /// <summary>
    /// Has a key for each type from the start, so indexing by type does not throw; null means that
    /// nothing is worn.
    /// </summary>
    public Dictionary<EquipmentType, EquipmentModel?> EquippedEquipments { get; } =
        Enum.GetValues<EquipmentType>().ToDictionary(type => type, _ => (EquipmentModel?)null);

    /// <summary>Tells <see cref="EquipmentChangeMsg"/>.</summary>
    public MessageBroker ChangedEquipmentMsg { get; } = new();

    /// <summary>
    /// Abilities are not taken from the save but set anew from the loaded models. Recommendations
    /// are loaded after the worn pieces are in place and before the starting gear is handed out.
    /// </summary>
    public override void Initialize()
    {
        _models = _equipmentRepository.ReadAll().ToDictionary(
            saved => saved.TableData.Index, saved => new EquipmentModel(saved.TableData, saved.EquipmentState, saved.Level, saved.TransLevel, saved.Amount));
        _byGlobalIndex = _models.Values.ToDictionary(model => model.GlobalIndex);
        foreach (var model in _models.Values)
        {
            if (model.IsOwned) UpdateEquipmentOwnAbility(model);
            // PutOn rather than EquipEquipment, because the state is already Equip and there is
            // nothing to save or to swap.
            if (model.EquipmentState == EquipmentState.Equip) PutOn(model);
        }
        LoadRecommendation();
        if (!ConfigHelper.AccountFirstRun) return;

        // Starting gear is obtained directly and not through VariateItem, so it is neither tracked
        // nor recommended nor logged. Passing false leaves the recommendations untouched.
        EquipEquipment(ObtainEquipmentToGlobalIndex(FirstRod, 6), false);
        EquipEquipment(ObtainEquipmentToGlobalIndex(FirstReel, 2), false);
        EquipEquipment(ObtainEquipmentToGlobalIndex(FirstLure, 1), false);
    }

    public TableName GetTableName() => TableName.Equipment;

    /// <summary>
    /// The piece is added first, because the recommendation check and the log both read the model
    /// as it is afterwards. Items that are not ObtainEquipmentItemBase, or that carry no behaviour,
    /// are logged as Unknown.
    /// </summary>
    public void VariateItem(ItemBase item)
    {
        var equipment = ObtainEquipmentToGlobalIndex(item.ItemGlobalIndex, item.ItemAmount);
        _tracking.AddBehaviourValue(TrackingType.GetEquipment, $"{equipment.EquipmentType}", item.ItemAmount);
        _characterSkillViewModel.CheckNoticeStateCharacterSkill();
        if (equipment.IsOwned) CheckRecommendEquipment(equipment);
        TryToWriteEquipmentLog(equipment, item.ItemAmount, (item as ObtainEquipmentItemBase)?.EquipmentBehaviourType ?? EquipmentBehaviourType.Unknown);
    }

    public bool ContainsItemGlobalIndex(int globalIndex) => _byGlobalIndex.ContainsKey(globalIndex);

    public IEnumerable<EquipmentModel> GetEquipmentsByType(EquipmentType type) => _models.Values.Where(model => model.EquipmentType == type);

    public EquipmentModel GetEquipmentModelByIndex(int index) => _models[index];

    public EquipmentModel GetEquipmentModelByGlobalIndex(int globalIndex) => _byGlobalIndex[globalIndex];

    /// <summary>Spare pieces.</summary>
    public double GetEquipmentAmountByGlobalIndex(int globalIndex) => _byGlobalIndex[globalIndex].Amount;

    /// <summary>
    /// Throws on an unknown global index; ContainsItemGlobalIndex tells beforehand whether there is
    /// one.
    /// </summary>
    public EquipmentModel ObtainEquipmentToGlobalIndex(int globalIndex, double amount) => ObtainEquipmentToIndex(_byGlobalIndex[globalIndex].ItemIndex, amount);

    /// <summary>
    /// Adds to the stock and saves, for new and known pieces alike. GetItem's answer decides
    /// whether the owned bonus is set as well; a piece that only grows in number keeps the bonus it
    /// has.
    /// </summary>
    public EquipmentModel ObtainEquipmentToIndex(int index, double amount)
    {
        var equipment = _models[index];
        var isNew = equipment.GetItem(amount);
        _equipmentRepository.Save(equipment);
        if (isNew) UpdateEquipmentOwnAbility(equipment);
        return equipment;
    }

    /// <param name="overrideRecommended">The player chose it: whatever was recommended is settled by that.</param>
    public void EquipEquipment(EquipmentModel equipment, bool overrideRecommended)
    {
        var previous = EquippedEquipments[equipment.EquipmentType];
        // Wearing the same piece again ends here, so nothing is settled, saved or published for
        // it.
        if (previous == equipment) return;
        // The old piece steps back to Possess before the new one is put on, so that no two pieces
        // of a type are left marked as worn.
        if (previous is not null) previous.EquipmentState = EquipmentState.Possess;
        equipment.EquipmentState = EquipmentState.Equip;
        PutOn(equipment);
        if (overrideRecommended) SettleRecommendation(equipment);
        // Gets both pieces, as both have changed state; previous is null when the type was empty.
        _equipUseCase.Execute(equipment, previous);
        StateHasChanged(true);
    }

    /// <summary>
    /// The keys carry the item index, which keeps the pieces apart. GetAbilityValueInOwnedGear
    /// builds the same keys to read the values back, so the formats must stay alike in both places.
    /// </summary>
    public void UpdateEquipmentOwnAbility(EquipmentModel equipment)
    {
        SetEquipmentAbility(string.Format(ItemDefines.EquipmentOwnAbility1AllocatorFormat, equipment.ItemIndex), equipment.GetOwnAbilitySet1);
        SetEquipmentAbility(string.Format(ItemDefines.EquipmentOwnAbility2AllocatorFormat, equipment.ItemIndex), equipment.GetOwnAbilitySet2);
    }

    /// <summary>
    /// The allocators depend on the type and not on the piece, so a newly worn rod takes over the
    /// two places of the rod before it.
    /// </summary>
    public void UpdateEquipmentEquipAbility(EquipmentModel equipment)
    {
        Replace(ItemDefines.GetAbility1AllocatorByEquipmentType(equipment.EquipmentType), equipment.GetEquipAbilitySet1);
        Replace(ItemDefines.GetAbility2AllocatorByEquipmentType(equipment.EquipmentType), equipment.GetEquipAbilitySet2);

        // The piece used before may have raised another stat.
        void Replace(AbilityAllocator allocator, AbilityData data)
        {
            // Setting alone would not do: if the old piece raised one stat and the new one
            // another, the old value would stay behind under the same allocator.
            _characterAbilityManager.GetAbilities().RemoveStaticAbilityValues(allocator);
            SetEquipmentAbility(allocator.ToString(), data);
        }
    }

    public void SetEquipmentAbility(string key, AbilityData data) => _characterAbilityManager.GetAbilities().SetStaticAbilityValue(key, data);

    /// <summary>What all owned pieces together give to a stat.</summary>
    public BigInteger GetAbilityValueInOwnedGear(AbilityType type, AbilityProcType procType)
    {
        // Both owned abilities of a piece are asked for the stat, and bonuses for wearing are left
        // out because they sit under other keys.
        var abilities = _characterAbilityManager.GetAbilities();
        return _models.Values.Where(model => model.IsOwned).Select(model =>
            abilities.GetAbilityValueByAllocator(type, string.Format(ItemDefines.EquipmentOwnAbility1AllocatorFormat, model.ItemIndex), procType)
            + abilities.GetAbilityValueByAllocator(type, string.Format(ItemDefines.EquipmentOwnAbility2AllocatorFormat, model.ItemIndex), procType)).Sum();
    }

    /// <summary>Notes down where the best gear comes from and goes to.</summary>
    public void TryToWriteEquipmentLog(EquipmentModel equipment, double change, EquipmentBehaviourType behaviour)
    {
        // Grades below G are not logged. The amount written is the stock at the time of the call,
        // so callers change the stock first.
        if (equipment.EquipmentTableData.ItemGrade < ItemGradeType.G) return;
        _equipmentLogRepository.Update(new EquipmentLogDto(TimeHelper.UtcNow, equipment.GlobalIndex, change, equipment.Amount, behaviour));
    }

    /// <summary>
    /// Looks at all loaded pieces, owned or not, so a single one short of its full level makes this
    /// false.
    /// </summary>
    public bool IsMaxLevel() => _models.Values.All(model => model.FullMaxLevel);

    /// <summary>
    /// The shared last step of loading and equipping. The entry and the abilities are set before
    /// the message, so listeners already find the new state when they read it.
    /// </summary>
    void PutOn(EquipmentModel equipment)
    {
        EquippedEquipments[equipment.EquipmentType] = equipment;
        UpdateEquipmentEquipAbility(equipment);
        ChangedEquipmentMsg.Publish(new EquipmentChangeMsg(equipment.EquipmentType, equipment));
    }
}
