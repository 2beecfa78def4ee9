using Quellor.Engine.Injection;
using Quellor.Game.App.Sounds;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Player.Views;

/// <summary>Base of the panels beside the running game. What the player did in one is written down when it closes.</summary>
public abstract class SidePopupBase : PopupController
{
    [Inject(Optional = true)] readonly ISidePopupHost? _viewContentManager = null;
    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;

    public override void OnClickClose()
    {
        AudioHelper.Play(Fx.EFFECT_POPUP_CLOSE);
        if (_viewContentManager is { } host) host.TryCloseCurrentSidePopup();
        else base.OnClickClose();
    }

    /// <summary>A popup over the panel may have put the status bar away.</summary>
    protected override Task OnForegroundingAsync(string viewName)
    {
        _statusBarController?.ChangeStatusBarOption(new());
        return base.OnForegroundingAsync(viewName);
    }

    protected override void OnBackKey() => OnClickClose();

    protected override void OnPop()
    {
        base.OnPop();
        BundleHelper.SaveToLocal(force: true);
    }
}
