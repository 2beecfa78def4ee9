namespace ContentTool.Tables;

/// <summary>Table of contents: each topic fills its own tables, and its texts go to a file of the same name.</summary>
static class Contents
{
    public static readonly (string Topic, Action<ContentBook> Write)[] All =
    [
        ("abilities", Abilities.Write),
        ("seas", Seas.Write),
        ("fish", FishBook.Write),
        ("skills", Skills.Write),
        ("upgrades", Upgrades.Write),
        ("gear", Gear.Write),
        ("relics", Relics.Write),
        ("licence", Licence.Write),
        ("avatars", Avatars.Write),
        ("stars", Stars.Write),
        ("draws", Draws.Write),
        ("quests", Quests.Write),
        ("missions", Missions.Write),
        ("currencies", Currencies.Write),
        ("unlocks", Unlocks.Write),
        ("shop", ShopShelves.Write),
        ("aquarium", Aquariums.Write),
        ("event-seas", EventSeas.Write),
    ];
}
