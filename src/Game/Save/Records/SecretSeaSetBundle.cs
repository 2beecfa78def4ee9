using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>The four secret seas. Rewards and damage grow without bound and stand as decimal texts.</summary>
public sealed class SecretSeaSetBundle : VersionedBundle
{
    public SecretSeaGoldenFisheryBundle goldenFisheryBundle = new();
    public SecretSeaFishingContestBundle fishingContestBundle = new();
    public SecretSeaConquerorOfSeaBundle conquerorOfSeaBundle = new();
    public SecretSeaMonstersOfSeaBundle monstersOfSeaBundle = new();
    public EventRunBundle runBundle = new();

    /// <summary>Two of the old monsters have new names; the others are gone.</summary>
    public override void Migration()
    {
        if (SaveVersion != 11) return;
        var records = monstersOfSeaBundle.records;
        foreach (var (old, now) in new[] { (6533, 7802), (6535, 7804) })
            if (records.Find(record => record.fishGlobalIndex == old) is { } record) record.fishGlobalIndex = now;
        if (records.Count > 2) records.RemoveRange(2, records.Count - 2);
    }
}

/// <summary>The trip of an event that is under way, be it to a secret sea or to a monster.</summary>
public sealed class EventRunBundle
{
    public int gameMode; // 0 when there is none
    public int ticket;
    public double fee;
    public bool isEarned;
    public List<Due> dues = [];

    public sealed class Due
    {
        public int globalIndex;
        public double amount;
    }
}

public sealed class SecretSeaGoldenFisheryBundle
{
    public int openedStage = 1;
    public int lastPlayedStage = 1;
    public List<Record> records = []; // by stage, from 1

    public sealed class Record
    {
        public int cycle = 1;
        public long normalCount;
        public long bossCount;
        public string reward1 = "0";
        public string reward2 = "0";
    }
}

public sealed class SecretSeaFishingContestBundle
{
    public int openedStage = 1;
    public int lastPlayedStage = 1;
    public List<Record> records = []; // by stage, from 1

    public sealed class Record
    {
        public long catchCount;
        public string reward = "0";
    }
}

public sealed class SecretSeaConquerorOfSeaBundle
{
    public int openedStage = 1;
    public int lastPlayedStage = 1;
    public Record record = new();

    public sealed class Record
    {
        public string cumulativeDamage = "0";
        public string reward = "0";
    }
}

public sealed class SecretSeaMonstersOfSeaBundle
{
    public List<Record> records = [];

    public sealed class Record
    {
        public int fishGlobalIndex = -1;
        public string maxDamage = "0";
        public string rewardAmount = "0";
    }
}
