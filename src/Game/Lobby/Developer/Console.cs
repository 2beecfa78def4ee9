/*
 * Keeps the lines written to the log and shows them in a list that can be hidden. OnCreated puts
 * Note in the place of the current log sink, and Note stores each line in Lines before it hands it
 * on to the sink that was there before. The list isn't touched at that point: OnUpdate notices
 * that Lines.Version has moved and calls Fill, which takes a copy into _shown and reloads. The
 * list then asks for its cells through IListSource, and those answers come from that copy alone.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Lobby.Developer;

/// <summary>What the game writes into its log, from the moment on when the developer's line is there.</summary>
public sealed class Console : UiObject, IListSource
{
    const float LineHeight = 30;
    const int LongestEntry = 12;

    static readonly Template Cell = new("Cell/LogLine", () => new LogCell());

    readonly PaperList _list;
    readonly PaperCheckBox _collapse;
    (LogLevel Level, string Text)[] _shown = [];
    /// <summary>
    /// Lines.Version starts at 0, so -1 makes the first update fill the list even if nothing was
    /// logged.
    /// </summary>
    int _version = -1;
    LogSink? _before;

    public Console()
    {
        (Anchor, Active) = (Anchor.Fill, false);
        Children =
        [
            new Picture((canvas, area) => Panel.Sheet(canvas, area))
            {
                Anchor = Anchor.Fill, SizeDelta = new(-40, -40), TakesTouches = true, Bleed = Panel.ShadowRoom,
                Children =
                [
                    _list = new PaperList { Anchor = Anchor.Fill, AnchoredPosition = new(0, 44), SizeDelta = new(-40, -128), Source = this },
                    new Row
                    {
                        Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, 20), SizeDelta = new(-48, 64), Spacing = 24, ChildAlignment = Alignment.MiddleLeft,
                        Children =
                        [
                            new PaperButton { SizeDelta = new(200, 60), Text = "Clear", Kind = ButtonKind.Quiet, Click = Lines.Clear },
                            _collapse = new PaperCheckBox { SizeDelta = new(420, 60), Text = "Hide repeated messages", onValueChanged = _ => Fill() },
                            new PaperButton { SizeDelta = new(200, 60), Text = "Close", Kind = ButtonKind.Calm, Click = () => Active = false },
                        ],
                    },
                ],
            },
        ];
    }

    internal LogLines Lines { get; } = new();

    protected override void OnCreated()
    {
        _before = Log.Sink;
        Log.Sink = Note;
    }

    protected override void OnDestroyed()
    {
        // Delegates are equal when target and method are, so this holds only while Note is still
        // the sink. If another sink has been set since, putting the old one back would throw that
        // one out.
        if (_before is not null && Log.Sink == Note) Log.Sink = _before;
    }

    protected override void OnUpdate()
    {
        if (_version != Lines.Version) Fill();
    }

    int IListSource.GetNumberOfCells(RecyclingList list) => _shown.Length;

    /// <summary>
    /// Counts line breaks, not wrapped text: two breaks make three lines, 90 high. From eleven
    /// breaks on the height stays at 12 * 30 = 360.
    /// </summary>
    float IListSource.GetCellViewSize(RecyclingList list, int dataIndex) => LineHeight * Math.Min(LongestEntry, 1 + _shown[dataIndex].Text.Count(letter => letter == '\n'));

    ListCell IListSource.GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var cell = (LogCell)list.GetCellView(Cell);
        cell.Show(_shown[dataIndex].Level, _shown[dataIndex].Text);
        return cell;
    }

    /// <summary>
    /// Runs on whichever thread writes the log, so it leaves the list alone; Lines has a lock of
    /// its own.
    /// </summary>
    void Note(LogLevel level, string line)
    {
        Lines.Add(level, line);
        _before?.Invoke(level, line);
    }

    void Fill()
    {
        // Noted before the lines are read. A line that another thread adds in between raises
        // Version again, and the next update fetches it; the other way round it could stay hidden
        // until something else is logged.
        _version = Lines.Version;
        _shown = Lines.Read(_collapse.isOn);
        _list.ReloadData();
        // Shows the newest entry, which is the last. An empty list would ask for index -1.
        if (_shown.Length > 0) _list.JumpToDataIndex(_shown.Length - 1, 1, 1);
    }

    sealed class LogCell : ListCell
    {
        readonly Label _text;

        public LogCell() => AddChild(_text = new Label
        {
            Anchor = Anchor.Fill,
            Size = 20, Weight = Weight.Semi, HasTags = false, Shrinks = false, Align = Alignment.UpperLeft,
        });

        public void Show(LogLevel level, string text)
        {
            _text.Text = text;
            _text.Color = level switch
            {
                LogLevel.Error => Theme.Coral.Sink(0.15f),
                LogLevel.Warning => Theme.Honey.Sink(0.35f),
                _ => Theme.Ink,
            };
        }
    }
}
