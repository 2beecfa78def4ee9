using System.Numerics;
using Quellor.Engine.Objects;
using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>
/// A rectangle on the screen, held by its anchors to its parent. Positions grow upwards; what is drawn inside uses (0, 0) as the
/// upper left corner and grows downwards. One unit is a pixel at 1080 lines.
/// </summary>
public class UiObject : SceneObject
{
    bool _isReported;

    public UiObject() { }

    public UiObject(string name) : base(name) { }

    public Vector2 AnchorMin { get; set; } = new(0.5f);
    public Vector2 AnchorMax { get; set; } = new(0.5f);
    public Vector2 Pivot { get; set; } = new(0.5f);
    public Vector2 AnchoredPosition { get; set; }
    /// <summary>The size where both anchors are one point; else what is added to the distance between them.</summary>
    public Vector2 SizeDelta { get; set; }
    public Vector2 Scale { get; set; } = Vector2.One;
    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation { get; set; }

    /// <summary>Both anchors and the pivot in one word.</summary>
    public Anchor Anchor
    {
        get => new(AnchorMin, AnchorMax, Pivot);
        set => (AnchorMin, AnchorMax, Pivot) = (value.Min, value.Max, value.Pivot);
    }

    /// <summary>Places this by distances from the parent's upper left corner, growing downwards as painters count them.</summary>
    public SKRect Area
    {
        set
        {
            AnchorMin = AnchorMax = new(0, 1);
            // Held at the middle, so that it swells and turns in its place.
            Pivot = new(0.5f);
            AnchoredPosition = new(value.MidX, -value.MidY);
            SizeDelta = new(value.Width, value.Height);
        }
    }

    // A group's three values, each handed down on its own.
    public float Alpha { get; set; } = 1;
    /// <summary>Fades like one picture. Else each part fades by itself, and those behind shine through.</summary>
    public bool FadesAsOne { get; set; }
    /// <summary>Controls below answer. When false they look disabled.</summary>
    public bool Interactable { get; set; } = true;
    /// <summary>Neither this nor anything above is switched off.</summary>
    public bool IsInteractable
    {
        get
        {
            for (SceneObject? at = this; at is not null; at = at.Parent)
                if (at is UiObject { Interactable: false }) return false;
            return true;
        }
    }
    /// <summary>False lets touches through to what lies behind, for all below.</summary>
    public bool BlocksTouches { get; set; } = true;

    /// <summary>Whether a touch can end on this very object.</summary>
    public bool TakesTouches { get; set; }

    /// <summary>Makes this a canvas of its own: higher orders are drawn, and hit, above all lower ones.</summary>
    public int? SortingOrder { get; set; }

    /// <summary>Hides what children draw outside of this.</summary>
    public bool Clips { get; set; }
    /// <summary>Rounds the corners of what <see cref="Clips"/> leaves.</summary>
    public float ClipRadius { get; set; }

    /// <summary>Paints its whole rectangle with full colours: what lies behind needn't be drawn where this fills the screen.</summary>
    public bool IsOpaque { get; set; }

    /// <summary>Left out by layouts, which otherwise place their children.</summary>
    public bool IgnoresLayout { get; set; }
    /// <summary>In a row or column: this one's share of the room that the others leave. Its own length then doesn't count.</summary>
    public float Grows { get; set; }
    /// <summary>Takes the width, the height, that its contents want.</summary>
    public bool FitsWidth { get; set; }
    public bool FitsHeight { get; set; }

    // Found by the layout of each frame.
    public float Width { get; private set; }
    public float Height { get; private set; }
    public SKRect Bounds => new(0, 0, Width, Height);
    public SKMatrix ToScreen { get; private set; } = SKMatrix.Identity;
    /// <summary>With all parents' alphas.</summary>
    public float VisibleAlpha { get; private set; } = 1;
    internal bool IsTouchable { get; private set; } = true;

    public bool Contains(SKPoint screenPoint) => Width > 0 && Height > 0 && Bounds.Contains(FromScreen(screenPoint));

