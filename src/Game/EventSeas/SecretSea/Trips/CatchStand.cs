/*
 * Draws the fish of a trip on a stall or a podium, and a sheet with the rewards beneath. Each
 * state change of the view model leads to Follow, which repaints both pictures only when the
 * number of fish differs from the one last seen. PaintStand is static and takes all it needs as
 * arguments, so the result picture draws the finished trip with it too.
 */
using Quellor.Art.Core;
using Quellor.Art.Fish;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.EventSeas.SecretSea.GoldenFishery;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using R3;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea.Trips;

/// <summary>What was caught stands where the dock is at home: on the fishmonger's stall, or on the podium. Below it, what it has brought.</summary>
sealed class CatchStand : UiObject
{
    const float RewardsHeight = 62, JoltSeconds = 0.3f;

    readonly SecretSeaViewModelBase _sea;
    readonly Picture _stand, _rewards;
    IDisposable? _changes;
    int _caught;

    public CatchStand(SecretSeaViewModelBase sea)
    {
        _sea = sea;
        (Anchor, AnchoredPosition, SizeDelta, BlocksTouches) = (Anchor.BottomRight, new(-24, 24), new(596, 244), false);
        // Of the 244 units of height the stand takes the upper 166 and the rewards the lower 62,
        // which leaves a gap of 16.
        Children =
        [
            _stand = new Picture((canvas, area) => PaintStand(canvas, area, _sea)) { Area = new(0, 0, 596, 166), Bleed = Panel.ShadowRoom },
            _rewards = new Picture(PaintRewards) { Area = new(0, 244 - RewardsHeight, 596, 244) },
        ];
    }

    /// <param name="isOver">Nobody else will come.</param>
    public static void PaintStand(SKCanvas canvas, SKRect area, SecretSeaViewModelBase sea, bool isOver = false)
    {
        FishDesign[] caught = [.. sea.Caught.Select(DesignOf)];
        if (sea is SecretSeaGoldenFisheryViewModel)
        {
            GoldenStall.Draw(canvas, area, caught);
            return;
        }
        // The flag goes first, so the podium covers it where they overlap. Its last argument turns
        // true once the catch reaches the number that opens the next stage.
        ContestPodium.Flag(canvas, area, caught.Length >= Constants.SECRET_SEA_FISHING_CONTEST_NEXT_STAGE_OPEN_CONDTION);
        ContestPodium.Draw(canvas, area, caught, isOver);
    }

    protected override void OnCreated()
    {
        // Counted before subscribing, so fish that are already there cause no jolt.
        _caught = _sea.Caught.Count;
        _changes = _sea.StateChangedAsObservable().Subscribe(_ => Follow());
    }

    protected override void OnDestroyed() => _changes?.Dispose();

    static FishDesign DesignOf(Fish fish) => FishCatalog.Named(fish.ResourcesIndex).Turned(fish.HueValue);

    void Follow()
    {
        // The view model also reports changes that land no fish, such as a new choice of stage. A
        // list emptied for the next trip does differ in count, and so clears the stand.
        if (_caught == _sea.Caught.Count) return;
        _caught = _sea.Caught.Count;
        _stand.Refresh();
        _rewards.Refresh();
        // Half a sine wave: the scale is 1 at the start, 1.05 halfway and 1 again at the end, so
        // no growth is left over.
        Tweens.Run(JoltSeconds, part => _stand.Scale = _rewards.Scale = new(1 + 0.05f * MathF.Sin(part * MathF.PI))).On(this, "jolt");
    }

    void PaintRewards(SKCanvas canvas, SKRect area)
    {
        var rewards = _sea.Rewards;
        // The sheet keeps its right edge and grows to the left: two rewards take 30 + 2 * 150 =
        // 330 units.
        area.Left = area.Right - 30 - rewards.Count * 150;
        Panel.Sheet(canvas, area, 28);
        for (var i = 0; i < rewards.Count; i++)
        {
            var cell = area.Inset(15, 0).Column(i, rewards.Count, 8);
            ItemHelper.GetCurrencySprite(rewards[i].Type)?.At(canvas, cell.Left + 26, cell.MidY, 46);
            Lettering.Draw(canvas, rewards[i].Amount.ToShortString(), cell.Left + 58, cell.MidY, 30, Theme.Ink, Weight.Figures);
        }
    }
}
