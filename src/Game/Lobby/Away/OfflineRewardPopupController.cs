/*
 * Shows how long the player was away and what was earned, and pays it when the popup has closed.
 * The buttons don't pay: they lead to OnClickClose, and OnPopComplete then pays with the
 * multiplier as it stands. That is 2 from the start for players without ads, and otherwise becomes
 * 2 through a clip or the card for life. OnPush sets up the clip button and, if the reward isn't
 * doubled yet, follows the state of the cards.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.Away;

/// <summary>Greets the player who comes back and hands over what the ship has earned, whichever way it is closed.</summary>
public sealed class OfflineRewardPopupController : BrinefoldPopupController, IRewardAdsHandler
{
    const int Doubled = 2;

    static readonly SKRect Head = new(0, 0, 888, 128), Tray = new(0, 148, 888, 354);

    [Inject] readonly OfflineRewardViewModel _offlineRewardViewModel = null!;
    [Inject] readonly AvatarViewModel _avatarViewModel = null!;
    [Inject] readonly GetOffLineRewardUseCase _getOffLineRewardUseCase = null!;
    [Inject] readonly SavingPotAndVIPController _cards = null!;

    /// <summary>
    /// Both buttons are made in Build, which must have run before OnPush and FollowCard use them.
    /// </summary>
    AdsButtonModule _adsButton = null!;
    PaperButton _collectButton = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>Whoever has no clips any more needs none for this.</summary>
    int _multiplier = ConfigHelper.UnlockedGameSystem[GameSystem.RemoveAds] ? Doubled : 1;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_OFFLINE_REWARD"), Icon = SystemIcons.OpenChest, SheetWidth = PopupArt.Medium, ContentHeight = Tray.Bottom, HasCloseButton = false,
            Content = [new Picture(Paint) { Area = Head }, new RewardTrayView(Tray, [.. Rewards(_offlineRewardViewModel.OfflineRewardData)])],
            Answers =
            [
                _adsButton = new AdsButtonModule { Active = _multiplier == 1, Sound = Fx.EFFECT_REWARD_GET },
                _collectButton = new PaperButton { Text = CollectText, Click = CollectButton_Click, Sound = null },
            ],
        },
    ];

    /// <summary>
    /// Without doubling only the word is shown; at 2 it ends in ×2.
    /// </summary>
    string CollectText => LocalizeHelper.FromName("NAME_COLLECT") + (_multiplier > 1 ? $" ×{_multiplier}" : "");

    /// <summary>
    /// There is never a wait before this clip.
    /// </summary>
    public double GetCoolTime(AdsType ad) => 0;

    /// <summary>A clip that ends after the popup has paid changes nothing.</summary>
    public void DoOnSuccess(AdsType ad)
    {
        if (!CanClose) return;
        _multiplier = Doubled;
        // Closing is enough, as the payment follows in OnPopComplete with the new multiplier.
        OnClickClose();
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        AnalyticsHelper.Log(AppEventType.Reward_OffLine);
        _adsButton.Initialize(this, AdsType.rv_reward_offlinerewardX2, null, LocalizeHelper.FromName("NAME_OFFLINE_DOUBLE"));
        // Already doubled, so neither a clip nor the card could add anything.
        if (_multiplier > 1) return;
        // The prepended value runs FollowCard at once, so a card that is already known counts
        // without waiting for a change.
        _cards.StateChangedAsObservable().Prepend(default(bool)).TakeUntilPopped(this).Subscribe(_ => FollowCard());
        // Asked for after subscribing, so that a change it brings isn't missed.
        _cards.GetSavingPotAndVIPInfoAsync().Forget();
    }

    /// <summary>
    /// Paying removes the reward, which Paint reads from the view model, so it waits until the
    /// popup has gone; earlier, the amounts would drop to zero in view.
    /// </summary>
    protected override void OnPopComplete()
    {
        base.OnPopComplete();
        _getOffLineRewardUseCase.Execute(_multiplier);
    }

    /// <summary>
    /// The question about giving up the doubling comes only when the reward is still single and
    /// there are clips; otherwise it is collected at once.
    /// </summary>
    void CollectButton_Click()
    {
        // Where doubling takes no clip, its button says enough.
        if (_multiplier == 1 && MediationHelper.HasClips) GiveUpRewardsAsync().Forget();
        else Collect();
    }

    void Collect()
    {
        // The button has no sound of its own, so this one is heard when the reward is collected
        // and not when the question opens.
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        OnClickClose();
    }

    async Task GiveUpRewardsAsync()
    {
        // Ok starts the purchase and leaves this popup open, and FollowCard doubles the reward
        // once the card is active. Cancel collects the single reward. Any other answer changes
        // nothing.
        var answer = await NavigationHelper.WaitForPopPushPopupAsync(Popup.AskConfirmPopup);
        if (answer.Result == DialogResult.Ok) _cards.BuyVIPCard(SavingPotAndVIPController.LifeCard);
        else if (answer.Result == DialogResult.Cancel) Collect();
    }

    /// <summary>The card for life doubles it, also when it is bought only now.</summary>
    void FollowCard()
    {
        if (!_cards.IsActivatedAllLifeCard || !IsAlive) return;
        // Set rather than multiplied, so a repeated call, or a clip as well as the card, still
        // gives 2. The popup stays open and the player collects with the button, which now shows
        // ×2.
        _multiplier = Doubled;
        _adsButton.Active = false;
        _collectButton.Text = CollectText;
    }

    void Paint(SKCanvas canvas, SKRect head)
    {
        var reward = _offlineRewardViewModel.OfflineRewardData;
        var away = TimeSpan.FromSeconds(reward.CalcedSeconds);
        // Each Take call cuts its part off the rectangle, so the order of the calls is the layout:
        // the portrait at the left, then the greeting, the times and the bar from top to bottom.
        var portrait = head.TakeLeft(128, 26);
        // Without an equipped avatar or a sprite its place stays empty.
        _avatarViewModel.CurrentEquippedAvatar.CurrentValue?.GetSprite?.At(canvas, portrait.MidX, portrait.MidY, 136);
        Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_OFFLINE_REWARD"), head.TakeTop(42, 4), 28, Theme.Ink);
        var times = head.TakeTop(34, 8);
        Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_OFFLINE_TIME_MAXIMUM", 12, 0), times.TakeRight(250), 23, Theme.InkSoft, Weight.Semi, SKTextAlign.Right);
        // Drawn in what TakeRight has left of the line, so the two texts don't share space.
        Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_OFFLINE_TIME_CHECK", TimeText.Words(away)), times, 23, Theme.InkSoft, Weight.Semi);
        // Filled by the share of the longest time that counts: half of LongestSeconds fills half
        // the bar.
        Bar.Draw(canvas, head.TakeTop(30), (float)(reward.CalcedSeconds / OfflineRewardViewModel.LongestSeconds), Theme.Honey, dark: false);
    }

    /// <summary>
    /// Lists the amounts before doubling. Experience is no currency, so None stands for it.
    /// </summary>
    static IEnumerable<Reward> Rewards(OfflineRewardData reward)
    {
        (CurrencyType Type, double Amount)[] all =
        [
            (CurrencyType.Gold, reward.GoldRewardAmount), (CurrencyType.None, reward.ExpRewardAmount),
            (CurrencyType.EnergyOfLife, reward.EnergyOfLifeRewardAmount), (CurrencyType.TranscendenceStone, reward.TransStoneRewardAmount),
        ];
        // Amounts below 1 get no entry, so a kind that earned nothing doesn't appear in the tray.
        foreach (var (type, amount) in all)
            if (amount >= 1) yield return new Reward(ItemHelper.GetGainSprite(type), ItemHelper.ToShortString((int)type, amount), StringDefines.ToItemGradeString(ItemHelper.GroundOf((int)type)));
    }
}
