namespace Quellor.Game.App;

/// <summary>Where a rewarded ad is offered; the names are also keys of preferences.</summary>
public enum AdsType
{
    rv_reward_buff_atkX2 = 3001,
    rv_reward_buff_hpX2 = 3002,
    rv_reward_buff_goldX2 = 3003,
    rv_reward_buff_auraX2 = 3004,
    rv_reward_aquarium_goldX2 = 3005,
    rv_reward_shop_freeVC_1000 = 3006,
    rv_reward_shop_freeVC_2000 = 3007,
    rv_reward_roulette_freecoin = 3008,
    rv_reward_offlinerewardX2 = 3009,
    rv_reward_gacha_rod = 3010,
    rv_reward_gacha_reel = 3011,
    rv_reward_gacha_lure = 3012,
    rv_reward_buff_expX2 = 3013,
}
