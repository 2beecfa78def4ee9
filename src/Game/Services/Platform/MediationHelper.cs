using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;

namespace Quellor.Game.Services.Platform;

/// <summary>The way to rewarded ads. Limits, cool-downs and rewards are the business of whoever asks.</summary>
public static class MediationHelper
{
    static int _request;

    public static IRewardedAds Ads { get; set; } = new NoAds();

    /// <summary>Whoever has bought the clips away gets their rewards at once.</summary>
    static bool IsSkipped => GMSettings.gmSkipAd || ConfigHelper.UnlockedGameSystem.GetValueOrDefault(GameSystem.RemoveAds);

    public static bool IsInitialized() => true;

    /// <summary>Whether the player really watches something; otherwise nothing may promise it.</summary>
    public static bool HasClips => Ads is not NoAds && !IsSkipped;

    /// <param name="completed">Told exactly once: true when the reward was earned, false for anything else and when another ad takes over.</param>
    public static void Show(AdsType pageName, string userId, Action<bool>? completed) => ShowAsync(pageName, userId, completed).Forget();

    static async Task ShowAsync(AdsType ad, string userId, Action<bool>? completed)
    {
        Log.Debug("MediationHelper", ad);
        var request = ++_request;
        var isEarned = false;
        try
        {
            isEarned = (IsSkipped || await Ads.ShowAsync(ad, userId)) && request == _request;
        }
        catch (Exception e)
        {
            Log.Error("MediationHelper", e.Message);
        }

        completed?.Invoke(isEarned);
    }
}
