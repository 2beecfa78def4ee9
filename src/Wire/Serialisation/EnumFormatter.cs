using System.Runtime.CompilerServices;
using MessagePack;
using MessagePack.Formatters;

namespace Quellor.Wire.Serialisation;

/// <summary>An enum travels as its number; a number that is no member (a newer server's) stays that number.</summary>
sealed class EnumFormatter<T> : IMessagePackFormatter<T> where T : struct, Enum
{
    public void Serialize(ref MessagePackWriter writer, T value, MessagePackSerializerOptions options) =>
        writer.Write(Unsafe.As<T, int>(ref value));

    public T Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        var number = reader.ReadInt32();
        return Unsafe.As<int, T>(ref number);
    }
}
