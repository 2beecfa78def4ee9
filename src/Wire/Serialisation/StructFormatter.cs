using MessagePack;
using MessagePack.Formatters;

namespace Quellor.Wire.Serialisation;

/// <summary>A record that is always there: nil in its place is an error.</summary>
sealed class StructFormatter<T> : IMessagePackFormatter<T> where T : struct
{
    readonly RecordMap<T> _map = new();

    public void Serialize(ref MessagePackWriter writer, T value, MessagePackSerializerOptions options) => _map.Write(ref writer, value, options);

    public T Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options) =>
        reader.TryReadNil() ? throw new NoRecordException() : _map.Read(ref reader, default, options);
}

/// <summary>The other side's words for it, by which it is known there.</summary>
public sealed class NoRecordException() : InvalidOperationException("typecode is null, struct not supported");
