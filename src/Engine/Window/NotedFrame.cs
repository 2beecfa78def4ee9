using System.Numerics;
using SkiaSharp;

namespace Quellor.Engine.Window;

/// <summary>A frame as it was noted down: what moves, before the ground, if there is one.</summary>
readonly record struct NotedFrame(SKPicture Picture, Ground? Ground);

/// <inheritdoc cref="Ui.IGround.Begin"/>
readonly record struct Ground(SKPicture Picture, object Subject, Vector4 Places);
