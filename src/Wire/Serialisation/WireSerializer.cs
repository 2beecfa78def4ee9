using System.Buffers;
using MessagePack;

namespace Quellor.Wire.Serialisation;

/// <summary>Turns what calls carry into MessagePack and back: the same bytes on both sides.</summary>
public static class WireSerializer
{
    // Not the library's ready-made options: they build all of its formatters, 0.1 s of the game's start.
    static readonly MessagePackSerializerOptions Options =
        new MessagePackSerializerOptions(WireResolver.Instance).WithSecurity(MessagePackSecurity.UntrustedData);

    public static byte[] Serialize<T>(T value)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        WireResolver.Instance.GetFormatterWithVerify<T>().Serialize(ref writer, value, Options);
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }

    public static T Deserialize<T>(ReadOnlyMemory<byte> bytes)
    {
        var reader = new MessagePackReader(bytes);
        try
        {
            return WireResolver.Instance.GetFormatterWithVerify<T>().Deserialize(ref reader, Options);
        }
        catch (Exception e) when (e is EndOfStreamException or OverflowException or InvalidOperationException and not NoRecordException)
        {
            throw new MessagePackSerializationException($"Not a {typeof(T).Name}", e);
        }
    }
}
