/*
 * Loads the angler's gold and professional upgrades, prices and buys them, and writes their values
 * into the AbilityManager that all stats are read from. Initialize builds the models from the
 * repositories and applies them; the level-up methods then let a use case decide on the purchase,
 * apply the new level and report the change. The lists and CurrentCharacter share the same model
 * objects, so a new level is seen through both. The AbilityManager is created on first demand,
 * since other features may write to it before Initialize runs.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Character;

/// <summary>The angler's stats, and the two kinds of upgrades that are simply bought.</summary>
public sealed partial class CharacterViewModel : ViewModelBase, ICharacterAbilityManager
{
    const float LevelUpToastSeconds = 0.5f;

    [Inject] readonly CharacterNormalUpgradeRepository _characterNormalUpgradeRepository = null!;
    [Inject] readonly CharacterProSkillUpgradeRepository _characterProSkillUpgradeRepository = null!;
    [Inject] readonly NormalAbilityUpgradeUseCase _normalAbilityUpgradeUseCase = null!;
    [Inject] readonly ProSkillUpgradeUseCase _proSkillUpgradeUseCase = null!;
    [Inject] readonly ItemViewModel _itemViewModel = null!;
    [Inject] readonly BuffViewModel _buffViewModel = null!;

    // Made early: features write into it in the order of their own start.
    AbilityManager? _abilities;
    List<NormalAbilityUpgradeModel> _abilityUpgradeModels = [];
    List<ProSkillUpgradeModel> _proSkillUpgradeModels = [];

    /// <summary>
    /// Null until Initialize has run; the level-up methods and the lookups by type depend on it.
    /// </summary>
    public CharacterData CurrentCharacter { get; private set; } = null!;

    /// <summary>Tells each <see cref="NormalAbilityUpgradeModel"/> that was raised.</summary>
    public MessageBroker EnhanceAbilityMsg { get; } = new();

    public AbilityManager GetAbilities() => _abilities ??= new AbilityManager(AbilityOwner.MainCharacter1);

    public override void Initialize()
    {
        // Models come before stats: the loops below read the levels just loaded.
        _abilityUpgradeModels = [.. _characterNormalUpgradeRepository.ReadAll().Select(saved => new NormalAbilityUpgradeModel(saved.TableData, saved.Level))];
        _proSkillUpgradeModels = [.. _characterProSkillUpgradeRepository.ReadAll().Select(saved => new ProSkillUpgradeModel(saved.TableData, saved.Level))];
        CurrentCharacter = new CharacterData(
            _abilityUpgradeModels.ToDictionary(model => model.AbilityType), _proSkillUpgradeModels.ToDictionary(model => model.AbilityType));

        // The base values have an allocator of their own, so later upgrades don't overwrite them.
        foreach (var row in Ability.Manager)
            GetAbilities().SetStaticAbilityValue(row.AbilityType, AbilityAllocator.MainCharacterBase, row.BaseAbilityForPlayer, row.AbilityRefTypeForPlayer);
        foreach (var model in _abilityUpgradeModels) Apply(model, AbilityAllocator.MainCharacterNormalAbility);
        foreach (var model in _proSkillUpgradeModels) Apply(model, AbilityAllocator.MainCharacterProfessionalAbility);
    }

    public BigInteger GetTotalAbilityValue(AbilityType type) => GetAbilities().GetTotalAbilityValue(type);

    /// <summary>
    /// Only returns the list, in spite of its name, and it is the live one, not a copy.
    /// </summary>
    public List<NormalAbilityUpgradeModel> SetAbilityCellViewData() => _abilityUpgradeModels;

    public List<ProSkillUpgradeModel> SetProfessionalSkillCellViewData() => _proSkillUpgradeModels;

    public List<NormalAbilityUpgradeModel> GetCanLevelUpAbilityCellViewData() => _abilityUpgradeModels.FindAll(CanNormalAbilityLevelUp);

    /// <summary>
    /// A type that has no gold upgrade counts as not full.
    /// </summary>
    public bool IsNormalAbilityMaxLevel(AbilityType type) =>
        CurrentCharacter.NormalAbilityDatas.TryGetValue(type, out var model) && model.IsMaxLevel;

    public bool IsAllNormalAbilityMaxLevel() => _abilityUpgradeModels.TrueForAll(model => model.IsMaxLevel);

    /// <summary>In gold.</summary>
    public double RequirePriceForNormalUpgrade(NormalAbilityUpgradeModel model)
    {
        var price = UpgradePrice.Of(model, NormalAbilityUpgradeWeight.Manager);
        // A price of 200 with a discount that converts to 0.1 comes to 200 * 0.9 = 180. The
        // discount is read on each call, so a price kept from earlier can be out of date.
        var discount = GetTotalAbilityValue(AbilityType.DecreaseEnhanceCostPercent);
        // The level is checked first so that the text isn't put together when it won't be logged.
        if (Log.Level <= LogLevel.Verbose) Log.Verbose("检查能力值", $"降低强化成本(DecreaseEnhanceCostPercent): {discount}");
        return price * (1 - FormulaHelper.PercentLerp01Unclamped(discount));
    }

    /// <summary>In energy of the sea.</summary>
    public double RequirePriceForProSkillUpgrade(ProSkillUpgradeModel model) => UpgradePrice.Of(model, ProSkillUpgradeWeight.Manager);

    /// <summary>Some upgrades open only once another stat is high enough.</summary>
    public bool IsUnlocked(AbilityUpgradeModel model) =>
        GetTotalAbilityValue(model.AbilityTypeForUnlockUpgrade) >= model.AbilityAmountForUnlockUpgrade;

    /// <summary>
    /// The price is worked out last, and only for an upgrade that is open and below its maximum.
    /// </summary>
    public bool CanNormalAbilityLevelUp(NormalAbilityUpgradeModel model) => IsUnlocked(model) && !model.IsMaxLevel
        && _itemViewModel.EnoughCurrency(CurrencyType.Gold, RequirePriceForNormalUpgrade(model));

    public bool CanProSkillLevelUp(ProSkillUpgradeModel model) => IsUnlocked(model) && !model.IsMaxLevel
        && _itemViewModel.EnoughCurrency(CurrencyType.EnergyOfSea, RequirePriceForProSkillUpgrade(model));

    public void NormalAbilityLevelUp(NormalAbilityUpgradeModel model, bool notify)
    {
        // Has to precede the purchase, because the toast reads the current level as its "before"
        // value.
        ShowLevelUpPopup(model);
        // A refusal skips the stats and both messages.
        if (_normalAbilityUpgradeUseCase.Execute(CurrentCharacter, model, RequirePriceForNormalUpgrade(model)))
        {
            // Reads model.Level, so it must follow the use case.
            Apply(model, AbilityAllocator.MainCharacterNormalAbility);
            // The bait buff has to be told when one of the two stats it uses has grown.
            if (model.AbilityType is AbilityType.BaitAttackSpeed or AbilityType.BaitAttackDamagePercent) _buffViewModel.UpgradeBaitBuffAbility();
            if (notify) EnhanceAbilityMsg.Publish(model);
            MessageBrokerHelper.Publish(new DailyTaskEnhanceAttrMsg(1));
        }
        // Runs after a refusal as well, so the views refresh either way.
        StateHasChanged(true);
    }

    public void ProSkillLevelUp(ProSkillUpgradeModel model)
    {
        // Simpler than the gold version: no toast, no messages and no bait buff to update.
        if (_proSkillUpgradeUseCase.Execute(CurrentCharacter, model, RequirePriceForProSkillUpgrade(model)))
            Apply(model, AbilityAllocator.MainCharacterProfessionalAbility);
        StateHasChanged(true);
    }

    /// <summary>For developers: everything at its highest level.</summary>
    public void RaiseAllToMaxLevel()
    {
        // Goes round prices and unlock conditions; each model is still applied, or the stats would
        // keep the old levels.
        foreach (var model in _abilityUpgradeModels)
        {
            _normalAbilityUpgradeUseCase.GMExecute(CurrentCharacter, model);
            Apply(model, AbilityAllocator.MainCharacterNormalAbility);
        }
        foreach (var model in _proSkillUpgradeModels)
        {
            _proSkillUpgradeUseCase.GMExecute(CurrentCharacter, model);
            Apply(model, AbilityAllocator.MainCharacterProfessionalAbility);
        }
        StateHasChanged(true);
    }

    /// <summary>What the next level will bring: call it before the level changes. Quick purchases leave most of these out.</summary>
    public void ShowLevelUpPopup(NormalAbilityUpgradeModel model)
    {
        // Leaves when there is no next level, no toast controller, or a toast still showing.
        if (model.IsMaxLevel || ToastMessagePopupController.Instance is not { Showing: false } toasts) return;
        toasts.ShowArrowMessage(
            StringDefines.ToArrowPopupBeforeString(model.GetName, ValueAt(model.Level)),
            StringDefines.ToArrowPopupAfterString(model.GetName, ValueAt(model.Level + 1)), LevelUpToastSeconds);

        string ValueAt(int level) => GetNormalUpgradeValue(model, level).ToAbilityString(model.AbilityType);
    }

    /// <summary>With what every angler has from birth, as the lists show it.</summary>
    public BigInteger GetNormalUpgradeValue(NormalAbilityUpgradeModel model, int level) => model.GetValue(level)
        + GetAbilities().GetAbilityValueByAllocator(model.AbilityType, AbilityAllocator.MainCharacterBase, model.AbilityTableData.AbilityProcType);

    /// <summary>
    /// Without the base value, unlike GetNormalUpgradeValue. A type that has no such upgrade
    /// throws.
    /// </summary>
    public BigInteger GetNormalUpgradeAbility(AbilityType type, int level) => CurrentCharacter.NormalAbilityDatas[type].GetValue(level);

    public BigInteger GetProUpgradeCharacterAbility(AbilityType type, int level) => CurrentCharacter.ProfessionalAbilityDatas[type].GetValue(level);

    /// <summary>
    /// Passes the whole value for the current level, not the gain: going from 15 to 20 hands over
    /// 20. Each kind of upgrade needs its own allocator, or one would take the other's place.
    /// </summary>
    void Apply(AbilityUpgradeModel model, AbilityAllocator allocator) =>
        GetAbilities().SetStaticAbilityValue(model.AbilityType, allocator, model.GetValue(model.Level), model.AbilityRefType);
}
