/*
 * Checks that save records come back from their JSON form with nothing lost. Fill builds a record
 * by reflection and draws every single value from the counter _number; RecordJson writes and reads
 * the record, and Count walks the copy to see that it holds as many values as were handed out.
 * Both walks go through FieldsOf, so only public instance fields take part. xUnit makes a new
 * instance for each case, so the counter starts at zero each time.
 */
using System.Collections;
using System.Reflection;
using System.Text;
using Quellor.Game.Save;
using Quellor.Game.Storage;

namespace Quellor.Game.Tests.Save;

public sealed class SaveRecordsTests
{
    int _number;

    public static TheoryData<Type> Records => [.. BundlePackage.GetAllBundleTypes()];

    [Theory]
    [MemberData(nameof(Records))]
    public void Every_record_survives_with_all_it_holds(Type type)
    {
        var record = Fill(type);

        var json = RecordJson.Write(record);
        var again = RecordJson.Read(json, type);

        // The 1 shows that SaveVersion was the first field Fill reached, so the writer and
        // FieldsOf agree on what comes first.
        Assert.StartsWith("{\"SaveVersion\":1,", Encoding.UTF8.GetString(json));
        Assert.Equal(Encoding.UTF8.GetString(json), Encoding.UTF8.GetString(RecordJson.Write(again)));
        // Catches a field that writing and reading both leave out: the two texts would still
        // match, but fewer values would be counted than Fill gave.
        Assert.Equal(_number, Count(again));
    }

    [Fact]
    public void The_package_holds_all_records_in_order()
    {
        var package = (BundlePackage)Fill(typeof(BundlePackage));
        var json = RecordJson.Write(package);

        var again = (BundlePackage)RecordJson.Read(json, typeof(BundlePackage));

        Assert.True(again.IsWhole);
        Assert.Equal(30, again.GetAllIBundles().Length);
        Assert.StartsWith("{\"avatarBundle\":{", Encoding.UTF8.GetString(json));
        Assert.Equal(json, RecordJson.Write(again));
        Assert.False(((BundlePackage)RecordJson.Read("""{"avatarBundle":{}}"""u8, typeof(BundlePackage))).IsWhole);
    }

    /// <summary>Gives every public field, down to the last entry, a value of its own.</summary>
    object Fill(Type type)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner) return Fill(inner);
        if (type == typeof(string)) return $"text {++_number}";
        if (type == typeof(bool)) return ++_number > 0;
        if (type.IsEnum) return Enum.ToObject(type, ++_number);
        // Convert.ChangeType throws once the counter outgrows the type, such as 256 for a byte.
        if (type.IsPrimitive) return Convert.ChangeType(++_number, type);
        // Arrays must be caught before the IList branch, since they are ILists too but have a
        // fixed size.
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 2);
            for (var i = 0; i < 2; i++) array.SetValue(Fill(type.GetElementType()!), i);
            return array;
        }

        var made = Activator.CreateInstance(type)!;
        if (made is IList list)
        {
            list.Add(Fill(type.GetGenericArguments()[0]));
            list.Add(Fill(type.GetGenericArguments()[0]));
            return list;
        }

        foreach (var field in FieldsOf(type)) field.SetValue(made, Fill(field.FieldType));
        return made;
    }

    /// <summary>The number of single values below a record.</summary>
    static int Count(object value) => value switch
    {
        string or ValueType => 1,
        IEnumerable list => list.Cast<object>().Sum(Count),
        _ => FieldsOf(value.GetType()).Sum(field => Count(field.GetValue(value)!)),
    };

    // The base's fields first, as they are written.
    static IEnumerable<FieldInfo> FieldsOf(Type type) =>
        type.GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(field => field.DeclaringType == type);
}
