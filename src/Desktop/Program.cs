using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Sound;
using Quellor.Engine.Templates;
using Quellor.Engine.Window;
using Quellor.Game.App;
using Quellor.Game.App.Start;
using Quellor.LocalServer;

using var folder = DataFolder.TryOwn();
if (folder is null)
{
    HostSystem.Tell("Quellor", LocalizeHelper.FromDescription("DESC_ALREADY_RUNNING"));
    return;
}

// The server takes a moment to start: it does so while the window opens.
await using var server = new LocalGameServer(new(DataFolder.PathOf("server.json")));
server.EnsureRunningAsync().Forget();

using var loop = new GameLoop();
using var window = new GameWindow(loop, "Quellor");
using var audio = AudioManager.Current = new AudioManager(Path.Combine(Resources.Folder, "sounds"));
AppHelper.QuitRequested += window.Close;
GameStart.Launch(loop, server);
window.BackgroundChanged += AppHelper.SetBackground;
window.Run();
AppHelper.TellQuitting();
ConfigHelper.Save();
