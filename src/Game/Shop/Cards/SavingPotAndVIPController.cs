using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Server;
using Quellor.Game.Shop.Purchases;
using Quellor.Game.Storage;
using Quellor.Wire;
using R3;

namespace Quellor.Game.Shop.Cards;

/// <summary>
/// The savings pig, which eats a coin for each that the main quest pays, and the two cards of honour. How much the pig has eaten is in
/// the save; which pigs were opened and which cards are held, the server knows.
/// </summary>
public sealed class SavingPotAndVIPController : ViewModelBase, IRefreshable
{
    public const string MonthCard = "vipCard_01", LifeCard = "vipCard_02";

    const int Month = 1, Life = 2;

    [Inject] readonly ShopViewModel _shop = null!;
    [Inject] readonly Container _container = null!;

    AccountLevelBundle _savings = null!;
    IDisposable? _subscription;

    /// <summary>How many pigs were opened.</summary>
    public int Level => _savings.savingPotLevel;

    public int CurCount => _savings.savingPotCount;

    /// <summary>The pig that eats now; none after the last.</summary>
    public SavingPot? Pot { get; private set; }

    public bool IsFull => Pot is { } pot && CurCount >= pot.Reward;

    public bool IsActivatedMonthCard { get; private set; }
    public bool IsActivatedAllLifeCard { get; private set; }
    public bool MonthCardTodayReceived { get; private set; }
    public bool AllLifeCardTodayReceived { get; private set; }

    /// <summary>Of the better card: 0 none, 1 the month's, 2 the lifetime card.</summary>
    public int Kind => IsActivatedAllLifeCard ? Life : IsActivatedMonthCard ? Month : 0;

    /// <summary>Whole days that the month's card still holds.</summary>
    public int DaysLeft { get; private set; }

    public bool HasPresent => IsActivatedMonthCard && !MonthCardTodayReceived || IsActivatedAllLifeCard && !AllLifeCardTodayReceived;

    public override void Initialize()
    {
        _savings = ManagedBundleSystem.Default.GetBundle<AccountLevelBundle>()!;
        FindPot();
    }

    public override void InitializeFinally()
    {
        // As it was, until the server answers.
        if (ConfigHelper.GameAccelerate) Util.Accelerate(true);
        _subscription = _shop.Purchased.Subscribe(product => Follow(product.TableData));
    }

    public override void Dispose()
    {
        _subscription?.Dispose();
        if (ConfigHelper.GameAccelerate) Util.Accelerate(false);
    }

    public async Task GetSavingPotAndVIPInfoAsync()
    {
        if (await _container.Resolve<VipInfoUseCase>().ReadAsync() is { } info) Take(info);
    }

    /// <summary>The cards of honour grow older by some days; only a developer's server does it.</summary>
    public async Task GMSkipADay(string days)
    {
        await _container.Resolve<IAccountService>().OneGMOrder(_container.Resolve<IAuthenticationRepository>().VeskoId, $"VIP {days}");
        await GetSavingPotAndVIPInfoAsync();
    }

    /// <summary>The pig eats.</summary>
    public void UpLoadSaveInfo(int count)
    {
        if (Pot is null) return;
        _savings.savingPotCount += count;
        StateHasChanged(false);
    }

    /// <summary>Asks how to pay. That the card is held is told like every other change.</summary>
    /// <param name="card">One of the two above.</param>
    public void BuyVIPCard(string card)
    {
        if (_shop.GetShopDataByProductId(card) is { } product) PayTypeSelect.Ask(product);
    }

    /// <returns>Whether today's present is on its way.</returns>
    public async Task<bool> TakePresentAsync(bool isMonthCard)
    {
        if (await _container.Resolve<VipInfoUseCase>().TakePresentAsync(isMonthCard ? Month : Life) is not { } info) return false;
        Take(info);
        return true;
    }

    /// <summary>A new day brings new presents, and may end a card.</summary>
    public void Refresh(RefreshDurationType durationType)
    {
        if (durationType == RefreshDurationType.Daily && (IsActivatedMonthCard || IsActivatedAllLifeCard)) GetSavingPotAndVIPInfoAsync().Forget();
    }

    internal void Take(Vipinfo info)
    {
        (IsActivatedMonthCard, MonthCardTodayReceived, DaysLeft) = (info.MonthCard, info.MonthCardGet, info.MonthOverTime);
        (IsActivatedAllLifeCard, AllLifeCardTodayReceived) = (info.ForeverCard, info.ForeverCardGet);
        _savings.savingPotLevel = info.PiggyBank;
        FindPot();
        Accelerate(IsActivatedMonthCard || IsActivatedAllLifeCard);
        StateHasChanged(true);
    }

    /// <summary>What the pig had eaten is paid out; what was too much for it goes to the next one.</summary>
    void Follow(MasterData.Shop product)
    {
        if (SavingPot.Manager.FirstOrDefault(pot => pot.ShopId == product.ProductId) is { } opened)
        {
            AudioHelper.Play(Fx.EFFECT_MARKET_PIG_OPEN);
            _savings.savingPotCount = Math.Max(0, _savings.savingPotCount - opened.Reward);
            _savings.savingPotLevel = Math.Max(_savings.savingPotLevel, opened.Level);
            FindPot();
            StateHasChanged(true);
        }
        if (product.ShopType is ShopType.SavingPot or ShopType.VIPCard) GetSavingPotAndVIPInfoAsync().Forget();
    }

    void FindPot() => Pot = SavingPot.Manager.GetItemByLevel(Level + 1);

    static void Accelerate(bool isOn)
    {
        if (ConfigHelper.GameAccelerate != isOn) ConfigHelper.GameAccelerate = isOn;
        Util.Accelerate(isOn);
    }
}
