using SkiaSharp;

namespace Quellor.Engine.Window;

/// <summary>A frame as it was noted down: what moves, before the ground, if there is one.</summary>
readonly record struct NotedFrame(SKPicture Picture, Ground? Ground);

/// <param name="Subject">What it shows.</param>
/// <param name="View">Where its origin lies on the screen, and its scale.</param>
readonly record struct Ground(SKPicture Picture, object Subject, SKPoint3 View);
