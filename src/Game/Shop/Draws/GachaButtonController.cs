/*
 * Offers one kind of draw as a row of three buttons and pushes CommonGachaResultPopup to make the
 * draw. Currency changes only mark the row as stale; OnLateUpdate then writes counts and prices
 * anew. A button's index isn't an option's index: GachaViewModel.GetOption turns one into the
 * other, and texts, prices and unforced clicks go by the result. The static Show, Explain and
 * WordsOf serve the bottles page as well.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Tips;
using R3;

namespace Quellor.Game.Shop.Draws;

/// <summary>The offers of one kind of draw, for other screens than the bottles page. A popup makes the draw.</summary>
public sealed class GachaButtonController : UiObject
{
    [Inject] readonly GachaViewModel _gachaViewModel = null!;
    [Inject] readonly ICurrencyManageable _purse = null!;

    readonly GachaType _type;
    readonly CompositeDisposable _subscriptions = [];
    /// <summary>
    /// True from the start, so the first late update fills the buttons without waiting for a change
    /// in the purse.
    /// </summary>
    bool _isStale = true;

    public GachaButtonController(GachaType type)
    {
        (_type, Anchor) = (type, Anchor.Fill);
        // The injected view model is read only inside the lambdas, when a click or a tip needs it,
        // not while the constructor runs. The buttons' own Sound is null because
        // OnGachaButton_Click plays one itself, and only for a draw that isn't refused.
        Children =
        [
            new Row
            {
                Anchor = Anchor.Fill, Stretches = true, Spacing = Layout.Tight,
                Children = [.. GachaButtons = [.. Enumerable.Range(0, GachaInfoModel.Buttons).Select(i => new CurrencyButtonModule
                {
                    Grows = 1,
                    Kind = i == 0 ? ButtonKind.Main : ButtonKind.Quiet, Sound = null,
                    Click = () => OnGachaButton_Click(i, false),
                    Components = [new HasTip(() => Explain(_gachaViewModel!, _gachaViewModel!.GetGachaInfo(type), i))],
                })]],
            },
        ];
    }

    public IReadOnlyList<CurrencyButtonModule> GachaButtons { get; }

    /// <summary>Free, whatever is in the purse.</summary>
    public void OnTutorialGachaButton_Click(int drawIndex) => OnGachaButton_Click(drawIndex, true);

    /// <summary>How many an option opens.</summary>
    public static string WordsOf(GachaInfoModel model, int option) => LocalizeHelper.FromDescription("DESC_GACHA_OPEN", model.GetDrawCount(option));

    /// <summary>
    /// Takes an option, not a button; GetOption has to come first where only the button is known.
    /// </summary>
    public string WordsOf(int option) => WordsOf(_gachaViewModel.GetGachaInfo(_type), option);

    /// <summary>What each button draws now, and its price.</summary>
    public static void Show(IReadOnlyList<CurrencyButtonModule> buttons, GachaViewModel draws, GachaInfoModel model)
    {
        for (var i = 0; i < buttons.Count; i++)
        {
            var option = draws.GetOption(model, i);
            buttons[i].Text = WordsOf(model, option);
            buttons[i].SetWholeInfo(model.CurrencyType(option), model.Options[option].Price);
        }
    }

    /// <summary>Why a button opens more than one would think; nothing while it doesn't.</summary>
    public static Tip? Explain(GachaViewModel draws, GachaInfoModel model, int button)
    {
        var option = draws.GetOption(model, button);
        // With 10 draws of its own and 2 from the level, the button says 12 and the tip names the
        // 10 and the 2.
        var extra = model.GetExtraDraws(option);
        return extra == 0 ? null : new Tip(WordsOf(model, option), LocalizeHelper.FromDescription("DESC_GACHA_WHY_COUNT", model.Options[option].IterationCount, extra));
    }

    protected override void OnStart()
    {
        // Options paid in the same currency share one subscription.
        foreach (var currency in _gachaViewModel.GetGachaInfo(_type).Options.Select(option => option.CurrencyType).Distinct())
            _purse.GetReactiveCurrencyAmount(currency).Subscribe(_ => _isStale = true).AddTo(_subscriptions);
    }

    protected override void OnLateUpdate()
    {
        // Several currency changes in one frame cost a single rewrite.
        if (!_isStale) return;
        _isStale = false;
        Show(GachaButtons, _gachaViewModel, _gachaViewModel.GetGachaInfo(_type));
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    void OnGachaButton_Click(int button, bool force)
    {
        var model = _gachaViewModel.GetGachaInfo(_type);
        // A forced draw takes the button's number as the option itself and skips the check of the
        // purse. The popup gets the option found here and doesn't look it up again.
        var option = force ? button : _gachaViewModel.GetOption(model, button);
        if (!force && !_gachaViewModel.CanGacha(model, option))
        {
            Notice.Refuse(ItemHelper.GetLocalizedLackDescription(model.CurrencyType(option)));
            return;
        }
        AudioHelper.Play_Button();
        NavigationHelper.PushPopup(
            Popup.CommonGachaResultPopup,
            NavigationHelper.SpawnParam(CommonGachaResultPopupController.GachaResultPopupParamKey, new GachaResultPopupParam(model, option, force)));
    }
}
