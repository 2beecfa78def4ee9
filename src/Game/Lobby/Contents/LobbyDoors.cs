using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Outfits;
using Quellor.Game.App.Texts;
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;

namespace Quellor.Game.Lobby.Contents;

/// <summary>
/// Where the lobby has a door to which content, and under which picture, in the order in which they stand. A door shows itself as
/// soon as its content's screen is registered.
/// </summary>
public static class LobbyDoors
{
    /// <summary>The strip at the lower edge.</summary>
    public static IReadOnlyList<(ContentType Content, Icon Icon)> Dock { get; } =
    [
        (ContentType.Character, MenuIcons.Growth),
        (ContentType.CharacterSkill, MenuIcons.Skills),
        (ContentType.Equipment, MenuIcons.Gear),
        (ContentType.FishCollection, MenuIcons.FishBook),
        (ContentType.NewAquarium, MenuIcons.Aquarium),
        (ContentType.Constellation, MenuIcons.Stars),
        (ContentType.SecretSea, SeaSigns.GoldenFishery),
        (ContentType.Shop, MenuIcons.Shop),
        (ContentType.Gacha, MenuIcons.Bottle),
    ];

    /// <summary>Beside the menu's button.</summary>
    public static IReadOnlyList<(ContentType Content, Icon Icon)> StatusBar { get; } =
    [
        (ContentType.Achievement, MenuIcons.Goals),
        (ContentType.Mail, MenuIcons.Mail),
    ];

    /// <summary>In the folded menu.</summary>
    public static IReadOnlyList<(ContentType Content, Icon Icon)> Menu { get; } =
    [
        (ContentType.Attendance, SystemIcons.Calendar),
        (ContentType.Inventory, SystemIcons.Chest),
        (ContentType.Aquarium, MenuIcons.Aquarium),
        (ContentType.SaveUsKraken, SeaSigns.Kraken),
        (ContentType.SaveUsLeviathan, SeaSigns.Leviathan),
        (ContentType.SaveUsHydra, SeaSigns.Hydra),
        (ContentType.SeasonPass, Goods.SeasonPasses[0]),
        (ContentType.Roulette, PurseIcons.WheelCoin),
        (ContentType.Ranking, SystemIcons.Trophy),
    ];

    /// <summary>The content in whose screen another one has its tab; its own otherwise.</summary>
    public static ContentType DoorOf(ContentType contentType) => contentType switch
    {
        ContentType.NormalAbilityUpgrade or ContentType.License or ContentType.ProskillUpgrade => ContentType.Character,
        ContentType.Gear or ContentType.Artifact or ContentType.Avatar => ContentType.Equipment,
        ContentType.SecretSeaGoldenFishery or ContentType.SecretSeaFishingContest or ContentType.SecretSeaConquerorOfSea
            or ContentType.SecretSeaMonstersOfSea => ContentType.SecretSea,
        _ => contentType,
    };

    /// <summary>What the tutorial asks for when it means this door.</summary>
    public static TutorialIndicatorType IndicatorOf(ContentType contentType) => contentType switch
    {
        ContentType.Character => TutorialIndicatorType.NormalAbility,
        ContentType.CharacterSkill => TutorialIndicatorType.ObtainSkill,
        ContentType.Equipment => TutorialIndicatorType.Equipment,
        ContentType.Gacha => TutorialIndicatorType.Gacha,
        ContentType.SecretSea => TutorialIndicatorType.SecretSea,
        ContentType.Achievement => TutorialIndicatorType.Acheivement,
        ContentType.Mail => TutorialIndicatorType.Mail,
        ContentType.Aquarium => TutorialIndicatorType.Aquarium,
        _ => TutorialIndicatorType.None,
    };

    /// <summary>Where to look for it.</summary>
    public static string PlaceOf(ContentType content)
    {
        var door = DoorOf(content);
        if (door != content) return LocalizeHelper.FromDescription("DESC_CONTENT_OPEN_IN", NameOf(door));
        if (Menu.Any(entry => entry.Content == content)) return LocalizeHelper.FromDescription("DESC_CONTENT_OPEN_MENU");
        return LocalizeHelper.FromDescription(StatusBar.Any(entry => entry.Content == content) ? "DESC_CONTENT_OPEN_ABOVE" : "DESC_CONTENT_OPEN_BELOW");
    }

    public static string NameOf(ContentType content) => LocalizeHelper.FromName(Content.Manager.First(row => row.ContentType == content).NameIndex);

    /// <summary>A content's own picture, or that of its door.</summary>
    public static Icon IconOf(ContentType contentType) => contentType switch
    {
        ContentType.License => CurrencyIcons.FishMedal,
        ContentType.NormalAbilityUpgrade => StatIcons.Attack,
        ContentType.ProskillUpgrade => MenuIcons.Skills,
        ContentType.Artifact => ArtifactIcons.Named("Patient Compass"),
        ContentType.Avatar => OutfitIcons.All[2].Icon,
        _ => Dock.Concat(StatusBar).Concat(Menu).FirstOrDefault(door => door.Content == DoorOf(contentType)).Icon ?? MenuIcons.Globe,
    };
}
