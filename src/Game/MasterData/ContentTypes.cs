namespace Quellor.Game.MasterData;

/// <summary>The game's contents and screens that can be locked, opened and pointed at.</summary>
public enum ContentType
{
    Lobby, Gacha, Character, Equipment, Artifact, CharacterSkill, SecretSea, Shop, FishCollection,
    SecretSeaFishwreckSeaArea, SecretSeaFishingContest, SecretSeaGoldenFishery, SecretSeaConquerorOfSea, Event,
    SeasonPass, Achievement, Mail, Notice, Attendance, Setting, Ranking, Roulette, Inventory, Aquarium,
    SaveUsKraken, SecretSeaMonstersOfSea, Constellation, NewAquarium, SaveUsLeviathan, NormalAbilityUpgrade,
    License, ProskillUpgrade, Gear, Avatar, BaitBuff, CoinBuff, SaveUsHydra,
}

/// <summary>How a content's screen opens.</summary>
public enum ContentPageType
{
    Page, Popup, SidePopup,
}

/// <summary>The fishing modes.</summary>
public enum GameMode
{
    Normal, Hard, GoldenFishery = 6, ShipwreckSeaArea, FishingContest, ConquerorOfSea, SaveUsKraken,
    MonsterOfSea, SaveUsLeviathan, SaveUsHydra,
}

/// <summary>Kind of achievement.</summary>
public enum AchievementType
{
    Main, Common, Daily,
}

/// <summary>The kinds of player behaviour that are counted and that achievements test.</summary>
public enum TrackingType
{
    TotalCatchFishWeight = 2, ClearDailyAchievement, PlaySeconds, GetCharacterSkill = 7, UseCharacterSkill,
    EnhanceCharacterSkill, GetArtifact, GachaArtifact, TryEnhanceArtifact, SuccessEnhanceArtifact,
    FailEnhanceArtifact, AccountLevelUp, UseBuff, UseBaitBuff, GetLicense, ReachStage, ReachMap, OpenUi,
    DisplayOnAquarium, NewLicense, RefreshLicense, GetEquipmentForGacha, ObtainAquariumReward,
    NormalAbilityUpgrade = 100,
    ProskillUpgrade = 200,
    GetEquipment = 300, GachaEquipment, EnhanceEquipment, TranscendenceEquipment, SyntheticEquipment,
    EquipEquipment,
    Gacha = 400, UseCurrencyForGacha,
    IncreaseCurrency = 500, DecreaseCurrency,
    TryEntryTypeContent = 600, ClearEntryTypeContent,
    CatchFishCount = 700,
}

/// <summary>Sub-keys that narrow a tracked behaviour: which mode, which slot, which draw, which kind of fish.</summary>
public enum CustomIdentifierType
{
    None, All,
    Rod = 300, Reel, Lure,
    Equipment = 400, Artifact, ConstellationJewelry,
    Normal = 600, GoldenSeaArea, ShipwreckSeaArea, WorldFishingContest, ConquerorOfSea, Kraken, MonsterOfSea,
    Common = 700, Boss,
}
