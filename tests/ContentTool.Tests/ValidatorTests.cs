using ContentTool.Checks;

namespace ContentTool.Tests;

/// <summary>Each case breaks a copy of the real content in one place; the fault must name that place.</summary>
public sealed class ValidatorTests : IDisposable
{
    readonly string _content = Directory.CreateTempSubdirectory("content").FullName;

    public ValidatorTests()
    {
        foreach (var kind in (string[])["tables", "texts"])
        {
            Directory.CreateDirectory(Path.Combine(_content, kind));
            foreach (var file in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "content", kind))) File.Copy(file, Path.Combine(_content, kind, Path.GetFileName(file)));
        }
    }

    public void Dispose() => Directory.Delete(_content, recursive: true);

    [Fact]
    public void Shipped_content_is_sound() => Assert.Empty(Validator.Check(_content));

    [Theory]
    [InlineData("tables/Fish.tsv", "NAME_FISH_0002", "NAME_FISH_2", "Fish.tsv, line 3, column NameIndex")] // a term without a text
    [InlineData("tables/Fish.tsv", "6001\tHoney Dab", "6001\tHoney Crab", "Fish.tsv, line 2, column ResourcesIndex")] // no such picture
    [InlineData("tables/Fish.tsv", "\t4000\t0\t", "\t3999\t0\t", "Fish.tsv, line 2, column AppearanceProbRate")] // chances that don't add up
    [InlineData("tables/Equipment.tsv", "2\t1001\tRod", "2\t1001\tRood", "Equipment.tsv, line 3, column EquipmentType")]
    [InlineData("tables/Equipment.tsv", "2\t1001\tRod", "1\t1001\tRod", "Equipment.tsv, line 3, column Index")] // a key twice
    [InlineData("tables/GachaInfo.tsv", "\t1\n", "\ttrue\n", "GachaInfo.tsv, line 3, column IsWhileGacha")] // the game reads "true" as false
    [InlineData("tables/Stage.tsv", "2\t2\t", "2\t3\t", "Stage.tsv, line 3, column StageMin")] // a gap in the curve
    [InlineData("tables/RouletteReward.tsv", "\t5000\t10\t", "\t7777\t10\t", "RouletteReward.tsv, line 2, column RewardGlobalIndex")]
    [InlineData("tables/CoinBuff.tsv", "1\tCoin attack", "Coin attack", "CoinBuff.tsv, line 2, column AdsType")] // a cell missing
    [InlineData("texts/tables-fish.tsv", "\t蜜糖鲽", "\t", "tables-fish.tsv, line 17, column zh")]
    public void Names_the_place_of_a_fault(string file, string found, string put, string place)
    {
        var path = Path.Combine(_content, file);
        var text = File.ReadAllText(path);
        var at = text.IndexOf(found, StringComparison.Ordinal);
        Assert.True(at >= 0, "The case no longer fits the content.");
        File.WriteAllText(path, text[..at] + put + text[(at + found.Length)..]);

        Assert.Contains(Validator.Check(_content), fault => fault.StartsWith(place));
    }
}
