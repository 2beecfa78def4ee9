/*
 * Keeps a fighter's stats in two containers of the same shape, static for what lasts and dynamic
 * for timed buffs. Writers pick a container, a source key and the flat or percent side; allocators
 * become keys through their names. Readers add up both containers, and GetTotalAbilityValue then
 * joins the two sides as the stat's Ability row says and applies its limit. No total is cached, so
 * a write shows in the next read.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Abilities;

/// <summary>
/// The stats of one fighter. Each source writes its contribution under its own key; totals are formed when asked for. Timed buffs
/// are kept apart from what lasts, so that ending one touches nothing else.
/// </summary>
public sealed partial class AbilityManager
{
    readonly AbilityTypeContainer _staticAbilityTypeContainer = new();
    readonly AbilityTypeContainer _dynamicAbilityTypeContainer = new();
    /// <summary>
    /// ToDictionary throws on a repeated key, so there can be only one row for each AbilityType.
    /// </summary>
    readonly Dictionary<AbilityType, Ability> _abilities = Ability.Manager.ToDictionary(row => row.AbilityType);

    public AbilityManager(AbilityOwner owner)
    {
        Owner = owner;
        // The table's lambdas use this instance, which a field initialiser cannot reach, so it is
        // built here. No stat is read until a roll asks.
        _transAbilityFactories = MakeTransAbilityFactories();
    }

    public AbilityOwner Owner { get; }

    public BigInteger this[AbilityType type] => GetTotalAbilityValue(type);

    /// <summary>What counts in the game: flat and percent together, within the stat's limit.</summary>
    public BigInteger GetTotalAbilityValue(AbilityType type)
    {
        // A stat without a row counts as zero, even if sources have written contributions to it.
        if (!_abilities.TryGetValue(type, out var ability)) return BigInteger.Zero;

        var number = GetAbilityValueNumberOnly(type);
        var percent = GetAbilityValuePercentOnly(type);
        // Only NumberPercent lets the percentage raise the flat amount. For other kinds the two
        // sides are simply added, so a stat that is filled on one side yields that side.
        var total = ability.AbilityProcType == AbilityProcType.NumberPercent ? Combine(number, percent) : number + percent;
        // Fights ask on every blow: the text is only made when somebody reads it.
        if (Log.Level <= LogLevel.Verbose)
            Log.Verbose("GetTotalAbilityValue", $"AbilityType: {type}, ProcType:{ability.AbilityProcType}, Number: {number}, Percent: {percent}, Total Ability: {total}");
        // A limit of -1 means none. The limit caps from above only, so a negative total passes
        // unchanged.
        return ability.LimitAbilityValue == -1 ? total : BigInteger.Min(total, ability.LimitAbilityValue);
    }

    /// <summary>
    /// Leaves out percentages and the limit. FormulaHelper.TryApplyDeepBreath reads Health this
    /// way, so percent bonuses to Health do not enlarge the drain.
    /// </summary>
    public BigInteger GetAbilityValueNumberOnly(AbilityType type) =>
        _staticAbilityTypeContainer.GetNumberValues(type) + _dynamicAbilityTypeContainer.GetNumberValues(type);

    public BigInteger GetAbilityValuePercentOnly(AbilityType type) =>
        _staticAbilityTypeContainer.GetPercentValues(type) + _dynamicAbilityTypeContainer.GetPercentValues(type);

    public BigInteger GetAbilityValueByAllocator(AbilityType type, AbilityAllocator allocator, AbilityProcType abilityProcType) =>
        GetAbilityValueByAllocator(type, allocator.ToString(), abilityProcType);

    /// <summary>What one source gives, without any limit.</summary>
    public BigInteger GetAbilityValueByAllocator(AbilityType type, string key, AbilityProcType abilityProcType)
    {
        if (type == AbilityType.None) return BigInteger.Zero;

        // A source's percentage acts here on its own flat amount only, so the sources need not add
        // up to the total. If one gives 100 flat and another a percentage worth one half, they
        // yield 100 and 0 here, while the stat's NumberPercent total is 150.
        var number = _staticAbilityTypeContainer.GetNumberValue(type, key) + _dynamicAbilityTypeContainer.GetNumberValue(type, key);
        var percent = _staticAbilityTypeContainer.GetPercentValue(type, key) + _dynamicAbilityTypeContainer.GetPercentValue(type, key);
        // The caller chooses how the sides are joined; the stat's own row is not consulted. A kind
        // not listed throws.
        return abilityProcType switch
        {
            AbilityProcType.NumberPercent => Combine(number, percent),
            AbilityProcType.NumberOnly => number,
            AbilityProcType.PercentOnly or AbilityProcType.ProbabilityOnly => percent,
            _ => throw new ArgumentOutOfRangeException(nameof(abilityProcType)),
        };
    }

    /// <summary>
    /// Set replaces what this source gave before on the same side, so repeating it with the same
    /// value changes nothing.
    /// </summary>
    public void SetStaticAbilityValue(AbilityType type, AbilityAllocator allocator, BigInteger value, AbilityRefType refType) =>
        _staticAbilityTypeContainer.SetValue(refType, allocator.ToString(), type, value);

    public void SetStaticAbilityValue(AbilityAllocator allocator, AbilityData data) => SetStaticAbilityValue(allocator.ToString(), data);

    public void SetStaticAbilityValue(string key, AbilityData data) =>
        _staticAbilityTypeContainer.SetValue(data.AbilityRefType, key, data.AbilityType, data.AbilityValue);

    /// <summary>
    /// Add piles onto the source's earlier amount: giving 5 twice leaves 10. Code that recalculates
    /// a bonus needs Set, or a removal first.
    /// </summary>
    public void AddStaticAbilityValue(AbilityType type, AbilityAllocator allocator, BigInteger value, AbilityRefType refType) =>
        _staticAbilityTypeContainer.AddValue(refType, allocator.ToString(), type, value);

    public void AddStaticAbilityValue(AbilityType type, AbilityAllocator allocator, BigInteger value, bool isNumberAbility) =>
        AddStaticAbilityValue(type, allocator.ToString(), value, isNumberAbility);

    public void AddStaticAbilityValue(AbilityType type, string key, BigInteger value, bool isNumberAbility) =>
        _staticAbilityTypeContainer.AddValue(Kind(isNumberAbility), key, type, value);

    public void SetDynamicAbilityValue(AbilityType type, AbilityAllocator allocator, BigInteger value, AbilityRefType refType) =>
        _dynamicAbilityTypeContainer.SetValue(refType, allocator.ToString(), type, value);

    public void AddDynamicAbilityValue(AbilityType type, AbilityAllocator allocator, BigInteger value, bool isNumberAbility) =>
        _dynamicAbilityTypeContainer.AddValue(Kind(isNumberAbility), allocator.ToString(), type, value);

    /// <summary>
    /// Takes away the source's whole entry, not one buff's share: after adding 5 and then 3 under
    /// one allocator, a single call removes all 8. The flag must match the one used when adding, or
    /// the other side is searched.
    /// </summary>
    public void RemoveDynamicAbilityValue(AbilityType type, AbilityAllocator allocator, bool isNumberAbility) =>
        _dynamicAbilityTypeContainer.RemoveValue(Kind(isNumberAbility), allocator.ToString(), type);

    /// <summary>
    /// Clears the source from both sides of each stat, but leaves its timed buffs in place.
    /// </summary>
    public void RemoveStaticAbilityValues(AbilityAllocator allocator) =>
        _staticAbilityTypeContainer.RemoveValueByAllocator(allocator.ToString());

    public void RemoveLicenceAllAbilityValue() => RemoveStaticAbilityValues(AbilityAllocator.MainCharacterLicenseAbility);

    static AbilityRefType Kind(bool isNumberAbility) => isNumberAbility ? AbilityRefType.Number : AbilityRefType.Percent;

    /// <summary>
    /// Multiplying before dividing keeps percentages below the base from being cut to zero. Integer
    /// division drops the fraction: with a percentage of half the base, 200 becomes 300, but 3
    /// becomes 4.
    /// </summary>
    static BigInteger Combine(BigInteger number, BigInteger percent) => number + number * percent / Constants.BASE_VALUE_FOR_PERCENT;
}
