/*
 * Runs the bottles page: five kinds of draw on tabs, three buttons to pay with, the show of
 * results and the level panel. A draw goes from OnGachaButton_Click or the repeating OnUpdate to
 * Draw, which gets the results from GachaViewModel, locks the page and starts the
 * GachaProcessArea; the area's Ended event sets the lock anew. _nextDraw alone says whether draws
 * repeat, and while they do the page stays locked between them. Refresh rewrites panel and buttons
 * from the chosen tab's model.
 */
using Quellor.Art.Gear;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Save;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Tips;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Shop.Draws;

/// <summary>Draws: bottles from far away, with gear and relics in them.</summary>
public sealed class GachaPageController : BrinefoldPageController
{
    /// <summary>
    /// Never is later than the clock gets, so OnUpdate's comparison of times is enough to keep
    /// repeating switched off.
    /// </summary>
    const double RepeatSeconds = 1.4, Never = double.MaxValue;

    /// <summary>
    /// The order has to match the labels in Build, since a tab's number is the index into this
    /// array.
    /// </summary>
    static readonly GachaType[] Tabs = [GachaType.Rod, GachaType.Reel, GachaType.Lure, GachaType.Artifact, GachaType.ConstellationJewelry];

    [Inject] readonly GachaViewModel _gachaViewModel = null!;
    [Inject] readonly IContentAccess _contents = null!;
    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;
    [Inject] readonly ICurrencyManageable _purse = null!;

    /// <summary>
    /// Build fills the slots while it spreads them into the page, so they hold null until then.
    /// </summary>
    readonly CurrencyButtonModule[] _gachaButtons = new CurrencyButtonModule[3];
    GachaProcessArea _processArea = null!;
    GachaLevelPanel _levelPanel = null!;
    BrinefoldTabToggleContainer _tabButtons = null!;
    PaperButton _skipButton = null!;
    IDisposable? _subscription;
    double _nextDraw = Never;

    protected override StatusBarOption StatusBarOption { get; } = StatusBarOption.CurrenciesOnly(CurrencyType.EnergyOfLife, CurrencyType.GuideOfNightSky, CurrencyType.VeskoCoin);

    bool IsRepeating => _nextDraw < Never;

    /// <summary>
    /// Looked up afresh on each read, so it follows the chosen tab. A negative Chosen counts as the
    /// first tab.
    /// </summary>
    GachaInfoModel Model => _gachaViewModel.GetGachaInfo(Tabs[Math.Max(0, _tabButtons.Chosen)]);

    public IReadOnlyList<CurrencyButtonModule> GachaButtons => _gachaButtons;
    public BrinefoldTabToggleContainer TabButtons => _tabButtons;

    /// <summary>0 for gear, 1 for relics, 2 for jewels.</summary>
    public void SetTabByIndex(int index)
    {
        // The caller's index isn't a tab number: 0 gives tab 0, 1 gives tab 3 and other values
        // give tab 4. A tab that can't be pressed falls back to the first.
        var tab = Array.IndexOf(Tabs, index switch { 0 => GachaType.Rod, 1 => GachaType.Artifact, _ => GachaType.ConstellationJewelry });
        _tabButtons.Chosen = _tabButtons[tab].Interactable ? tab : 0;
        Refresh();
    }

