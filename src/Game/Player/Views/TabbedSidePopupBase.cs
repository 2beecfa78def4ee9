using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Player.Views;

/// <summary>A panel whose tabs are contents of their own: some may be closed still.</summary>
public abstract class TabbedSidePopupBase : SidePopupBase
{
    [Inject] protected readonly IContentAccess Contents = null!;

    /// <summary>Set while the panel is built.</summary>
    public CommonTabViewController CommonTabView { get; protected set; } = null!;

    protected abstract ContentType[] TabContents { get; }

    protected override void OnCreated()
    {
        base.OnCreated();
        CommonTabView.ShowLocks(Contents, TabContents);
    }

    protected override async Task OnForegroundingAsync(string viewName)
    {
        await base.OnForegroundingAsync(viewName);
        // The open tab may want other currencies.
        await CommonTabView.ForegroundingAsync(viewName);
    }
}
