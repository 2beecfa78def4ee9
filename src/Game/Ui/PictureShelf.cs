using Quellor.Art.Core;
using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Game.Ui;

/// <summary>
/// Small pictures that each take half a second to paint. They come ready from a folder of the content; one that is missing there is
/// painted when it is first asked for.
/// </summary>
/// <param name="density">Pixels for one unit.</param>
/// <param name="nameOf">Of its file, without the ending.</param>
/// <param name="most">How many are kept; what was asked for first makes way. Whoever still shows it may go on doing so.</param>
sealed class PictureShelf<T>(string folder, SKSize size, float density, Func<T, string> nameOf, Func<T, Sprite> paint, int most = int.MaxValue)
{
    readonly OrderedDictionary<string, Sprite> _made = [];

    public Sprite Of(T thing)
    {
        var name = nameOf(thing);
        if (_made.TryGetValue(name, out var picture)) return picture;
        if (_made.Count >= most) _made.RemoveAt(0);
        return _made[name] = Read(name) ?? paint(thing);
    }

    /// <summary>Reads them aside, so that the view with all of them opens at once.</summary>
    public void Prepare(IEnumerable<T> things)
    {
        string[] missing = [.. things.Select(nameOf).Where(name => !_made.ContainsKey(name))];
        Task.Run(() =>
        {
            foreach (var name in missing)
                if (Read(name) is { } picture) Frame.Post(() => _made.TryAdd(name, picture));
        }).Forget();
    }

    Sprite? Read(string name)
    {
        using var picture = ContentPictures.Read(Path.Combine(folder, name));
        var area = SKRect.Create(size);
        return picture is null ? null : new Sprite(area, density, canvas => canvas.DrawImage(picture, area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null));
    }
}
