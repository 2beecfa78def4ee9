using System.Reflection;
using MessagePack;
using MessagePack.Internal;

namespace Quellor.Wire.Serialisation;

/// <summary>
/// The keys of a record: its own property names in the order they are declared, then the inherited ones.
/// Reading takes the keys in any order, skips unknown ones, and gives a property whose key is absent the zero of its type.
/// </summary>
sealed class RecordMap<T>
{
    readonly RecordMember<T>[] _members = [.. Properties(typeof(T)).Select(RecordMember<T>.Create)];

    public void Write(ref MessagePackWriter writer, T record, MessagePackSerializerOptions options)
    {
        writer.WriteMapHeader(_members.Length);
        foreach (var member in _members)
        {
            writer.WriteString(member.Key);
            member.Write(ref writer, record, options);
        }
    }

    public T Read(ref MessagePackReader reader, T record, MessagePackSerializerOptions options)
    {
        options.Security.DepthStep(ref reader);
        foreach (var member in _members) member.Clear(ref record);

        var expected = 0;
        for (var left = reader.ReadMapHeader(); left > 0; left--)
        {
            var index = Find(CodeGenHelpers.ReadStringSpan(ref reader), expected);
            if (index < 0)
            {
                reader.Skip();
                continue;
            }

            _members[index].Read(ref reader, ref record, options);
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
        for (; type is not null && type != typeof(object) && type != typeof(ValueType); type = type.BaseType)
        {
            const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
            foreach (var property in type.GetProperties(Own).OrderBy(p => p.MetadataToken)) yield return property;
        }
    }
}
