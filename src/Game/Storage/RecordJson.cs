/*
 * Save records become JSON bytes and are read back through one shared set of options. As the
 * serializer builds the contract of a type, KeepFieldsOnly strips it down to its fields, orders
 * them and wraps their accessors against null; two converters keep floating-point numbers finite.
 * ManagedBundleSystem compares the written bytes with the previous ones to find changed records,
 * so equal content has to give equal bytes.
 */
using System.Buffers;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Quellor.Game.Storage;

/// <summary>
/// The one form of all save records: public fields only, a base class's first, enums as numbers, nothing ever null.
/// Reading starts from a new record, so that a key missing in the text keeps its starting value.
/// </summary>
public static class RecordJson
{
    static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new FiniteDouble(), new FiniteFloat() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFieldsOnly } },
    };

    /// <summary>
    /// Serialises by the runtime type, since the declared type object would not lead to the
    /// record's fields.
    /// </summary>
    public static void Write(IBufferWriter<byte> target, object record)
    {
        // A Utf8JsonWriter escapes text by its own options, not the serializer's, so the encoder
        // is handed over here to make both Write methods agree.
        using var writer = new Utf8JsonWriter(target, new JsonWriterOptions { Encoder = Options.Encoder, SkipValidation = true });
        JsonSerializer.Serialize(writer, record, record.GetType(), Options);
    }

    public static byte[] Write(object record) => JsonSerializer.SerializeToUtf8Bytes(record, record.GetType(), Options);

    /// <exception cref="JsonException">The text is no record of that type.</exception>
    public static object Read(ReadOnlySpan<byte> json, Type type) =>
        JsonSerializer.Deserialize(json, type, Options) ?? throw new JsonException($"no {type.Name} in the text");

    static void KeepFieldsOnly(JsonTypeInfo type)
    {
        // Lists, dictionaries and single values are contracts of another kind, without fields to
        // choose from.
        if (type.Kind != JsonTypeInfoKind.Object) return;

        // The list has to be built before Clear, as a lazy query would then find nothing. The sort
        // below is stable, so fields of one class keep their order.
        var kept = type.Properties.Where(property => property.AttributeProvider is FieldInfo).ToList();
        type.Properties.Clear();
        foreach (var property in kept.OrderBy(DepthOfOwner)) type.Properties.Add(property);
        foreach (var property in type.Properties) NeverNull(property);
    }

    /// <summary>
    /// Counts the declaring class and its bases down to object: 2 for VersionedBundle, 3 for a
    /// class directly derived from it, which puts SaveVersion first.
    /// </summary>
    static int DepthOfOwner(JsonPropertyInfo property)
    {
        var depth = 0;
        for (var owner = ((FieldInfo)property.AttributeProvider!).DeclaringType; owner is not null; owner = owner.BaseType) depth++;
        return depth;
    }

    static void NeverNull(JsonPropertyInfo property)
    {
        var type = property.PropertyType;
        // The original accessors are captured in locals, so that the wrappers below call those and
        // not themselves.
        if (type.IsValueType || property.Get is not { } get || property.Set is not { } set) return;

        property.Get = owner => get(owner) ?? Empty(type);
        property.Set = (owner, value) =>
        {
            // A null in the text is skipped, which leaves the value that the new record's
            // constructor or initialiser gave the field.
            if (value is not null) set(owner, value);
        };
    }

    /// <summary>
    /// Strings and arrays have no parameterless constructor and are made separately. Any other
    /// field type needs one, or writing a null field throws.
    /// </summary>
    static object Empty(Type type) => type == typeof(string) ? ""
        : type.IsArray ? Array.CreateInstance(type.GetElementType()!, 0)
        : Activator.CreateInstance(type)!;

    // Amounts grow without bound, and one overflow must not stop every later save.
    static double Finite(double value) => double.IsNaN(value) ? 0 : Math.Clamp(value, double.MinValue, double.MaxValue);

    /// <summary>
    /// The JSON writer throws on NaN and infinity. NaN becomes 0, and positive infinity becomes
    /// double.MaxValue.
    /// </summary>
    sealed class FiniteDouble : JsonConverter<double>
    {
        public override double Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Finite(reader.GetDouble());

        public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options) => writer.WriteNumberValue(Finite(value));
    }

    sealed class FiniteFloat : JsonConverter<float>
    {
        public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Bounded(reader.GetSingle());

        public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) => writer.WriteNumberValue(Bounded(value));

        /// <summary>
        /// Finite can't serve here: it turns infinity into double.MaxValue, which is infinity again
        /// as a float.
        /// </summary>
        static float Bounded(float value) => float.IsNaN(value) ? 0 : Math.Clamp(value, float.MinValue, float.MaxValue);
    }
}
