/*
 * Plays a new player's first visit while Strangers besiege the game's server with silent
 * connections, radio lines and greedy accounts. The siege starts before the sign-up, so the player
 * meets a server already under load, and the silent connections come again before the last waits.
 * What was heard and stored is judged once the game has closed.
 */
using System.Diagnostics;

namespace Quellor.Visitor;

/// <summary>
/// Other programs on the machine do their worst while a new player signs up and sails: with few files to open, the game must neither end
/// nor stop saving, and nobody fills the disk or the radio.
/// </summary>
static class CrowdedVisits
{
    const int Files = 1024, Silent = 6000, SignUps = 150, Records = 4, RecordSize = 200_000, Lines = 200;
    /// <summary>
    /// In bytes, 33,554,432. The sign-ups offer 150 × 4 × 200,000 = 120 MB, so a server that kept
    /// it all would fail.
    /// </summary>
    const long MostOnDisk = 32 << 20;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60), FishingTime = TimeSpan.FromSeconds(150);

    public static void Play(string? screen, string folder)
    {
        using var game = new RunningGame(screen, folder, files: Files);
        using var strangers = new Strangers(game.FindPort());
        var clock = Stopwatch.StartNew();
        Console.WriteLine($"{Run(strangers.CrowdInAsync(Silent))} of {Silent} silent connections, in {clock.Elapsed.TotalSeconds:0} s; the game may open {Files} files");
        var heard = Run(strangers.ShoutAsync(Lines));
        Console.WriteLine($"{heard} of {Lines} lines heard on the radio");
        var (accounts, bytes) = Run(strangers.FillUpAsync(SignUps, Records, RecordSize));
        Console.WriteLine($"{accounts} of {SignUps} accounts made, {bytes / 1e6:0} of {SignUps * Records * (RecordSize / 1e6):0} MB taken");

        FirstVisits.SignUp(game, folder);
        FirstVisits.SetSail(game);
        game.Until("a fish is landed, and saved", FishingTime, () => SavedCounts.Read(folder).Fish > 0);
        Run(strangers.CrowdInAsync(Silent));
        // Taken after the second crowd, so that only a save and a fish made since then end the two
        // waits below.
        var (fish, start) = (SavedCounts.Read(folder).Fish, DateTime.UtcNow);
        game.Until("the game saves on", Patience, () => File.GetLastWriteTimeUtc(Path.Combine(folder, "Generation")) > start);
        game.Until("another fish is landed", FishingTime, () => SavedCounts.Read(folder).Fish > fish);
        game.Close();

        var size = new DirectoryInfo(folder).EnumerateFiles("server.json*").Sum(file => file.Length);
        Console.WriteLine($"The server keeps {size / 1e6:0.0} MB");
        if (size > MostOnDisk) throw new VisitException("Strangers fill the disk");
        // Of 200 lines sent, 1 to 50 may be heard.
        if (heard is 0 or > Lines / 4) throw new VisitException("The radio is flooded, or dead");
    }

    /// <summary>
    /// Rethrows the task's own exception, not an AggregateException, so a VisitException can still
    /// be caught as one.
    /// </summary>
    static T Run<T>(Task<T> work) => work.GetAwaiter().GetResult();
}
