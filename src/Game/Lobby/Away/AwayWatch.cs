using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Reminders;
using Quellor.Game.Shop;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Lobby.Away;

/// <summary>
/// Looks after the game while the player is away with it open: play stands still while the window is minimised or the computer sleeps,
/// and the ship earns by itself. Everything is saved before the player goes, also when they close the game.
/// </summary>
public sealed class AwayWatch : Component
{
    const double PausedPace = 0.00001;

    [Inject] readonly OfflineRewardViewModel _offlineRewardViewModel = null!;
    [Inject] readonly TimeManager _timeManager = null!;
    [Inject(Optional = true)] readonly FishingShareData? _shareData = null;
    [Inject(Optional = true)] readonly ServerClient? _serverClient = null;
    [Inject(Optional = true)] readonly ShopViewModel? _shopViewModel = null;

    bool _inBackground, _isComingBack;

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

    /// <summary>After the computer has slept, or its date was changed. A return to the window is told.</summary>
    protected override void OnUpdate()
    {
        if (_timeManager.IsBack || TimeHelper.Clock.HasDrifted && _pace is null) ComeBackAsync().Forget();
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
        if (_inBackground == inBackground) return;
        _inBackground = inBackground;
        if (inBackground) EnterBackgroundMode();
        else EnterForegroundMode();
    }

    void EnterBackgroundMode()
    {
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

    void EnterForegroundMode()
    {
        SetPlaying();
        TapDBHelper.TrackEvent(TapDBHelper.CreateTaAppStartGameEvent());
        BundleHelper.SaveToLocal(true);
        PushHelper.Cancel(PushType.OfflineReward);
        _timeManager.Pause = false;
        ComeBackAsync().Forget();
    }

    /// <summary>Counts the time in which nothing was played, if there was any: who had a question open went on fishing.</summary>
    async Task ComeBackAsync()
    {
        if (_isComingBack) return;
        _isComingBack = true;
        try
        {
            while (Owner.IsAlive && _serverClient is { IsReachable: false }) await Notice.ShowAsync(new MessagePopupParameter
            {
                Explain = LocalizeHelper.FromDescription("DESC_NETWORK_NOT_REACHABLE"), ActiveBackKey = false, VisibleCloseButton = false,
            });
            TimeHelper.SetServerTime(_serverClient is null ? TimeHelper.Clock.DeviceTime : await _serverClient.GetServerTimeNowAsync());
        }
        finally
        {
            _isComingBack = false;
        }
        // Gone again, or to the title.
        if (_timeManager.Pause || !Owner.IsAlive) return;

        var existed = _offlineRewardViewModel.OfflineRewardData.ExistLogOffReward;
        var away = _timeManager.CalculateLogOffSeconds();
        _offlineRewardViewModel.StackLogOffReward(away);
        Log.Debug(nameof(AwayWatch), $"ElapsedTime: {TimeSpan.FromSeconds(away)}");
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
