using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Services.Platform;

/// <summary>The game's way to rewarded ads. Limits, cool-downs and rewards are the business of whoever asks.</summary>
public static class MediationHelper
{
    public static AdvertisementMediationBehaviour Ads { get; set; } = new NoAds();

    /// <summary>Whoever has bought the clips away gets their rewards at once.</summary>
    static bool IsSkipped => GMSettings.gmSkipAd || ConfigHelper.UnlockedGameSystem.GetValueOrDefault(GameSystem.RemoveAds);

    /// <summary>Whether the player really watches something; otherwise nothing may promise it.</summary>
    public static bool HasClips => Ads is not NoAds && !IsSkipped;

    /// <summary>Needs the tables.</summary>
    public static void SetupService() => SetupAsync(Ads).Forget();

    /// <param name="completed">Told exactly once: true when the reward was earned, false for anything else and when another ad takes over.</param>
    public static void Show(AdsType pageName, string userId, Action<bool>? completed)
    {
        Log.Debug("MediationHelper", pageName);
        if (IsSkipped)
        {
            completed?.Invoke(true);
            return;
        }
        // A visit without a start page hasn't set anything up.
        if (Ads.PlacementDict.Count == 0) SetupService();
        Ads.UserId = userId;
        Ads.Show(pageName.ToString(), completed);
    }

    /// <summary>Tells why there was no reward.</summary>
    public static void TellFailure(AdsType pageName) => NavigationHelper.PushToastMessageWithLocalized(Ads.GetLoadState(pageName.ToString()) switch
    {
        PageLoadState.NoFill => "DESC_NOFILL_ADS",
        PageLoadState.LoadingTimeout => "DESC_TIMEOUT_ADS",
        _ => "DESC_ADS_FAIL",
    });

    /// <summary>Whoever has bought the clips away sees no banner either.</summary>
    public static async Task LoadBannerAsync()
    {
        if (IsSkipped) return;
        await Frame.Until(() => Ads.IsInitialized);
        Ads.LoadBanner();
    }

    public static async Task DestroyBannerAsync()
    {
        await Frame.Until(() => Ads.IsInitialized);
        Ads.DestroyBanner();
    }

    static async Task SetupAsync(AdvertisementMediationBehaviour ads)
    {
        var placements = Advertisement.Manager.ToDictionary(row => row.Name, row => new PlacementDesc(row.Name, row.Aos, (AdFormat)row.PageType));
        await ads.InitializeAsync(placements, autoNextLoad: ads is not NoAds);
        if (ads.IsGdprApplicable()) await ads.TryShowGdprDialogAsync(isForce: false);
        ads.Preload();
    }
}
