/*
 * Moves a progress bar up and down on a game loop and checks its value, its text and the remainder
 * that the awaited move returns. Moves take loop time, so the tests run the loop before they
 * await.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Tests.Ui;

public sealed class ProgressBarControllerTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly ProgressBarController _bar;

    public ProgressBarControllerTests() => _bar = _loop.Stage.Add(new ProgressBarController());

    public void Dispose() => _loop.Dispose();

    /// <summary>
    /// Upwards, what is left is the sum less the maximum: 80 + 50 - 100 = 30, or -10 where room
    /// remains. Downwards it is the sum itself: 20 - 50 = -30. A bar at 0 goes down from full, so
    /// -30 ends at 70.
    /// </summary>
    [Theory]
    [InlineData(80, 50, 100, 30)]
    [InlineData(80, 10, 90, -10)]
    [InlineData(0, -30, 70, 70)]
    [InlineData(20, -50, 0, -30)]
    public async Task It_runs_to_its_end_and_tells_what_is_left(float from, float amount, float end, float left)
    {
        _bar.SetInitializedValue(FormatterType.Ratio, 100, from);
        var move = amount > 0 ? _bar.IncreaseProduction(amount) : _bar.DecreaseProduction(amount);
        _loop.Run(0.1);
        Assert.False(move.IsCompleted);
        _loop.Run(0.4);
        Assert.True(move.IsCompletedSuccessfully);
        Assert.Equal((end, left), (_bar.Value, await move));
    }

    /// <summary>
    /// Fractions are cut, not rounded: two of three give 66%. A maximum of 0 gives 0% and no failed
    /// division.
    /// </summary>
    [Theory]
    [InlineData(FormatterType.Percent, 3, 2, "66%")]
    [InlineData(FormatterType.Ratio, 10, 2.7f, "2 / 10")]
    [InlineData(FormatterType.Custom, 2000, 1234.4f, "1,234%")]
    [InlineData(FormatterType.Percent, 0, 0, "0%")]
    public void It_says_how_much_there_is(FormatterType type, float max, float value, string text)
    {
        _bar.SetInitializedValue(type, max, value);
        Assert.Equal(text, _bar.Text);
    }

    [Fact]
    public async Task Without_a_format_it_writes_on_as_before_and_the_other_way_it_jumps()
    {
        _bar.SetInitializedValue(FormatterType.Ratio, 100, 20, "");
        _bar.ChangeDisplayFormat(FormatterType.None);
        // No loop runs here, so the move has to finish at once: 20 - 10 = 10, and 10 - 100 = -90
        // is left.
        Assert.Equal(-90, await _bar.IncreaseProduction(-10));
        Assert.Equal("10 / 100", _bar.Text);
        _bar.CustomFormatter = "{0} of {1} fish";
        _bar.ChangeDisplayFormat(FormatterType.CustomRatio);
        Assert.Equal("10 of 100 fish", _bar.Text);
    }
}
