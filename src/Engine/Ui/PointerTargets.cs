using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>Told of presses that end on it or on something inside it that takes touches but doesn't listen itself.</summary>
public interface IPressTarget
{
    void PointerDown(SKPoint at);
    /// <param name="inside">Whether the pointer was still over the same control: then a click follows.</param>
    void PointerUp(SKPoint at, bool inside);
    void Click();
}

public interface IHoverTarget
{
    void PointerEnter();
    void PointerExit();
}

/// <summary>Takes a press over once it has become a drag; the pressed control then gets no click.</summary>
public interface IDragTarget
{
    bool WantsDrag(SKPoint from, SKPoint to);
    void DragStart(SKPoint at);
    void Drag(SKPoint at);
    void DragEnd(SKPoint at);
}

public interface IWheelTarget
{
    void Wheel(float steps);
}
