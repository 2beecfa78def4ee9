/*
 * Tells callers that a navigation request was refused or gave no usable view.
 */
namespace Quellor.Game.Navigation;

public sealed class NavigationException(string message) : Exception(message);
