/*
 * Gathers the icons of the art classes into one dictionary, keyed by the names that table rows
 * carry. Find builds it on the first lookup that has a name and reuses it afterwards; null or
 * unknown names give null.
 */
using Quellor.Art.Gear;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Outfits;
using Quellor.Game.MasterData;
using Constellation = Quellor.Art.Icons.Constellation;

namespace Quellor.Game.Player.Items;

/// <summary>The icons by the names that the tables give them.</summary>
public static class Pictures
{
    /// <summary>
    /// Lazy runs Collect once, even when several threads ask at the same time.
    /// </summary>
    static readonly Lazy<Dictionary<string, Icon>> ByName = new(Collect);

    public static Icon? Find(string? name) => name is null ? null : ByName.Value.GetValueOrDefault(name);

    static Dictionary<string, Icon> Collect()
    {
        var icons = new Dictionary<string, Icon>();
        // With TryAdd the first source to bring a name keeps it, so the order of these loops
        // decides which icon wins.
        foreach (var (name, icon) in PurseIcons.All) icons.TryAdd(name, icon);
        foreach (var (name, icon) in AbilityIcons.All) icons.TryAdd(name, icon);
        foreach (var (name, icon) in ArtifactIcons.All) icons.TryAdd(name, icon);
        foreach (var (name, icon, _) in SkillIcons.All) icons.TryAdd(name, icon);
        for (var i = 0; i < Constellation.All.Length; i++) icons.TryAdd(Constellation.All[i].Name, Constellation.Icons[i]);
        foreach (var (name, icon) in OutfitIcons.All) icons.TryAdd(name, icon);
        foreach (var (name, icon) in Goods.All) icons.TryAdd(name, icon);
        // One index serves all three arrays and the grade in the name, so they must be equally
        // long and follow the order of ItemGradeType. Add throws on a name already taken.
        for (var i = 0; i < GearIcons.Rods.Length; i++)
        {
            icons.Add($"Rod_{(ItemGradeType)i}", GearIcons.Rods[i]);
            icons.Add($"Reel_{(ItemGradeType)i}", GearIcons.Reels[i]);
            icons.Add($"Lure_{(ItemGradeType)i}", GearIcons.Lures[i]);
        }
        for (var cut = 0; cut < JewelIcons.Names.Count; cut++)
            for (var grade = 0; grade < JewelIcons.All[cut].Length; grade++)
                icons.Add($"{JewelIcons.Names[cut]}_{grade + 1}", JewelIcons.All[cut][grade]);
        return icons;
    }
}
