/*
 * Checks two lookups at their edges: names of identifier types must match in case or give None,
 * and a level missing from PearConch throws an error that names it.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.Tests.MasterData;

public sealed class EventSeaQueryTests
{
    [Theory]
    [InlineData("Boss", CustomIdentifierType.Boss)]
    [InlineData("boss", CustomIdentifierType.None)]
    [InlineData("", CustomIdentifierType.None)]
    public void Only_exact_names_count(string name, CustomIdentifierType type) => Assert.Equal(type, TableExtension.StringToCustomIdType(name));

    [Fact]
    public void A_level_without_shells_is_named_in_the_error() =>
        Assert.Contains("3-99", Assert.Throws<KeyNotFoundException>(() => PearConch.Manager.GetItemByLevel("3-99")).Message, StringComparison.Ordinal);
}
