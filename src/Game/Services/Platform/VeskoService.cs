using System.Diagnostics;
using Quellor.Engine;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.Services.Platform;

/// <summary>
/// What the device offers beside the game: a number of its own, a store, a platform with its players, and services that count. A
/// desktop has only the number; the other places are there for whoever brings the game elsewhere.
/// </summary>
public sealed class VeskoService
{
    const string Category = nameof(VeskoService);

    IReadOnlyDictionary<string, SupportProductType> _productTypes = new Dictionary<string, SupportProductType>();
    AnalyticsType[] _analyticsTypes = [];
    bool _isInit;

    public static VeskoService Instance { get; } = new();

    /// <summary>Set it before <see cref="InitializeAsync"/>.</summary>
    public IInAppPurchaseAdapter? IAP { get; set; }

    /// <summary>Set it before <see cref="InitializeAsync"/>.</summary>
    public IGameAdapter? Game { get; set; }

    public AnalyticsManager Analytics { get; } = new();

    public string CurrentUID => LoginHelper.UID;

    public bool IsInit() => _isInit;

    public void SetupInAppPurchase(IReadOnlyDictionary<string, SupportProductType> productTypes) => _productTypes = productTypes;

    public void SetupAnalytics(params AnalyticsType[] types) => _analyticsTypes = types;

    /// <summary>Once a run, also when the start is tried again.</summary>
    public async Task InitializeAsync()
    {
        if (_isInit)
        {
            Log.Info(Category, "이미 초기화 되어 있다");
            return;
        }
        Game?.Initialize();
        if (IAP is { } store) await store.ConnectBillingAsync(_productTypes);
        await InitializeAnalyticsAsync();
        _isInit = true;
    }

    /// <summary>False where there is no platform to sign in to.</summary>
    public Task<bool> LoginAsync()
    {
        if (Game is { } game) return game.Login(CurrentUID);
        Log.Warning(Category, "DefineSymbols에 GPGS_SUPPORT 또는 GAMECENTER_SUPPORT를 선언되어 있지 않다.");
        return Task.FromResult(false);
    }

    public void DeleteUID() => LoginHelper.DeleteUID();

    /// <summary>The game can be played without being counted.</summary>
    async Task InitializeAnalyticsAsync()
    {
        try
        {
            var time = Stopwatch.StartNew();
            Analytics.AddAnalytics(_analyticsTypes);
            await Analytics.InitializeAsync(_analyticsTypes);
            Log.Debug(Category, $"Analytics 초기화 시간 : {time.Elapsed.TotalSeconds}");
        }
        catch (Exception error)
        {
            Log.Warning(Category, error);
        }
    }
}
