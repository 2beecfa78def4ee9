/*
 * Shows a panel with an input field and a button for each command word, and switches it on and off
 * with the back quote key. A word button only writes its word into the field; the command runs
 * when the field is submitted, through Run and DeveloperCommands. Construct supplies those
 * commands, and until it has been called a submitted line does nothing.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Lobby.Developer;

/// <summary>A line for short cuts, opened with the key left of 1. Players never have it: it needs QUELLOR_DEVELOPER=1 at the start.</summary>
public sealed class DeveloperConsole : UiObject
{
    const int Columns = 5;

    readonly PaperField _content;
    readonly Picture _panel;
    readonly LogWindow _log;
    DeveloperCommands? _commands;

    public DeveloperConsole()
    {
        (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.System);
        // The Log button stands before _log is assigned, but its click reads the field only when
        // pressed, after the constructor is through.
        Children =
        [
            _panel = new Picture((canvas, area) => Panel.Sheet(canvas, area))
            {
                Anchor = Anchor.Top, AnchoredPosition = new(0, -150), SizeDelta = new(1480, 122 + WordsHeight), TakesTouches = true, Bleed = 60, Active = false,
                Children =
                [
                    _content = new PaperField { Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -24), SizeDelta = new(-48, 64), Submitted = Run },
                    new Grid { Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -106), SizeDelta = new(-48, WordsHeight), Columns = Columns, CellSize = new(276, 56), Spacing = new(12), Children = [.. DeveloperCommands.Words.Select(WordButton), new PaperButton { Text = "Log", Kind = ButtonKind.Calm, FontSize = 22, Click = () => _log!.Active = true }] },
                ],
            },
            _log = new LogWindow(),
        ];
    }

    public static bool IsCheatMode { get; } = Environment.GetEnvironmentVariable("QUELLOR_DEVELOPER") == "1";

    /// <summary>
    /// One more than the words, for the Log button. A row takes 68, a cell of 56 and a gap of 12:
    /// 11 buttons in 5 columns need 3 rows, so 204.
    /// </summary>
    static float WordsHeight => 68 * MathF.Ceiling((DeveloperCommands.Words.Count + 1) / (float)Columns);

    internal void Construct(Container container) => _commands = container.Instantiate<DeveloperCommands>();

    protected override void OnUpdate()
    {
        if (!GameLoop.Current.Keys.WentDown(Key.BackQuote)) return;
        _panel.Active = !_panel.Active;
        if (_panel.Active) _content.TakeFocus();
    }

    PaperButton WordButton(string word) => new()
    {
        Text = word, Kind = ButtonKind.Quiet, FontSize = 22,
        Click = () =>
        {
            // The blank parts the word from the argument that is typed next.
            _content.Text = word + " ";
            _content.TakeFocus();
        },
    };

    /// <summary>
    /// Without the trim, a word button's blank would count as an empty first argument, and
    /// CommandLine.Has(1) would be true.
    /// </summary>
    void Run(string line) => _commands?.Execute(line.TrimEnd());
}
