using Quellor.Engine.Objects;
using Quellor.Game.Foundation;

namespace Quellor.Game.Ui;

public static class Aside
{
    /// <summary>Lets a worker make a picture, or something else that takes longer than a frame.</summary>
    /// <returns>Nothing when the view is gone by then.</returns>
    public static async Task<T?> MakeAsideAsync<T>(this SceneObject view, Func<T> make) where T : class, IDisposable
    {
        var made = await Worker.RunAsync(make);
        if (view.IsAlive) return made;
        made.Dispose();
        return null;
    }
}
