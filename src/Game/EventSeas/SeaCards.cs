using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Templates;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.EventSeas;

/// <summary>
/// The event seas as wide postcards. They come ready from the content folder, since painting a whole sea takes half a second; one that
/// is missing there is painted when it is first asked for.
/// </summary>
public static class SeaCards
{
    public const string Folder = "eventseas";

    const int Width = 900, Height = 320;

    static readonly Dictionary<GameMode, Sprite> Made = [];

    public static IEnumerable<GameMode> Seas => Map.Manager.Select(map => map.GameMode).Where(mode => mode > GameMode.Hard).Distinct();

    public static Sprite Of(GameMode mode) => Made.TryGetValue(mode, out var card) ? card : Made[mode] = Read(mode) ?? Paint(mode);

    /// <summary>Reads them aside, so that the harbour opens at once.</summary>
    public static void Prepare()
    {
        GameMode[] missing = [.. Seas.Where(mode => !Made.ContainsKey(mode))];
        Task.Run(() =>
        {
            foreach (var mode in missing)
                if (Read(mode) is { } card) Frame.Post(() => Made.TryAdd(mode, card));
        });
    }

    public static Sprite Paint(GameMode mode) => SeaPostcard.Picture(EventWaters.SeaOf(mode), Width, Height);

    static Sprite? Read(GameMode mode)
    {
        using var picture = SKImage.FromEncodedData(Path.Combine(Resources.Folder, "pictures", Folder, mode + ".webp"));
        var area = new SKRect(0, 0, Width, Height);
        return picture is null ? null : new Sprite(area, 1.25f, canvas => canvas.DrawImage(picture, area, new SKSamplingOptions(SKFilterMode.Linear), null));
    }
}
