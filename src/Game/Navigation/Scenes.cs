using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation;

/// <summary>The scenes by name. Loading one replaces everything that doesn't outlive its scene.</summary>
public static class Scenes
{
    static readonly Dictionary<string, Func<UiObject>> Builders = [];

    /// <summary>What all scenes share; each scene's container lies below it.</summary>
    public static Container ProjectContainer { get; set; } = new();

    public static void Add(string name, Func<UiObject> build) => Builders[name] = build;

    /// <returns>The scene's controller, if it has one.</returns>
    internal static SceneController? Load(string name)
    {
        if (!Builders.TryGetValue(name, out var build)) throw new KeyNotFoundException($"There is no scene \"{name}\".");
        var stage = GameLoop.Current.Stage;
        stage.ClearScene();
        var root = build();
        root.Name = name;
        if (root is SceneController controller)
        {
            controller.Container = ProjectContainer.CreateChild();
            controller.InstallBindings();
            controller.Container.Inject(controller);
        }
        stage.Add(root);
        return root as SceneController;
    }
}
