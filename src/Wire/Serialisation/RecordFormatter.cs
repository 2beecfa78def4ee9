using System.Reflection;
using MessagePack;
using MessagePack.Formatters;
using MessagePack.Internal;

namespace Quellor.Wire.Serialisation;

/// <summary>
/// A record travels as a map keyed by its property names: its own in the order they are declared, then the inherited ones.
/// Reading takes the keys in any order, skips unknown ones, and gives a property whose key is absent the zero of its type.
/// </summary>
sealed class RecordFormatter<T> : IMessagePackFormatter<T?> where T : class, new()
{
    readonly RecordMember<T>[] _members = [.. Properties(typeof(T)).Select(RecordMember<T>.Create)];

    public void Serialize(ref MessagePackWriter writer, T? value, MessagePackSerializerOptions options)
    {
        if (value is null)
        {
            writer.WriteNil();
            return;
        }

        writer.WriteMapHeader(_members.Length);
        foreach (var member in _members)
        {
            writer.WriteString(member.Key);
            member.Write(ref writer, value, options);
        }
    }

    public T? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        if (reader.TryReadNil()) return null;

        options.Security.DepthStep(ref reader);
        var record = new T();
        foreach (var member in _members) member.Clear(record);

        var expected = 0;
        for (var left = reader.ReadMapHeader(); left > 0; left--)
        {
            var index = Find(CodeGenHelpers.ReadStringSpan(ref reader), expected);
            if (index < 0)
            {
                reader.Skip();
                continue;
            }

            _members[index].Read(ref reader, record, options);
            expected = index + 1;
        }

        reader.Depth--;
        return record;
    }

    /// <summary>Keys nearly always come in order, so the search starts at the one after the last.</summary>
    int Find(ReadOnlySpan<byte> key, int expected)
    {
        for (var i = 0; i < _members.Length; i++)
        {
            var index = (expected + i) % _members.Length;
            if (key.SequenceEqual(_members[index].Key)) return index;
        }

        return -1;
    }

    static IEnumerable<PropertyInfo> Properties(Type? type)
    {
        for (; type is not null && type != typeof(object); type = type.BaseType)
        {
            const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
            foreach (var property in type.GetProperties(Own).OrderBy(p => p.MetadataToken)) yield return property;
        }
    }
}
