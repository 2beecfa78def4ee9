using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>
/// Lays out, draws and hits all rectangles among the stage's roots. The reference is 1920x1080; other shapes of window get more
/// room in one direction, never less.
/// </summary>
public sealed class Screen(GameLoop loop)
{
    public static readonly Vector2 Reference = new(1920, 1080);

    readonly List<(int Order, int Place, UiObject Root)> _canvases = [];
    readonly List<(UiObject Canvas, UiObject Cover)> _covers = [];
    readonly PointerRouter _pointer = new(loop);
    readonly FocusRouter _keys = new(loop);
    readonly SKPaint _fade = new();
    UiObject? _cover;
    bool _isHidden;
    /// <summary>Of the picture that is drawn now: what is in it doesn't fade once more.</summary>
    float _fadedAlpha = 1;

    /// <summary>Without being asked, the drawing library uses only what all processors can do, and takes half as long again.</summary>
    static Screen() => SKGraphics.Init();

    /// <summary>In pixels.</summary>
    public Vector2 WindowSize { get; private set; } = Reference;

    /// <summary>Pixels for one unit.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>In units; at least the reference in both directions.</summary>
    public Vector2 Size { get; private set; } = Reference;

    /// <summary>Whether the window fills the player's screen. May be set; the window follows.</summary>
    public bool IsFull { get; set; }

    /// <summary>Switches all of the UI's pointer and keyboard input off.</summary>
    public bool IsInputEnabled { get; set; } = true;

    /// <summary>Set by a window that saves work there.</summary>
    public IGround? Ground { get; internal set; }

    /// <summary>The control that gets the keyboard.</summary>
    public UiObject? Focus { get; set; }

    /// <summary>What takes touches below the pointer.</summary>
    public UiObject? Hovered { get; internal set; }

    public void Resize(float width, float height)
    {
        WindowSize = new(MathF.Max(1, width), MathF.Max(1, height));
        Scale = MathF.Min(WindowSize.X / Reference.X, WindowSize.Y / Reference.Y);
        Size = WindowSize / Scale;
    }

    public void Draw(SKCanvas canvas)
    {
        _isHidden = _cover is not null;
        for (var i = 0; i < _canvases.Count; i++) DrawTree(canvas, _canvases[i].Root);
        canvas.ResetMatrix();
    }

    /// <summary>The topmost object that takes touches at a point of the window.</summary>
    /// <param name="throughLocks">What the player sees there, though a lock keeps touches from it.</param>
    public UiObject? Hit(SKPoint at, bool throughLocks = false)
    {
        for (var i = _canvases.Count - 1; i >= 0; i--)
        {
            // An earlier press of this frame may have closed it.
            if (_canvases[i].Root is { ActiveInHierarchy: true } root && Hit(root, at, throughLocks) is { } hit) return hit;
        }
        return null;
    }

    /// <summary>What a click couldn't reach, because a popup lies over it, the keyboard mustn't reach either.</summary>
    public bool IsReachable(UiObject control)
    {
        SceneObject? at = Hit(control.ToScreenPoint(new(control.Width / 2, control.Height / 2)));
        while (at is not null && at != control) at = at.Parent;
        return at is not null;
    }

    internal void RouteInput()
    {
        _pointer.Run(IsInputEnabled);
        if (IsInputEnabled) _keys.Run();
    }

    internal void Layout()
    {
        _canvases.Clear();
        _covers.Clear();
        var toWindow = SKMatrix.CreateScale(Scale, Scale);
        var roots = loop.Stage.Roots;
        for (var i = 0; i < roots.Count; i++)
            if (roots[i] is UiObject { Active: true } root)
            {
                root.LayOut(Size, toWindow, 1, true);
                Collect(root, root);
            }
        // Insertion sort: nearly always in order, stable, and without garbage.
        for (var i = 1; i < _canvases.Count; i++)
            for (var j = i; j > 0 && _canvases[j - 1].Order > _canvases[j].Order; j--)
                (_canvases[j - 1], _canvases[j]) = (_canvases[j], _canvases[j - 1]);
        _cover = LastCover();
        if (Focus is { } focus && !focus.ActiveInHierarchy) Focus = null;
    }

