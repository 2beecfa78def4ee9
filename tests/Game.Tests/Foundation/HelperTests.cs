/*
 * Checks general helpers for weighted draws, stacks, colours, names, times, Korean text, elapsed
 * time and ranges. The cases are independent of each other and need no game loop; the elapsed-time
 * helpers get their seconds handed in directly. One test changes the culture of the current thread
 * and has to restore it.
 */
using System.Globalization;
using Quellor.Game.Foundation;
using R3;
using SkiaSharp;

namespace Quellor.Game.Tests.Foundation;

public class HelperTests
{
    [Fact]
    public void A_weight_of_zero_is_never_drawn()
    {
        var drawn = Enumerable.Range(0, 2000).Select(_ => Util.RandomPerTenThousandSignList([0, 2500, 7500, 0])).ToList();

        Assert.Equal([1, 2], drawn.Distinct().Order());
        // A weight of 2500 in 10000 gives about 500 of 2000 draws; 300 to 700 is wide enough not
        // to fail by chance.
        Assert.InRange(drawn.Count(position => position == 1), 300, 700);
        Assert.Equal(0, Util.RandomPercentageList([0, 0]));
    }

    [Fact]
    public void Only_the_topmost_occurrence_leaves_a_stack()
    {
        // The last element pushed is on top, so the stack reads A, B, C, B from above, and the
        // upper B is the one to go.
        var stack = new Stack<string>(["B", "C", "B", "A"]);

        stack.Remove("B");

        Assert.Equal(["A", "C", "B"], stack);
    }

    [Fact]
    public void Colours_as_text()
    {
        // With eight digits the last two are the alpha, 80 in hex being 128; six digits mean
        // opaque.
        Assert.Equal(new SKColor(255, 0, 0, 128), "FF000080".HexadecimalToColor());
        Assert.Equal(new SKColor(0, 255, 0), "00ff00".HexadecimalToColor());
        Assert.Equal("#0A141E", new SKColor(10, 20, 30).ToRGBHex());
    }

    [Theory]
    [InlineData("MainLobby", "main_lobby")]
    [InlineData("mainLobby", "main_lobby")]
    [InlineData("ABC", "a_b_c")]
    [InlineData("", "")]
    public void Names_in_snake_case(string name, string expected) => Assert.Equal(expected, name.CamelToSnakeCase());

    /// <summary>
    /// 1500 minutes are 25 hours; the full day is dropped and 01:00 remains.
    /// </summary>
    [Theory]
    [InlineData(5, "00:05")]
    [InlineData(90, "01:30")]
    [InlineData(1500, "01:00")]
    public void Minutes_as_a_clock_shows_them(int minutes, string expected) => Assert.Equal(expected, minutes.IntToTimeSpan(":"));

    /// <summary>
    /// A single letter outside a syllable block fails the text, while Latin and Chinese characters
    /// pass.
    /// </summary>
    [Theory]
    [InlineData("가나다", true)]
    [InlineData("abc 海", true)]
    [InlineData("가ㄴ다", false)]
    public void Korean_letters_stand_in_whole_syllables(string text, bool isWhole) => Assert.Equal(isWhole, Util.CheckHangul(text));

    [Fact]
    public void A_stretch_of_time_ends_once_or_again_and_again()
    {
        var (once, again) = (new ElapsedTimeHelper(1, repeat: false), new ElapsedTimeHelper(1, repeat: true));
        // The sum passes 1 at the second step. Without repeat the helper keeps answering true,
        // with repeat it starts over.
        Assert.Equal([false, true, true], new[] { 0.6, 0.6, 0.1 }.Select(once.Update));
        Assert.Equal([false, true, false], new[] { 0.6, 0.6, 0.1 }.Select(again.Update));
        var told = 0;
        using var listening = again.onTimeOver.Subscribe(_ => told++);
        again.SetShortDelay();
        // The short delay is over after more than 0.1 and at most 0.21 seconds, instead of the
        // full second.
        Assert.Equal([false, true], new[] { 0.1, 0.11 }.Select(again.Update));
        again.Setup(3, repeat: true);
        Assert.Equal([false, true, false], new[] { 2, 1.1, 1 }.Select(again.Update));
        again.Reset();
        // Reset makes the next Update due at once, even with no time passed.
        Assert.True(again.Update(0));
        // One each from the short delay, the 3 seconds and the reset; the first end came before
        // the subscription.
        Assert.Equal(3, told);
    }

    [Fact]
    public void Ranges_are_written_the_same_in_every_country()
    {
        var before = CultureInfo.CurrentCulture;
        // German swaps the point and the comma, so a format that followed the culture would fail
        // below.
        CultureInfo.CurrentCulture = new("de-DE");
        try
        {
            var (whole, real) = (new Quellor.Game.Foundation.Range(3, 1200), new RangeF(0.5f, 2));
            Assert.Equal(["(3, 1200)", "(3, 1,200)", "(0.5, 2.0)", "(0.50, 2.00)"], new[] { $"{whole}", whole.ToString("N0"), $"{real}", real.ToString("F2") });
            Assert.Equal((3, 1200, 0.5f, 2f), (whole[0], whole[1], real[0], real[1]));
            Assert.Equal("Invalid Range index!", Assert.Throws<IndexOutOfRangeException>(() => whole[2]).Message);
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }
}
