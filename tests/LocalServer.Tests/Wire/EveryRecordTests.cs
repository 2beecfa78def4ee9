/*
 * Sends one filled object of each record type in Quellor.Wire through WireSerializer and back.
 * Records finds the types by reflection, so a new one is tested without being listed. Fill makes
 * the object, Travel serialises it, reads the keys from the raw bytes and deserialises it, and
 * Properties gives the names and the order the keys are held against.
 */
using System.Collections;
using System.Reflection;
using MessagePack;
using Quellor.Wire;
using Quellor.Wire.Serialisation;

namespace Quellor.LocalServer.Tests.Wire;

/// <summary>Whatever record a service may carry arrives as it was sent, under its agreed names and in their order.</summary>
public sealed class EveryRecordTests
{
    /// <summary>
    /// The type is known only at run time, so Travel is called through reflection. The flags have
    /// to match its declaration: made public, it would no longer be found.
    /// </summary>
    static readonly MethodInfo Travelling = typeof(EveryRecordTests).GetMethod(nameof(Travel), BindingFlags.NonPublic | BindingFlags.Static)!;

    /// <summary>
    /// Takes only what Fill can create: value types always can be, classes need a public
    /// constructor without parameters.
    /// </summary>
    public static TheoryData<Type> Records() =>
        [.. typeof(ResponseBase).Assembly.GetExportedTypes().Where(type => type is { IsAbstract: false, IsEnum: false, ContainsGenericParameters: false }
            && (type.IsValueType || type.GetConstructor([]) is not null) && !type.IsAssignableTo(typeof(Exception)))];

    [Theory, MemberData(nameof(Records))]
    public void It_arrives_as_it_was_sent(Type type)
    {
        var (sent, arrived, keys) = ((object, object, string[]))Travelling.MakeGenericMethod(type).Invoke(null, [Fill(type)])!;
        // Inherited names come last.
        var declared = Properties(type).ToArray();
        Assert.Equal(declared.Select(property => property.Name), keys);
        Assert.Equivalent(sent, arrived, strict: true);
        // Comparing sent and arrived isn't enough: a property that Fill had left at null would be
        // equal on both sides and prove nothing.
        Assert.All(declared, property => Assert.NotNull(property.GetValue(arrived)));
    }

    [Fact]
    public void A_set_takes_each_number_once_and_an_id_is_a_text()
    {
        // 0x93 announces an array of three, here 1, 1 and 2.
        Assert.Equal([1, 2], WireSerializer.Deserialize<HashSet<int>>(new byte[] { 0x93, 1, 1, 2 }));
        var id = new Guid("0F8FAD5B-D9CB-469F-A165-70867728950E");
        Assert.Equal(WireSerializer.Serialize("0f8fad5b-d9cb-469f-a165-70867728950e"), WireSerializer.Serialize(id));
        // 0x80 is a map without entries: a list that wasn't sent stays null and doesn't become an
        // empty one.
        Assert.Null(WireSerializer.Deserialize<ResDraw>(new byte[] { 0x80 }).Rewards);
    }

    static (object, object, string[]) Travel<T>(T record) where T : notnull
    {
        var bytes = WireSerializer.Serialize(record);
        var reader = new MessagePackReader(bytes);
        var keys = new string[reader.ReadMapHeader()];
        for (var i = 0; i < keys.Length; i++)
        {
            keys[i] = reader.ReadString()!;
            // Steps over the whole value, however deep, so that the next thing read is a key
            // again.
            reader.Skip();
        }
        return (record, WireSerializer.Deserialize<T>(bytes), keys);
    }

    /// <summary>
    /// Each level gives only what it declares itself, followed by its base class. Reflection alone
    /// doesn't promise that order across levels.
    /// </summary>
    static IEnumerable<PropertyInfo> Properties(Type? type) => type is null || type == typeof(object) || type == typeof(ValueType)
        ? [] : type.GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly).Concat(Properties(type.BaseType));

    /// <summary>A value of its own for each kind, never the one that stands for nothing.</summary>
    static object Fill(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        // The first character takes three bytes in UTF-8, so a length counted in characters would
        // be noticed.
        if (type == typeof(string)) return "海 a";
        if (type == typeof(bool)) return true;
        if (type == typeof(byte[])) return new byte[] { 1, 0, 255 };
        if (type == typeof(DateTime)) return new DateTime(2026, 5, 6, 7, 8, 9, DateTimeKind.Utc);
        if (type == typeof(DateTimeOffset)) return new DateTimeOffset(2026, 5, 6, 7, 8, 9, TimeSpan.FromHours(8));
        if (type == typeof(Guid)) return new Guid(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11);
        // GetValues sorts by unsigned value, so the last one differs from zero if any does.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(Enum.GetValues(type).Length - 1)!;
        // Needs more than 16 bits. ChangeType throws for types too small or without a sign, so a
        // property of such a type would need a branch of its own above.
        if (type.IsPrimitive) return Convert.ChangeType(-70_000, type, null);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(Fill(type.GetElementType()!), 0);
            return array;
        }
        var made = Activator.CreateInstance(type)!;
        // Suits lists and sets, whose Add takes one element; a dictionary wouldn't work. Other
        // types have each property filled in turn, so a record that contains its own type would
        // never come to an end.
        if (type.IsGenericType && made is IEnumerable) type.GetMethod("Add")!.Invoke(made, [Fill(type.GetGenericArguments()[0])]);
        else foreach (var property in Properties(type)) property.SetValue(made, Fill(property.PropertyType));
        return made;
    }
}
