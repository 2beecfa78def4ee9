using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Visitor;

/// <summary>Every record on the disk, as the next start will find it.</summary>
sealed class WholeSave
{
    readonly ManagedBundleSystem _records;

    WholeSave(ManagedBundleSystem records) => _records = records;

    /// <summary>When the last second of play in it was.</summary>
    public DateTime LastSeen => Of<TimeBundle>().LastLogOnTime.AddSeconds(Of<TimeBundle>().lastPlaySeconds);

    /// <summary>How many goals of the main quest are paid.</summary>
    public int Goal => Of<AchievementBundle>().Load(Achievement.Manager.First(row => row.AchievementType == AchievementType.Main).GroupIndex).inProgressArrIndex;

    /// <summary>The next start will pay somebody, or give a ticket back.</summary>
    public bool IsTripUnderWay => Of<SecretSeaSetBundle>().runBundle.gameMode != 0;

    public int CountBought(int product) => Of<ShopBundle>().GetBundleData(product)?.purchaseCount ?? 0;

    /// <summary>Reads a copy: whoever loads a save also tidies it up.</summary>
    public static WholeSave Read(string folder)
    {
        var copy = Directory.CreateTempSubdirectory("quellor-look").FullName;
        try
        {
            foreach (var file in Directory.EnumerateFiles(folder).Where(file => Path.GetFileName(file) is var name && (name.Contains("Bundle") || name.StartsWith("Generation"))).Order())
                try
                {
                    File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
                }
                catch (FileNotFoundException)
                {
                    // A running game has just put it in its place.
                }
            var records = new ManagedBundleSystem(EasyFile.In(copy));
            foreach (var type in BundlePackage.GetAllBundleTypes()) records.Register(type);
            var isWhole = records.Load();
            if (!isWhole || records.Lost.Count > 0) throw new VisitException($"The save isn't whole: {string.Join(", ", records.Lost)}");
            return new WholeSave(records);
        }
        finally
        {
            Directory.Delete(copy, true);
        }
    }

    /// <summary>What changes only when the player does something, and isn't as it was.</summary>
    public IEnumerable<string> Differences(WholeSave before) =>
        Belongings().Zip(before.Belongings()).Where(pair => !RecordJson.Write(pair.First).SequenceEqual(RecordJson.Write(pair.Second))).Select(pair => pair.First.GetType().Name);

    /// <summary>What only ever grows, and has shrunk.</summary>
    public IEnumerable<string> Losses(WholeSave before)
    {
        foreach (var fish in before.Of<CatchFishBundle>().catchFishSets)
            if (Of<CatchFishBundle>().Load(fish.index).count < fish.count) yield return $"fish {fish.index}";
        foreach (var gear in before.Of<EquipmentBundle>().equipmentDataSets)
            if (Of<EquipmentBundle>().Load(gear.index) is var now && (now.levelValue < gear.levelValue || now.transLevelValue < gear.transLevelValue)) yield return $"gear {gear.index}";
        if (Of<AccountLevelBundle>().LoadLevelInfo.CompareTo(before.Of<AccountLevelBundle>().LoadLevelInfo) < 0) yield return "experience";
    }

    object[] Belongings() =>
    [
        Of<CurrencyBundle>().Load(CurrencyType.VeskoCoin)!, Of<EquipmentBundle>().equipmentDataSets, Of<ArtifactBundle>(), Of<AvatarBundle>(), Of<ConstellationBundle>(),
        Of<ConstellationJewelryBundle>(), Of<LicenceBundle>(), Of<CharacterLevelupBundle>(), Of<GachaInfoBundle>(), Of<FishCollectionBundle>(),
    ];

    T Of<T>() where T : VersionedBundle => _records.GetBundle<T>()!;
}
