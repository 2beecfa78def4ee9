/*
 * Reads, writes and clears one property of a record through delegates bound once, not by
 * reflection at each call. Create closes the two-parameter class over the record's and the
 * property's types, so members with different value types share the base type. The formatter for a
 * value comes from the resolver in the options.
 */
using System.Reflection;
using System.Text;
using MessagePack;

namespace Quellor.Wire.Serialisation;

abstract class RecordMember<TRecord>(string name)
{
    /// <summary>
    /// The exact property name, case included, so renaming a property changes its key.
    /// </summary>
    public byte[] Key { get; } = Encoding.UTF8.GetBytes(name);

    public abstract void Write(ref MessagePackWriter writer, TRecord record, MessagePackSerializerOptions options);

    public abstract void Read(ref MessagePackReader reader, ref TRecord record, MessagePackSerializerOptions options);

    public abstract void Clear(ref TRecord record);

    public static RecordMember<TRecord> Create(PropertyInfo property) =>
        (RecordMember<TRecord>)Activator.CreateInstance(typeof(RecordMember<,>).MakeGenericType(typeof(TRecord), property.PropertyType), property)!;
}

sealed class RecordMember<TRecord, TValue> : RecordMember<TRecord>
{
    delegate TValue Getter(ref TRecord record);

    delegate void Setter(ref TRecord record, TValue value);

    readonly Getter _get;
    readonly Setter _set;

    /// <summary>Accessors of a struct take it by reference, those of a class don't.</summary>
    public RecordMember(PropertyInfo property) : base(property.Name)
    {
        var (getter, setter) = (property.GetMethod!, property.SetMethod!);
        if (typeof(TRecord).IsValueType)
        {
            (_get, _set) = (getter.CreateDelegate<Getter>(), setter.CreateDelegate<Setter>());
            return;
        }
        // An open delegate on a class takes the object itself, so these wrappers add the ref
        // parameter only to fit the shared shape; the setter changes the object, not the caller's
        // variable.
        var (get, set) = (getter.CreateDelegate<Func<TRecord, TValue>>(), setter.CreateDelegate<Action<TRecord, TValue>>());
        (_get, _set) = ((ref record) => get(record), (ref record, value) => set(record, value));
    }

    public override void Write(ref MessagePackWriter writer, TRecord record, MessagePackSerializerOptions options) =>
        options.Resolver.GetFormatterWithVerify<TValue>().Serialize(ref writer, _get(ref record), options);

    public override void Read(ref MessagePackReader reader, ref TRecord record, MessagePackSerializerOptions options) =>
        _set(ref record, options.Resolver.GetFormatterWithVerify<TValue>().Deserialize(ref reader, options));

    /// <summary>
    /// Sets the type's default, not the property's initialiser: PaginationFilter.PageSize becomes
    /// 0, not int.MaxValue.
    /// </summary>
    public override void Clear(ref TRecord record) => _set(ref record, default!);
}
