namespace Quellor.Game.Navigation;

/// <summary>
/// What lies above what. The scenes themselves are at 0. System dialogs stand above everything that blocks touches, so that they can
/// always be answered.
/// </summary>
public static class SortingOrders
{
    /// <summary>A transition that covers the sea but not the pages.</summary>
    public const int TransitionBehindPages = 100;
    public const int Content = 200, Upper = 300, Loading = 350, Popup = 400, PurseOverPopup = 450, Transition = 1000, TouchBlocker = 1050, NetworkProgress = 1060, System = 1100, Toast = 1200, NightWatch = 1250;

    /// <summary>Menus and tips, also above a panel beside the game; the ship's cat comes after them and points into both.</summary>
    public const int Menu = Transition - 1, Guide = Menu;
}
