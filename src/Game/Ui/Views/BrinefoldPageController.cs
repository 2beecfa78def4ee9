using Quellor.Engine.Injection;
using Quellor.Engine.Motion;
using Quellor.Game.App.Messages;
using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Views;

/// <summary>
/// Base of the game's pages: each chooses what the status bar shows, when it opens and when it is on top again. They cover the
/// screen, so the sea isn't drawn while one is open.
/// </summary>
public abstract class BrinefoldPageController : PageController
{
    const float ComeSeconds = 0.2f, GoSeconds = 0.14f;

    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;

    bool _coversSea;

    protected BrinefoldPageController() => (Alpha, FadesAsOne) = (0, true);

    /// <summary>Off: the status bar stays as it is when the page opens.</summary>
    protected bool OverrideStatusBarOption { get; set; } = true;
    protected abstract StatusBarOption StatusBarOption { get; }

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        if (OverrideStatusBarOption) _statusBarController?.ChangeStatusBarOption(StatusBarOption);
        return Task.CompletedTask;
    }

    protected override void OnForeground(string viewName)
    {
        _statusBarController?.ChangeStatusBarOption(StatusBarOption);
        base.OnForeground(viewName);
    }

    protected override void OnTransitionComplete()
    {
        base.OnTransitionComplete();
        // It may be on its way out already.
        if (Showed) CoverSea(true);
    }

    /// <summary>It takes touches from the first moment: a second press mustn't reach what is leaving.</summary>
    protected override async Task OnShowAsync()
    {
        await base.OnShowAsync();
        await Tweens.Fade(this, 1, ComeSeconds).Unscaled();
    }

    protected override async Task OnHideAsync()
    {
        CoverSea(false);
        await Tweens.Fade(this, 0, GoSeconds).Unscaled();
        await base.OnHideAsync();
    }

    protected override void OnDestroyed()
    {
        CoverSea(false);
        base.OnDestroyed();
    }

    /// <summary>The camera counts, so each page tells it once.</summary>
    void CoverSea(bool covers)
    {
        if (_coversSea == covers) return;
        _coversSea = covers;
        MessageBrokerHelper.Publish(new GameCameraMessage(!covers));
    }
}
