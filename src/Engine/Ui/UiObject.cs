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
            Anchor = Anchor.TopLeft;
            AnchoredPosition = new(value.Left, -value.Top);
            SizeDelta = new(value.Width, value.Height);
        }
    }

    // A group's three values, each handed down on its own.
    public float Alpha { get; set; } = 1;
    /// <summary>Controls below answer. When false they look disabled.</summary>
    public bool Interactable { get; set; } = true;
    /// <summary>False lets touches through to what lies behind, for all below.</summary>
    public bool BlocksTouches { get; set; } = true;

    /// <summary>Whether a touch can end on this very object.</summary>
    public bool TakesTouches { get; set; }

    /// <summary>Makes this a canvas of its own: higher orders are drawn, and hit, above all lower ones.</summary>
    public int? SortingOrder { get; set; }

    /// <summary>Hides what children draw outside of this.</summary>
    public bool Clips { get; set; }

    /// <summary>Left out by layouts, which otherwise place their children.</summary>
    public bool IgnoresLayout { get; set; }

    // Found by the layout of each frame.
    public float Width { get; private set; }
    public float Height { get; private set; }
    public SKRect Bounds => new(0, 0, Width, Height);
    public SKMatrix ToScreen { get; private set; } = SKMatrix.Identity;
    /// <summary>With all parents' alphas.</summary>
    public float VisibleAlpha { get; private set; } = 1;
    public bool IsInteractable { get; private set; } = true;
    internal bool IsTouchable { get; private set; } = true;

    public bool Contains(SKPoint screenPoint) =>
        ToScreen.TryInvert(out var back) && Bounds.Contains(back.MapPoint(screenPoint));

    /// <summary>A point of the screen in this object's drawing units.</summary>
    public SKPoint FromScreen(SKPoint screenPoint) => ToScreen.TryInvert(out var back) ? back.MapPoint(screenPoint) : default;

    /// <summary>Draws in local units, before the children. Multiply every colour by the alpha.</summary>
    protected internal virtual void Draw(SKCanvas canvas, float alpha) { }

    /// <summary>Draws in local units, over the children.</summary>
    protected internal virtual void DrawOver(SKCanvas canvas, float alpha) { }

    /// <summary>For layouts: gives the children their places, now that this object's own size is known.</summary>
    protected virtual void Arrange() { }

    /// <summary>The size this wants to have inside a layout.</summary>
    public virtual Vector2 PreferredSize => SizeDelta;

    internal void LayOut(Vector2 room, in SKMatrix parent, float alpha, bool interactable, bool touchable)
    {
        var from = AnchorMin * room;
        var to = AnchorMax * room;
        Width = MathF.Max(0, to.X - from.X + SizeDelta.X);
        Height = MathF.Max(0, to.Y - from.Y + SizeDelta.Y);
        var pivot = from + (to - from) * Pivot + AnchoredPosition;

        var local = SKMatrix.CreateTranslation(pivot.X, room.Y - pivot.Y);
        if (Rotation != 0) local = local.PreConcat(SKMatrix.CreateRotationDegrees(-Rotation));
        if (Scale != Vector2.One) local = local.PreConcat(SKMatrix.CreateScale(Scale.X, Scale.Y));
        local = local.PreConcat(SKMatrix.CreateTranslation(-Pivot.X * Width, (Pivot.Y - 1) * Height));
        ToScreen = parent.PreConcat(local);

        VisibleAlpha = alpha * Alpha;
        IsInteractable = interactable && Interactable;
        IsTouchable = touchable && BlocksTouches;

        Arrange();
        var size = new Vector2(Width, Height);
        for (var i = 0; i < Children.Count; i++)
            if (Children[i] is UiObject { Active: true } child) child.LayOut(size, ToScreen, VisibleAlpha, IsInteractable, IsTouchable);
    }
}