    void Collect(UiObject at, UiObject canvas)
    {
        if (at == canvas || at.SortingOrder is not null)
        {
            canvas = at;
            _canvases.Add((at.SortingOrder ?? 0, _canvases.Count, at));
        }
        if (at.IsOpaque && at.VisibleAlpha > 0.998f && FillsWindow(at)) _covers.Add((canvas, at));
        for (var i = 0; i < at.Children.Count; i++)
            if (at.Children[i] is UiObject { Active: true } child) Collect(child, canvas);
    }

    /// <summary>Of all that hide what lies behind them the one drawn last.</summary>
    UiObject? LastCover()
    {
        if (_covers.Count == 0) return null;
        for (var i = _canvases.Count - 1; i >= 0; i--)
            for (var j = _covers.Count - 1; j >= 0; j--)
                if (_covers[j].Canvas == _canvases[i].Root) return _covers[j].Cover;
        return null;
    }

    bool FillsWindow(UiObject at)
    {
        var m = at.ToScreen;
        return m is { SkewX: 0, SkewY: 0 } && m.TransX < 1 && m.TransY < 1
            && m.TransX + at.Width * m.ScaleX > WindowSize.X - 1 && m.TransY + at.Height * m.ScaleY > WindowSize.Y - 1;
    }

    void DrawTree(SKCanvas canvas, UiObject at)
    {
        if (at.VisibleAlpha <= 0.002f) return;
        var alpha = at.VisibleAlpha / _fadedAlpha;
        if (!at.FadesAsOne || _isHidden || alpha > 0.998f)
        {
            DrawParts(canvas, at);
            return;
        }
        var outer = _fadedAlpha;
        (_fade.Color, _fadedAlpha) = (SKColors.White.WithAlpha((byte)(alpha * 255)), at.VisibleAlpha);
        canvas.SaveLayer(_fade);
        DrawParts(canvas, at);
        canvas.Restore();
        _fadedAlpha = outer;
    }

    void DrawParts(SKCanvas canvas, UiObject at)
    {
        Paint(canvas, at, over: false);
        if (at.Clips)
        {
            canvas.Save();
            canvas.SetMatrix(at.ToScreen);
            if (at.ClipRadius > 0)
            {
                using var round = new SKRoundRect(at.Bounds, at.ClipRadius);
                canvas.ClipRoundRect(round, SKClipOperation.Intersect, true);
            }
            else canvas.ClipRect(at.Bounds);
        }
        for (var i = 0; i < at.Children.Count; i++)
            if (at.Children[i] is UiObject { Active: true, SortingOrder: null } child) DrawTree(canvas, child);
        if (at.Clips) canvas.Restore();
        Paint(canvas, at, over: true);
    }

    /// <summary>One faulty painter doesn't take the rest of the picture with it.</summary>
    void Paint(SKCanvas canvas, UiObject at, bool over)
    {
        if (_isHidden && (over || at != _cover)) return;
        _isHidden = false;
        canvas.SetMatrix(at.ToScreen);
        var saves = canvas.SaveCount;
        try
        {
            if (over) at.DrawOver(canvas, at.VisibleAlpha / _fadedAlpha);
            else at.Draw(canvas, at.VisibleAlpha / _fadedAlpha);
        }
        catch (Exception error)
        {
            canvas.RestoreToCount(saves);
            at.Report("drawn", error);
        }
    }

    static UiObject? Hit(UiObject at, SKPoint point, bool throughLocks)
    {
        if (at.Clips && !at.Contains(point)) return null;
        for (var i = at.Children.Count - 1; i >= 0; i--)
            if (at.Children[i] is UiObject { Active: true, SortingOrder: null } child && Hit(child, point, throughLocks) is { } hit) return hit;
        return at.TakesTouches && at.IsTouchable && at.Contains(point) && !(throughLocks && at is TouchLock) ? at : null;
    }
}
