/*
 * Gives a test a save folder and points the static ManagedBundleSystem.Default at it. The
 * constructor loads the tables if they aren't loaded yet and then goes through Restart, which
 * saves what Default holds, puts a new system in its place and loads again, so that state has to
 * come back through the folder. Dispose clears Default, which keeps the next instance's Restart
 * from saving old records.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.Tests.Save;

/// <summary>A player's save in a folder of its own, with the game's real tables.</summary>
sealed class SavedGame : IDisposable
{
    public SavedGame()
    {
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        Restart();
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("quellor-saves").FullName;

    /// <summary>Closes the game and starts it again.</summary>
    public void Restart()
    {
        if (ManagedBundleSystem.Default.Records.Any()) Save();
        ManagedBundleSystem.Default = new ManagedBundleSystem(EasyFile.In(Folder));
        BundleHelper.TestLoad();
    }

    public void Save()
    {
        ManagedBundleSystem.Default.Save();
        Assert.True(ManagedBundleSystem.Default.Flush());
    }

    public T Bundle<T>() where T : VersionedBundle => ManagedBundleSystem.Default.GetBundle<T>()!;

    public T Repository<T>() where T : IRepository, new()
    {
        var repository = new T();
        repository.Initialize();
        return repository;
    }

    public void Dispose()
    {
        BundleHelper.Dispose();
        // Flushing comes before the delete, while the folder is still there to be written to.
        ManagedBundleSystem.Default.Flush();
        ManagedBundleSystem.Default.Clear();
        Directory.Delete(Folder, recursive: true);
    }
}
