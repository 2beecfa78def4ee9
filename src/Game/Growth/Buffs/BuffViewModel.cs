/*
 * Holds what both kinds of buff share and ties them to the save, the timers and the unlocks.
 * Initialize builds the models from the saved seconds; InitializeFinally needs those models,
 * starts or resumes the buffs and then listens for unlocks. Dispose ends the subscriptions and the
 * timers.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>Timed bonuses. Their time is saved at every tick; while the game is closed it stands still.</summary>
public sealed partial class BuffViewModel : ViewModelBase
{
    const double TickSeconds = 0.1;

    [Inject] readonly ITrackingManageable _tracking = null!;
    [Inject] readonly ICharacterAbilityManager _characterAbilityManager = null!;

    readonly CompositeDisposable _subscriptions = [];
    BuffTimeBundle _buffTimeBundle = null!;

    public CoinBuffModel[] CoinBuffModels { get; private set; } = [];
    public BaitBuffModel BaitBuffModel { get; private set; } = null!;

    public override void Initialize()
    {
        _buffTimeBundle = ManagedBundleSystem.Default.GetBundle<BuffTimeBundle>()
            ?? throw new InvalidOperationException("Buffs start before the save is loaded");
        // A row's position is also its place in the save, so reordering the rows would give saved
        // time to another buff.
        CoinBuffModels = [.. CoinBuff.Manager.Select((row, i) => new CoinBuffModel(i, _buffTimeBundle.GetCoinBuffRemainDurationSeconds(i), row))];
        BaitBuffModel = new BaitBuffModel(_buffTimeBundle.baitBuffRemainDurationSeconds, _buffTimeBundle.baitBuffRemainCooltimeSeconds);
    }

    public override void InitializeFinally()
    {
        StartCoinBuffs();
        StartBaitBuff();
        ConfigHelper.UnlockedGameSystemMsg.Receive<GameSystem>().Subscribe(system =>
        {
            // For unlocks during play; those from before are handled by the two Start methods
            // above.
            if (system == GameSystem.RemoveAds) UseCoinBuffForEternally();
            if (system == GameSystem.UseBaitBuffAutomatically) UseBaitBuffAutomatically();
        }).AddTo(_subscriptions);
    }

    public override void Dispose()
    {
        _subscriptions.Dispose();
        // The timers are registered with the static TimeHelper and would otherwise go on calling
        // into this view model.
        foreach (var model in CoinBuffModels) TimeHelper.Unregister(CoinBuffKey(model));
        TimeHelper.Unregister(BaitBuffKey);
        TimeHelper.Unregister(BaitCooltimeKey);
    }

    static bool IsUnlocked(GameSystem system) => ConfigHelper.UnlockedGameSystem[system];

    /// <summary>
    /// While counting, tick receives the remaining seconds, which the callers write to save and
    /// model; end does the clearing up.
    /// </summary>
    static void Count(string key, double seconds, Action<double> tick, Action end) =>
        TimeHelper.RegisterRemainingTimeEvent(new TimeHelper.TimerRegistrationConfig(key, seconds, tick, end, TickSeconds));
}
