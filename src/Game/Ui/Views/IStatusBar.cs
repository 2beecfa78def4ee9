namespace Quellor.Game.Ui.Views;

/// <summary>The game scene's status bar, as the views see it. Scenes without one bind none.</summary>
public interface IStatusBar
{
    void ChangeStatusBarOption(StatusBarOption option);

    /// <summary>Takes the way to the shop's coins away while something runs that nobody should leave.</summary>
    void SetLockCurrencyButton(bool isLock);
}