    /// <summary>
    /// The three pay buttons count leftwards from the corner: their centres lie at -840, -596 and
    /// -352, which leaves 12 between buttons 232 wide.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PageSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_BOTTLES"), Icon = MenuIcons.Bottle, Ground = StillScene.Cove.View(),
            Content =
            [
                // The whole screen, head included.
                _processArea = new GachaProcessArea(_gachaViewModel.Explain) { SizeDelta = new(48, 160), AnchoredPosition = new(0, 56) },
                _levelPanel = new GachaLevelPanel(ReceiveReward, Repeat, ShowOdds) { Anchor = Anchor.TopLeft },
                new Picture((canvas, area) => Panel.Sheet(canvas, area)) { Anchor = Anchor.BottomStrip, SizeDelta = new(0, 132), Bleed = Panel.ShadowRoom, TakesTouches = true },
                _tabButtons = new BrinefoldTabToggleContainer(
                    (LocalizeHelper.FromName("NAME_ROD"), GearIcons.Rods[10]), (LocalizeHelper.FromName("NAME_REEL"), GearIcons.Reels[10]),
                    (LocalizeHelper.FromName("NAME_LURE"), GearIcons.Lures[4]), (LocalizeHelper.FromName("NAME_RELICS"), ArtifactIcons.Named("Sleepy Idol")),
                    (LocalizeHelper.FromName("NAME_STARS_JEWELS"), JewelIcons.All[4][3]))
                {
                    Anchor = Anchor.BottomLeft, AnchoredPosition = new(22, 28), SizeDelta = new(880, 76), Changed = _ => ChangeTab(),
                },
                .. _gachaButtons.Select((_, i) => _gachaButtons[i] = new CurrencyButtonModule
                {
                    Anchor = Anchor.BottomRight, Pivot = new(0.5f), AnchoredPosition = new(-352 - (2 - i) * 244, 68), SizeDelta = new(232, 88),
                    Kind = i == 0 ? ButtonKind.Main : ButtonKind.Quiet, Sound = null, Click = () => OnGachaButton_Click(i, false),
                    Components = [new HasTip(() => GachaButtonController.Explain(_gachaViewModel, Model, i))],
                }),
                // The deck's door to this page lies here, and whoever hurries the show presses here: nothing that costs may stand in this corner.
                new IconPicture(CovePictures.Corks) { Anchor = Anchor.BottomRight, Pivot = new(0.5f), AnchoredPosition = new(-124, 66), SizeDelta = new(112, 112) },
                _skipButton = new PaperButton
                {
                    Anchor = Anchor.BottomRight, Pivot = new(0.5f), AnchoredPosition = new(-124, 68), SizeDelta = new(204, 88),
                    Kind = ButtonKind.Calm, Active = false, Click = Hurry,
                },
            ],
        },
    ];

    protected override void OnCreated()
    {
        base.OnCreated();
        // Each tab gets its lock from the view model; relics and jewels are then given one from
        // the content access as well.
        foreach (var (i, type) in Tabs.Index()) _tabButtons.ShowLock(i, _gachaViewModel.IsAccessible(type), () => GachaViewModel.GetLockMessage(type));
        _tabButtons.ShowLock(Array.IndexOf(Tabs, GachaType.Artifact), _contents, ContentType.Artifact);
        _tabButtons.ShowLock(Array.IndexOf(Tabs, GachaType.ConstellationJewelry), _contents, ContentType.Constellation);
        // In a row of draws the end of one show keeps the page locked; otherwise it frees it.
        _processArea.Ended += () => Lock(IsRepeating);
        // Set without notice, and before the handler is attached, so that loading the setting
        // doesn't write it back.
        _levelPanel.SkipCheck.SetIsOnWithoutNotify(ConfigHelper.SkipEquipmentGachaDirection);
        _levelPanel.SkipCheck.onValueChanged = isOn => ConfigHelper.SkipEquipmentGachaDirection = isOn;
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        SetTabByIndex(parameters?.GetValueOrDefault(TabViewController.TabIndexParamKey, 0, logWarning: false) ?? 0);
        // A change in one of the three currencies of the status bar refreshes the page, until
        // OnPop disposes of the subscription.
        _subscription = StatusBarOption.ShowCurrencyTypes.Select(_purse.GetReactiveCurrencyAmount).Merge().Subscribe(_ => Refresh());
    }

    protected override void OnPop()
    {
        base.OnPop();
        // Repeating must not survive the pop, or the page would start drawing by itself when
        // pushed again.
        _nextDraw = Never;
        _subscription?.Dispose();
        // The status bar is injected and not built by this page, so a lock left on it could
        // outlast the page.
        _statusBarController?.SetLockCurrencyButton(false);
        BundleHelper.SaveToLocal(true);
        BundleHelper.AutoSaveToServer();
    }

    /// <summary>The way back ends the show first.</summary>
    protected override void OnBackKey()
    {
        // IsRepeating is asked too, because between two draws of a row the area may be at rest.
        if (IsRepeating || _processArea.IsRunning) Hurry();
        else base.OnBackKey();
    }

    public string WordsOf(int option) => GachaButtonController.WordsOf(Model, option);

    public void OnGachaButton_Click(int drawIndex, bool force)
    {
        if (_processArea.IsRunning) return;
        var model = Model;
        // Unless forced, drawIndex comes in as a button's number and is an option's from here on.
        // A forced draw names the option directly and skips the purse.
        if (!force) drawIndex = _gachaViewModel.GetOption(model, drawIndex);
        if (!force && !_gachaViewModel.CanGacha(model, drawIndex))
        {
            Notice.Refuse(ItemHelper.GetLocalizedLackDescription(model.CurrencyType(drawIndex)));
            return;
        }
        AudioHelper.Play_Button();
        Draw(model, drawIndex, force, ConfigHelper.SkipEquipmentGachaDirection);
    }

    void Draw(GachaInfoModel model, int option, bool force, bool atOnce)
    {
        // Remembered before the draw, because Level is worked out from the experience of this same
        // model, to which drawn things add.
        var level = model.Level;
        var results = _gachaViewModel.Gacha(model, option, force);
        // Locks before Show, so that an Ended raised during Show still has the last word.
        Lock(true);
        _processArea.Show(results, atOnce);
        if (model.Level > level) AudioHelper.Play(Fx.EFFECT_GACHA_LEVELUP);
        Refresh();
    }

    /// <summary>One draw after the other, until the player has enough of it or too little for the next.</summary>
    public void Repeat() => _nextDraw = GameLoop.Current.Clock.UnscaledTime;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A draw that falls due under another popup or in the background waits, as _nextDraw stays
        // in the past. Afterwards one draw is made, not all those missed.
        if (GameLoop.Current.Clock.UnscaledTime < _nextDraw || NavigationHelper.IsCovered(this) || AppHelper.IsInBackground) return;
        var (model, option) = (Model, Model.RepeatedOption);
        if (_gachaViewModel.CanGacha(model, option))
        {
            // Counted from this draw: one made at 10.0 puts the next at 11.4.
            _nextDraw = GameLoop.Current.Clock.UnscaledTime + RepeatSeconds;
            Draw(model, option, force: false, atOnce: true);
            return;
        }
        // Ends the row before the refusal; otherwise the notice would come again on each update.
        Hurry();
        Notice.Refuse(ItemHelper.GetLocalizedLackDescription(model.CurrencyType(option)));
    }

    /// <summary>Ends the show, or the row of draws.</summary>
    void Hurry()
    {
        // Cleared before Skip, because the Ended handler and Lock both read IsRepeating. The Lock
        // below also covers a stop between two shows, when no Ended need come.
        _nextDraw = Never;
        _processArea.Skip();
        Lock(_processArea.IsRunning);
    }

    void ChangeTab()
    {
        // Takes away the former tab's results before the area is given another kind.
        _processArea.Clear();
        Refresh();
    }

    void Refresh()
    {
        var model = Model;
        _processArea.GachaType = model.GachaType;
        _levelPanel.SetModel(model);
        GachaButtonController.Show(_gachaButtons, _gachaViewModel, model);
    }

    /// <summary>While bottles open, the only thing to do is to hurry them.</summary>
    void Lock(bool isRunning)
    {
        // Also called with true between the draws of a row, so the skip button stays there to stop
        // it. Its text follows IsRepeating, which therefore has to be up to date before the call.
        _statusBarController?.SetLockCurrencyButton(isRunning);
        _tabButtons.Interactable = !isRunning;
        foreach (var button in _gachaButtons) button.Interactable = !isRunning;
        _skipButton.Active = isRunning;
        _skipButton.Text = LocalizeHelper.FromName(IsRepeating ? "NAME_GACHA_STOP" : "NAME_GACHA_SHOW_ALL");
        _levelPanel.CanRepeat = !isRunning;
    }

    void ReceiveReward()
    {
        // Null means that nothing was handed out, and the press does nothing. A reward is played
        // as a show with a single result, whatever the skip setting says.
        if (_gachaViewModel.ReceiveLevelReward(Model) is not { } item) return;
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        _processArea.Show([new GachaResult(item.ItemGlobalIndex, item.ItemAmount, false)], atOnce: false);
        Lock(true);
        Refresh();
    }

    void ShowOdds()
    {
        // Jewels have a popup of their own that takes no parameter; the other kinds share one that
        // reads kind and level from the model.
        if (Model.GachaType == GachaType.ConstellationJewelry)
        {
            NavigationHelper.PushPopup(Popup.ConstellationJewelryProbInfoPopup);
            return;
        }
        NavigationHelper.PushPopup(Popup.EquipmentProbabilityPopup, NavigationHelper.SpawnParam(EquipmentProbabilityPopupController.ModelParamKey, Model));
    }
}
