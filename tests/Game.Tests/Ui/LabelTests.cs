/*
 * Checks how text is broken, shortened, coloured and placed, from single letters up to labels on a
 * stage. The lower tests ask the layout, the line rules or the lettering directly, and one draws
 * into a picture and looks at its pixels. The last two need a GameLoop, because links and columns
 * work only once the label is on the stage and has been laid out.
 */
using Quellor.Art.Core;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Controls.Text;
using SkiaSharp;

namespace Quellor.Game.Tests.Ui;

public class LabelTests
{
    /// <summary>
    /// Sets bold text at size 30 with its tags read. A height of 0 puts no limit on the lines.
    /// </summary>
    static TextLayout Set(string text, float width, float height = 0, bool wraps = true) =>
        new(new RichText(text, hasTags: true), new TextFrame(30, Weight.Bold, width, height, wraps, true, 1.32f, 0));

    [Theory]
    [InlineData("A long English sentence that has to run over several lines before it ends, as they often do")]
    [InlineData("昨天很平静。抛下鱼线，钓上一条银鲱鱼，带回一千二百。海面上的风很温柔，云也很白。")]
    [InlineData("오늘은 바다가 잔잔합니다. 은빛 청어를 낚아 보세요. 바람이 부드럽습니다.")]
    [InlineData("Onesinglewordthatislongerthantheplaceitstandsinandmustbecutsomewhere")]
    [InlineData("Icons <sprite=1> and <#EB6A4E>colours</color> between <sprite=0><sprite=2> words <sprite=25> everywhere")]
    public void Wrapped_lines_stay_inside_their_width(string text)
    {
        using var layout = Set(text, 300);
        Assert.True(layout.LineCount > 1);
        // One unit over the width is allowed for rounding.
        Assert.All(layout.Runs, run => Assert.InRange(run.X + run.Width, 0, 301));
        // Text that may wrap without a limit of height keeps its size instead of shrinking.
        Assert.Equal(30, layout.LetterSize);
    }

    /// <summary>
    /// A line may end before a number but not after it, so 2 stays with the sign that follows. It
    /// doesn't end after an opening quotation mark, before a closing one or before a dash either.
    /// </summary>
    [Theory]
    [InlineData("长成", true)]
    [InlineData("晕2", true)]
    [InlineData("2秒", false)]
    [InlineData("“成", false)]
    [InlineData("长”", false)]
    [InlineData("嘘—", false)]
    public void Chinese_lines_break_anywhere_but_beside_numbers_and_marks(string letters, bool canBreak) =>
        Assert.Equal(canBreak, LineRules.CanBreakBetween(letters[0], letters[1]));

    /// <summary>An emoji is two signs, or many: half of it is nothing.</summary>
    [Fact]
    public void A_cut_never_goes_through_a_letter()
    {
        var text = string.Concat(Enumerable.Repeat("🐟👩‍🚀e\u0301", 20));
        // The places where whole letters begin, which are the only ones fit for a cut.
        var places = System.Globalization.StringInfo.ParseCombiningCharacters(text);
        for (var width = 20; width < 400; width += 7)
        {
            var shortened = Words.Shorten(text, 30, width);
            // The ellipsis is one char, so its index is the place of the cut.
            Assert.Contains(shortened.Length - 1, places);
            Assert.EndsWith("…", shortened);
        }
        // The fish takes 2 chars, the astronaut 5 and the accented e 2, so letters begin at 0, 2
        // and 7 and the text ends at 9. A limit inside a letter goes back to its beginning: 6 lies
        // within the astronaut and gives 2, and 8 gives 7.
        Assert.Equal([0, 2, 2, 7, 9], new[] { 1, 2, 6, 8, 9 }.Select(limit => LineRules.CutAt("🐟👩‍🚀e\u0301", limit)));
    }

    /// <summary>
    /// One run for the whole text means that quotation marks, dashes and dots didn't switch to
    /// another font.
    /// </summary>
    [Theory]
    [InlineData("在“成长”中，嘘——等等……")]
    [InlineData("Under “Growth”, it’s there…")]
    public void Marks_come_from_the_font_of_their_neighbours(string text) => Assert.Single(Lettering.Runs(text, 30, Weight.Bold));

    /// <summary>With whatever font this computer has for them.</summary>
    [Fact]
    public void Words_that_run_from_the_right_stand_in_their_order()
    {
        var runs = Lettering.Runs("שלום 12 עולם", 30, Weight.Bold).Select(run => run.Text).ToList();
        Assert.Equal("12", runs.Single(run => run.Contains('1')).Trim());
        // Runs are listed from left to right. Hebrew is read from the right, so the last word
        // comes first, the number stays in the middle and the first word comes last, while the
        // digits keep their own order.
        Assert.True(runs.FindIndex(run => run.Contains('ע')) < runs.FindIndex(run => run.Contains('1')) && runs.FindIndex(run => run.Contains('1')) < runs.FindIndex(run => run.Contains('ש')));
    }

