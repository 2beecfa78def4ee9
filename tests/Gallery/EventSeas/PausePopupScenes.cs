/*
 * Shows the pause popup by handing its controller to the popup scene, once more with the language
 * zh.
 */
using Quellor.Gallery.Popups;
using Quellor.Game.EventSeas;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.EventSeas;

public class PausePopupScene : PopupScene
{
    protected override ViewController View() => new PausePopupController();
}

public sealed class PausePopupChineseScene : PausePopupScene
{
    protected override string Language => "zh";
}
