/*
 * Paints the sea as it looks after a trip. Where fish count, the stand with the catch is put in
 * front; where damage counts, the scale with the final reward, joined by the ruler of the sea when
 * it isn't the monsters' one. A monster is painted aside into a sprite, and until that is ready
 * Paint uses the plain card of the sea.
 */
using Quellor.Art.Core;
using Quellor.Art.Fish;
using Quellor.Art.Monsters;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.MasterData;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea.Trips;

/// <summary>The sea with the catch in front of it, or with the one that can't be caught and the scale.</summary>
sealed class ResultPicture(SecretSeaViewModelBase sea) : Painted
{
    /// <summary>
    /// Null until the monster's picture is ready, and in the other seas for good. It belongs to
    /// this object, which disposes of it.
    /// </summary>
    Sprite? _monster;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (sea is SecretSeaMonstersOfSeaViewModel monsters) PaintMonsterAsync(monsters.SelectedCellModel.Fish.ResourcesIndex).Forget();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _monster?.Dispose();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        MapCard.Window(canvas, area, _monster ?? SeaCards.Of(sea.Mode));
        if (sea is not SecretSeaDamageViewModelBase damage)
        {
            CatchStand.PaintStand(canvas, new SKRect(area.MidX - 330, area.Top + 84, area.MidX + 330, area.Bottom - 16), sea, isOver: true);
            return;
        }
        if (sea is not SecretSeaMonstersOfSeaViewModel)
        {
            // First throws when it finds nothing, so the fish table must hold a unique boss for
            // the map of this sea.
            var ruler = Fish.Manager.First(fish => fish.FishType == FishType.UniqueBoss && fish.AppearanceMap == EventWaters.MapOf(sea.Mode).Index);
            FishPicture.Draw(canvas, FishCatalog.Named(ruler.ResourcesIndex).Turned(ruler.HueValue), area.MidX - 170, area.MidY + 20, 520, 250, -4);
        }
        // Made for this one painting and then disposed of. Tug and time are 0, so it hangs still
        // at the final reward.
        using var scale = PullScaleView.Make(damage, 112);
        scale.Draw(canvas, area.Right - 280, area.MidY + 24, PullScaleView.PlaceOf(damage, (double)damage.currentReward.Amount), 0, 0);
    }

    /// <summary>A whole sea with its monster takes most of a second: it takes the place of the empty one when it is ready.</summary>
    async Task PaintMonsterAsync(string name)
    {
        var waters = EventWaters.SeaOf(sea.Mode);
        var area = new SKRect(0, 0, 888, 306);
        var picture = await this.MakeAsideAsync(() =>
        {
            // The resource name of the fish must equal a name in the bestiary, or First throws.
            using var monster = Bestiary.All.First(known => known.Name == name).Make();
            return new Sprite(area, 1.25f, canvas => MonsterPicture.AtHome(canvas, area, waters, monster, monster.Idle.At(1), 1, 10));
        });
        // Without a picture the plain card stays.
        if (picture is null) return;
        _monster = picture;
        Refresh();
    }
}
