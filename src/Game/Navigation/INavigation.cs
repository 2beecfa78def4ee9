namespace Quellor.Game.Navigation;

/// <summary>What a view may ask of the navigator that shows it.</summary>
public interface INavigation
{
    /// <summary>Pops the top view, whichever it is by then.</summary>
    Task PopAsync(bool restoreLast = true, TransitionType transitionType = TransitionType.None);

    /// <summary>Pops this very view; nothing happens when it isn't on top any more.</summary>
    Task PopAsync(ViewController view, bool restoreLast = true, TransitionType transitionType = TransitionType.None);

    Task PopSystemAsync();

    Task PopSystemAsync(ViewController dialog);
}
