/*
 * Keeps the player's skills as models built from saved rows, and tells which can be learnt or
 * raised with the gear at hand. Initialize has to run first: it fills the dictionary that the
 * other methods read and puts the passive skills into the character's abilities. Learning and
 * raising are left to the two use cases. After either one, HasChanged tells the watchers of the
 * state, refreshes the notification and, if asked, publishes the skill.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Growth.Skills;

/// <summary>The angler's skills.</summary>
public sealed class CharacterSkillViewModel : ViewModelBase
{
    const float LevelUpToastSeconds = 0.5f;

    [Inject] readonly CharacterSkillRepository _characterSkillRepository = null!;
    [Inject] readonly CharacterSkillObtainUseCase _characterSkillObtainUseCase = null!;
    [Inject] readonly CharacterSkillEnhanceUseCase _characterSkillEnhanceUseCase = null!;
    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;
    [Inject] readonly ICharacterAbilityManager _characterAbilityManager = null!;
    [Inject] readonly IContentAccess _contents = null!;

    /// <summary>
    /// Filled by the first GetCellModels and kept, so that call has to come after Initialize: an
    /// empty list would be kept just the same.
    /// </summary>
    List<CharacterSkillModel>? _shown;

    /// <summary>By the key of the row, in the order of the table.</summary>
    public Dictionary<int, CharacterSkillModel> characterSkillDatas { get; private set; } = [];

    /// <summary>Tells each <see cref="CharacterSkillModel"/> that was learnt or raised.</summary>
    public MessageBroker EnhanceSkillMsg { get; } = new();

    public override void Initialize()
    {
        // The pattern also drops saved rows that have no table row. Two remaining rows with the
        // same SkillIndex would make ToDictionary throw.
        characterSkillDatas = _characterSkillRepository.ReadAll()
            .Where(saved => saved.TableData is { User: UnitType.Player, ShowUi: true })
            .Select(saved => new CharacterSkillModel(saved.IsGet, saved.Level, saved.TableData))
            .ToDictionary(skill => skill.SkillIndex);
        // No filter is needed here, as ApplyPassive skips active skills and those not learnt yet.
        foreach (var skill in characterSkillDatas.Values) skill.ApplyPassive(_characterAbilityManager);
    }

    public override void InitializeFinally() => CheckNoticeStateCharacterSkill();

    /// <summary>
    /// Callers share one list instance, so they must not change it.
    /// </summary>
    public List<CharacterSkillModel> GetCellModels() => _shown ??= [.. characterSkillDatas.Values.Where(skill => skill.CharacterSkillTableData.Enable)];

    public double GetSpareGear(int equipmentGlobalIndex) => _equipmentViewModel.GetEquipmentAmountByGlobalIndex(equipmentGlobalIndex);

    /// <summary>
    /// Owning exactly the amount is enough. IsGet isn't looked at, so a learnt skill can give true
    /// as well; the notification check tests it separately.
    /// </summary>
    public bool CanObtainCharacterSkill(CharacterSkillModel skill) =>
        _equipmentViewModel.GetEquipmentAmountByGlobalIndex(skill.CharacterSkillTableData.EquipmentIndexForGetSkill)
        >= skill.CharacterSkillTableData.EquipmentAmountForGetSkill;

    /// <summary>
    /// The level is tested first, so a skill at its highest level answers false without a look at
    /// the gear.
    /// </summary>
    public bool CanEnhanceCharacterSkill(CharacterSkillModel skill) => !skill.IsMaxLevel
        && _equipmentViewModel.GetEquipmentAmountByGlobalIndex(skill.GetGIdForEnhanceSkill) >= Constants.AMOUNT_FOR_CHARACTER_SKILL_LEVEL_UP;

    /// <summary>
    /// The message is published on every call here, while EnhanceCharacterSkill leaves that to its
    /// caller.
    /// </summary>
    public void ObtainCharacterSkill(CharacterSkillModel skill)
    {
        _characterSkillObtainUseCase.Execute(skill);
        HasChanged(skill, true);
    }

    public void EnhanceCharacterSkill(CharacterSkillModel skill, bool notify)
    {
        ShowLevelUpPopup(skill);
        _characterSkillEnhanceUseCase.Execute(skill);
        HasChanged(skill, notify);
    }

    /// <summary>What the next level will bring: call it before the level changes. Quick purchases leave most of these out.</summary>
    public static void ShowLevelUpPopup(CharacterSkillModel skill)
    {
        // A toast that is still showing ends the call, which is why only some of several quick
        // raises are seen. So does a missing controller.
        if (skill.IsMaxLevel || ToastMessagePopupController.Instance is not { Showing: false } toasts) return;
        // The last four characters of DescIndex choose the text: an index ending in 0012 gives
        // NAME_SKILL_ENHANCE_0012. An index shorter than four characters would throw.
        var gain = LocalizeHelper.FromName($"NAME_SKILL_ENHANCE_{skill.CharacterSkillTableData.DescIndex[^4..]}");
        // Both strings share name and gain and differ only in the level step: 0 gives the values
        // of the present level, 1 those of the next.
        toasts.ShowArrowMessage(
            StringDefines.ToArrowPopupBeforeString(skill.LocalizedName, gain, [.. skill.GetEnhanceParams(0)]),
            StringDefines.ToArrowPopupAfterString(skill.LocalizedName, gain, [.. skill.GetEnhanceParams(1)]), LevelUpToastSeconds);
    }

    /// <summary>The red dot: a skill can be learnt.</summary>
    public void CheckNoticeStateCharacterSkill() => _contents.SetNotificationState(
        ContentType.CharacterSkill, characterSkillDatas.Values.Any(skill => !skill.IsGet && CanObtainCharacterSkill(skill)));

    /// <summary>How many pieces of this gear a skill that isn't learnt yet will ask for.</summary>
    public int GetAmountReservedForSkill(int equipmentGlobalIndex) => characterSkillDatas.Values
        .FirstOrDefault(skill => !skill.IsGet && skill.CharacterSkillTableData.EquipmentIndexForGetSkill == equipmentGlobalIndex)
        ?.CharacterSkillTableData.EquipmentAmountForGetSkill ?? 0;

    /// <summary>
    /// Each passive skill has its own allocator key, so the manager is asked once for each learnt
    /// skill that raises this ability, and the answers are added up. The key must be the one under
    /// which ApplyPassive stored the value.
    /// </summary>
    public BigInteger GetAbilityValueByPassiveSkill(AbilityType type, AbilityProcType procType) => characterSkillDatas.Values
        .Where(skill => skill.IsGet && skill.CharacterSkillTableData.IsPassiveSkill && skill.CharacterSkillTableData.RefAbilityType == type)
        .Select(skill => _characterAbilityManager.GetAbilities().GetAbilityValueByAllocator(type, PassiveSkill.KeyOf(skill), procType)).Sum();

    /// <summary>
    /// The message goes last, so its receivers find the notification already up to date. Without
    /// notify only the message is left out.
    /// </summary>
    void HasChanged(CharacterSkillModel skill, bool notify)
    {
        StateHasChanged(true);
        CheckNoticeStateCharacterSkill();
        if (notify) EnhanceSkillMsg.Publish(skill);
    }
}
