using Quellor.Game.Navigation;
using Quellor.Game.Start;

namespace Quellor.Gallery.Popups;

public sealed class MaintenancePopupScene : PopupScene
{
    protected override ViewController View() => new MaintenancePopupController();

    protected override Parameters Parameters() => new()
    {
        [nameof(MaintenancePopupParameter)] = new MaintenancePopupParameter
        {
            TitleTerm = "The harbour is closed", Explain = "We are scraping barnacles off the quay until noon.", VisibleCloseButton = false,
        },
    };
}
