/*
 * Copies three bundle files from a save folder into a temporary directory, loads them there
 * through ManagedBundleSystem and boils them down to fish caught, levels gained and gold held. The
 * temporary directory is deleted whether the load succeeds or throws.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Visitor;

/// <summary>What the game has on the disk, also while it runs.</summary>
sealed record SavedCounts(int Fish, int Raised, double Gold)
{
    /// <summary>Reads a copy: whoever loads a save may also tidy it up.</summary>
    public static SavedCounts Read(string folder)
    {
        var copy = Directory.CreateTempSubdirectory("quellor-look").FullName;
        try
        {
            var save = new ManagedBundleSystem(EasyFile.In(copy));
            foreach (var type in new[] { typeof(CatchFishBundle), typeof(CharacterLevelupBundle), typeof(CurrencyBundle) })
            {
                // A bundle with no file yet is skipped but still registered.
                if (File.Exists(Path.Combine(folder, type.Name))) File.Copy(Path.Combine(folder, type.Name), Path.Combine(copy, type.Name));
                save.Register(type);
            }
            save.Load();
            // Levels count from 1, so levels 1, 4 and 3 make 0 + 3 + 2 = 5 raised.
            return new(
                save.GetBundle<CatchFishBundle>()!.catchFishSets.Sum(fish => fish.count),
                save.GetBundle<CharacterLevelupBundle>()!.normalUpgradeLevels.Sum(level => level - 1),
                save.GetBundle<CurrencyBundle>()!.Load(CurrencyType.Gold)?.amountValue ?? 0);
        }
        finally
        {
            Directory.Delete(copy, true);
        }
    }
}
