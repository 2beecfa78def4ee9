using Quellor.Game.MasterData;

namespace Quellor.Game.Ui.Views;

/// <summary>Which areas of the status bar a view leaves visible. A new one shows everything.</summary>
public sealed record StatusBarOption
{
    public static readonly StatusBarOption AllDisable = new()
    {
        ShowProfile = false, ShowButtonGroup = false, ShowBuffGroup = false, ShowProgress = false, ShowNormalBossInfo = false, DisableCurrencies = true,
    };
    public static readonly StatusBarOption CommonInPage = CurrenciesOnly();
    public static readonly StatusBarOption CommonLobbyInPage = CurrenciesOnly();

    public bool ShowProfile { get; init; } = true;
    public bool ShowButtonGroup { get; init; } = true;
    public bool ShowBuffGroup { get; init; } = true;
    public bool ShowProgress { get; init; } = true;
    public bool ShowNormalBossInfo { get; init; } = true;
    public bool DisableCurrencies { get; init; }
    public int OrderInLayer { get; init; } = Navigation.SortingOrders.Upper;
    /// <summary>At most four, filled in from the right.</summary>
    public CurrencyType[] ShowCurrencyTypes { get; init; } = [CurrencyType.EnergyOfLife, CurrencyType.VeskoCoin, CurrencyType.Gold];

    /// <summary>For popups that hand something out: the purse lies over them, and one sees the rewards arrive.</summary>
    public static StatusBarOption PurseOverPopup(params CurrencyType[] types) => CurrenciesOnly(types) with { OrderInLayer = Navigation.SortingOrders.PurseOverPopup };

    /// <summary>What pages with a head of their own want.</summary>
    public static StatusBarOption CurrenciesOnly(params CurrencyType[] types)
    {
        var option = AllDisable with { DisableCurrencies = false };
        return types.Length > 0 ? option with { ShowCurrencyTypes = types } : option;
    }
}
