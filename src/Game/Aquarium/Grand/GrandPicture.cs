using Quellor.Art.Tanks;
using Quellor.Engine.Loop;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>A great tank: the whole screen is its glass. A sheet hangs before it until it is bought.</summary>
sealed class GrandPicture : TankPicture
{
    /// <summary>How far the eye turns after the fish while they are watched, and how slowly.</summary>
    const float Turn = 140, TurnSeconds = 5;

    readonly GrandLook _look;
    readonly NewAquariumModel _aquarium;
    readonly NewAquariumSetting _setting;
    TankCover? _cover;
    float _fallen = -1, _turn;

    public GrandPicture(GrandLook look, NewAquariumModel aquarium, NewAquariumSetting setting, float density) : base(look.MakeTank(density), look.World)
    {
        (_look, _aquarium, _setting) = (look, aquarium, setting);
        if (!aquarium.IsOpen) _cover = new TankCover(look.World);
    }

    protected override float ShortestFish => 104;

    public override SKMatrix View(float width, float height, float aside, float close) => GrandLook.View(width, height, aside, close, _turn);

    public override void Draw(SKCanvas canvas, float time)
    {
        if (Filling[0] is Producer heart) heart.Pile = ShowsGifts ? SizeOf(_setting.StackedCountRatioPerLevel, _aquarium.Pile, _aquarium.Limit) : 0;
        Tank.Draw(canvas, time);
        _cover?.Draw(canvas, time, _fallen);
    }

    public override void Advance(float seconds)
    {
        base.Advance(seconds);
        ShowGifts();
        _turn = Glide.To(_turn, Math.Clamp((960 - MiddleOfFish()) * 0.4f, -Turn, Turn), 1 / TurnSeconds, seconds);
        if (_fallen < 0) return;
        _fallen += seconds;
        if (_fallen < TankCover.FallSeconds) return;
        _fallen = -1;
        _cover?.Dispose();
        _cover = null;
    }

    /// <summary>Off while only the fish are shown; also hides the pile.</summary>
    public bool ShowsGifts { get; set; } = true;

    /// <summary>The tank was bought: its sheet falls.</summary>
    public void Uncover() => _fallen = 0;

    /// <summary>Whose gift lies at a point of the picture.</summary>
    /// <returns>The fish; -1 for none.</returns>
    public int FindGift(SKPoint at)
    {
        const float reach = 48;
        for (var i = 0; i < _aquarium.Fishes.Count; i++)
            if (Find(_aquarium.PlaceOf(i).fishIndex) is { Gift: not null, GiftTaken: < 0 } fish && SKPoint.Distance(fish.GiftAt, at) < reach) return i;
        return -1;
    }

    /// <summary>From the gift of one fish to that of another.</summary>
    public float WayBetween(int position, int other) => SKPoint.Distance(GiftOf(position), GiftOf(other));

    public void Burst(int position)
    {
        if (Find(_aquarium.PlaceOf(position).fishIndex) is { Gift: not null } fish) fish.GiftTaken = 0;
    }

    public override void Dispose()
    {
        base.Dispose();
        _cover?.Dispose();
    }

    SKPoint GiftOf(int position) => Find(_aquarium.PlaceOf(position).fishIndex)?.GiftAt ?? default;

    /// <summary>Where most of them are: the eye follows.</summary>
    float MiddleOfFish()
    {
        var sum = 0f;
        for (var i = 0; i < Tank.Residents.Count; i++) sum += Tank.Residents[i].At.X;
        return Tank.Residents.Count == 0 ? 960 : sum / Tank.Residents.Count;
    }

    void ShowGifts()
    {
        for (var i = 0; i < _aquarium.Fishes.Count; i++)
        {
            var place = _aquarium.PlaceOf(i);
            var holds = ShowsGifts && place.itemAmount > 0;
            if (Find(place.fishIndex) is { GiftTaken: < 0 } fish && holds != fish.Gift is not null) fish.Gift = holds ? ItemHelper.GetItemIconSprite(place.itemGlobalIndex) : null;
        }
    }

    protected override IEnumerable<TankNeed> Needs()
    {
        var heart = GrandLook.StageOfHeart(_aquarium.MainLevel.Level);
        yield return new TankNeed(0, heart, () => _look.MakeHeart(heart));
        for (var i = 0; i < _aquarium.SubObjects.Count; i++)
        {
            if (!_aquarium.HasSubObject(i)) continue;
            var (place, stage) = (_aquarium.SubObjects[i].AquariumEnvironmentIndex, GrandLook.StageOfOrnament(_aquarium.SubLevel(i).Level));
            yield return new TankNeed(1 + place, stage, () => _look.MakeOrnament(place, stage));
        }
        foreach (var fish in NeedsOf(_aquarium.Fishes)) yield return fish;
    }
}
