using System.Runtime.CompilerServices;
using MessagePack;
using MessagePack.Formatters;

namespace Quellor.Wire.Serialisation;

/// <summary>Finds the formatter for records, enums and argument lists; everything else has the library's own.</summary>
sealed class WireResolver : IFormatterResolver
{
    public static readonly WireResolver Instance = new();

    public IMessagePackFormatter<T>? GetFormatter<T>() => Cache<T>.Formatter;

    static class Cache<T>
    {
        public static readonly IMessagePackFormatter<T>? Formatter = (IMessagePackFormatter<T>?)Create(typeof(T));
    }

    static object? Create(Type type)
    {
        if (type.IsEnum) return Make(typeof(EnumFormatter<>), type);
        if (type.IsClass && type.Assembly == typeof(WireResolver).Assembly) return Make(typeof(RecordFormatter<>), type);
        if (!type.IsAssignableTo(typeof(ITuple)) || !type.IsValueType) return null;

        var elements = type.GetGenericArguments();
        return elements.Length switch
        {
            2 => Make(typeof(ArgumentsFormatter<,>), elements),
            3 => Make(typeof(ArgumentsFormatter<,,>), elements),
            _ => null,
        };
    }

    static object? Make(Type formatter, params Type[] arguments) => Activator.CreateInstance(formatter.MakeGenericType(arguments));
}
