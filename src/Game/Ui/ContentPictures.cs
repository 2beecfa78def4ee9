using Quellor.Engine.Templates;
using SkiaSharp;

namespace Quellor.Game.Ui;

/// <summary>Still pictures that lie ready in the content folder, since painting them takes too long.</summary>
public static class ContentPictures
{
    /// <param name="name">Of the file, without its ending.</param>
    /// <returns>Nothing when there is no such picture.</returns>
    public static SKImage? Read(string name) => SKImage.FromEncodedData(Path.Combine(Resources.Folder, "pictures", name + ".webp"));
}