    /// <summary>A point of the screen in this object's drawing units.</summary>
    public SKPoint FromScreen(SKPoint screenPoint)
    {
        var m = ToScreen;
        var area = m.ScaleX * m.ScaleY - m.SkewX * m.SkewY;
        if (area == 0) return new SKPoint(float.NaN, float.NaN);
        var (x, y) = (screenPoint.X - m.TransX, screenPoint.Y - m.TransY);
        return new SKPoint((x * m.ScaleY - y * m.SkewX) / area, (y * m.ScaleX - x * m.SkewY) / area);
    }

    /// <summary>A point of this object, in drawing units, on the screen.</summary>
    public SKPoint ToScreenPoint(SKPoint point)
    {
        var m = ToScreen;
        return new SKPoint(m.ScaleX * point.X + m.SkewX * point.Y + m.TransX, m.SkewY * point.X + m.ScaleY * point.Y + m.TransY);
    }

    /// <summary>Draws in local units, before the children. Multiply every colour by the alpha.</summary>
    protected internal virtual void Draw(SKCanvas canvas, float alpha) { }

    /// <summary>Draws in local units, over the children.</summary>
    protected internal virtual void DrawOver(SKCanvas canvas, float alpha) { }

    /// <summary>For layouts: gives the children their places, now that this object's own size is known.</summary>
    protected virtual void Arrange() { }

    /// <summary>The size this wants to have.</summary>
    public virtual Vector2 PreferredSize => SizeDelta;

    internal void LayOut(Vector2 room, in SKMatrix parent, float alpha, bool touchable)
    {
        var from = AnchorMin * room;
        var to = AnchorMax * room;
        // The height of wrapped words follows from their width.
        if (FitsWidth) Fit(PreferredSize with { Y = SizeDelta.Y });
        Width = MathF.Max(0, to.X - from.X + SizeDelta.X);
        if (FitsHeight) Fit(PreferredSize with { X = SizeDelta.X });
        Height = MathF.Max(0, to.Y - from.Y + SizeDelta.Y);
        ToScreen = Place(parent, from + (to - from) * Pivot + AnchoredPosition, room.Y);

        VisibleAlpha = alpha * Alpha;
        IsTouchable = touchable && BlocksTouches;

        try
        {
            Arrange();
        }
        catch (Exception error)
        {
            Report("arranged", error);
        }
        var size = new Vector2(Width, Height);
        for (var i = 0; i < Children.Count; i++)
            if (Children[i] is UiObject { Active: true } child) child.LayOut(size, ToScreen, VisibleAlpha, IsTouchable);
    }

    /// <summary>A fault that comes back with every frame is told once.</summary>
    internal void Report(string what, Exception error)
    {
        if (!_isReported) Log.Error(GetType().Name, $"{Name} can't be {what}: {error}");
        _isReported = true;
    }

    void Fit(Vector2 size)
    {
        // It grows away from the edge that it holds on to, whatever its pivot.
        if (AnchorMin == AnchorMax) AnchoredPosition += (Pivot - AnchorMin) * (size - SizeDelta);
        SizeDelta = size;
    }

    /// <summary>Written out, since this runs for every object in every frame.</summary>
    SKMatrix Place(in SKMatrix parent, Vector2 pivot, float roomHeight)
    {
        var (sin, cos) = Rotation == 0 ? (0, 1) : MathF.SinCos(-Rotation * MathF.PI / 180);
        var (xx, xy, yx, yy) = (cos * Scale.X, -sin * Scale.Y, sin * Scale.X, cos * Scale.Y);
        var (left, top) = (-Pivot.X * Width, (Pivot.Y - 1) * Height);
        var x = pivot.X + xx * left + xy * top;
        var y = roomHeight - pivot.Y + yx * left + yy * top;
        return new SKMatrix(
            parent.ScaleX * xx + parent.SkewX * yx, parent.ScaleX * xy + parent.SkewX * yy, parent.ScaleX * x + parent.SkewX * y + parent.TransX,
            parent.SkewY * xx + parent.ScaleY * yx, parent.SkewY * xy + parent.ScaleY * yy, parent.SkewY * x + parent.ScaleY * y + parent.TransY,
            0, 0, 1);
    }
}
