/*
 * Stores contributions in two nested dictionaries, first by stat and then by source key, one for
 * flat amounts and one for the rest. Writes go through Of, which makes a stat's inner dictionary
 * when it is first needed; reads go through Sum and One, which create nothing and give zero for
 * what is missing. AbilityManager holds two of these and does the combining itself.
 */
using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Abilities;

/// <summary>Contributions to stats by stat and source. Flat amounts are kept apart from percentages and chances.</summary>
public sealed class AbilityTypeContainer
{
    readonly Dictionary<AbilityType, Dictionary<string, BigInteger>> _numbers = [];
    readonly Dictionary<AbilityType, Dictionary<string, BigInteger>> _percents = [];

    public void SetValue(AbilityRefType refType, string key, AbilityType type, BigInteger value) => Of(refType, type)[key] = value;

    public void AddValue(AbilityRefType refType, string key, AbilityType type, BigInteger value)
    {
        var values = Of(refType, type);
        // A missing key counts as zero, so the first Add works like a Set.
        values[key] = values.GetValueOrDefault(key) + value;
    }

    public void RemoveValue(AbilityRefType refType, string key, AbilityType type) => Of(refType, type).Remove(key);

    public void RemoveValueByAllocator(string key)
    {
        // Only the inner dictionaries shrink, so the outer one can be enumerated meanwhile.
        // Emptied ones stay and sum to zero.
        foreach (var values in _numbers.Values) values.Remove(key);
        foreach (var values in _percents.Values) values.Remove(key);
    }

    public void Clear()
    {
        _numbers.Clear();
        _percents.Clear();
    }

    public BigInteger GetNumberValues(AbilityType type) => Sum(_numbers, type);

    public BigInteger GetPercentValues(AbilityType type) => Sum(_percents, type);

    public BigInteger GetNumberValue(AbilityType type, string key) => One(_numbers, type, key);

    public BigInteger GetPercentValue(AbilityType type, string key) => One(_percents, type, key);

    Dictionary<string, BigInteger> Of(AbilityRefType refType, AbilityType type)
    {
        // Each refType other than Number lands among the percentages.
        var all = refType == AbilityRefType.Number ? _numbers : _percents;
        if (!all.TryGetValue(type, out var values)) all[type] = values = [];
        return values;
    }

    static BigInteger Sum(Dictionary<AbilityType, Dictionary<string, BigInteger>> all, AbilityType type)
    {
        var sum = BigInteger.Zero;
        if (all.TryGetValue(type, out var values))
            foreach (var value in values.Values) sum += value;
        return sum;
    }

    static BigInteger One(Dictionary<AbilityType, Dictionary<string, BigInteger>> all, AbilityType type, string key) =>
        all.TryGetValue(type, out var values) ? values.GetValueOrDefault(key) : BigInteger.Zero;
}
