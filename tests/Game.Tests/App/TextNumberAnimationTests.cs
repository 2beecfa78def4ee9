/*
 * Runs a number animation on a UiObject, once on the stage and once off it, and records the values
 * passed to the callback.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;

namespace Quellor.Game.Tests.App;

public sealed class TextNumberAnimationTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly UiObject _label = new();
    readonly List<double> _shown = [];

    [Fact]
    public void A_visible_label_counts_the_second_half_of_the_way()
    {
        _loop.Stage.Add(_label);
        _label.PlayNumberAnimation(_shown.Add, 100, 200, 1);

        _loop.Run(2);

        // From 100 to 200 the first value shown is the midpoint, 150.
        Assert.Equal((150, 200), (_shown[0], _shown[^1]));
        Assert.Equal(_shown.Order(), _shown);
        Assert.True(_shown.Count > 30);
    }

    [Fact]
    public void A_hidden_label_has_its_value_at_once()
    {
        _label.PlayNumberAnimation(_shown.Add, 100, 200, 1);

        // The loop never runs here, so 200 must come from the call itself.
        Assert.Equal([200], _shown);
    }

    public void Dispose() => _loop.Dispose();
}
