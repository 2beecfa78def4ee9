/*
 * Writes two small tab-separated files into a temporary folder, loads both through one TextBook
 * and checks which text a lookup returns.
 */
using Quellor.Game.App.Texts;

namespace Quellor.Game.Tests.App;

public sealed class TextBookTests : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("texts");

    [Fact]
    public void Texts_come_in_the_language_asked_for_or_else_in_the_first()
    {
        File.WriteAllText(Path.Combine(_folder.FullName, "a.tsv"), "term\ten\tzh\nNAME_A\tCarp\t鲤鱼\nDESC_A\tOne\\ntwo\t\nbroken\tline\n");
        File.WriteAllText(Path.Combine(_folder.FullName, "b.tsv"), "term\ten\tzh\r\nNAME_B\tEel\t鳗鱼");

        var book = new TextBook(_folder.FullName);

        Assert.Equal(["en", "zh"], book.Languages);
        Assert.Equal(["鲤鱼", "鳗鱼"], new[] { "NAME_A", "NAME_B" }.Select(term => book.Find(term, "zh")));
        // DESC_A has an empty zh column, so the en text is used, with the file's backslash and n
        // read as a line break.
        Assert.Equal("One\ntwo", book.Find("DESC_A", "zh"));
        Assert.Equal("NAME_C", book.Find("NAME_C", "en"));
    }

    public void Dispose() => _folder.Delete(true);
}
