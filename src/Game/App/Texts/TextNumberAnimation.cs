using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;

namespace Quellor.Game.App.Texts;

/// <summary>Numbers that count to their new value.</summary>
public static class TextNumberAnimation
{
    const string Count = "count";

    /// <summary>
    /// Counts the second half of the way, which is what the eye follows. A new count on the same label takes the place of the old one.
    /// A label that is not to be seen gets its new value at once.
    /// </summary>
    /// <param name="write">Puts an amount on the label.</param>
    public static Tween PlayNumberAnimation(this UiObject label, Action<double> write, double from, double to, float seconds)
    {
        var middle = from + (to - from) / 2;
        var count = Tweens.Run(seconds, part => write(part >= 1 ? to : Math.Floor(middle + (to - middle) * part)))
            .With(Easing.Linear)
            .On(label, Count);
        if (!label.ActiveInHierarchy) count.Complete();
        return count;
    }

    /// <summary>Leaves the label as it is now.</summary>
    public static void StopNumberAnimation(this UiObject label) => GameLoop.Current.Tweens.Kill(label, Count);
}
