using Quellor.Engine.Templates;

namespace Quellor.Game.Navigation;

/// <summary>Registers views under the names by which they are pushed.</summary>
public static class ViewTemplates
{
    const string Category = "View/";

    /// <summary>The view's name is its controller's without the "Controller": LobbyPageController is "LobbyPage".</summary>
    public static void Add<T>() where T : ViewController, new()
    {
        var name = typeof(T).Name;
        Add<T>(name.EndsWith("Controller", StringComparison.Ordinal) ? name[..^"Controller".Length] : name);
    }

    public static void Add<T>(Popup popup) where T : PopupController, new() => Add<T>(popup.ToString());

    static void Add<T>(string name) where T : ViewController, new() => Resources.Add(Category + name, () => new T());
}
