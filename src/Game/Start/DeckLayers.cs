using Quellor.Engine.Injection;
using Quellor.Engine.Objects;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.Navigation;
using Quellor.Game.Tutorial;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Start;

/// <summary>What lies over the sea for a whole visit, whoever plays it: the status bar, news of what has opened, and the ship's cat.</summary>
public sealed class DeckLayers : SceneObject
{
    public DeckLayers(Container scene, SingleNavigation navigation)
    {
        StatusBar = AddStatusBar(scene, navigation);
        var news = new ContentOpenNews();
        scene.Inject(news);
        AddChild(news);
        scene.Inject(Cat = new TutorialController());
        navigation.UpperViewGroup.AddChild(Cat);
    }

    public StatusBarController StatusBar { get; }
    public TutorialController Cat { get; }

    /// <summary>Alone, for a look at the sea without lessons and news.</summary>
    public static StatusBarController AddStatusBar(Container scene, SingleNavigation navigation)
    {
        var statusBar = new StatusBarController();
        scene.BindInstance(statusBar, null, typeof(IStatusBar));
        scene.Inject(statusBar);
        navigation.UpperViewGroup.AddChild(statusBar);
        return statusBar;
    }

    protected override void OnDestroyed()
    {
        StatusBar.Destroy();
        Cat.Destroy();
        base.OnDestroyed();
    }
}
