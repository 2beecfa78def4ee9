using Quellor.Engine.Injection;
using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Views;

/// <summary>
/// Base of the game's popups: a touch beside the sheet closes them, and they choose what the status bar shows. They can be closed
/// once, and only after they have come in whole.
/// </summary>
public abstract class BrinefoldPopupController : PopupController
{
    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;
    bool _popupCloseAvailable;

    /// <summary>For the analytics: a popup of this name was opened or closed.</summary>
    public static event Action<string>? WindowOpened;
    public static event Action<string>? WindowClosed;

    /// <summary>It stands there whole, and nobody has closed it yet.</summary>
    protected bool CanClose => _popupCloseAvailable;
    protected bool AllowBgClose { get; set; } = true;
    protected bool OverrideStatusBarOption { get; set; } = true;
    protected abstract StatusBarOption StatusBarOption { get; }

    public override void ClickBackground_Button()
    {
        if (AllowBgClose) OnClickClose();
    }

    public override void OnClickClose()
    {
        if (!_popupCloseAvailable) return;
        _popupCloseAvailable = false;
        if (BackgroundButton is { } background) background.Interactable = false;
        base.OnClickClose();
    }

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        ApplyStatusBarOption();
        if (BackgroundButton is { } background) background.Interactable = false;
        return Task.CompletedTask;
    }

    /// <summary>Also for popups whose option has changed while they are open.</summary>
    protected void ApplyStatusBarOption()
    {
        if (OverrideStatusBarOption) _statusBarController?.ChangeStatusBarOption(StatusBarOption);
    }

    protected override void OnForeground(string viewName)
    {
        ApplyStatusBarOption();
        base.OnForeground(viewName);
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        WindowOpened?.Invoke(Name);
    }

    protected override Task OnTransitionCompleteAsync()
    {
        _popupCloseAvailable = true;
        if (BackgroundButton is { } background) background.Interactable = AllowBgClose;
        return Task.CompletedTask;
    }

    protected override void OnPopComplete()
    {
        base.OnPopComplete();
        WindowClosed?.Invoke(Name);
    }
}
