using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Ui;

namespace Quellor.Game.EventSeas;

/// <summary>The event seas as wide postcards.</summary>
public static class SeaCards
{
    public const string Folder = "eventseas";

    const int Width = 900, Height = 320;

    static readonly PictureShelf<GameMode> Shelf = new(Folder, new(Width, Height), 1.25f, static mode => $"{mode}", Paint);

    public static IEnumerable<GameMode> Seas => Map.Manager.Select(map => map.GameMode).Where(mode => mode > GameMode.Hard).Distinct();

    public static Sprite Of(GameMode mode) => Shelf.Of(mode);

    /// <summary>For the harbour from where one sets sail for them.</summary>
    public static void Prepare() => Shelf.Prepare(Seas);

    public static Sprite Paint(GameMode mode) => SeaPostcard.Picture(EventWaters.SeaOf(mode), Width, Height);
}
