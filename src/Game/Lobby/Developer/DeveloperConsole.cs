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
    readonly PaperField _content;
    readonly Picture _panel;
    DeveloperCommands? _commands;

    public DeveloperConsole()
    {
        (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.System);
        Children =
        [
            _panel = new Picture((canvas, area) => Panel.Sheet(canvas, area))
            {
                Anchor = Anchor.Top, AnchoredPosition = new(0, -320), SizeDelta = new(900, 190), TakesTouches = true, Bleed = 60, Active = false,
                Children =
                [
                    _content = new PaperField { Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -24), SizeDelta = new(-48, 64), Submitted = Run },
                    new Row { Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, 22), SizeDelta = new(-48, 60), Spacing = 12, Stretches = true, Children = [.. DeveloperCommands.Words.Select(WordButton)] },
                ],
            },
        ];
    }

    public static bool IsCheatMode { get; } = Environment.GetEnvironmentVariable("QUELLOR_DEVELOPER") == "1";

    internal void Construct(Container container) => _commands = container.Instantiate<DeveloperCommands>();

    protected override void OnUpdate()
    {
        if (!GameLoop.Current.Keys.WentDown(Key.BackQuote)) return;
        _panel.Active = !_panel.Active;
        if (_panel.Active) _content.TakeFocus();
    }

    PaperButton WordButton(string word) => new()
    {
        Text = word, Kind = ButtonKind.Quiet, FontSize = 22, Grows = 1,
        Click = () =>
        {
            _content.Text = word + " ";
            _content.TakeFocus();
        },
    };

    void Run(string line) => _commands?.Execute(line.TrimEnd());
}
