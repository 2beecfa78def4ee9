/*
 * Pins down how amounts become text: short with unit letters in several roundings, in full with
 * separators, or as a percentage, along with the BigInteger helpers for factors and roots. The
 * roundings differ on purpose by place, and ItemHelper picks one by currency and place. Letters
 * and digit counts are static settings, which one test changes and puts back.
 */
using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Start;

namespace Quellor.Game.Tests.App;

public class NumberTextTests
{
    /// <summary>
    /// A letter stands for three digits, so z is 10^78 and aa follows at 10^81. Rounding comes
    /// before the choice of letter: 999.6 becomes 1000 and so 1a.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(0.4, "0")]
    [InlineData(-0.4, "0")]
    [InlineData(999.4, "999")]
    [InlineData(999.6, "1a")]
    [InlineData(1000, "1a")]
    [InlineData(1234, "1.234a")]
    [InlineData(-1234, "-1.234a")]
    [InlineData(-123, "-123")]
    [InlineData(999999, "999.999a")]
    [InlineData(1234567, "1.235b")]
    [InlineData(1e9, "1c")]
    [InlineData(1e78, "1z")]
    [InlineData(1e81, "1aa")]
    [InlineData(1e84, "1ab")]
    public void Big_numbers_are_short(double amount, string expected) => Assert.Equal(expected, amount.ToPointString());

    [Fact]
    public void Whole_numbers_have_two_decimals() => Assert.Equal("1.23a", 1234.ToPointString());

    /// <summary>
    /// The factor is cut to whole ten-thousandths: 0.57 * 10000 falls just below 5700 in floating
    /// point and counts as 5699.
    /// </summary>
    [Fact]
    public void Real_factors_count_in_ten_thousandths()
    {
        Assert.Equal(15 * BigInteger.Pow(10, 29), BigInteger.Pow(10, 30).MultiplyWithRealNumber(1.5));
        Assert.Equal(5699, new BigInteger(10000).MultiplyWithRealNumber(0.57));
        Assert.Equal(3899, new BigInteger(10000).MultiplyWithRealNumber(0.39f));
    }

    /// <summary>
    /// The last case has more digits than a double can hold; a root taken through one would round
    /// up to 10000000000.
    /// </summary>
    [Theory]
    [InlineData("0", "0")]
    [InlineData("3", "1")]
    [InlineData("8", "2")]
    [InlineData("15", "3")]
    [InlineData("16", "4")]
    [InlineData("100000000000000000000", "10000000000")]
    [InlineData("99999999999999999999", "9999999999")]
    public void Roots_are_rounded_down(string number, string root) => Assert.Equal(BigInteger.Parse(root), BigInteger.Parse(number).Sqrt());

    /// <summary>
    /// Abilities count in hundredths of a percent, so 1500 is 15%. Anything over 9999 items shows
    /// as 9999+.
    /// </summary>
    [Fact]
    public void Amounts_and_percentages()
    {
        Assert.Equal("9,999", StringDefines.ToInventoryItemAmountString(9999));
        Assert.Equal("9999+", StringDefines.ToInventoryItemAmountString(9999.5));
        Assert.Equal("15%", StringDefines.ToAbilityPercentName(1500));
        Assert.Equal("1,234.56%", StringDefines.ToAbilityPercentName(123456));
    }

    /// <summary>
    /// Cut, not rounded: 999,999 stays 999a. Amounts below 100,000 are written out.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(999.4, "999")]
    [InlineData(1078, "1,078")]
    [InlineData(99_999.9, "99,999")]
    [InlineData(123_456, "123a")]
    [InlineData(999_999, "999a")]
    [InlineData(-1_290_000, "-1.29b")]
    public void Bars_show_three_figures(double amount, string text) => Assert.Equal(text, amount.ToShortString());

    /// <summary>
    /// Gold of 123,456,789 is rounded to 123.457b in the purse, cut to 123b in a cell and rounded
    /// up to 124b on a button, so a price isn't shown too low.
    /// </summary>
    [Theory]
    [InlineData(CurrencyType.Gold, 999, "999", "999", "999")]
    [InlineData(CurrencyType.Gold, 1_234, "1.234a", "1.23a", "1.24a")]
    [InlineData(CurrencyType.Gold, 123_456_789, "123.457b", "123b", "124b")]
    [InlineData(CurrencyType.VeskoCoin, 1_234_567, "1,234,567", "1.23b", "1.24b")]
    [InlineData(CurrencyType.EnergyOfSea, 12.9, "12", "12", "13")]
    public void Gold_is_written_short_and_all_else_in_full_where_there_is_room(CurrencyType type, double amount, string inPurse, string inCell, string onButton) =>
        Assert.Equal((inPurse, inCell, onButton), (ItemHelper.ToCurrencyString(type, amount), ItemHelper.ToShortString((int)type, amount), ItemHelper.ToPriceString(type, amount)));

    [Fact]
    public void Digits_decimals_and_letters_are_settings()
    {
        var letters = BigIntegerExtension.PointString;
        try
        {
            // With four digits to a unit, 123,456,789 is 1.23 times 10^8, hence 1.2 of the second
            // unit. Gold is no longer among the short currencies and is written out.
            GameSettings.Install(new() { NumberOfDigitsForPointStr = 4, NumberOfDigitsForDecimalPoint = 1, UsePointStrInThisCurrencyTypes = [CurrencyType.VeskoCoin] });
            BigIntegerExtension.OverridePointString(["", "万", "亿"]);
            Assert.Equal(("1.2亿", "12,345"), (ItemHelper.ToCurrencyString(CurrencyType.VeskoCoin, 123_456_789), ItemHelper.ToCurrencyString(CurrencyType.Gold, 12_345)));
            // 10^12 is the third unit, one more than the list has, so the names start doubling as
            // in aa.
            Assert.Equal("1万万", 1e12.ToPointString());
        }
        finally
        {
            GameSettings.Install(new());
            BigIntegerExtension.OverridePointString(letters);
        }
    }

    /// <summary>
    /// Cut to the whole unit: 1.999999 million is still 1b.
    /// </summary>
    [Fact]
    public void Whole_units_are_counted_without_rounding() => Assert.Equal("1b", new BigInteger(1_999_999).ToOriginPointString());

    /// <summary>
    /// Rounded up to three figures, and on to the next letter if needed: 999,900 is 999.9a, becomes
    /// 1000a and is written 1b.
    /// </summary>
    [Theory]
    [InlineData(12.3, "13")]
    [InlineData(12, "12")]
    [InlineData(99_999.5, "100a")]
    [InlineData(123_000, "123a")]
    [InlineData(123_001, "124a")]
    [InlineData(1_231_000, "1.24b")]
    [InlineData(999_900, "1b")]
    public void Prices_are_rounded_up(double price, string text) => Assert.Equal(text, price.ToPriceString());
}
