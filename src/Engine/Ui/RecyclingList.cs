using System.Numerics;
using Quellor.Engine.Templates;

namespace Quellor.Engine.Ui;

/// <summary>
/// A list of any length that keeps only its visible cells alive and gives those that leave new entries. Cells may differ in length
/// and in kind.
/// </summary>
public class RecyclingList : ScrollView
{
    readonly List<ListCell> _cells = [];
    readonly Dictionary<Template, Stack<ListCell>> _resting = [];
    double[] _starts = [0];
    int _count, _first;
    bool _isFilling, _reloadsAgain;
    float? _againFactor;
    (int Index, float InView, float InCell)? _jump;
    float _reloadFactor = float.NaN;

    /// <summary>Whom the list asks for its entries.</summary>
    public IListSource? Source { get; set; }

    public float Spacing { get; set; }
    public Insets Padding { get; set; }

    /// <summary>Where the cells lie when they don't fill the view, or aren't as broad as it.</summary>
    public Alignment ChildAlignment { get; set; }

    /// <summary>Cells are as broad as the list; otherwise they keep the breadth of their template.</summary>
    public bool Stretches { get; set; } = true;

    /// <summary>A new cell was built. It comes alive after this: the time to inject it.</summary>
    public Action<ListCell>? CellCreated { get; set; }
    public Action<ListCell>? CellShown { get; set; }
    public Action<ListCell>? CellWillRecycle { get; set; }

    /// <summary>The living cells, in the order of their entries.</summary>
    public IReadOnlyList<ListCell> VisibleCells => _cells;

    public override float ContentLength => (float)_starts[_count] + Before + After;

    float Before => IsHorizontal ? Padding.Left : Padding.Top;
    float After => IsHorizontal ? Padding.Right : Padding.Bottom;

    /// <summary>Asks for everything again.</summary>
    /// <param name="factor">Where the list stands then: 0 at its start, 1 at its end. None keeps its place.</param>
    public void ReloadData(float? factor = 0)
    {
        if (_isFilling)
        {
            // A cell asked for it while it was given its entry.
            (_reloadsAgain, _againFactor) = (true, factor);
            return;
        }
        RecycleAll();
        _count = Math.Max(0, Source?.GetNumberOfCells(this) ?? 0);
        if (_starts.Length <= _count) Array.Resize(ref _starts, Math.Max(_count + 1, _starts.Length * 2));
        _starts[0] = 0;
        for (var i = 0; i < _count; i++) _starts[i + 1] = _starts[i] + Length(Source!.GetCellViewSize(this, i)) + (i < _count - 1 ? Spacing : 0);
        _jump = null;
        _reloadFactor = float.NaN;
        if (ViewLength <= 0)
        {
            // Not laid out yet: the place is found as soon as the list knows its size.
            _reloadFactor = factor ?? float.NaN;
            return;
        }
        if (factor is { } part) Factor = part;
        else Stop(Position);
        ShowCells();
    }

    /// <summary>Has the visible cells drawn anew, without giving them their entries again.</summary>
    public void RefreshActiveCellViews()
    {
        for (var i = 0; i < _cells.Count; i++) _cells[i].RefreshCellView();
    }

    /// <summary>Puts a point of an entry's cell on a point of the view; both count from 0 at the start to 1 at the end.</summary>
    public void JumpToDataIndex(int dataIndex, float scrollerOffset = 0, float cellOffset = 0)
    {
        if (_count == 0) return;
        dataIndex = Math.Clamp(dataIndex, 0, _count - 1);
        if (ViewLength <= 0)
        {
            _jump = (dataIndex, scrollerOffset, cellOffset);
            return;
        }
        Stop(Before + (float)_starts[dataIndex] + LengthOf(dataIndex) * cellOffset - ViewLength * scrollerOffset);
        ShowCells();
    }

    /// <summary>The living cell of an entry; none when it is out of sight.</summary>
    public ListCell? GetCellViewAtDataIndex(int dataIndex) =>
        dataIndex >= _first && dataIndex < _first + _cells.Count && _cells[dataIndex - _first] is { DataIndex: >= 0 } cell ? cell : null;

