namespace Quellor.Game.MasterData;

/// <summary>Shop sections.</summary>
public enum ShopType
{
    Recommended, Package, Daily, Avatar, VeskoCoin, Mileage, SeasonPass, Chapter, HardChapter, SavingPot,
    VIPCard,
}

/// <summary>How a product is paid.</summary>
public enum PurchaseType
{
    Free, InAppPurchase, Currency, Ads,
}

/// <summary>How often a product's purchase limit resets.</summary>
public enum RefreshDurationType
{
    None, Daily, Weekly, Monthly,
}

/// <summary>The app store a product belongs to.</summary>
public enum StoreType
{
    None, Apple, Google,
}

/// <summary>Bought game-wide features.</summary>
public enum GameSystem
{
    None, UseBaitBuffAutomatically, RemoveAds, SeasonPass1, SeasonPass2, SeasonPass3, SeasonPass4, SeasonPass5,
    SeasonPass6, SeasonPass7, SeasonPass8, SeasonPass9, SeasonPass10,
}

/// <summary>Kinds of local push notification.</summary>
public enum PushType
{
    DayOfWeek, OfflineReward, AquariumReward, LeagueEnd, First7Days, KrakenEvent, NewAquariumReward,
    LeviathanEvent,
}

/// <summary>On which days a push repeats.</summary>
public enum PushDayType
{
    None = -1, Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday, Weekday, Weekend, Everyday,
}

/// <summary>Ad format of an ad placement.</summary>
public enum AdPageType
{
    None, Banner, Interstitial, Rewarded,
}
