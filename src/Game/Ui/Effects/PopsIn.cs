using System.Numerics;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Effects;

/// <summary>For things handed over: they come one after the other, each with a little bounce.</summary>
/// <param name="place">In their row, from 0.</param>
public sealed class PopsIn(int place) : Component
{
    /// <summary>The popup around them comes first.</summary>
    const float First = 0.14f;
    const float Apart = 0.06f, Seconds = 0.28f;

    protected override void OnCreated()
    {
        var body = (UiObject)Owner;
        body.Scale = Vector2.Zero;
        Tweens.Value(0, 1, Seconds, scale => body.Scale = new(scale)).After(First + Apart * place).With(Easing.OutBack).Unscaled().On(body, "scale");
    }
}
