/*
 * Keeps track of which season rewards can be taken and hands them out. Reach opens rewards in the
 * saved bundle when the account level or an unlocked system changes, and Receive takes them,
 * grants the goods and saves. Both end in Tell, which sets the notice for the season pass and then
 * informs the listeners. The states live in the bundle alone, so each question about them reads it
 * afresh.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;
using R3;

namespace Quellor.Game.Shop.Passes;

/// <summary>Rewards for levels of the account. Each is taken once; a pass bought later still counts for the levels before.</summary>
public sealed class SeasonPassViewModel : ViewModelBase
{
    [Inject] readonly AccountViewModel _account = null!;
    [Inject] readonly GetItemUseCase _getItemUseCase = null!;
    [Inject] readonly IContentAccess _contents = null!;

    readonly CompositeDisposable _subscriptions = [];
    ContentsBundle _saved = null!;

    public IReadOnlyList<SeasonPass> Passes { get; private set; } = [];

    public int Level => _account.AccountData.Level;

    public override void Initialize()
    {
        _saved = ManagedBundleSystem.Default.GetBundle<ContentsBundle>()!;
        Passes = [.. SeasonPassInfo.Manager.Select(row => new SeasonPass(row))];
    }

    public override void InitializeFinally()
    {
        // Subscribed only here, since Reach needs the bundle and the passes that Initialize sets.
        _account.Level.Subscribe(_ => Reach()).AddTo(_subscriptions);
        ConfigHelper.UnlockedGameSystemMsg.Receive<GameSystem>().Subscribe(_ => Reach()).AddTo(_subscriptions);
    }

    public override void Dispose() => _subscriptions.Dispose();

    /// <summary>
    /// The saved pair holds the common state first and the premium one second; isPremium picks the
    /// half.
    /// </summary>
    public RewardReceiveState StateOf(SeasonPassReward step, bool isPremium) =>
        _saved.GetSeasonPassRewardState(step.Index) is var (common, premium) && isPremium ? premium : common;

    public int CountReady(SeasonPass pass) => Ready(pass).Count();

    /// <returns>Nothing when it can't be taken.</returns>
    public ItemBase[] Receive(SeasonPassReward step, bool isPremium) => StateOf(step, isPremium) == RewardReceiveState.AvailReceive ? Receive([(step, isPremium)]) : [];

    /// <summary>
    /// Ready is lazy and reads the very states that Receive changes, so its rewards are copied into
    /// an array first.
    /// </summary>
    public ItemBase[] ReceiveAll(SeasonPass pass) => Receive([.. Ready(pass)]);

    ItemBase[] Receive((SeasonPassReward Step, bool IsPremium)[] rewards)
    {
        // Rewards are claimed in the bundle and their goods granted before the one save below, so
        // that save covers both.
        foreach (var (step, isPremium) in rewards) _saved.GetSeasonPassReward(step.Index, isPremium);
        var items = ItemBase.SumUp(rewards.Select(reward => ItemOf(reward.Step, reward.IsPremium)));
        _getItemUseCase.Execute(items);
        BundleHelper.SaveToLocal(true);
        Tell();
        return items;
    }

    public static ItemBase ItemOf(SeasonPassReward step, bool isPremium) =>
        isPremium ? new(step.PremiumPassRewardGlobalIndex, step.PremiumRewardAmount) : new(step.CommonPassRewardGlobalIndex, step.CommonRewardAmount);

    /// <summary>
    /// Each step yields its premium reward before its common one, and only those that can be taken
    /// now.
    /// </summary>
    IEnumerable<(SeasonPassReward Step, bool IsPremium)> Ready(SeasonPass pass) =>
        pass.Steps.SelectMany(step => new[] { (step, true), (step, false) }).Where(reward => StateOf(reward.step, reward.Item2) == RewardReceiveState.AvailReceive);

    void Reach()
    {
        // Goes through the reached steps again each time, not just the newest: a pass bought at
        // level 20 must still open the premium rewards of levels 1 to 20. This relies on the
        // bundle leaving rewards already taken as they are.
        foreach (var pass in Passes)
            foreach (var step in pass.Steps)
                if (step.ReceivableLevel <= Level) _saved.SetSeasonPassAvailReceiveState(step.Index, pass.IsBought);
        Tell();
    }

    void Tell()
    {
        _contents.SetNotificationState(ContentType.SeasonPass, Passes.Any(pass => Ready(pass).Any()));
        StateHasChanged(false);
    }
}
