namespace Quellor.Game.Services.Analytics;

/// <summary>Moments that features report by name alone. AD_: the clip was watched to its end.</summary>
public enum AppEventType
{
    App_Launch,
    AD_Buff_ATK, AD_Buff_HP, AD_Buff_Gold, AD_Buff_EnergyOfLife, AD_Buff_Exp, AD_Aquarium_Gold, AD_OffLine_Gold, AD_Roulette_Coin,
    AD_Shop_1, AD_Shop_2, AD_Gacha_Rod, AD_Gacha_Reel, AD_Gacha_Lure,
    Contents_GoldenFishery_Enter, Contents_GoldenFishery_Skip, Contents_FishingContest_Enter, Contents_FishingContest_Skip,
    Contents_RulerOfTheSea_Enter, Contents_RulerOfTheSea_Skip, Contents_Kraken_Enter, Contents_Leviathan_Enter,
    Contents_MonstersOfSea_Enter, Contents_MonstersOfSea_Skip,
    Reward_Attendance, Reward_Aquarium, Reward_OffLine,
}
