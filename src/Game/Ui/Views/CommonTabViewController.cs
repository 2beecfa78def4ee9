using Quellor.Engine.Loop;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Ui.Views;

/// <summary>
/// The tab view of the game's screens. A view that holds one hands its own foregrounding on to it, so that the open sheet can set the
/// status bar again.
/// </summary>
public sealed class CommonTabViewController : TabViewController
{
    /// <summary>Tabs of closed contents stay to be seen, with a lock and what opens them.</summary>
    public void ShowLocks(IContentAccess contents, params ContentType[] contentOfTabs)
    {
        for (var i = 0; i < contentOfTabs.Length; i++) Tabs.ShowLock(i, contents, contentOfTabs[i]);
    }

    protected override Task OnForegroundingAsync(string viewName)
    {
        CurrentSheet.ForegroundingAsync(viewName).Forget();
        return base.OnForegroundingAsync(viewName);
    }

    protected override Task OnHideAsync()
    {
        foreach (var sheet in SheetControllers) sheet.HideAsync().Forget();
        return Task.CompletedTask;
    }
}
