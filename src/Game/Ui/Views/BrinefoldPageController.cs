using Quellor.Engine.Injection;
using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Views;

/// <summary>Base of the game's pages: each chooses what the status bar shows, when it opens and when it is on top again.</summary>
public abstract class BrinefoldPageController : PageController
{
    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;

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
}
