/*
 * Shows what appears on top of other views: toasts, the alert, the network progress sign and the
 * sea transition. Apart from the alert, each scene first lets the base Build set up the navigator
 * with a view beneath, and then calls NavigationHelper to lay its own part over it.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Popups;

namespace Quellor.Gallery.Popups;

public sealed class ToastScene : PopupScene
{
    public override double ShootAt => 1.3;

    public override void Build(UiObject root, GameLoop loop)
    {
        // Must come first: the toasts below need the navigator that the base Build adds.
        base.Build(root, loop);
        NavigationHelper.PushToastMessage("The tide is too low for that. Come back when the harbour bell has rung, or ask the keeper of the light for a key.");
        // Used unchecked, so the toast controller must exist by now. All four messages are sent
        // without a wait between them, so they have to share the screen or queue.
        var toasts = ToastMessagePopupController.Instance!;
        toasts.ShowMessage("鱼饵已准备好", 3);
        toasts.ShowArrowMessage("Attack 24.6K", "Attack 25.1K", 3);
        toasts.ShowArrowMessage("暴击伤害 120%", "暴击伤害 125%", 3);
    }

    protected override ViewController View() => new Sample();

    /// <summary>
    /// Adds nothing to PageController, so the page beneath the toasts has no content of its own.
    /// </summary>
    sealed class Sample : PageController;
}

public sealed class AlertScene : PopupScene
{
    protected override ViewController View() => new AlertController();
    /// <summary>
    /// Plain string keys here, unlike the message popup, which takes one parameter object.
    /// </summary>
    protected override Parameters Parameters() => new() { ["explain"] = "The server is being looked after. The game closes now; everything up to this moment is saved.", ["cancel"] = false };
}

public sealed class ProgressScene : PopupScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        base.Build(root, loop);
        // Begun but not ended in this scene, so the sign is still there when the picture is taken.
        NavigationHelper.BeginNetworkProgress(isLazy: false);
    }

    protected override ViewController View() => new MessagePopupController();
}

public sealed class SeaCoverScene : PopupScene
{
    public override double ShootAt => 0.6;

    public override void Build(UiObject root, GameLoop loop)
    {
        base.Build(root, loop);
        // Only the covering half of the transition is started; nothing here turns it off again.
        NavigationHelper.VisibleSecretSeaTransition(true);
    }

    protected override ViewController View() => new MessagePopupController();
}
