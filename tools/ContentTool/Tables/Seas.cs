using Quellor.Art.Maps;

namespace ContentTool.Tables;

/// <summary>
/// Which painted sea is which map. Map n of the route is <see cref="Home"/> n, its hard twin is 2000 + n, and a map finds its
/// painting by the sea's English name.
/// </summary>
static class Seas
{
    public const int FirstEvent = 1000;

    // An event sea's number is 1000 and its game mode.
    public const int GoldenFishery = 1006, Contest = 1008, Conqueror = 1009, Kraken = 1010, Monsters = 1011, Leviathan = 1012, Hydra = 1013;

    public static readonly (SeaMap Art, int Stages)[] Home =
    [
        (SeaMaps.Amber, 12), (SeaMaps.Turtlenap, 15), (SeaMaps.Petalfall, 20), (SeaMaps.RainbowsEnd, 20), (SeaMaps.JadePillars, 20), (SeaMaps.Saffron, 25),
        (SeaMaps.Lanternwake, 25), (SeaMaps.Whalesong, 25), (SeaMaps.Grumblecone, 30), (SeaMaps.Northglow, 30), (SeaMaps.Starfall, 30),
    ];

    static readonly (int Index, GameMode Mode, SeaMap Art)[] Events =
    [
        (GoldenFishery, GameMode.GoldenFishery, SeaMaps.GoldenFishery), (Contest, GameMode.FishingContest, SeaMaps.ContestHarbour),
        (Conqueror, GameMode.ConquerorOfSea, SeaMaps.MonsterSea), (Kraken, GameMode.SaveUsKraken, Quellor.Art.Maps.EventSeas.Kraken), (Monsters, GameMode.MonsterOfSea, Quellor.Art.Maps.EventSeas.Monsters),
        (Leviathan, GameMode.SaveUsLeviathan, Quellor.Art.Maps.EventSeas.Leviathan), (Hydra, GameMode.SaveUsHydra, Quellor.Art.Maps.EventSeas.Hydra),
    ];

    public static void Write(ContentBook book)
    {
        for (var i = 0; i < Home.Length; i++) book.Add(Sea(i + 1, i + 1, GameMode.Normal, Home[i].Art, Home[i].Stages, Name(book, i + 1, Home[i].Art)));
        for (var i = 0; i < Home.Length; i++) book.Add(Sea(Map.HardMaps + i + 1, i + 1, GameMode.Hard, Home[i].Art, Home[i].Stages, $"NAME_MAP_{i + 1:0000}"));
        foreach (var (index, mode, art) in Events) book.Add(Sea(index, 0, mode, art, 1, Name(book, index, art)));

        book.Add(Balance.StageBands.Select(Balance.Strength));
        book.Add(Balance.StageBands.Select(Balance.Reward));
        book.Add(Balance.AccountLevels);
    }

    static string Name(ContentBook book, int index, SeaMap art) => book.Text($"NAME_MAP_{index:0000}", art.Name, art.ChineseName);

    static Map Sea(int index, int number, GameMode mode, SeaMap art, int stages, string name) => new(Cells.None)
    {
        Index = index, DisplayIndex = number, ResourcesIndex = art.Name, ThumbnailIndex = art.Name, StageAmount = stages, SpawnCycle = 1,
        NameIndex = name, GameMode = mode, BasicAttackGlobalIndex = Skills.FishAttack,
    };
}
