namespace Quellor.Game.Navigation;

/// <summary>What covers the screen while views change. Touches and the back key are locked in any case.</summary>
public enum TransitionType
{
    None = 0,
    Fade = 1,
    /// <summary>Reserved: the navigator refuses it.</summary>
    Page = 2,
}
