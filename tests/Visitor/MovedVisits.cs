using Quellor.Game.Save;

namespace Quellor.Visitor;

/// <summary>A player who moves the data folder away while the game runs. Everything must be written again, and the next start find it.</summary>
static class MovedVisits
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    public static void Play(string? screen, string parent)
    {
        var folder = Path.Combine(parent, "Quellor");
        using (var game = new RunningGame(screen, folder))
        {
            FirstVisits.SignUp(game, folder);
            FirstVisits.SetSail(game);
            game.Until("a fish is landed", Patience, () => IsWhole(folder) && SavedCounts.Read(folder).Fish > 0);
            Directory.Move(folder, folder + ".moved");
            game.Until("everything is written again", Patience, () => IsWhole(folder));
            // Not even a chance to tidy up.
            game.Kill();
        }
        if (!OperatingSystem.IsWindows() && (File.GetUnixFileMode(folder) & (UnixFileMode)0b111_111) != 0) throw new VisitException("The new folder is open to others");
        using (var game = new RunningGame(screen, folder))
        {
            FirstVisits.SetSail(game);
            game.Close();
        }
        Console.WriteLine("The folder was moved; account and save were written again.");
    }

    static bool IsWhole(string folder) =>
        BundleHelper.GetBundleTypes().Select(type => type.Name).Concat(["server.json", "preferences.json"]).All(name => File.Exists(Path.Combine(folder, name)));
}
