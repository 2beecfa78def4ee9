using MessagePack;
using MessagePack.Resolvers;

namespace Quellor.Wire.Serialisation;

/// <summary>Turns what calls carry into MessagePack and back: the same bytes on both sides.</summary>
public static class WireSerializer
{
    static readonly MessagePackSerializerOptions Options = MessagePackSerializerOptions.Standard
        .WithResolver(CompositeResolver.Create(WireResolver.Instance, BuiltinResolver.Instance, DynamicGenericResolver.Instance))
        .WithSecurity(MessagePackSecurity.UntrustedData);

    public static byte[] Serialize<T>(T value) => MessagePackSerializer.Serialize(value, Options);

    public static T Deserialize<T>(ReadOnlyMemory<byte> bytes) => MessagePackSerializer.Deserialize<T>(bytes, Options);
}
