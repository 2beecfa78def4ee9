/*
 * Keeps the licence's grade and the bonus slots of its presets, and turns the opened slots of the
 * selected preset into ability values. Initialize reads the saved status and has to run first,
 * because the slot lookups and the price depend on it; InitializeFinally then works out CanReset
 * and follows the medal purse. Changes of preset, grade or ability end in ApplyAbilities, which
 * rebuilds the bonuses, and changes of price or of redrawable slots end in RefreshResetState.
 * Taking payment is left to the callers: here it is only checked whether the purse would suffice.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using R3;

namespace Quellor.Game.Growth.Licence;

/// <summary>The fishing licence: each grade opens a slot with a bonus, in five presets of which one counts.</summary>
public sealed class LicenceViewModel : ViewModelBase
{
    [Inject] readonly ILicenceRepository _repository = null!;
    [Inject] readonly ICurrencyManageable _currencyManageable = null!;
    [Inject] readonly ICharacterAbilityManager _characterAbilityManager = null!;

    readonly ReactiveProperty<bool> _canReset = new();
    /// <summary>
    /// Keyed by preset index. GetGradeSlots reads the selected key directly, so a preset without
    /// saved slots throws instead of giving an empty list.
    /// </summary>
    Dictionary<int, List<LicenceGradeSlotUiState>> _gradeSlots = [];
    IDisposable? _medals;

    public LicenceGradeType CurrentLicenceGrade { get; private set; }
    /// <summary>
    /// At MaxGradeType this lies one past the last grade; GetNextGradeDesc and GetNextGradeState
    /// compare with the maximum before they use it.
    /// </summary>
    public LicenceGradeType NextLicenceGrade => CurrentLicenceGrade + 1;
    public int SelectedPresetIndex { get; private set; }
    public static LicenceGradeType MaxGradeType => LicenceGradeType.Mythic;

    /// <summary>A slot can be drawn again and it can be paid for.</summary>
    public ReadOnlyReactiveProperty<bool> CanReset => _canReset;

    public override void Initialize()
    {
        var status = _repository.GetLicenceStatus();
        (SelectedPresetIndex, CurrentLicenceGrade) = (status.SelectedPresetIndex, status.LicenceGrade);
        _gradeSlots = status.Slots.GroupBy(slot => slot.PresetIndex)
            .ToDictionary(preset => preset.Key, preset => preset.Select(slot => new LicenceGradeSlotUiState(slot)).ToList());
        ApplyAbilities();
    }

    public override void InitializeFinally()
    {
        RefreshResetState();
        // Skip(1) passes over the first value, as RefreshResetState has just looked at the purse;
        // later changes of the medals alone renew CanReset.
        _medals = _currencyManageable.GetReactiveCurrencyAmount(CurrencyType.FishMedal).Skip(1).Subscribe(_ =>
        {
            RefreshResetState();
            StateHasChanged(false);
        });
    }

    public override void Dispose()
    {
        _medals?.Dispose();
        _canReset.Dispose();
    }

    public List<LicenceGradeSlotUiState> GetGradeSlots() => _gradeSlots[SelectedPresetIndex];

    public LicenceGradeSlotUiState? GetGradeSlot(LicenceGradeType grade) => GetGradeSlots().Find(slot => slot.LicenceGrade == grade);

    public void ChangePreset(int presetIndex)
    {
        // The index has to change before the two refreshes below, since both read their slots
        // through GetGradeSlots.
        SelectedPresetIndex = presetIndex;
        _repository.UpdateSelectedPresetIndex(presetIndex);
        ApplyAbilities();
        RefreshResetState();
        StateHasChanged(true);
    }

    /// <summary>The new slot opens in every preset, with the same ability.</summary>
    public void OpenGrade(LicenceGradeType grade, LicenceAbilityGradeType abilityGrade, AbilityType ability, int value)
    {
        // Set before RefreshResetState, whose price takes its factor from the current grade.
        CurrentLicenceGrade = grade;
        foreach (var slot in _gradeSlots.Values.Select(slots => slots.Find(slot => slot.LicenceGrade == grade)).OfType<LicenceGradeSlotUiState>())
        {
            slot.Opened = true;
            slot.SetAbility(abilityGrade, ability, value);
        }
        RefreshResetState();
        ApplyAbilities();
        StateHasChanged(true);
    }

    public void ChangeGradeSlotState(LicenceGradeType grade, bool locked)
    {
        // A grade without a slot in the selected preset leaves both the saved data and the view
        // untouched.
        if (GetGradeSlot(grade) is not { } slot) return;
        _repository.UpdateGradeSlotLock(new LicenceGradeSlotLockDto(SelectedPresetIndex, grade, locked));
        slot.Locked = locked;
        RefreshResetState();
        StateHasChanged(false);
    }

    /// <summary>
    /// Takes over the drawn abilities for the selected preset only. A grade that has no slot there
    /// is passed over, and nothing is paid or saved here.
    /// </summary>
    public void ResetGradeSlots(LicenceGradeSlotResetDto dto)
    {
        foreach (var value in dto.Values) GetGradeSlot(value.LicenceGrade)?.SetAbility(value.AbilityGrade, value.Ability, value.AbilityValue);
        ApplyAbilities();
        StateHasChanged(false);
    }

    /// <summary>Grows with the slots that are kept and with the licence.</summary>
    public (CurrencyType Currency, double Amount) GetResetCost()
    {
        // Only slots both opened and locked raise the price: with four open slots, one of them
        // locked, the row for 1 is used. A grade without a correction row gives factor 0 and so an
        // amount of 0.
        var price = LicenceAbilityReset.Manager.GetItemByNumberOfLockedSlots(GetGradeSlots().Count(slot => slot is { Opened: true, Locked: true }));
        var factor = LicenceAbilityResetCorrect.Manager.GetItemByGrade(CurrentLicenceGrade)?.Correction ?? 0;
        return (price.Currency, (double)factor * price.Amount);
    }

    /// <summary>
    /// At the highest grade it returns that grade's own row, so a view still has something to
    /// describe.
    /// </summary>
    public LicenceGrade GetNextGradeDesc() =>
        LicenceGrade.Manager.GetItemByGrade(CurrentLicenceGrade >= MaxGradeType ? MaxGradeType : NextLicenceGrade)!;

    public LicenceNextGradeState GetNextGradeState()
    {
        if (CurrentLicenceGrade >= MaxGradeType) return LicenceNextGradeState.Max;
        var next = GetNextGradeDesc();
        return _currencyManageable.EnoughCurrency(next.Currency, next.Amount) ? LicenceNextGradeState.Possible : LicenceNextGradeState.NotEnoughCurrency;
    }

    /// <summary>The best bonus that drawing again would throw away; none when it isn't worth a question.</summary>
    public LicenceGradeSlotUiState? GetPreciousSlot() => GetGradeSlots()
        .Where(slot => slot is { Opened: true, Locked: false, AbilityGrade: >= LicenceAbilityGradeType.S })
        .MaxBy(slot => slot.AbilityGrade);

    public bool HasHighestAbilityGrade() => GetPreciousSlot() is not null;

    void ApplyAbilities()
    {
        var abilities = _characterAbilityManager.GetAbilities();
        // The old licence values go first; otherwise the bonuses of the previous preset or draw
        // would stay and add up with the new ones.
        abilities.RemoveLicenceAllAbilityValue();
        foreach (var slot in GetGradeSlots().Where(slot => slot.Opened && slot.Ability != AbilityType.None))
            abilities.AddStaticAbilityValue(slot.Ability, AbilityAllocator.MainCharacterLicenseAbility, slot.AbilityValue, slot.RefType);
    }

    void RefreshResetState()
    {
        var (currency, amount) = GetResetCost();
        // Both halves are needed: with all open slots locked there is nothing to draw, however
        // full the purse is.
        _canReset.Value = GetGradeSlots().Exists(slot => slot is { Opened: true, Locked: false }) && _currencyManageable.EnoughCurrency(currency, amount);
    }
}
