namespace Quellor.Game.MasterData;

/// <summary>Every currency and ticket; a member's value is also its global item index.</summary>
public enum CurrencyType
{
    None,
    VeskoCoin = 5000, Gold, TranscendenceStone, ArtifactBoxMaterial, FishMedal, ShipMaterial, EnergyOfSea,
    GoldenSeaAreaTicket, ShipwreckSeaAreaTicket, WorldFishingContestTicket, ConquerorOfSeaTicket,
    EquipmentGacha10Ticket, ArtifactGacha1Ticket, CharacterSkillGacha1Ticket, EquipmentGacha50Ticket,
    ArtifactGacha10Ticket, CharacterSkillGacha10Ticket, Mileage, RouletteCoin, KrakenTicket, MorayPoint,
    KrakoonTicket, GuideOfNightSky, EnergyOfLife, LeviathanTicket, VictorPoint, SyntheticSaveTypeTicket,
    LeviakhanTicket, Conch, Pearl, HydraTicket, NewCharacterPoint, HydraArcReactorTicket,
}

/// <summary>Where an item shows in the inventory.</summary>
public enum InventoryItemType
{
    None, Currency, Ticket,
}

/// <summary>What the player can do with an item.</summary>
public enum ItemCommandState
{
    None, Sellable, Usable,
}

/// <summary>The grade ladder of equipment and other items.</summary>
public enum ItemGradeType
{
    None = -1, D, C, B, Bb, A, Aa, Aaa, S, Ss, Sss, R, Rr, Rrr, E, Ee, Eee, U, Uu, Uuu, L, Ll, Lll, G, Gg, Ggg,
    X, Xx, Xxx, Z,
}

/// <summary>Equipment slot.</summary>
public enum EquipmentType
{
    Rod, Reel, Lure,
}

/// <summary>Grades of the angler.</summary>
public enum CharacterGradeType
{
    None = -1, Grade1, Grade2, Grade3, Grade4, Grade5,
}

/// <summary>Fishing licence grades.</summary>
public enum LicenceGradeType
{
    None, Beginner, Expert, Pro, Master, Legend, Mythic,
}

/// <summary>Grades of a licence ability.</summary>
public enum LicenceAbilityGradeType
{
    None = -1, D, C, B, A, S, R, E, U, L, G,
}

/// <summary>What a gacha draws.</summary>
public enum GachaType
{
    Artifact, Rod, Reel, Lure, ConstellationJewelry,
}
