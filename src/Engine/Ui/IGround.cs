using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>
/// Takes what lies behind all else, fills the window and moves slowly. Where there is no graphics card only half of it is drawn anew in
/// each frame: a cloud that is a sixtieth of a second late isn't seen, and it is half of a frame's work.
/// </summary>
public interface IGround
{
    /// <summary>A canvas for this frame's ground, placed as the given one is.</summary>
    /// <param name="picture">What is shown; with another one all is drawn anew.</param>
    /// <param name="view">Where the picture's origin lies on the screen, and its scale; a view that moves draws all anew too.</param>
    SKCanvas Begin(SKCanvas frame, object picture, SKPoint3 view);
}