    /// <summary>For sources: a cell made from a template, a used one if there is any.</summary>
    public ListCell GetCellView(Template template)
    {
        if (!_resting.TryGetValue(template, out var resting)) _resting[template] = resting = new Stack<ListCell>();
        while (resting.Count > 0)
        {
            var used = resting.Pop();
            if (!used.IsAlive) continue;
            used.Active = true;
            return used;
        }
        var made = template.Copy();
        if (made is not ListCell cell) throw new InvalidOperationException($"The template {template.Path} makes a {made.GetType().Name}, not a cell for {Name}.");
        if (cell.CellIdentifier.Length == 0) cell.CellIdentifier = template.Name;
        cell.Pool = resting;
        CellCreated?.Invoke(cell);
        Content.AddChild(cell);
        return cell;
    }

    protected override void Arrange()
    {
        if (ViewLength > 0 && !float.IsNaN(_reloadFactor))
        {
            Factor = _reloadFactor;
            _reloadFactor = float.NaN;
        }
        if (ViewLength > 0 && _jump is { } jump)
        {
            _jump = null;
            JumpToDataIndex(jump.Index, jump.InView, jump.InCell);
        }
        ShowCells();
        Content.SizeDelta = IsHorizontal ? new Vector2(ContentLength, 0) : new Vector2(0, ContentLength);
        base.Arrange();
    }

    void ShowCells()
    {
        if (_isFilling || ViewLength <= 0) return;
        _isFilling = true;
        try
        {
            var free = MathF.Max(0, ViewLength - ContentLength) * (IsHorizontal ? ChildAlignment.Across() : ChildAlignment.Down());
            var (first, end) = (0, 0);
            if (_count > 0)
            {
                first = EntryAt(Position - Before - free);
                end = first;
                while (end < _count && _starts[end] < Position - Before - free + ViewLength) end++;
            }
            while (_cells.Count > 0 && _first < first) Recycle(0);
            while (_cells.Count > 0 && _first + _cells.Count > end) Recycle(_cells.Count - 1);
            if (_cells.Count == 0) _first = first;
            while (_first > first) Show(_first - 1, 0);
            while (_first + _cells.Count < end) Show(_first + _cells.Count, _cells.Count);
            for (var i = 0; i < _cells.Count; i++) Place(_cells[i], free);
        }
        finally
        {
            _isFilling = false;
        }
        if (!_reloadsAgain) return;
        _reloadsAgain = false;
        ReloadData(_againFactor);
    }

    void Show(int dataIndex, int at)
    {
        var cell = Source!.GetCellView(this, dataIndex, at) ?? new ListCell();
        if (cell.Parent != Content) Content.AddChild(cell);
        cell.DataIndex = dataIndex;
        if (at == 0) _first = dataIndex;
        _cells.Insert(at, cell);
        CellShown?.Invoke(cell);
    }

    void Recycle(int at)
    {
        var cell = _cells[at];
        _cells.RemoveAt(at);
        if (at == 0) _first++;
        CellWillRecycle?.Invoke(cell);
        cell.DataIndex = -1;
        cell.Active = false;
        if (cell.Pool is Stack<ListCell> resting) resting.Push(cell);
        else cell.Destroy();
    }

    void RecycleAll()
    {
        // From the end: the next reload then finds each cell at the place where it was.
        while (_cells.Count > 0) Recycle(_cells.Count - 1);
    }

    void Place(ListCell cell, float free)
    {
        var start = Before + free + (float)_starts[cell.DataIndex];
        var length = LengthOf(cell.DataIndex);
        var room = IsHorizontal ? Height - Padding.Height : Width - Padding.Width;
        var breadth = Stretches ? room : IsHorizontal ? cell.SizeDelta.Y : cell.SizeDelta.X;
        var side = (IsHorizontal ? Padding.Top : Padding.Left) + (room - breadth) * (IsHorizontal ? ChildAlignment.Down() : ChildAlignment.Across());
        cell.AnchorMin = cell.AnchorMax = new Vector2(0, 1);
        var size = IsHorizontal ? new Vector2(length, breadth) : new Vector2(breadth, length);
        var corner = IsHorizontal ? new Vector2(start, side) : new Vector2(side, start);
        cell.SizeDelta = size;
        cell.AnchoredPosition = new Vector2(corner.X + cell.Pivot.X * size.X, -corner.Y - (1 - cell.Pivot.Y) * size.Y);
    }

    /// <summary>Cells without any length would all have to live at once.</summary>
    static float Length(float wanted) => wanted > 1 ? wanted : 1;

    float LengthOf(int dataIndex) => (float)(_starts[dataIndex + 1] - _starts[dataIndex]) - (dataIndex < _count - 1 ? Spacing : 0);

    /// <summary>The first entry that reaches beyond a place.</summary>
    int EntryAt(double place)
    {
        var (low, high) = (0, _count - 1);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (_starts[middle + 1] <= place) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
