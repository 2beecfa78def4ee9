using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.Fishing;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Reminders;
using Quellor.Game.Shop;

namespace Quellor.Game.Lobby.Away;

/// <summary>
/// Looks after the game while its window is minimised: play stands still and the ship earns by itself. Everything is saved before the
/// player goes, also when they close the game.
/// </summary>
public sealed class AwayWatch : Component
{
    const double PausedPace = 0.00001;

    [Inject] readonly OfflineRewardViewModel _offlineRewardViewModel = null!;
    [Inject] readonly TimeManager _timeManager = null!;
    [Inject(Optional = true)] readonly FishingShareData? _shareData = null;
    [Inject(Optional = true)] readonly ServerClient? _serverClient = null;
    [Inject(Optional = true)] readonly ShopViewModel? _shopViewModel = null;

    DateTime? _pauseTime;

    /// <summary>Of play before it was stopped; null while it runs.</summary>
    double? _pace;

    /// <summary>Something is asked or paid for in a popup: putting the window aside may belong to it, so play goes on.</summary>
    static bool IsAsking => NavigationHelper.IsTopMostView(Popup.ConfirmPopup) || NavigationHelper.IsTopMostView(Popup.AskConfirmPopup)
        || NavigationHelper.IsTopMostView(Popup.PayWaitPopup);

    protected override void OnCreated()
    {
        AppHelper.BackgroundChanged += OnBackgroundChanged;
        AppHelper.Quitting += SetPush_OfflineReward;
    }

    protected override void OnDestroyed()
    {
        AppHelper.BackgroundChanged -= OnBackgroundChanged;
        AppHelper.Quitting -= SetPush_OfflineReward;
        SetPlaying();
    }

    /// <summary>Shows what the ship has earned, if anything.</summary>
    public async Task TryShowRewardAsync()
    {
        // What is asked in a popup isn't covered up, nor is a trip against the clock. Afterwards the reward comes.
        await Frame.Until(() => !IsAsking && _shareData is not { IsAtEvent: true }, Owner.Life);
        if (_offlineRewardViewModel.OfflineRewardData.ExistLogOffReward) await NavigationHelper.WaitForPopPushPopupAsync(Popup.OfflineRewardPopup);
    }

    void OnBackgroundChanged(bool inBackground)
    {
        if (inBackground) EnterBackgroundMode();
        else EnterForegroundModeAsync().Forget();
    }

    void EnterBackgroundMode()
    {
        if (_pauseTime is not null) return;
        _pauseTime = TimeHelper.UtcNow;
        if (!IsAsking) StopPlaying();
        TapDBHelper.TrackEvent(TapDBHelper.CreateTaAppEndGameEvent());
    }

    void StopPlaying()
    {
        if (NavigationHelper.IsTopMostView(Popup.OfflineRewardPopup)) NavigationHelper.Pop().Forget();
        SetPush_OfflineReward();
        BundleHelper.StopAutoLocalSave();
        _timeManager.Pause = true;
        var clock = GameLoop.Current.Clock;
        (_pace, clock.Scale) = (clock.Scale, PausedPace);
    }

    void SetPlaying()
    {
        if (_pace is { } pace) GameLoop.Current.Clock.Scale = pace;
        _pace = null;
    }

    async Task EnterForegroundModeAsync()
    {
        if (_pauseTime is not { } pauseTime) return;
        _pauseTime = null;
        SetPlaying();
        TapDBHelper.TrackEvent(TapDBHelper.CreateTaAppStartGameEvent());
        BundleHelper.SaveToLocal(true);
        PushHelper.Cancel(PushType.OfflineReward);
        _timeManager.Pause = false;
        if (_serverClient is not null) TimeHelper.SetServerTime(await _serverClient.GetServerTimeNowAsync());

        var existed = _offlineRewardViewModel.OfflineRewardData.ExistLogOffReward;
        var away = TimeHelper.UtcNow - pauseTime;
        _offlineRewardViewModel.StackLogOffReward(away.TotalSeconds);
        Log.Debug(nameof(AwayWatch), $"ElapsedTime: {away}");
        if (!existed) await TryShowRewardAsync();
        // A payment may have gone through meanwhile.
        if (_shopViewModel is not null && Owner.IsAlive) await _shopViewModel.CheckOrdersAsync();
    }

    void SetPush_OfflineReward()
    {
        if (_offlineRewardViewModel.AvailStageForAllowOfflineReward())
            PushHelper.Send(PushType.OfflineReward, TimeHelper.Now.AddSeconds(OfflineRewardViewModel.LongestSeconds));
    }
}