    [Fact]
    public void A_word_without_an_end_goes_on_in_the_next_line()
    {
        const float width = 300;
        var word = new string('W', 60);
        using var surface = SKSurface.Create(new SKImageInfo(600, 600));
        surface.Canvas.Clear(SKColors.White);
        Words.Block(surface.Canvas, word, new(0, 0, width, 600), 30, SKColors.Black);
        using var picture = SKBitmap.FromImage(surface.Snapshot());
        // Looks down one column of pixels just right of the block. Ink there would mean that the
        // word ran out instead of breaking.
        Assert.All(Enumerable.Range(0, 600), y => Assert.Equal(SKColors.White, picture.GetPixel((int)width + 2, y)));
        Assert.True(Words.BlockHeight(word, 30, width) > 100);
    }

    [Fact]
    public void What_does_not_fit_shrinks_to_the_smallest_readable_size_and_is_then_cut()
    {
        using var little = Set("A bit too long for it", 250, wraps: false);
        // Smaller than the 30 asked for, but still above the lowest size of 20.
        Assert.InRange(little.LetterSize, 20, 29.5f);
        Assert.InRange(little.Size.X, 200, 251);

        using var much = Set("Far too long for the little place that it has been given here", 250, wraps: false);
        // At 20 the shrinking ends, and what is still too wide is cut to fit.
        Assert.Equal(20, much.LetterSize);
        Assert.InRange(much.Size.X, 200, 251);

        using var low = Set("Several lines in a place that is much too low to hold all of them at once", 250, 60);
        // A height of 60 leaves room for two lines, and the rest is dropped.
        Assert.Equal(2, low.LineCount);
    }

    /// <summary>
    /// A closing tag without an opening one vanishes too. A tag with a value that can't be read,
    /// such as an unknown colour, stays in the text as it was written.
    /// </summary>
    [Theory]
    [InlineData("<#2F7E82>a</color>b", "ab")]
    [InlineData("<color=grey>a</color></color>b", "ab")]
    [InlineData("1 < 2 > 0 <b>c</b> <sprite=x> <color=nonsense>", "1 < 2 > 0 <b>c</b> <sprite=x> <color=nonsense>")]
    [InlineData("<", "<")]
    public void Known_tags_vanish_and_others_stay(string text, string letters) => Assert.Equal(letters, new RichText(text, true).Letters);

    [Fact]
    public void Colours_nest_and_keep_their_opacity()
    {
        var text = new RichText("a<#11223344>b<color=#FF0000>c</color>d</color>e", true);
        // Styles are found by the place in the text without tags, here "abcde".
        SKColor? At(int letter) => text.Styles[text.StyleAt(letter)].Color;
        // The last two digits of the eight are the opacity. After the inner colour closes, d takes
        // the outer one again, and e has none.
        Assert.Equal([null, new SKColor(0x11, 0x22, 0x33, 0x44), new SKColor(255, 0, 0), new SKColor(0x11, 0x22, 0x33, 0x44), null], [At(0), At(1), At(2), At(3), At(4)]);
    }

    [Fact]
    public void A_clicked_link_tells_its_identifier()
    {
        using var loop = new GameLoop();
        var label = loop.Stage.Add(new Label("Go <link=map>to the chart</link>") { Area = new(100, 100, 600, 160) });
        var clicked = new List<string>();
        label.LinkClicked += clicked.Add;
        loop.Step(0.01);
        // The label starts at 100, so 105 hits the plain "Go" and 200 the linked words. Only the
        // second click may tell anything.
        foreach (var x in new[] { 105, 200 })
        {
            loop.Pointer.Move(x, 130);
            loop.Pointer.Press();
            loop.Pointer.Release();
            loop.Step(0.01);
        }
        Assert.Equal(["map"], clicked);
    }

    [Fact]
    public void A_column_gives_a_wrapping_label_its_height()
    {
        using var loop = new GameLoop();
        var label = new Label("Words enough to fill a line or two or perhaps even three of them") { Wraps = true };
        var below = new UiObject { SizeDelta = new(10, 10) };
        var column = loop.Stage.Add(new Column { Area = new(0, 0, 300, 40), FitsHeight = true, Stretches = true, Spacing = 5, Children = [label, below] });
        loop.Run(0.05);
        // The label set no width of its own; it takes the column's 300 and wraps to that.
        Assert.Equal(300, label.Width);
        Assert.True(label.Height > Theme.Body * 2);
        // The 15 are the spacing of 5 and the 10 of the object below. The column's own height of
        // 40 gives way to its content.
        Assert.Equal(label.Height + 15, column.Height, 0.01f);
        // The column grows downwards, and its top stays where it was.
        Assert.Equal(0, column.ToScreen.TransY, 0.01f);
        Assert.Equal(column.ToScreen.TransY + label.Height + 5, below.ToScreen.TransY, 0.01f);
    }
}
