using SkiaSharp;

namespace Quellor.Engine.Window;

/// <summary>Where a frame is drawn before the window shows it.</summary>
interface ICanvasTarget : IDisposable
{
    void Resize(int width, int height);
    SKCanvas Begin();
    void Show();
}
