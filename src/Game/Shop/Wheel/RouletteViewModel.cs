/*
 * Sells turns of a prize wheel for roulette coins. Spin checks and charges the purse, draws field
 * indexes through Pick, grants the summed prizes and saves, then returns the indexes for a view to
 * show. Coins come in through Refresh on a daily refresh and through DoOnSuccess after an ad.
 * Initialize has to fill Fields before a draw, because chances and prizes are both looked up there
 * by index.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using R3;

namespace Quellor.Game.Shop.Wheel;

/// <summary>The lucky wheel. A turn is paid, drawn, granted and saved before anything moves: the wheel only shows it.</summary>
public sealed class RouletteViewModel : ViewModelBase, IRefreshable, IRewardAdsHandler
{
    public const int Many = 10;

    [Inject] readonly ICurrencyManageable _purse = null!;
    [Inject] readonly GetItemUseCase _getItemUseCase = null!;
    [Inject] readonly IContentAccess _contents = null!;

    IDisposable? _subscription;

    /// <summary>The fields, clockwise from the top.</summary>
    public IReadOnlyList<RouletteReward> Fields { get; private set; } = [];

    /// <summary>
    /// One turn has its own price; any other number is charged the price of ten, so callers pass 1
    /// or Many.
    /// </summary>
    public static int CostOf(int turns) => turns == 1 ? Constants.COST_FOR_ROULETTE_1 : Constants.COST_FOR_ROULETTE_10;

    public override void Initialize() => Fields = [.. RouletteReward.Manager];

    public override void InitializeFinally()
    {
        if (ConfigHelper.AccountFirstRun) Refresh(RefreshDurationType.Daily);
        // The notification follows the coins: it is on while a single turn can be paid. The
        // subscription is kept so that Dispose can end it.
        _subscription = _purse.GetReactiveCurrencyAmount(CurrencyType.RouletteCoin).Subscribe(coins => _contents.SetNotificationState(ContentType.Roulette, coins >= CostOf(1)));
    }

    public override void Dispose() => _subscription?.Dispose();

    /// <param name="turns">One, or <see cref="Many"/>.</param>
    /// <returns>The places of the fields that were drawn; none when the turns can't be paid.</returns>
    public int[] Spin(int turns)
    {
        // This comes before the charge, so a refused spin leaves purse, items and save as they
        // were.
        if (!_purse.EnoughCurrency(CurrencyType.RouletteCoin, CostOf(turns))) return [];
        _purse.VariateCurrency(CurrencyType.RouletteCoin, -CostOf(turns));
        // Each turn is drawn on its own, so a field can come up more than once. The array fixes
        // the result: a lazy query would draw again when PrizesOf reads it, and the prizes would
        // differ from the fields returned.
        int[] drawn = [.. Enumerable.Range(0, turns).Select(_ => Pick())];
        _getItemUseCase.Execute(PrizesOf(drawn));
        BundleHelper.SaveToLocal(true);
        return drawn;
    }

    /// <summary>Same things together.</summary>
    public ItemBase[] PrizesOf(IEnumerable<int> drawn) =>
        ItemBase.SumUp(drawn.Select(field => new ItemBase(Fields[field].RewardGlobalIndex, (double)Fields[field].RewardAmount)));

    /// <summary>In ten-thousandths.</summary>
    public double ChanceOf(RouletteReward field) => field.Probability == Constants.FIXED_REWARD_PROB_VALUE ? (double)Constants.BASE_VALUE_FOR_PERCENT / Fields.Count : field.Probability;

    public void Refresh(RefreshDurationType durationType)
    {
        if (durationType == RefreshDurationType.Daily) _purse.VariateCurrency(CurrencyType.RouletteCoin, Constants.DAILY_REWARD_ROULETTE_COIN);
    }

    public double GetCoolTime(AdsType ad) => Constants.ROULETTE_AD_COOLTIME_SECONDS;

    public void DoOnSuccess(AdsType ad)
    {
        _purse.VariateCurrency(CurrencyType.RouletteCoin, Constants.ADS_RECOVER_AMOUNT_ROULETTE_COIN);
        BundleHelper.SaveToLocal(true);
    }

    /// <summary>
    /// The chances go in in the order of Fields, which is what lets the drawn position serve as an
    /// index into it.
    /// </summary>
    int Pick() => Util.RandomPercentageList([.. Fields.Select(field => (float)ChanceOf(field))]);
}
