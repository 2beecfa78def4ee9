using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Templates;
using Quellor.Game.Navigation;

namespace Quellor.Simulation;

/// <summary>The game's screens for a visit that was put together by hand.</summary>
public static class Screens
{
    /// <param name="make">The view of a name.</param>
    public static SingleNavigation Add(GameLoop loop, Func<string, ViewController> make) => loop.Stage.Add(new SingleNavigation
    {
        SpawnAsync = (name, parent) =>
        {
            var view = make(name);
            parent.AddChild(view);
            return Task.FromResult(view);
        },
        Despawn = view => view.Destroy(),
    });

    /// <summary>A view as the game has registered it.</summary>
    public static ViewController Make(string name, Container scene)
    {
        var view = (ViewController)Resources.Find("View/" + name)!.Copy();
        scene.Inject(view);
        return view;
    }
}
