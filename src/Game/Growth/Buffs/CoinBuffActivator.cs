/*
 * Lays out one coin buff as a row: icon, name, effect, time left and a button that shows an ad.
 * The button and Start both end in AdsButton_Click, which gives the ads manager DoOnSuccess as its
 * callback; that sends on the model's UseMsg and plays the flash, and the row doesn't change the
 * duration itself. OnStart attaches a BuffActivator for the model, and the two IBuffActivator
 * methods write the time label. OnUpdate keeps the button in step with the ad's cooldown.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Ads;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Controls;
using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>A coin buff in its popup, with the clip that starts it.</summary>
public sealed class CoinBuffActivator : UiObject, IBuffActivator
{
    readonly CoinBuffModel _model;
    readonly BuffViewModel _buffs;
    readonly AdsManager _ads;
    readonly UpgradeFlash _buffApplyingObj;
    readonly Label _buffRemainTimeText;

    public CoinBuffActivator(CoinBuffModel model, BuffViewModel buffs, AdsManager ads)
    {
        (_model, _buffs, _ads) = (model, buffs, ads);
        SizeDelta = new(0, 92);
        var row = model.CoinBuffTable;
        var gain = new AbilityData(row.AbilityType, row.AbilityAmount, row.AbilityRefType);
        Children =
        [
            new Picture((canvas, area) => Panel.Card(canvas, area)) { Anchor = Anchor.Fill },
            _buffApplyingObj = new UpgradeFlash(),
            new Picture((canvas, area) => Tray.Icon(canvas, area, model.GetSprite!)) { Area = new(12, 12, 80, 80), Bleed = 0 },
            new Label(model.GetName) { Area = new(98, 10, 560, 48), Size = 26 },
            new Label(LocalizeHelper.FromDescription($"DESC_BUFF_{row.AbilityType}", gain.ToAbilityString()))
            {
                Area = new(98, 48, 420, 80),
                Size = 22, Color = Theme.InkSoft,
            },
            _buffRemainTimeText = new Label
            {
                Area = new(430, 46, 620, 82),
                Size = 24, Weight = Weight.Figures, Color = Theme.Leaf.Sink(0.25f), Align = Alignment.MiddleRight,
            },
            AdsButton = new PaperPriceButton
            {
                Anchor = Anchor.Right, Pivot = new(0.5f), AnchoredPosition = new(-112, 0), SizeDelta = new(200, 72),
                Icon = MediationHelper.HasClips ? SystemIcons.Clip : null, Text = LocalizeHelper.FromName("NAME_BUFF_START"), Click = AdsButton_Click,
            },
        ];
    }

    public PaperPriceButton AdsButton { get; }

    AdsType Ad => (AdsType)_model.CoinBuffTable.AdsType;

    /// <summary>Its clip is on offer now.</summary>
    public bool IsFree => !_model.HasPersistEternally && _ads.GetRemainCoolTime(Ad) <= 0;

    /// <summary>As its button does.</summary>
    public void Start()
    {
        // A call during the cooldown, or for a permanent buff, does nothing, so callers needn't
        // ask IsFree first.
        if (IsFree) AdsButton_Click();
    }

    /// <summary>For those who needn't watch.</summary>
    public void DoOnSuccess()
    {
        _model.UseMsg?.OnNext(Unit.Default);
        _buffApplyingObj.Play();
    }

    /// <summary>
    /// Skips both the ad and UseMsg: the buff view model is told which buff by its ArrayIndex.
    /// </summary>
    public void DoOnSuccessTutorial()
    {
        _buffs.UseCoinBuffOnTutorial(_model.ArrayIndex);
        _buffApplyingObj.Play();
    }

    /// <summary>
    /// The state itself isn't read; a change only rewrites the label from the model's current time.
    /// </summary>
    public void OnBuffStateChanged(BuffState state) => DoOnBuffDuration(_model.RemainDurationSeconds.Value);

    /// <summary>
    /// Permanence outranks the number, so 0 still shows "∞" for a permanent buff, while for others
    /// 0 or less empties the label.
    /// </summary>
    public void DoOnBuffDuration(double seconds) => _buffRemainTimeText.Text = _model.HasPersistEternally ? "∞" : seconds > 0 ? TimeText.Clock(seconds) : "";

    protected override void OnStart()
    {
        Add<BuffActivator>().Initialize(_model);
        // The message carries no time, hence the 0. HasPersistEternally has to be true before it
        // is sent, or the label goes blank.
        _model.PersistForEternallyMsg.Subscribe(_ => DoOnBuffDuration(0)).RegisterTo(Life);
    }

    protected override void OnUpdate()
    {
        var left = _ads.GetRemainCoolTime(Ad);
        AdsButton.Active = !_model.HasPersistEternally;
        // Only the cooldown locks the button. It stays open while the buff runs, so another clip
        // can be watched, and its price then reads as the duration in minutes: 1800 seconds give
        // 30.
        AdsButton.Interactable = left <= 0;
        // While the buff itself runs, its own time is told beside the button; two clocks would only confuse.
        AdsButton.Price = left > 0 && !_model.IsRunning
            ? TimeText.Clock(left)
            : LocalizeHelper.FromDescription("DESC_MINUTE", (_model.CoinBuffTable.DurationSeconds / 60).ToString(CultureInfo.InvariantCulture));
    }

    void AdsButton_Click() => _ads.Show(Ad, _model.CoinBuffTable.DurationSeconds, DoOnSuccess);
}
