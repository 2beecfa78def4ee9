using System.Reflection;
using System.Text;
using MessagePack;

namespace Quellor.Wire.Serialisation;

abstract class RecordMember<TRecord>(string name)
{
    public byte[] Key { get; } = Encoding.UTF8.GetBytes(name);

    public abstract void Write(ref MessagePackWriter writer, TRecord record, MessagePackSerializerOptions options);

    public abstract void Read(ref MessagePackReader reader, TRecord record, MessagePackSerializerOptions options);

    public abstract void Clear(TRecord record);

    public static RecordMember<TRecord> Create(PropertyInfo property) =>
        (RecordMember<TRecord>)Activator.CreateInstance(typeof(RecordMember<,>).MakeGenericType(typeof(TRecord), property.PropertyType), property)!;
}

sealed class RecordMember<TRecord, TValue>(PropertyInfo property) : RecordMember<TRecord>(property.Name)
{
    readonly Func<TRecord, TValue> _get = property.GetMethod!.CreateDelegate<Func<TRecord, TValue>>();
    readonly Action<TRecord, TValue> _set = property.SetMethod!.CreateDelegate<Action<TRecord, TValue>>();

    public override void Write(ref MessagePackWriter writer, TRecord record, MessagePackSerializerOptions options) =>
        options.Resolver.GetFormatterWithVerify<TValue>().Serialize(ref writer, _get(record), options);

    public override void Read(ref MessagePackReader reader, TRecord record, MessagePackSerializerOptions options) =>
        _set(record, options.Resolver.GetFormatterWithVerify<TValue>().Deserialize(ref reader, options));

    public override void Clear(TRecord record) => _set(record, default!);
}
