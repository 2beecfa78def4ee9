/*
 * Drives the game by looking for colours at fixed places in its window and clicking there, then
 * judges the outcome by the saved counts and the event log. Play makes two visits to one data
 * folder and compares what each left behind. SignUp and SetSail serve other visits too: SignUp
 * belongs to a new folder and comes before SetSail.
 */
using Quellor.Art.Core;

namespace Quellor.Visitor;

/// <summary>A new player's first two visits.</summary>
static class FirstVisits
{
    const string Name = "Mara";

    static readonly (int Width, int Height) Size = (1152, 648);

    /// <summary>Long enough for a busy computer; in a quiet one nothing takes a tenth of it.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60), FishingTime = TimeSpan.FromSeconds(150);

    public static void Play(string? screen, string folder)
    {
        SavedCounts before;
        using (var game = new RunningGame(screen, folder))
        {
            SignUp(game, folder);
            SetSail(game);
            game.Until("a fish is landed", FishingTime, () => SavedCounts.Read(folder).Fish > 0);
            Raise(game, folder);
            game.Hands.Resize(Size.Width, Size.Height);
            game.Until("the window has its new size", Patience, () => game.Hands.Size == Size);
            game.Close();
            // Read only after Close, since the game saves as it ends; an earlier count could miss
            // the last changes.
            before = SavedCounts.Read(folder);
        }
        Console.WriteLine($"First visit: {before}");

        using (var game = new RunningGame(screen, folder))
        {
            // Nothing resizes the window in this visit, so the size has to come from what the
            // first one left.
            game.Until("the window is as large as it was left", Patience, () => game.Hands.Size == Size);
            SetSail(game);
            game.Until("another fish is landed", FishingTime, () => SavedCounts.Read(folder).Fish > before.Fish);
            game.Close();
        }
        var after = SavedCounts.Read(folder);
        Console.WriteLine($"Second visit: {after}");
        // Upgrades must match exactly, while gold may have grown in the second visit.
        if (after.Raised != before.Raised || after.Gold < before.Gold) throw new VisitException("What was bought, or the gold, is gone after the second start");
    }

    public static void SignUp(RunningGame game, string folder)
    {
        game.Until("there is a picture", Patience, game.Hands.SeesPicture);
        game.Until("the title asks who plays", Patience, () => game.Hands.Sees(105, 900, Theme.Coral));
        // The click comes at once and then about every 3 s, but only while the leaf colour is
        // missing.
        game.Until("the terms are ticked", Patience, () => game.Hands.Sees(81, 984, Theme.Leaf), () => game.Hands.Click(92, 992), 3);
        game.Until("a name is asked for", Patience, () => game.Hands.Sees(985, 685, Theme.Coral), () => game.Hands.Click(245, 900));
        // Its green edge shows that the field has the keyboard.
        game.Until("the name can be written", Patience, () => game.Hands.Sees(639, 528, Theme.Aqua));
        Thread.Sleep(500);
        game.Hands.Type(Name);
        game.Hands.Key("Return");
        game.Until("the name is taken", Patience, () => Events(folder).Contains($"\"#name_done\":\"{Name}\"", StringComparison.Ordinal));
    }

    public static void SetSail(RunningGame game)
    {
        game.Until("the ship is ready", Patience, () => game.Hands.Sees(90, 965, Theme.Coral));
        // The wait above has seen the coral, so its absence now means that the screen has changed,
        // not that it is yet to appear.
        game.Until("the ship leaves", Patience, () => !game.Hands.Sees(90, 965, Theme.Coral), () => game.Hands.Click(390, 950));
    }

    /// <summary>The quest's card gives the first reward, and then leads to the upgrades.</summary>
    static void Raise(RunningGame game, string folder)
    {
        game.Until("an upgrade is bought", FishingTime, () => SavedCounts.Read(folder).Raised > 0, () =>
        {
            // Each attempt makes one click, chosen by what is on the screen at that moment, so the
            // way to the upgrade needs no fixed number of steps.
            if (game.Hands.Sees(1640, 130, Theme.Teal)) game.Hands.Click(1780, 330);
            else game.Hands.Click(200, 205);
        }, 3);
    }

    static string Events(string folder)
    {
        // Shares the file for writing too, as the game may still have it open.
        using var file = new StreamReader(new FileStream(Path.Combine(folder, "events.jsonl"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return file.ReadToEnd();
    }
}
