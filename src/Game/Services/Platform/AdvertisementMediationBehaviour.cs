using Quellor.Engine;
using Quellor.Engine.Loop;

namespace Quellor.Game.Services.Platform;

/// <summary>
/// What all ad networks have in common: places by name, how far each one's ad is, and one answer to everybody who has an ad shown. A
/// network's adapter derives from this, does the calls, and reports by the events in the other half.
/// </summary>
public abstract partial class AdvertisementMediationBehaviour
{
    Dictionary<string, PlacementDesc> _placements = [];
    Showing? _show;
    volatile bool _isRewarded; // the network's threads write it too
    bool _autoNextLoad;
    float _autoNextLoadDelayTime;

    public event Action<AdFormat, string>? OnAdLoadSucceed;
    public event Action<AdFormat, string>? OnAdLoadFailed;

    /// <summary>All that is logged here, also what the game's own log leaves out.</summary>
    public event Action<string>? HandleLog;

    public IReadOnlyDictionary<string, PlacementDesc> PlacementDict => _placements;

    public bool IsInitialized { get; private set; }

    /// <summary>For whom ads are shown: networks confirm rewards by it.</summary>
    public string UserId { get; set; } = "";

    /// <summary>For the adapter: after so many seconds an ad counts as not to be had.</summary>
    public float LoadingTimeoutSeconds { get; set; } = 5;

    /// <summary>The network answers; for the adapter to set.</summary>
    protected bool IsReady { get; set; }

    string Category => "Mediation - " + GetType().Name;

    /// <param name="pageDict">By the game's names.</param>
    /// <param name="autoNextLoad">After each ad the next one for its place is loaded, so that nobody waits for it.</param>
    /// <param name="autoNextLoadDelayTime">Seconds of play.</param>
    public async Task InitializeAsync(IReadOnlyDictionary<string, PlacementDesc> pageDict, bool autoNextLoad, float autoNextLoadDelayTime = 1)
    {
        _placements = new(pageDict);
        (_autoNextLoad, _autoNextLoadDelayTime) = (autoNextLoad, autoNextLoadDelayTime);
        LogVerbose(FormattableString.Invariant($"AutoNextLoad = {autoNextLoad}, Delay = {autoNextLoadDelayTime:F1}"));
        OnInitialize();
        await Frame.Until(() => IsReady);
        IsInitialized = true;
    }

    /// <summary>Loads an ad for every place but those of banners.</summary>
    public void Preload()
    {
        foreach (var placement in _placements.Values)
            if (placement.Format != AdFormat.Banner) Load(placement.Name);
    }

    public void Load(string pageName)
    {
        if (Find(pageName) is not { } placement) return;
        LogVerbose($"Load {placement}");
        placement.LoadState = PageLoadState.Loading;
        OnLoad(placement);
    }

    public PageLoadState GetLoadState(string pageName) => Find(pageName) is { } placement ? OnGetLoadState(placement) : PageLoadState.None;

    /// <param name="completed">Told exactly once: true when the reward was earned, false for anything else and when another ad takes over.</param>
    public void Show(string pageName, Action<bool>? completed)
    {
        if (Find(pageName) is not { } placement)
        {
            completed?.Invoke(false);
            return;
        }
        LogVerbose($"Show : {placement}");
        var replaced = _show;
        (_show, _isRewarded) = (new Showing(placement, completed), false);
        replaced?.Completed?.Invoke(false);
        try
        {
            if (placement.Format == AdFormat.RewardedVideo) ShowRewardedAd(placement.Id);
            else if (placement.Format == AdFormat.Interstitial) ShowInterstitialAd(placement.Id);
            else Complete(placement.Id, isRewarded: false); // banners are no ads to wait for
        }
        catch (Exception error)
        {
            LogError($"{error}");
            Complete(placement.Id, isRewarded: false);
        }
    }

    public void LoadBanner(string pageName = "")
    {
        if (FindBanner(pageName) is not { } banner) return;
        banner.LoadState = PageLoadState.Loading;
        OnLoadBanner(banner.Id);
    }

    public void ShowBanner(bool visible, string pageName = "")
    {
        if (FindBanner(pageName) is { } banner) OnShowBanner(banner.Id, visible);
    }

    public void DestroyBanner(string pageName = "")
    {
        if (FindBanner(pageName) is not { } banner) return;
        banner.LoadState = PageLoadState.Closed;
        OnDestroyBanner(banner.Id);
    }

    /// <summary>Whether the law wants the player's consent first.</summary>
    public virtual bool IsGdprApplicable() => false;

    /// <param name="isForce">Asks also who has answered before.</param>
    /// <returns>Whether the player was asked.</returns>
    public virtual Task<bool> TryShowGdprDialogAsync(bool isForce) => Task.FromResult(false);

    protected abstract void OnInitialize();
    protected abstract void OnLoad(PlacementDesc placement);
    protected abstract void ShowRewardedAd(string placementId);

    // Not every network has these.
    protected virtual void ShowInterstitialAd(string placementId) => Complete(placementId, isRewarded: false);
    protected virtual void OnLoadBanner(string placementId) { }
    protected virtual void OnShowBanner(string placementId, bool visible) { }
    protected virtual void OnDestroyBanner(string placementId) { }
    protected virtual PageLoadState OnGetLoadState(PlacementDesc placement) => placement.LoadState;

    protected void LogError(string message) => Write(Log.Error, message);
    protected void LogWarning(string message) => Write(Log.Warning, message);
    protected void LogDebug(string message) => Write(Log.Debug, message);
    protected void LogVerbose(string message) => Write(Log.Verbose, message);

    void Write(Action<string, string> log, string message)
    {
        HandleLog?.Invoke(message);
        log(Category, message);
    }

    PlacementDesc? Find(string pageName)
    {
        if (_placements.TryGetValue(pageName, out var placement)) return placement;
        LogError(pageName + "가 등록되어 있지 않다.");
        return null;
    }

    /// <summary>Without a name the first one.</summary>
    PlacementDesc? FindBanner(string pageName) =>
        pageName.Length > 0 ? Find(pageName) : _placements.Values.FirstOrDefault(placement => placement.Format == AdFormat.Banner);

    /// <summary>Ends the show of a place. News of an ad that another one has replaced ends nothing.</summary>
    void Complete(string placementId, bool isRewarded)
    {
        if (_show is not { } show || show.Placement.Id != placementId) return;
        _show = null;
        show.Completed?.Invoke(isRewarded);
        if (_autoNextLoad) LoadNextAsync(show.Placement).Forget();
    }

    async Task LoadNextAsync(PlacementDesc placement)
    {
        LogVerbose(placement.Name + " LoadNextPlacementDelay");
        await Frame.Delay(_autoNextLoadDelayTime);
        Load(placement.Name);
    }

    sealed class Showing(PlacementDesc placement, Action<bool>? completed)
    {
        public PlacementDesc Placement => placement;
        public Action<bool>? Completed => completed;
    }
}
