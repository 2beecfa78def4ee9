using System.Runtime.InteropServices;
using Quellor.Art.Ui;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Sound;
using Quellor.Engine.Templates;
using Quellor.Engine.Window;
using Quellor.Game.Account.Title;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Developer;
using Quellor.Game.Server;
using Quellor.Game.Start;
using Quellor.LocalServer;
using Quellor.Wire;
using R3;

using var folder = Own();
if (folder is null) return;

// The first pictures are painted, and the server starts, while the window opens.
var painting = Task.Run(() => new LoadingPage());
TitleSea.PrepareAsync().Forget();
await using var server = new LocalGameServer(new(DataFolder.PathOf("server.json"))
{
    IsDeveloper = UIPanelGM.IsCheatMode, Warn = line => Log.Error("LocalGameServer", line),
});
DataFolder.Remade += () => Task.Run(server.Restore);
var harbour = FindHarbour();
ServerClient.WarmUpAsync(harbour).Forget();

using var loop = new GameLoop();
HostSystem.Introduce("Quellor", AppHelper.GetVersion(), AppHelper.GetApplicationIdentifier());
using var window = TryOpen(loop);
if (window is null) return;
window.SetIcon(Path.Combine(Resources.Folder, "pictures", "icon.png"));
var loading = loop.Stage.Add(new LoadingView(painting.GetAwaiter().GetResult()), outlivesScenes: true);
window.Open();
using var audio = AudioManager.Current = new AudioManager(Path.Combine(Resources.Folder, "sounds"));
AppHelper.QuitRequested += window.Close;
AppHelper.DrawingPaced += frames => window.DrawEvery = frames;

// An idle game is watched, not touched: the screen stays on, except for those who have put the game aside.
HostSystem.AllowScreenSaver(false);
AppHelper.BackgroundChanged += HostSystem.AllowScreenSaver;

// Shutting the computer down, or Ctrl+C: the game ends as if its window was closed, and saves.
PosixSignal[] endings = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
using var signals = new CompositeDisposable(endings.Select(signal => PosixSignalRegistration.Create(signal, context =>
{
    context.Cancel = true;
    loop.Post(window.Close);
})));

GameStart.Launch(loop, harbour, loading);
window.BackgroundChanged += AppHelper.SetBackground;
window.Run();
AppHelper.TellQuitting();
DataFolder.Remake();
ConfigHelper.Save();
GameStart.SayGoodbye();

// Two copies of the game, each with its own folder, meet on one server.
IServerHost FindHarbour()
{
    const string variable = "QUELLOR_SERVER";
    if (Environment.GetEnvironmentVariable(variable) is not { Length: > 0 } address) return server;
    if (Uri.TryCreate(address, UriKind.Absolute, out var place) && place.Scheme is "http" or "https") return new OtherServer(place);
    System.Console.Error.WriteLine($"{variable} should be an address like http://127.0.0.1:37863, not \"{address}\"; the game uses its own server.");
    return server;
}

// Null, and the player knows why, when there is no display to show it on.
static GameWindow? TryOpen(GameLoop loop)
{
    try
    {
        return new GameWindow(loop, "Quellor", memory: PrefsFacade.Default);
    }
    catch (InvalidOperationException error)
    {
        Environment.ExitCode = 1;
        Log.Error("Program", error.Message);
        HostSystem.Tell("Quellor", LocalizeHelper.FromDescription("DESC_NO_WINDOW"));
        return null;
    }
}

// Null, and the player knows why, when the game can't be played from its folder.
static IDisposable? Own()
{
    try
    {
        if (DataFolder.TryOwn() is { } folder) return folder;
        HostSystem.Tell("Quellor", LocalizeHelper.FromDescription("DESC_ALREADY_RUNNING"));
    }
    catch (Exception error) when (error is IOException or UnauthorizedAccessException)
    {
        Environment.ExitCode = 1;
        HostSystem.Tell("Quellor", LocalizeHelper.FromDescription("DESC_FOLDER_CLOSED", DataFolder.Root));
    }
    return null;
}
