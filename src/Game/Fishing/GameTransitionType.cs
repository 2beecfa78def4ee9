namespace Quellor.Game.Fishing;

/// <summary>Where the fade between two trips lies; the value is its sorting order.</summary>
public enum GameTransitionType
{
    /// <summary>Pages and popups stay visible.</summary>
    BackwardToUI = 100,
    ForwardToUI = 1000,
}
