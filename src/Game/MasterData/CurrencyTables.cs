namespace Quellor.Game.MasterData;

/// <summary>Every currency and ticket: looks, place in the inventory, sale price.</summary>
public sealed class Currency(Cells cells) : BaseTable
{
    public static CurrencyManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public CurrencyType CurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public string IconIndex { get; init; } = cells.Text();
    public string NameIndex { get; init; } = cells.Text();
    public string DescIndex { get; init; } = cells.Text();
    public string TooltipIndex { get; init; } = cells.Text();
    public InventoryItemType InventoryItemType { get; init; } = cells.Enum<InventoryItemType>(); // None: not listed
    public int InventoryOrder { get; init; } = cells.Int();
    public CurrencyType SellCurrencyType { get; init; } = cells.Enum<CurrencyType>(); // None: cannot be sold
    public int SellPrice { get; init; } = cells.Int(); // for one
    public ItemCommandState ItemCommandState { get; init; } = cells.Enum<ItemCommandState>();
}

public sealed class CurrencyManager() : BaseManager<Currency>(cells => new Currency(cells))
{
    public Currency GetItemByGlobalIndex(int globalIndex) =>
        this.FirstOrDefault(row => row.GlobalIndex == globalIndex) ?? throw Missing(globalIndex);
}

/// <summary>Every content that can be locked, with what opens it.</summary>
public sealed class Content(Cells cells) : BaseTable
{
    public static ContentManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public ContentType ContentType { get; init; } = cells.Enum<ContentType>();
    public ContentPageType ContentPageType { get; init; } = cells.Enum<ContentPageType>();
    public int AccountLevelForUnlock { get; init; } = cells.Int();
    public int AchievementGlobalIndexForUnlock { get; init; } = cells.Int(); // a main goal that must be complete
    public DateTime? ExpiredDate { get; init; } = cells.Date(); // UTC; none: never ends
    public string NameIndex { get; init; } = cells.Text();
}

public sealed class ContentManager() : BaseManager<Content>(cells => new Content(cells));

/// <summary>Timed buffs. Saves know them by their position, so only append.</summary>
public sealed class CoinBuff(Cells cells) : BaseTable
{
    public static CoinBuffManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public string IconIndex { get; init; } = cells.Text();
    public string NameIndex { get; init; } = cells.Text();
    public AbilityType AbilityType { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType AbilityRefType { get; init; } = cells.Enum<AbilityRefType>();
    public int AbilityAmount { get; init; } = cells.Int();
    public int DurationSeconds { get; init; } = cells.Int(); // also the wait until the next advertisement
    public int AdsType { get; init; } = cells.Int(); // the advertisement that starts it, 3001 and up
}

public sealed class CoinBuffManager() : BaseManager<CoinBuff>(cells => new CoinBuff(cells))
{
    protected override string MissingText => "{0}中不存在 {1}";
    protected override string WrongCountText => "[File: {0}, Row: {1}] 字段数量不匹配 {2} != {3}";
}

/// <summary>Places where an advertisement may be shown.</summary>
public sealed class Advertisement(Cells cells) : BaseTable
{
    public static AdvertisementManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public string Name { get; init; } = cells.Text(); // unique
    public AdPageType PageType { get; init; } = cells.Enum<AdPageType>();
    public string Aos { get; init; } = cells.Text();
    public string Ios { get; init; } = cells.Text();
}

public sealed class AdvertisementManager() : BaseManager<Advertisement>(cells => new Advertisement(cells));
