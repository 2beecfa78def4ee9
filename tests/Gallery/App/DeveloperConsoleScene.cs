/*
 * Shows the developer's tools in two scenes: the console panel opened by its key over a lobby, and
 * the log window alone, filled with lines of three levels.
 */
using Quellor.Engine;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.Lobby.Developer;

namespace Quellor.Gallery.App;

public sealed class DeveloperConsoleScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        var console = new UIPanelGM();
        // The panel is injected from the lobby's scene before it joins the tree, so its services
        // are there when it starts.
        new LobbyGame(loop).Scene.Inject(console);
        root.AddChild(console);
        loop.Keys.Press(Key.BackQuote);
    }
}

public sealed class ConsoleScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        var window = new Quellor.Game.Lobby.Developer.Console { Active = true };
        root.AddChild(window);
        // Whole division gives each berth three equal lines in a row: i = 0, 1, 2 name berth 0,
        // and 27 to 29 name berth 9.
        for (var i = 0; i < 30; i++) window.Lines.Add(LogLevel.Information, $"[I] [Harbour] A ship came in at berth {i / 3}");
        window.Lines.Add(LogLevel.Warning, "[W] [Harbour] Berth 7 is taken twice");
        // One entry with line breaks, to show how the window lays out a message of several lines.
        window.Lines.Add(LogLevel.Error, "[E] [Harbour] The captains disagree\n   over tea\n   over biscuits");
    }
}
