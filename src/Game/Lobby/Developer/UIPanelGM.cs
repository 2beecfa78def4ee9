/*
 * Shows a command line with a button for each command word, and a log on top, switched with the
 * back quote key. Construct only keeps the container; the first press makes the commands and the
 * panel, so Construct has to come before it. Later presses just show or hide that panel. Submitted
 * text goes through Run to DeveloperCommands, while word buttons only fill the field.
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
public sealed class UIPanelGM : UiObject
{
    const int Columns = 5;

    readonly PaperField _content;
    /// <summary>
    /// Made at once and not with the panel, so that it can gather lines before the panel is first
    /// opened.
    /// </summary>
    readonly Console _log = new();
    Container _container = null!;
    DeveloperCommands? _commands;
    /// <summary>
    /// Null until the first press; OnUpdate takes this as the sign that nothing has been built yet.
    /// </summary>
    Picture? _panel;

    public UIPanelGM()
    {
        (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.System);
        // Built here, but it gets its place on the screen only when MakePanel puts it among the
        // panel's children.
        _content = new PaperField
        {
            Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -24), SizeDelta = new(-48, 64),
            Submitted = Run,
            TextChanged = DropKey,
        };
        Children = [_log];
    }

    public static bool IsCheatMode { get; } = Environment.GetEnvironmentVariable("QUELLOR_DEVELOPER") == "1";

    internal void Construct(Container container) => _container = container;

    protected override void OnUpdate()
    {
        if (!GameLoop.Current.Keys.WentDown(Key.BackQuote)) return;
        if (_panel is null)
        {
            AddChild(_panel = MakePanel());
            _panel.SiblingIndex = 0; // below the log
        }
        else _panel.Active = !_panel.Active;
        if (_panel.Active) _content.TakeFocus();
    }

    void Run(string line)
    {
        // Emptied before the command runs, so the field is clear even if the command throws. The
        // line itself is a parameter and isn't lost.
        _content.Text = "";
        _commands?.Execute(line.TrimEnd());
    }

    /// <summary>The key that opens and closes this also writes its sign.</summary>
    void DropKey(string text)
    {
        // Written only if there is a sign to drop. Should the new text be reported here again, the
        // second call finds none and ends.
        if (text.Contains('`')) _content.Text = text.Replace("`", "");
    }

    Picture MakePanel()
    {
        // Creates all command classes with what their constructors ask for, hence not before
        // somebody opens the panel.
        _commands = _container.Instantiate<DeveloperCommands>();
        PaperButton[] buttons = [.. _commands.Words.Select(WordButton), new PaperButton
        {
            Text = "Log", Kind = ButtonKind.Calm, FontSize = 22,
            Click = () => _log.Active = true,
        }];
        // The Log button is already among them. 41 buttons in 5 columns make 9 rows of 68, a cell
        // and its gap, so 612; the panel adds 122 for the field and the margins.
        var height = 68 * MathF.Ceiling(buttons.Length / (float)Columns);
        return new Picture((canvas, area) => Panel.Sheet(canvas, area))
        {
            Anchor = Anchor.Top, AnchoredPosition = new(0, -150), SizeDelta = new(1480, 122 + height), TakesTouches = true, Bleed = Panel.ShadowRoom,
            Children =
            [
                _content,
                new Grid
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -106), SizeDelta = new(-48, height),
                    Columns = Columns, CellSize = new(276, 56), Spacing = new(12),
                    Children = buttons,
                },
            ],
        };
    }

    PaperButton WordButton(string word) => new()
    {
        Text = word, Kind = ButtonKind.Quiet, FontSize = 22,
        Click = () =>
        {
            _content.Text = word + " ";
            _content.TakeFocus();
        },
    };
}
