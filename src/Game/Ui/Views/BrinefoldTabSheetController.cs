using Quellor.Engine.Injection;
using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Views;

/// <summary>Base of the game's tab sheets: each chooses what the status bar shows while its tab is open.</summary>
public abstract class BrinefoldTabSheetController : TabSheetController
{
    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;

    protected abstract StatusBarOption StatusBarOption { get; }

    protected override Task OnShowAsync()
    {
        _statusBarController?.ChangeStatusBarOption(StatusBarOption);
        return base.OnShowAsync();
    }

    protected override Task OnForegroundingAsync(string viewName)
    {
        _statusBarController?.ChangeStatusBarOption(StatusBarOption);
        return Task.CompletedTask;
    }
}
