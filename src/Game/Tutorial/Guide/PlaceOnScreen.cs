using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Tutorial.Guide;

static class PlaceOnScreen
{
    /// <summary>Where another control stands, as the drawing one measures.</summary>
    public static SKRect PlaceOf(this UiObject self, UiObject control)
    {
        var (from, to) = (self.FromScreen(control.ToScreenPoint(default)), self.FromScreen(control.ToScreenPoint(new(control.Width, control.Height))));
        return new(from.X, from.Y, to.X, to.Y);
    }
}
