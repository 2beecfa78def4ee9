/*
 * Shows the maintenance popup for an active notice that keeps players out; ToParameters turns the
 * notice into what the controller reads, and its text includes a web address.
 */
using Quellor.Game.Lobby.Notices;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Popups;

public sealed class MaintenancePopupScene : PopupScene
{
    protected override ViewController View() => new MaintenancePopupController();

    protected override Parameters Parameters() =>
        new Maintenance { Active = true, CantPlay = true, Desc = "The harbour is closed: we are scraping barnacles off the quay until noon. All about it: https://example.org/barnacles." }.ToParameters(blocks: true);
}
