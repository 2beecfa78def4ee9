using Quellor.Engine.Motion;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Ui;

public static class TextAnimationExtension
{
    /// <summary>Counts to a new number instead of letting it jump. Await the result to go on after the last one.</summary>
    public static Tween PlayNumberAnimation(this Label label, int startValue, int endValue, string stringFormat = "{0:N0}", float duration = 0.5f) =>
        label.PlayNumberAnimation(amount => label.Text = string.Format(stringFormat, (int)amount), startValue, endValue, duration);
}
