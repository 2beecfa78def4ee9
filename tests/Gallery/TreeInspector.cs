/*
 * Lists the nodes of the open scene as indented rows and lets them be framed and hidden. Twice a
 * second OnUpdate walks the stage's roots into _nodes, and the list then asks this class, its own
 * source, for rows by index. DrawOver uses the same index to find the node under the pointer, so
 * _nodes and the list must be renewed together.
 */
using Quellor.Art.Core;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Gallery;

/// <summary>Lists what is on the stage. The row under the pointer is framed in the scene; a click hides it or shows it again.</summary>
sealed class TreeInspector : PaperList, IListSource
{
    const double RefreshSeconds = 0.5;

    static readonly Template Row = new("Cell/Node", () => new NodeRow());
    static readonly SKPaint Frame = new() { Color = Theme.Coral, Style = SKPaintStyle.Stroke, StrokeWidth = 3 };

    readonly GameLoop _loop;
    /// <summary>
    /// Depth first: each node stands directly before its children, so the indent alone shows the
    /// tree.
    /// </summary>
    readonly List<(SceneObject Node, int Depth)> _nodes = [];
    double _next;

    public TreeInspector(GameLoop loop)
    {
        _loop = loop;
        Source = this;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Unscaled time keeps the pace when the browser slows the clock to 1/20. As _next starts
        // at 0, the first update fills the list.
        if (_loop.Clock.UnscaledTime < _next) return;
        _next = _loop.Clock.UnscaledTime + RefreshSeconds;
        _nodes.Clear();
        // "Browser" is the name SceneBrowser gives its root, which holds this very list; the two
        // must stay the same.
        foreach (var root in _loop.Stage.Roots)
            if (root.Name != "Browser") Add(root, 0);
        ReloadData(factor: null);
    }

    protected override void DrawOver(SKCanvas canvas, float alpha)
    {
        base.DrawOver(canvas, alpha);
        foreach (var cell in VisibleCells)
            if (cell.Contains(_loop.Pointer.Position) && _nodes[cell.DataIndex].Node is UiObject node)
            {
                canvas.Save();
                // Replaces the list's own matrix by the node's, so its bounds can be drawn as they
                // are; Restore brings the old one back. Nodes that aren't a UiObject have no
                // bounds and get no frame.
                canvas.SetMatrix(node.ToScreen);
                canvas.DrawRect(node.Bounds, Frame);
                canvas.Restore();
            }
    }

    public int GetNumberOfCells(RecyclingList list) => _nodes.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => 34;

    public ListCell GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var row = (NodeRow)list.GetCellView(Row);
        row.Show(_nodes[dataIndex].Node, _nodes[dataIndex].Depth);
        return row;
    }

    void Add(SceneObject node, int depth)
    {
        _nodes.Add((node, depth));
        foreach (var child in node.Children) Add(child, depth + 1);
    }

    sealed class NodeRow : ListCell, IPressTarget
    {
        readonly Label _label;
        SceneObject? _node;

        public NodeRow()
        {
            TakesTouches = true;
            AddChild(_label = new Label { Anchor = Anchor.Fill, Size = 20, HasTags = false });
        }

        public void Show(SceneObject node, int depth)
        {
            _node = node;
            var size = node is UiObject ui ? $"  {ui.Width:0}x{ui.Height:0}" : "";
            // Two spaces for each level, and the type only where it differs from the name: a root
            // named "Gallery" gives "Gallery (UiObject)  1920x1080".
            _label.Text = new string(' ', depth * 2) + (node.Name == node.GetType().Name ? node.Name : $"{node.Name} ({node.GetType().Name})") + size;
            _label.Color = node.Active ? Theme.Ink : Theme.InkSoft.Fade(0.6f);
        }

        void IPressTarget.PointerDown(SKPoint at) { }

        void IPressTarget.PointerUp(SKPoint at, bool inside) { }

        void IPressTarget.Click()
        {
            // Add doesn't ask whether a node is active, so a hidden one stays in the list, faded
            // from the next refresh on, and can be clicked back.
            if (_node is { } node) node.Active = !node.Active;
        }
    }
}
