/*
 * Packs the arguments of a call into one MessagePack array and unpacks them again, with a
 * formatter each for two and three. Writing sends the count, then the values in order through the
 * resolver's formatters. Reading leaves the count to ArgumentReader, which hands out elements
 * while there are any and skips the surplus.
 */
using MessagePack;
using MessagePack.Formatters;

namespace Quellor.Wire.Serialisation;

/// <summary>
/// Two or more arguments travel as one array. Elements that this side doesn't know are skipped,
/// missing ones are zero, so that an operation can grow an argument.
/// </summary>
sealed class ArgumentsFormatter<T1, T2> : IMessagePackFormatter<(T1, T2)>
{
    public void Serialize(ref MessagePackWriter writer, (T1, T2) value, MessagePackSerializerOptions options)
    {
        // The header must equal the number of values written after it, or the reader loses its
        // place in the stream.
        writer.WriteArrayHeader(2);
        options.Resolver.GetFormatterWithVerify<T1>().Serialize(ref writer, value.Item1, options);
        options.Resolver.GetFormatterWithVerify<T2>().Serialize(ref writer, value.Item2, options);
    }

    public (T1, T2) Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        var elements = new ArgumentReader(ref reader);
        // Tuple elements are evaluated from left to right, which keeps the reads in wire order.
        var value = (elements.Next<T1>(ref reader, options), elements.Next<T2>(ref reader, options));
        // Leaves the reader just behind the array, ready for whatever follows.
        elements.SkipRest(ref reader);
        return value;
    }
}

/// <inheritdoc cref="ArgumentsFormatter{T1,T2}"/>
sealed class ArgumentsFormatter<T1, T2, T3> : IMessagePackFormatter<(T1, T2, T3)>
{
    public void Serialize(ref MessagePackWriter writer, (T1, T2, T3) value, MessagePackSerializerOptions options)
    {
        writer.WriteArrayHeader(3);
        options.Resolver.GetFormatterWithVerify<T1>().Serialize(ref writer, value.Item1, options);
        options.Resolver.GetFormatterWithVerify<T2>().Serialize(ref writer, value.Item2, options);
        options.Resolver.GetFormatterWithVerify<T3>().Serialize(ref writer, value.Item3, options);
    }

    public (T1, T2, T3) Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        var elements = new ArgumentReader(ref reader);
        var value = (elements.Next<T1>(ref reader, options), elements.Next<T2>(ref reader, options), elements.Next<T3>(ref reader, options));
        elements.SkipRest(ref reader);
        return value;
    }
}

/// <summary>
/// A mutable struct: keep it in one local, since a copy would count down on its own.
/// </summary>
struct ArgumentReader(ref MessagePackReader reader)
{
    int _left = reader.ReadArrayHeader();

    /// <summary>
    /// With one element sent and two wanted, the second call finds 0 left and gives default, which
    /// is null for reference types.
    /// </summary>
    public T Next<T>(ref MessagePackReader reader, MessagePackSerializerOptions options) =>
        _left-- > 0 ? options.Resolver.GetFormatterWithVerify<T>().Deserialize(ref reader, options) : default!;

    /// <summary>
    /// Of three elements with two taken, one is left and skipped; after missing ones the count is
    /// below zero and the loop doesn't run.
    /// </summary>
    public void SkipRest(ref MessagePackReader reader)
    {
        while (_left-- > 0) reader.Skip();
    }
}
