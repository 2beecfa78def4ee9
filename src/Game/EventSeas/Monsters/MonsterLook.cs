using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Maps;
using Quellor.Art.Monsters;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>What a monster's screens are painted with.</summary>
/// <param name="Zoom">So much of its face fills a medal.</param>
sealed record MonsterLook(Icon Sign, SKColor Water, float Zoom)
{
    static readonly MonsterLook
        Kraken = new(SeaSigns.Kraken, Tint.Hex("#7A5FA8"), 1.75f),
        Leviathan = new(SeaSigns.Leviathan, Tint.Hex("#2F9CA4"), 1.5f),
        Hydra = new(SeaSigns.Hydra, Tint.Hex("#3F9E76"), 1.5f);

    public static MonsterLook Of(SaveUsBaseViewModel monster) => monster.ContentType switch
    {
        ContentType.SaveUsKraken => Kraken,
        ContentType.SaveUsLeviathan => Leviathan,
        _ => Hydra,
    };

    public static SeaMap SeaOf(SaveUsBaseViewModel monster) => EventWaters.SeaOf(monster.GameMode);

    /// <summary>Takes up to a quarter of a second: not in a frame.</summary>
    public static Monster Make(SaveUsBaseViewModel monster)
    {
        var name = monster.Monster.ResourcesIndex;
        return Bestiary.All.First(known => known.Name == name).Make();
    }
}
