namespace Quellor.Game.Navigation;

/// <summary>What stands behind one tab. Its tab view alone pushes, shows, hides and pops it.</summary>
public abstract class TabSheetController : SubViewController
{
    protected TabSheetController()
    {
        Add(new ViewControllerElement { IgnoreManaged = true });
        Effector = new ViewControllerEffector { Motion = ViewControllerEffector.Style.None, Duration = 0.18f };
    }

    /// <summary>The sheet's tab was chosen. A sheet may stand behind several.</summary>
    public virtual void OnChangedTab(int index) { }
}
