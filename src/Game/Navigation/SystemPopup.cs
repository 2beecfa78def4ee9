/*
 * Two popups with fixed numbers, of which Alert is the enum's default value.
 */
namespace Quellor.Game.Navigation;

public enum SystemPopup { Alert = 0, UpdatePopup = 1 }
