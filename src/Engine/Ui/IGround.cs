using System.Numerics;
using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>
/// Takes what lies behind all else, fills the window and moves slowly. Where there is no graphics card only half of it is drawn anew in
/// each frame: a cloud that is a sixtieth of a second late isn't seen, and it is half of a frame's work.
/// </summary>
public interface IGround
{
    /// <summary>A canvas for this frame's ground, placed as the given one is.</summary>
    /// <param name="subject">What is shown; another one is drawn whole.</param>
    /// <param name="places">Where things stand that may also move quickly, in pixels: once one has moved, all is drawn anew.</param>
    SKCanvas Begin(SKCanvas frame, object subject, Vector4 places);
}
