/*
 * Puts the title's questions on screen and turns button presses into awaitable answers. A caller
 * uses one of the Ask methods, which hands a fill function to AskAsync; Present runs it to write
 * and choose a panel, and the panel's press comes back through Answer to complete the task.
 * ShowBusy goes through Present too but waits for nothing. The last fill is kept in _showAgain, so
 * a change of language can rebuild the panels and show the same question again while its caller
 * goes on waiting.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using R3;

namespace Quellor.Game.Account.Title;

/// <summary>The game's first picture. It shows what <see cref="TitleFlow"/> asks, and hands back what the player presses.</summary>
public sealed class TitlePageController : PageController
{
    [Inject] readonly IAuthenticationRepository _account = null!;
    [Inject] readonly ServerClient _serverClient = null!;

    TitleSea _sea = null!;
    UiObject _front = null!;
    /// <summary>
    /// Repeats the latest Present. It starts as an empty action, so a change of language before the
    /// first panel is shown needs no null check.
    /// </summary>
    Action _showAgain = () => { };
    BusyPanel _busy = null!;
    RegisterPanel _register = null!;
    StartPanel _start = null!, _retry = null!;
    TitlePanel[] _panels = [];
    /// <summary>
    /// The question now open, or the last one answered; null until AskAsync first runs.
    /// </summary>
    TaskCompletionSource<TitleAnswer>? _answer;

    /// <summary>
    /// Flow's initializer runs before this body, so it already exists when it is made a component.
    /// </summary>
    public TitlePageController() => Components = [Flow];

    public TitleFlow Flow { get; } = new();

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sea = new TitleSea(),
        _front = Front(),
        new RoundButton
        {
            Anchor = Anchor.TopRight, AnchoredPosition = new(-108, -22), SizeDelta = new(68),
            Icon = MenuIcons.Globe,
            Click = () => NavigationHelper.PushPopup(Popup.LanguagePopup),
        },
        new RoundButton
        {
            Anchor = Anchor.TopRight, AnchoredPosition = new(-24, -22), SizeDelta = new(68),
            Icon = MenuIcons.Gears,
            Click = () => NavigationHelper.PushPopup(Popup.SettingsPopup),
        },
    ];

    /// <summary>All that has words. Another language makes it anew.</summary>
    UiObject Front()
    {
        // Fields and array are replaced together, since the fill functions return panels through
        // the fields and Present hides them through the array. Consent is written to the account
        // at once, which lets a rebuilt register panel get its tick back from there.
        _panels =
        [
            _busy = new BusyPanel(),
            _register = new RegisterPanel { TermsOpened = InfoNoticePopupController.Open, ConsentChanged = given => _account.Checked = given },
            _start = new StartPanel(LocalizeHelper.FromName("NAME_TITLE_SET_SAIL"), TitleAnswer.SetSail),
            _retry = new StartPanel(LocalizeHelper.FromName("NAME_SERVER_RETRY"), TitleAnswer.Retry),
        ];
        foreach (var panel in _panels) panel.Answered = Answer;
        return new UiObject("Front")
        {
            Anchor = Anchor.Fill,
            Children =
            [
                new TitleLogo(),
                new Label(VersionText())
                {
                    Anchor = Anchor.BottomRight, AnchoredPosition = new(-24, 16), SizeDelta = new(500, 30),
                    Size = 22, Weight = Weight.Semi, Align = Alignment.MiddleRight, Color = Theme.Cloud, Outline = Theme.Night.Fade(0.5f), OutlineWidth = 2,
                },
                .. _panels,
            ],
        };
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        Dress();
        AudioHelper.SetBgmVolume(ConfigHelper.BgmVolume);
        AudioHelper.SetFxVolume(ConfigHelper.SfxVolume);
        AudioHelper.Play(Bgm.BGM_TITLE);
        // The first value is skipped because Build has already written the texts; later ones
        // rebuild the front until the page is popped.
        LanguageConfig.Language.Skip(1).TakeUntilPopped(this).Subscribe(_ => WriteAgain());
    }

    protected override void OnBackKey() => NavigationHelper.PushPopup(Popup.ExitPopup);

    public void ShowBusy(string term) => Present(() => Busy(term, canGoBack: false));

    /// <summary>Waits with a way back, which is the only answer.</summary>
    public Task<TitleAnswer> AskToWaitAsync(string term, CancellationToken token)
    {
        return AskAsync(() => Busy(term, canGoBack: true), token);
    }

    public Task<TitleAnswer> AskForAccountAsync(CancellationToken token)
    {
        return AskAsync(() =>
        {
            _register.SetConsent(_account.Checked);
            return _register;
        }, token);
    }

    /// <param name="level">How far the save has come that will be played.</param>
    public Task<TitleAnswer> AskToSetSailAsync(int level, CancellationToken token)
    {
        // Nickname, level text and picture are fetched inside the function, not before it, so
        // showing the panel again after a change of language writes them anew. A level of 0 is
        // shown as 1. Dress also puts the outfit on the angler while returning the picture.
        return AskAsync(() =>
        {
            _start.Show(_account.Nickname, LocalizeHelper.FromDescription("DESC_TITLE_ACCOUNT", Math.Max(1, level), AccountKind.NameOf(_account)), Dress());
            return _start;
        }, token);
    }

    public Task<TitleAnswer> AskToRetryAsync(CancellationToken token)
    {
        return AskAsync(() =>
        {
            _retry.Show(_account.Nickname, AccountKind.NameOf(_account), Dress());
            return _retry;
        }, token);
    }

    public void AskForConsent()
    {
        _register.PointAtConsent();
        AudioHelper.Play(Fx.EFFECT_BUTTON_ERROR);
    }

    /// <summary>The angler wears what the player does.</summary>
    /// <returns>The player's picture.</returns>
    Icon Dress()
    {
        _sea.Dress(OutfitPicture.ClothesOf(_account.AvatarIndex));
        return OutfitPicture.Of(_account.AvatarIndex);
    }

    BusyPanel Busy(string term, bool canGoBack)
    {
        _busy.Show(LocalizeHelper.FromDescription(term), canGoBack);
        return _busy;
    }

    async Task<TitleAnswer> AskAsync(Func<TitlePanel> fill, CancellationToken token)
    {
        Present(fill);
        // The local variable ties the cancellation to this very question, even if _answer has
        // moved on to a later one. The registration is disposed as soon as the wait ends, so a
        // long-lived token doesn't hold on to answered questions.
        var answer = _answer = new();
        using var ending = token.Register(() => answer.TrySetCanceled(token));
        return await answer.Task;
    }

    /// <summary>
    /// A press before any question is ignored, and so is a second press on one already answered:
    /// TrySetResult just returns false.
    /// </summary>
    void Answer(TitleAnswer answer) => _answer?.TrySetResult(answer);

    /// <param name="fill">Writes the words of a panel and chooses it.</param>
    void Present(Func<TitlePanel> fill)
    {
        // The function is stored rather than the panel, because WriteAgain replaces the panels and
        // the fill must pick the new one from its field.
        _showAgain = () => Present(fill);
        var shown = fill();
        // The others are hidden first, so two panels never overlap in the corner. Appear returns
        // at once for a panel already active, so a second busy text in a row changes the words
        // without replaying the rise.
        foreach (var panel in _panels)
            if (panel != shown) panel.Active = false;
        shown.Appear();
    }

    /// <summary>
    /// Front replaces the panel fields before _showAgain runs, or the old, destroyed panel would be
    /// filled. The sea and the round buttons stay, and _answer is left alone: the new panels report
    /// to the same Answer, so the open question can still be answered.
    /// </summary>
    void WriteAgain()
    {
        _front.Active = false;
        _front.Destroy();
        AddChild(_front = Front());
        _showAgain();
    }

    string VersionText()
    {
        var version = LocalizeHelper.FromDescription("DESC_TITLE_VERSION", AppHelper.GetVersion());
        return _serverClient.IsDev() ? $"{version} · DEV" : version;
    }
}
