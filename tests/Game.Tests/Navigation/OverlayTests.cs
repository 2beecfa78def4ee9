/*
 * Checks what the navigator lays over its views: the network icon, the queue of toasts and the
 * single toast. Nothing here waits for real time; each test runs the loop for some seconds and
 * then looks at children and tasks.
 */
using Quellor.Game.Navigation;

namespace Quellor.Game.Tests.Navigation;

public sealed class OverlayTests : IDisposable
{
    readonly NavigatorRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void The_network_icon_never_stays_behind()
    {
        var progress = _rig.Navigation.NetworkProgress;
        progress.Play();
        _rig.Loop.Run(1);
        // Play a second time is not counted: the single Stop below ends both.
        progress.Play();
        Assert.True(progress.Find("Background")!.Active);
        progress.Stop();
        _rig.Loop.Run(3);
        Assert.False(progress.Find("Background")!.Active);
        Assert.False(progress.Find("Icon")!.Active);

        // The icon comes about two seconds after Play, not at 1.9 but by 2.1. The earlier run must
        // not shorten that wait.
        progress.Play();
        _rig.Loop.Run(1.9);
        Assert.False(progress.Find("Icon")!.Active);
        _rig.Loop.Run(0.2);
        Assert.True(progress.Find("Icon")!.Active);
    }

    [Fact]
    public void Queued_toasts_follow_each_other_and_leave()
    {
        var toasts = _rig.Navigation.ToastPopups;
        toasts.ShowMessage("first", 1);
        toasts.ShowArrowMessage("1", "2", 1);
        _rig.Loop.Run(0.1);
        // The second toast waits in the queue and isn't a child yet.
        Assert.Single(toasts.Children);
        // A toast that is torn away while it appears doesn't hold up the others.
        toasts.Children[0].Destroy();
        _rig.Loop.Run(0.6);
        Assert.IsType<ToastMessageArrowPopup>(Assert.Single(toasts.Children));
        Assert.True(toasts.Showing);
        _rig.Loop.Run(2);
        Assert.Empty(toasts.Children);
    }

    [Fact]
    public async Task A_newer_toast_replaces_the_older_one()
    {
        var toast = _rig.Navigation.Toast;
        var first = toast.ShowAsync("first", 1);
        _rig.Loop.Run(0.1);
        var second = toast.ShowAsync("second", 1);
        _rig.Loop.Run(2);
        // The wait for the replaced toast ends as cancelled, while the newer one runs to its end.
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => first);
        await second;
    }
}
