using Quellor.Engine.Objects;

namespace Quellor.Game.Navigation;

/// <summary>A full-screen page. Its direct child "Background" is there only while the page is shown.</summary>
public abstract class PageController : ViewController
{
    SceneObject? _pageBackground;

    /// <summary>The name under which the page presents itself.</summary>
    public virtual string GetNavigationName() => "";

    protected override void OnCreated()
    {
        base.OnCreated();
        _pageBackground = Find("Background");
        SetBackgroundActive(false);
    }

    protected override Task OnShowAsync()
    {
        SetBackgroundActive(true);
        return Task.CompletedTask;
    }

    protected override Task OnHideAsync()
    {
        SetBackgroundActive(false);
        return Task.CompletedTask;
    }

    void SetBackgroundActive(bool active)
    {
        if (_pageBackground is { } background) background.Active = active;
    }
}
