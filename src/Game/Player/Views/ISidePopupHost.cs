namespace Quellor.Game.Player.Views;

/// <summary>Keeps track of the one panel that is open beside the running game.</summary>
public interface ISidePopupHost
{
    void TryCloseCurrentSidePopup();
}
