using Quellor.Engine.Injection;

namespace Quellor.Game.App;

/// <summary>The view models of the game scene in the order in which they start.</summary>
public static class ViewModelStartup
{
    public static List<Type> ViewModelTypes { get; } = [];

    public static void AddViewModels(Container container)
    {
        ViewModelTypes.Clear();
    }

    /// <summary>Makes all, then initialises all, then lets all of them look at each other.</summary>
    public static void UseViewModels(Container container)
    {
        var models = Resolve(container);
        foreach (var model in models) model.Initialize();
        foreach (var model in models) model.InitializeFinally();
    }

    public static void DisposeViewModels(Container container)
    {
        foreach (var model in Resolve(container)) model.Dispose();
    }

    /// <summary>Found by its own type and by each interface it has.</summary>
    static void Register<T>(Container container) where T : ViewModelBase
    {
        container.BindInterfacesAndSelf<T>();
        ViewModelTypes.Add(typeof(T));
    }

    static ViewModelBase[] Resolve(Container container) => [.. ViewModelTypes.Select(type => (ViewModelBase)container.Resolve(type))];
}
