using System.Collections.Concurrent;
using System.Reflection;

namespace Quellor.Engine.Injection;

/// <summary>What of a type is to be filled: its marked members, base classes first, and its <c>Construct</c> methods.</summary>
sealed class InjectionPlan
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, InjectionPlan> Plans = [];

    readonly List<(Type Type, InjectAttribute Mark, string Name, Action<object, object?> Set)> _members = [];
    readonly List<MethodInfo> _constructs = [];

    InjectionPlan(Type type)
    {
        if (type.BaseType is { } above && above != typeof(object))
        {
            var plan = Of(above);
            _members.AddRange(plan._members);
            _constructs.AddRange(plan._constructs);
        }
        foreach (var field in type.GetFields(Own))
            if (field.GetCustomAttribute<InjectAttribute>() is { } mark) _members.Add((field.FieldType, mark, field.Name, field.SetValue));
        foreach (var property in type.GetProperties(Own))
            if (property.GetCustomAttribute<InjectAttribute>() is { } mark) _members.Add((property.PropertyType, mark, property.Name, property.SetValue));
        if (type.GetMethod("Construct", Own) is { } construct)
        {
            _constructs.RemoveAll(m => m.GetBaseDefinition() == construct.GetBaseDefinition());
            _constructs.Add(construct);
        }
    }

    public static InjectionPlan Of(Type type) => Plans.GetOrAdd(type, static type => new InjectionPlan(type));

    public bool IsEmpty => _members.Count == 0 && _constructs.Count == 0;

    public void Fill(object target, Container container)
    {
        foreach (var (type, mark, name, set) in _members)
            if (container.Find(type, mark.Id, $"{target.GetType().Name}.{name}", mark.Optional) is { } value) set(target, value);
        foreach (var construct in _constructs)
            construct.Invoke(target, BindingFlags.DoNotWrapExceptions, null, container.Arguments(construct, target.GetType()), null);
    }
}
