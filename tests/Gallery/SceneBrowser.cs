/*
 * Puts a panel over the gallery from which scenes are searched, opened and looked at. The
 * constructor builds the controls once and adds them to the stage so that they outlive scenes;
 * Open then clears every other root and lets SceneShelf build the chosen scene. The list asks this
 * class for its rows, which come from _names, while _open tells which row is highlighted. The name
 * of the last scene is kept in a file in the temp folder, so that the next run can start there.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery;

/// <summary>The gallery's own panel: scenes by feature with a search, and tools to look at the one that is open.</summary>
sealed class SceneBrowser : IListSource
{
    const int AboveAll = 10_000;
    const float PanelWidth = 460;

    static readonly string Notes = Path.Combine(Path.GetTempPath(), "quellor-gallery");
    static readonly Template Row = new("Cell/Scene", () => new SceneRow());
    /// <summary>
    /// The tabs in the constructor are made from this in the same order, and a tab's index picks
    /// its size here.
    /// </summary>
    static readonly (int Width, int Height)[] Sizes = [(1280, 720), (1600, 900), (1920, 1080), (1024, 768), (1720, 720)];

    readonly GameLoop _loop;
    readonly UiObject _root, _panel;
    readonly PaperList _list;
    readonly TreeInspector _tree;
    /// <summary>
    /// What the list shows now: all scenes at first, then those that fit the search. Rows are
    /// looked up by index, so the list must be reloaded whenever this is replaced.
    /// </summary>
    List<string> _names = [.. SceneShelf.Names];
    string _open = "";

    public SceneBrowser(GameLoop loop, Action<int, int> setSize)
    {
        _loop = loop;
        // Tree and list fill the same area of the panel; ShowTree keeps just one of them active.
        _tree = new TreeInspector(loop) { Active = false, Anchor = Anchor.Fill, SizeDelta = new(-40, -400), AnchoredPosition = new(0, -170) };
        _list = new PaperList { Anchor = Anchor.Fill, SizeDelta = new(-40, -400), AnchoredPosition = new(0, -170), Spacing = 6, Source = this };
        var search = new PaperField { SizeDelta = new(0, 58), Hint = "Search", TextChanged = Search };
        var sizes = new BrinefoldTabToggleContainer(TabLook.Choice, [.. Sizes.Select(s => $"{s.Width}")]) { SizeDelta = new(0, 54), Changed = i => setSize(Sizes[i].Width, Sizes[i].Height) };
        // Slows the loop's own clock: the tabs 0, 1 and 2 set its scale to 1, 0.25 and 0.05.
        var speed = new BrinefoldTabToggleContainer(TabLook.Choice, "1x", "1/4", "1/20") { SizeDelta = new(0, 54), Changed = i => loop.Clock.Scale = i switch { 0 => 1, 1 => 0.25, _ => 0.05 } };
        var shown = new BrinefoldTabToggleContainer(TabLook.Strip, "Scenes", "Tree") { SizeDelta = new(0, 54), Changed = ShowTree };
        _root = new UiObject("Browser")
        {
            Anchor = Anchor.Fill, SortingOrder = AboveAll,
            Children =
            [
                _panel = new UiObject
                {
                    Anchor = Anchor.LeftStrip, SizeDelta = new(PanelWidth, 0), TakesTouches = true,
                    Children =
                    [
                        new Picture((canvas, area) => Panel.Sheet(canvas, area, 0)) { Anchor = Anchor.Fill, Bleed = 70 },
                        new Column
                        {
                            Anchor = Anchor.Fill, Padding = new(20, 90, 20, 20), Spacing = 8, Stretches = true,
                            Children = [search, speed, sizes, shown],
                        },
                        _list, _tree,
                    ],
                },
                new Row
                {
                    Anchor = Anchor.TopLeft, AnchoredPosition = new(16, -14), SizeDelta = new(420, 64), Spacing = 10,
                    Children =
                    [
                        new PaperButton { SizeDelta = new(120, 60), Text = "Panel", FontSize = 24, Kind = ButtonKind.Quiet, Click = () => _panel!.Active = !_panel.Active },
                        new PaperButton { SizeDelta = new(130, 60), Text = "Again", FontSize = 24, Kind = ButtonKind.Calm, Click = () => Open(_open) },
                    ],
                },
            ],
        };
        // Only now, with the root on the stage, is the list filled and the first tab applied by
        // hand.
        loop.Stage.Add(_root, outlivesScenes: true);
        _list.ReloadData();
        ShowTree(0);
    }

    /// <summary>What was looked at when the gallery was used last.</summary>
    public static string LastScene => File.Exists(Notes) ? File.ReadAllText(Notes) : "";

    /// <summary>
    /// Takes the first scene whose name holds the word, in any case of letters, or the first of all
    /// if none does. The same call with _open serves the button "Again", which builds the scene
    /// afresh.
    /// </summary>
    public void Open(string word)
    {
        _open = SceneShelf.Named(word).FirstOrDefault() ?? SceneShelf.Names.First();
        // A copy of the roots is walked, since destroying them may change the stage's own
        // collection. The browser's root is spared, or the panel would go with the scene.
        foreach (var root in _loop.Stage.Roots.ToArray())
            if (root != _root) root.Destroy();
        // Everything old ends before the new scene begins.
        Frame.Post(() =>
        {
            SceneShelf.Open(_open, _loop);
            _list.RefreshActiveCellViews();
        });
        // Written at once, before the posted step has built the scene, so the name is kept even if
        // building it fails.
        File.WriteAllText(Notes, _open);
    }

    public int GetNumberOfCells(RecyclingList list) => _names.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => 50;

    public ListCell GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        // The list may hand back a row that showed another scene before, so Show sets all that
        // depends on the index.
        var row = (SceneRow)list.GetCellView(Row);
        row.Show(this, _names[dataIndex]);
        return row;
    }

    void Search(string word)
    {
        _names = [.. SceneShelf.Named(word)];
        _list.ReloadData();
    }

    /// <summary>
    /// Any tab but 0 and 1 would hide both.
    /// </summary>
    void ShowTree(int tab) => (_list.Active, _tree.Active) = (tab == 0, tab == 1);

    sealed class SceneRow : ListCell
    {
        readonly PaperButton _button;
        SceneBrowser? _browser;
        string _name = "";

        /// <summary>
        /// The click reads _browser and _name when it happens, not when the row is made, so a
        /// reused row opens the scene it shows now.
        /// </summary>
        public SceneRow() => AddChild(_button = new PaperButton { Anchor = Anchor.Fill, FontSize = 22, Click = () => _browser?.Open(_name) });

        public void Show(SceneBrowser browser, string name)
        {
            (_browser, _name, _button.Text) = (browser, name, name);
            RefreshCellView();
        }

        /// <summary>
        /// Runs from Show and again for the visible rows after a scene is opened, which moves the
        /// highlight without reloading the list.
        /// </summary>
        public override void RefreshCellView() => _button.Kind = _browser?._open == _name ? ButtonKind.Buy : ButtonKind.Quiet;
    }
}
