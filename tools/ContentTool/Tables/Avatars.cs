using Quellor.Art.Outfits;
using static Quellor.Game.MasterData.AbilityType;

namespace ContentTool.Tables;

/// <summary>The angler's outfits, in the order of their pictures. The first is worn from the start.</summary>
static class Avatars
{
    public const int First = Constants.SIGN_UP_DEFAULT_AVATAR_GLOBAL_INDEX;
    const int AvatarTab = 3, BingoTab = 1;

    /// <summary>Hidden behind the boards of the great monsters; the shop doesn't have them.</summary>
    static readonly (string Outfit, ContentType Monster)[] Guests =
        [("Little Octopus", ContentType.SaveUsKraken), ("Shark Hood", ContentType.SaveUsLeviathan), ("Tide Queen", ContentType.SaveUsHydra)];

    static readonly (string Chinese, AbilityType Own, int OwnAmount, AbilityType Worn, int WornAmount)[] All =
    [
        ("港口晴日", AttackDamage, 500, Health, 500),
        ("守望风暴", Health, 2000, FinallyHealthPercent, 1000),
        ("老将军", AttackDamage, 2000, FinallyAttackDamagePercent, 1000),
        ("铜盔蛙人", Health, 2500, DecreaseBossFishDamagePercent, 500),
        ("芦苇浪人", CriticalDamagePercent, 2500, FinallyCriticalDamagePercent, 1000),
        ("雪燕", AddExpPercent, 1000, AddExpPercent, 2000),
        ("小章鱼", AddEnergyOfLifePercent, 1500, FinallySkillDamagePercent, 1500),
        ("观星人", FinallySkillDamagePercent, 1000, ReduceSkillCooltimePercent, 500),
        ("海鸥机长", BaitAttackDamagePercent, 2500, AttackSpeed, 1000),
        ("船上大厨", AddGoldPercent, 1000, AddGoldPercent, 2000),
        ("鲨鱼兜帽", DamagePercentAgainstNormalFish, 1500, DamagePercentAgainstBossFish, 2000),
        ("潮汐女王", FinallyAttackDamagePercent, 1500, FinallyAttackDamagePercent, 2500),
    ];

    public static (string English, string Chinese) Name(int avatar) => (Outfit.All[avatar].Name, All[avatar].Chinese);

    /// <summary>Where one comes by it.</summary>
    public static ContentType SourceOf(int avatar) => Array.Find(Guests, guest => guest.Outfit == Outfit.All[avatar].Name) is { Outfit: not null } guest ? guest.Monster : ContentType.Shop;

    public static void Write(ContentBook book) => book.Add(All.Select((avatar, i) => new CharacterAvatar(Cells.None)
    {
        Index = i + 1, GlobalIndex = First + i, SortingOrder = i + 1, IconName = Outfit.All[i].Name, ObjectNameIndex = Outfit.All[i].Name,
        NameIndex = book.Text($"NAME_AVATAR_{i:0000}", Outfit.All[i].Name, avatar.Chinese), UnlockConstellationGlobalIndex = Stars.FirstBoard + i,
        OwnAbilityType = avatar.Own, OwnAbilityRefType = AbilityRefType.Percent, OwnAbilityAmount = avatar.OwnAmount,
        EquipAbilityType = avatar.Worn, EquipAbilityRefType = AbilityRefType.Percent, EquipAbilityAmount = avatar.WornAmount,
        ShortcutContentType = SourceOf(i), ShortcutTabIndex = SourceOf(i) == ContentType.Shop ? AvatarTab : BingoTab,
    }));
}
