using Quellor.Engine.Injection;
using Quellor.Game.App.Sounds;
using Quellor.Game.Navigation;
using Quellor.Game.Save;

namespace Quellor.Game.Player.Views;

/// <summary>Base of the panels beside the running game. What the player did in one is written down when it closes.</summary>
public abstract class SidePopupBase : PopupController
{
    [Inject(Optional = true)] readonly ISidePopupHost? _viewContentManager = null;

    public override void OnClickClose()
    {
        AudioHelper.Play(Fx.EFFECT_POPUP_CLOSE);
        if (_viewContentManager is { } host) host.TryCloseCurrentSidePopup();
        else base.OnClickClose();
    }

    protected override void OnBackKey() => OnClickClose();

    protected override void OnPop()
    {
        base.OnPop();
        BundleHelper.SaveToLocal(force: true);
    }
}
