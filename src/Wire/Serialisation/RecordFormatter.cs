/*
 * Puts the nil case in front of RecordMap, which does the work for records that are there.
 */
using MessagePack;
using MessagePack.Formatters;

namespace Quellor.Wire.Serialisation;

/// <summary>A record travels as a map, and none as nil.</summary>
sealed class RecordFormatter<T> : IMessagePackFormatter<T?> where T : class, new()
{
    readonly RecordMap<T> _map = new();

    public void Serialize(ref MessagePackWriter writer, T? value, MessagePackSerializerOptions options)
    {
        if (value is null) writer.WriteNil();
        else _map.Write(ref writer, value, options);
    }

    /// <summary>
    /// TryReadNil consumes the nil; otherwise the map clears the fresh record's members first,
    /// initialisers included, and then fills them.
    /// </summary>
    public T? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options) =>
        reader.TryReadNil() ? null : _map.Read(ref reader, new T(), options);
}
