using System.Globalization;
using Quellor.Engine;
using Quellor.Visitor;

// visitor --check      a new player's first two visits: name, fish, gold, and all still there the next time
// visitor --check PROGRAM  the same with a released game
// visitor --kill 200   a player whose power fails again and again, in the middle of anything
// visitor --move       a player who moves the data folder away while the game runs
// visitor --crowd      a new player's first visit, while other programs of this computer besiege the game's server
// visitor STEP…        opens the game and does the steps; without any it reads them line by line
//     "click 960,900"  "double X,Y"  "hold X,Y,SECONDS"  "move X,Y"  "type Mara"  "key Alt+Return"  "size 1024x768"  "wait 2"  "shot a.png"
// Places are those of a picture 1920x1080. The save lies in QUELLOR_DATA, else in a folder that is thrown away.
using var screen = VirtualScreen.TryStart();
if (screen is null && Environment.GetEnvironmentVariable("DISPLAY") is null or "")
{
    Console.Error.WriteLine("There is no screen to play on; install Xvfb");
    return 1;
}
var kept = Environment.GetEnvironmentVariable(DataFolder.Variable);
var isCheck = args is ["--check", ..];
if (args is ["--check", var program]) RunningGame.Program = Path.GetFullPath(program);
var folder = isCheck || string.IsNullOrEmpty(kept) ? Directory.CreateTempSubdirectory("quellor-visit").FullName : kept;
try
{
    if (isCheck) FirstVisits.Play(screen?.Name, folder);
    else if (args is ["--move"]) MovedVisits.Play(screen?.Name, folder);
    else if (args is ["--crowd"]) CrowdedVisits.Play(screen?.Name, folder);
    else if (args is ["--kill", var times]) new KilledVisits(screen?.Name, folder).Play(int.Parse(times, CultureInfo.InvariantCulture));
    else
    {
        using var game = new RunningGame(screen?.Name, folder);
        var script = new Script(game);
        foreach (var step in args.Length > 0 ? args : Lines()) script.Do(step);
        game.Close();
    }
    return 0;
}
catch (VisitException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
finally
{
    if (folder != kept) Directory.Delete(folder, true);
}

static IEnumerable<string> Lines()
{
    while (Console.ReadLine() is { } line) yield return line;
}
