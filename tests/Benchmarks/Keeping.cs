/*
 * Times loading the tables, starting the local server, and saving and loading a full set of
 * records, all in a folder of its own that is deleted at the end. Run goes in the order of a first
 * start, since the first figures are meant to include work that happens only once. GrowOld fills
 * the records before anything is saved, and Open is used both to begin and to time the loading of
 * what was written.
 */
using Quellor.Engine;
using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using Quellor.LocalServer;

namespace Quellor.Benchmarks;

/// <summary>What the player waits for at the start, and what saving costs the picture: tables, records, the server.</summary>
static class Keeping
{
    const int Passes = 200;

    public static void Run()
    {
        var folder = DataFolder.PathOf("keeping");
        Directory.CreateDirectory(folder);
        Measure.Tell("tables-first-ms", Measure.Time(() => TsvTableData.Load()));
        var server = new LocalGameServer(new(Path.Combine(folder, "server.json")) { Port = 0 });
        Measure.Tell("server-start-ms", Measure.Time(() => server.EnsureRunningAsync().GetAwaiter().GetResult()));

        // The game does this on a worker while the title shows.
        BundleHelper.WarmUpAsync().GetAwaiter().GetResult();
        var saves = Open(folder);
        GrowOld(saves);
        Measure.Tell("save-first-ms", Measure.Time(saves.Save));
        // Flushing stays outside the timed call here and in the passes, so the figures hold only
        // what Save costs its caller, and one pass leaves nothing pending for the next.
        saves.Flush();
        var times = new List<double>();
        for (var pass = 0; pass < Passes; pass++)
        {
            foreach (var record in saves.Records) record.SaveVersion = pass; // all thirty have changed
            times.Add(Measure.Time(saves.Save));
            saves.Flush();
        }
        Measure.Tell("save-pass-ms", Measure.Percentile(times, 0.5));
        Measure.Tell("save-pass-95-ms", Measure.Percentile(times, 0.95));
        var preferences = new PrefsFacade(Path.Combine(folder, "preferences.json"));
        preferences.SetInt("one", 1);
        Measure.Tell("preferences-save-ms", Measure.Time(preferences.Save));
        Measure.Tell("upload-package-ms", Measure.Time(() => RecordJson.Write(BundlePackage.Of(saves))));
        // The passes left 199 in each SaveVersion. The true version is put back and written before
        // loading is timed, so the load meets records of the current version.
        foreach (var record in saves.Records) record.SaveVersion = record.CurrentVersion;
        saves.Save();
        saves.Flush();
        Measure.Tell("records-load-ms", Measure.Time(() => Open(folder)));
        // The server's file lies in this folder, so the server is shut down before the folder
        // goes.
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(folder, recursive: true);
    }

    static ManagedBundleSystem Open(string folder)
    {
        var saves = new ManagedBundleSystem(EasyFile.In(folder));
        // Types are registered before Load, so that it knows which records to fill.
        foreach (var type in BundleHelper.GetBundleTypes()) saves.Register(type);
        saves.Load(13);
        return saves;
    }

    /// <summary>The save of somebody who has everything, with three busy days in its logs.</summary>
    static void GrowOld(ManagedBundleSystem saves)
    {
        var (catches, gear) = (saves.GetBundle<CatchFishBundle>()!, saves.GetBundle<EquipmentBundle>()!);
        // Loading and saving by each index of the table leaves an entry for every fish; the next
        // line does so for gear.
        foreach (var fish in Fish.Manager) catches.Save(catches.Load(fish.Index));
        foreach (var piece in Equipment.Manager) gear.Save(gear.Load(piece.Index));
        saves.GetBundle<EquipmentLogBundle>()!.equipmentLogs.AddRange(Enumerable.Repeat("120_1234_1005_1_17_2", 3000));
    }
}
