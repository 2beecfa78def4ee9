/*
 * Shows the exit popup by handing a new ExitPopupController to PopupScene.
 */
using Quellor.Gallery.Popups;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Lobby;

public sealed class ExitPopupScene : PopupScene
{
    protected override ViewController View() => new ExitPopupController();
}
