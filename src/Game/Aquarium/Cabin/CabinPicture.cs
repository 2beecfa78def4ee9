/*
 * Draws the ship's room with the tank in it, and tells the base class what the tank should hold.
 * Needs reads the view model anew whenever it is enumerated: first the gold, in a size that
 * follows the filling of the jar, then the assigned fish. The room is created here and so is
 * disposed of here, after the base.
 */
using Quellor.Art.Tanks;
using Quellor.Game.Aquarium.Tanks;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Cabin;

/// <summary>The aquarium on board, with gold on its ground and the ship's cat before it.</summary>
sealed class CabinPicture : TankPicture
{
    readonly CabinRoom _room;
    readonly AquariumViewModel _aquarium;
    readonly FishAquariumSetting _setting;

    public CabinPicture(AquariumViewModel aquarium, FishAquariumSetting setting, float density) : base(new TankScene(TankWorld.Cabin, CabinRoom.Tank, density: density).Planted(), TankWorld.Cabin) =>
        (_aquarium, _setting, _room) = (aquarium, setting, new CabinRoom(density));

    protected override float ShortestFish => 92;

    public override SKMatrix View(float width, float height, float aside, float close) => CabinRoom.View(width, height, aside);

    public override void Draw(SKCanvas canvas, float time) => _room.Draw(canvas, Tank, time);

    public override void Dispose()
    {
        base.Dispose();
        _room.Dispose();
    }

    protected override IEnumerable<TankNeed> Needs()
    {
        // The size goes into the need as well as into the factory, so the gold that gets built
        // matches the stage that was asked for.
        var size = SizeOf(_setting.StackedCountRatioPerLevel, _aquarium.StackedCount, AquariumViewModel.MostMinutes);
        return [new TankNeed(0, size, () => new GoldThing(TankWorld.Cabin, 900, 0.6f, size)), .. NeedsOf(_aquarium.GetAssignedFishModels(AquariumViewModel.Tank))];
    }
}
