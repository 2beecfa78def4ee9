using Quellor.Game.MasterData;

namespace Quellor.Game.Ui.Views;

/// <summary>Which areas of the status bar a view leaves visible. A new one shows everything.</summary>
public sealed class StatusBarOption
{
    // Shared: never change them.
    public static readonly StatusBarOption AllDisable = new()
    {
        ShowProfile = false, ShowButtonGroup = false, ShowBuffGroup = false, ShowProgress = false, ShowNormalBossInfo = false, DisableCurrencies = true,
    };
    public static readonly StatusBarOption CommonInPage = CurrenciesOnly();
    public static readonly StatusBarOption CommonLobbyInPage = CurrenciesOnly();

    public bool ShowProfile { get; set; } = true;
    public bool ShowButtonGroup { get; set; } = true;
    public bool ShowBuffGroup { get; set; } = true;
    public bool ShowProgress { get; set; } = true;
    public bool ShowNormalBossInfo { get; set; } = true;
    public bool DisableCurrencies { get; set; }
    public int OrderInLayer { get; set; } = Navigation.SortingOrders.Upper;
    /// <summary>At most four, filled in from the right.</summary>
    public CurrencyType[] ShowCurrencyTypes { get; set; } = [CurrencyType.EnergyOfLife, CurrencyType.VeskoCoin, CurrencyType.Gold];

    /// <summary>For popups that hand something out: the purse lies over them, and one sees the rewards arrive.</summary>
    public static StatusBarOption PurseOverPopup(params CurrencyType[] types)
    {
        var option = CurrenciesOnly(types);
        option.OrderInLayer = Navigation.SortingOrders.PurseOverPopup;
        return option;
    }

    /// <summary>What pages with a head of their own want.</summary>
    public static StatusBarOption CurrenciesOnly(params CurrencyType[] types)
    {
        var option = new StatusBarOption { ShowProfile = false, ShowButtonGroup = false, ShowBuffGroup = false, ShowProgress = false, ShowNormalBossInfo = false };
        if (types.Length > 0) option.ShowCurrencyTypes = types;
        return option;
    }
}
