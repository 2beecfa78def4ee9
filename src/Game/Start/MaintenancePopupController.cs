using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Start;

/// <summary>Its title is a finished text.</summary>
public sealed class MaintenancePopupParameter : MessagePopupParameter;

/// <summary>Shows what the game's keepers have to say.</summary>
public sealed class MaintenancePopupController : MessagePopupController
{
    protected override string ParameterKey => nameof(MaintenancePopupParameter);
}
