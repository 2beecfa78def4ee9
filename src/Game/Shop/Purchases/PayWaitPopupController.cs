/*
 * Keeps the player waiting while an order is paid in the browser. OnPush takes the page address
 * and the question about the order, then starts WatchAsync without awaiting it. That loop opens
 * the page, stores each answer in State and closes the popup at the first answer other than
 * WaitPay, or when the time is up. ShopScreens.PayAsync reads State after the popup is gone.
 */
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Engine.Window;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using Quellor.Wire;
using SkiaSharp;

namespace Quellor.Game.Shop.Purchases;

/// <summary>The payment goes on in the browser. It ends by itself once the page was answered; the player can always turn back.</summary>
public sealed class PayWaitPopupController : BrinefoldPopupController
{
    /// <summary>The payment page's address, and how to ask for the order's state.</summary>
    public const string PageKey = "page", AskKey = "ask";

    /// <summary>
    /// At most 600 / 2 = 300 questions. Only the pauses are counted, so slow answers stretch the
    /// real wait beyond 600 seconds.
    /// </summary>
    const double AskSeconds = 2, LongestSeconds = 600;

    string _page = "";
    /// <summary>
    /// Set by Build; ShowPage writes to it, so the content must exist before the page is opened.
    /// </summary>
    Label _news = null!;

    /// <summary>WaitPay while nobody has answered the page.</summary>
    public ServiceStatusCode State { get; private set; } = ServiceStatusCode.WaitPay;

    /// <summary>It comes over the lobby as well as over pages.</summary>
    public PayWaitPopupController() => OverrideStatusBarOption = false;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_PAY_WAITING"), Icon = MenuIcons.Shop, ContentHeight = 350, HasCloseButton = false,
            Content =
            [
                new Picture((canvas, area) => Goods.GullsGift.At(canvas, area.MidX, area.MidY, area.Height)) { Anchor = Anchor.Top, SizeDelta = new(150, 150) },
                new Floats { Anchor = Anchor.Top, AnchoredPosition = new(0, -166), SizeDelta = new(200, 60) },
                _news = new Label(LocalizeHelper.FromDescription("DESC_PAY_WAITING"))
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(0, 110),
                    Size = 25, Wraps = true, Align = Alignment.MiddleCenter,
                },
            ],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_PAY_STOP"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_PAY_PAGE"), Kind = ButtonKind.Calm, Click = ShowPage },
            ],
        },
    ];

    /// <summary>
    /// Both keys must be in the parameters: a push without them can't work.
    /// </summary>
    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        AllowBgClose = false;
        _page = parameters!.GetValue<string>(PageKey)!;
        WatchAsync(parameters!.GetValue<Func<Task<ServiceStatusCode>>>(AskKey)!).Forget();
    }

    /// <summary>
    /// Also runs on the player's click, without touching the running watch. If no browser opens,
    /// the address goes to the clipboard and the text says so; a later success puts the waiting
    /// text back.
    /// </summary>
    void ShowPage()
    {
        var isOpen = HostSystem.OpenUrl(_page);
        if (!isOpen) GameLoop.Current.Clipboard.Text = _page;
        _news.Text = LocalizeHelper.FromDescription(isOpen ? "DESC_PAY_WAITING" : "DESC_PAY_NO_BROWSER");
    }

    async Task WatchAsync(Func<Task<ServiceStatusCode>> ask)
    {
        await Frame.Until(() => CanClose, Token);
        ShowPage();
        for (var waited = 0.0; waited < LongestSeconds && State == ServiceStatusCode.WaitPay; waited += AskSeconds)
        {
            // The pause comes first, so the first question follows the opening of the page by two
            // seconds.
            await Frame.DelayUnscaled(AskSeconds, Token);
            State = await ask();
        }
        // Reached on timeout too; State is then still WaitPay, and PayAsync asks one last time.
        OnClickClose();
    }

    sealed class Floats : UiObject
    {
        protected override void Draw(SKCanvas canvas, float alpha) => Waiting.Draw(canvas, Width / 2, Height / 2, (float)GameLoop.Current.Clock.UnscaledTime);
    }
}
