/*
 * Paints the postcard on a secret sea's sheet. Paint asks PictureOfMonster for a finished portrait
 * and falls back to the sea's own card and name when there is none. The first request for a
 * monster starts PaintAsync, which stores the sprite and refreshes the view, so that the next
 * Paint finds it.
 */
using Quellor.Art.Core;
using Quellor.Art.Monsters;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea.Harbour;

/// <summary>A greeting from the sea, with as many tickets as there are. A monster's is painted by a worker.</summary>
sealed class PostcardView(SecretSeaViewModelBase sea) : Painted
{
    static readonly SKRect Window = new(0, 0, 608, 220);

    readonly SecretSeaLook _look = SecretSeaLook.Of(sea);
    /// <summary>
    /// By resource name. A null entry means the painting was begun; the view owns the finished
    /// sprites and disposes them in OnDestroyed.
    /// </summary>
    readonly Dictionary<string, Sprite?> _monsters = [];

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var name = "";
        // A finished portrait goes without a name, which is then left empty.
        if (PictureOfMonster() is not { } picture) (picture, name) = (SeaCards.Of(sea.Mode), LocalizeHelper.FromName(EventWaters.MapOf(sea.Mode).NameIndex));
        SeaPostcard.Draw(
            canvas, area, picture, name, ItemHelper.GetCurrencySprite(sea.Fee.Type), _look.Ground, LocalizeHelper.FromDescription("DESC_EVENT_SECONDS", sea.TimeLimit), "×" + sea.Tickets.ToShortString());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        foreach (var picture in _monsters.Values) picture?.Dispose();
    }

    /// <summary>None for seas that are their own picture, and until it is ready.</summary>
    Sprite? PictureOfMonster()
    {
        if (sea is not SecretSeaMonstersOfSeaViewModel monsters) return null;
        var name = monsters.SelectedCellModel.Fish.ResourcesIndex;
        // TryAdd succeeds once for each name, so repaints during the work don't start it again.
        if (_monsters.TryAdd(name, null)) PaintAsync(name).Forget();
        return _monsters[name];
    }

    async Task PaintAsync(string name)
    {
        var waters = EventWaters.SeaOf(sea.Mode);
        var picture = await this.MakeAsideAsync(() =>
        {
            using var monster = Bestiary.All.First(known => known.Name == name).Make();
            return new Sprite(Window, 1.25f, canvas => MonsterPicture.AtHome(canvas, Window, waters, monster, monster.Idle.At(1), 1, 14));
        });
        if (picture is null) return;
        // Stored under the name it was begun for, so choosing another monster meanwhile does no
        // harm.
        _monsters[name] = picture;
        Refresh();
    }
}
