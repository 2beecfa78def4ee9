/*
 * Chooses a MessagePack formatter by type and keeps it for the life of the process. GetFormatter
 * reads the static field of Cache<T>, whose first use runs Create once for that type. Create looks
 * in the Plain table, then tests the kind of type, and has Make close a generic formatter over the
 * type or its arguments. A type that fits nowhere yields null, which GetFormatterWithVerify turns
 * into an exception.
 */
using System.Runtime.CompilerServices;
using MessagePack;
using MessagePack.Formatters;

namespace Quellor.Wire.Serialisation;

/// <summary>Finds the formatter for each type that calls carry. Another type is an error of whoever declared the call.</summary>
sealed class WireResolver : IFormatterResolver
{
    public static readonly WireResolver Instance = new();

    /// <summary>
    /// Functions rather than instances, so a formatter is fetched only when its type is first asked
    /// for.
    /// </summary>
    static readonly Dictionary<Type, Func<object>> Plain = new()
    {
        [typeof(Nil)] = () => NilFormatter.Instance,
        [typeof(bool)] = () => BooleanFormatter.Instance,
        [typeof(short)] = () => Int16Formatter.Instance,
        [typeof(int)] = () => Int32Formatter.Instance,
        [typeof(long)] = () => Int64Formatter.Instance,
        [typeof(double)] = () => DoubleFormatter.Instance,
        [typeof(string)] = () => NullableStringFormatter.Instance,
        [typeof(byte[])] = () => ByteArrayFormatter.Instance,
        [typeof(DateTime)] = () => DateTimeFormatter.Instance,
        [typeof(DateTimeOffset)] = () => DateTimeOffsetFormatter.Instance,
        [typeof(Guid)] = () => GuidFormatter.Instance,
    };

    public IMessagePackFormatter<T>? GetFormatter<T>() => Cache<T>.Formatter;

    static class Cache<T>
    {
        public static readonly IMessagePackFormatter<T>? Formatter = (IMessagePackFormatter<T>?)Create(typeof(T));
    }

    static object? Create(Type type)
    {
        // Must come before the array test: byte[] has its own entry here and would otherwise get
        // an ArrayFormatter over byte.
        if (Plain.TryGetValue(type, out var plain)) return plain();
        if (type.IsEnum) return Make(typeof(EnumFormatter<>), type);
        // Arrays are classes too and report the assembly of their element type, so
        // RewardGameItem[] would pass for a record if the next test came first. Enums likewise
        // precede the struct test.
        if (type.IsArray) return Make(typeof(ArrayFormatter<>), type.GetElementType()!);
        if (type.IsClass && type.Assembly == typeof(WireResolver).Assembly) return Make(typeof(RecordFormatter<>), type);
        if (type.IsValueType && type.Assembly == typeof(WireResolver).Assembly) return Make(typeof(StructFormatter<>), type);
        if (!type.IsGenericType) return null;

        var arguments = type.GetGenericArguments();
        if (type.GetGenericTypeDefinition() == typeof(List<>)) return Make(typeof(ListFormatter<>), arguments);
        if (type.GetGenericTypeDefinition() == typeof(HashSet<>)) return Make(typeof(HashSetFormatter<>), arguments);
        // An int? arrives here with int as its only argument, so the formatter is closed over int.
        if (type.GetGenericTypeDefinition() == typeof(Nullable<>)) return Make(typeof(NullableFormatter<>), arguments);
        if (!type.IsAssignableTo(typeof(ITuple))) return null;
        return arguments.Length switch
        {
            2 => Make(typeof(ArgumentsFormatter<,>), arguments),
            3 => Make(typeof(ArgumentsFormatter<,,>), arguments),
            _ => null,
        };
    }

    static object? Make(Type formatter, params Type[] arguments) => Activator.CreateInstance(formatter.MakeGenericType(arguments));
}
