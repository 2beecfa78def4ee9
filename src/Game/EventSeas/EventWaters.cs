/*
 * Finds a mode's map, then the sea named after its ResourcesIndex; a mode without a map makes
 * First throw.
 */
using Quellor.Art.Maps;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas;

/// <summary>Where the trips of an event go.</summary>
static class EventWaters
{
    public static Map MapOf(GameMode mode) => Map.Manager.GetItemsByGameMode(mode).First();

    public static SeaMap SeaOf(GameMode mode) => Array.Find(SeaMaps.All, sea => sea.Name == MapOf(mode).ResourcesIndex) ?? SeaMaps.MonsterSea;
}
