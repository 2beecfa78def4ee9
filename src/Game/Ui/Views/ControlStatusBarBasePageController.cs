using Quellor.Engine.Injection;
using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Views;

/// <summary>A page that sets the status bar already while it is on its way back to the top.</summary>
public abstract class ControlStatusBarBasePageController : PageController
{
    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;

    protected abstract StatusBarOption StatusBarOption { get; }

    protected override Task OnPrepareAsync(Parameters parameters) => ApplyStatusBarAsync();

    protected override Task OnForegroundingAsync(string viewName) => ApplyStatusBarAsync();

    Task ApplyStatusBarAsync()
    {
        _statusBarController?.ChangeStatusBarOption(StatusBarOption);
        return Task.CompletedTask;
    }
}
