namespace Quellor.Art.Tanks;

/// <summary>
/// A fish that lives here. Every pass from side to side has its own pace; near the ends it slows down, turns and comes back.
/// </summary>
public sealed class Resident : TankThing
{
    const float TurnSeconds = 1.1f;
    /// <summary>Makes the way even in the middle and round at its ends.</summary>
    static readonly float Widest = MathF.Asin(0.97f);

    readonly FishSprite _fish;
    readonly float _length, _lane, _phase, _round, _pace;

    /// <summary>Where it swam when it was last drawn; its gift floats above.</summary>
    public SKPoint At { get; private set; }
    public SKPoint GiftAt => new(At.X, At.Y - _length * 0.34f - GiftRadius);
    public const float GiftRadius = 36;

    /// <summary>What it holds ready, or nothing.</summary>
    public Icon? Gift { get; set; }
    /// <summary>Seconds since the gift was taken; below 0 it is still there.</summary>
    public float GiftTaken { get; set; } = -1;

    /// <param name="place">Its number in the tank: neighbours keep to other heights and depths.</param>
    /// <param name="length">Of its body in a tank that fills the screen.</param>
    public Resident(FishDesign design, int place, float length, TankWorld world) : base(0.14f + 0.8f * (place * 0.381966f + 0.37f) % 0.8f)
    {
        _length = length * TankSpace.Near(Depth);
        _fish = new FishSprite(design, _length * 1.1f, world.Veil.At(0.34f * (1 - Depth)));
        _lane = (place * 0.7548777f + 0.35f) % 1;
        // Evenly spread along the tank, every other one on its way back.
        var along = (place * 0.5698403f + 0.2f) % 1 / 2;
        _phase = place % 2 == 0 ? along : 1 - along;
        _round = Scraps.Roll(place + 40, 44, 110);
        _pace = 0.7f + 18 / _round;
    }

    public override void Draw(SKCanvas canvas, TankSpace space, float time)
    {
        var angle = Swim(space, time);
        var (x, y) = (At.X, At.Y);
        var heading = Math.Clamp(-MathF.Sin(angle) * _round / (MathF.PI * TurnSeconds), -1, 1);
        // Never thinner than a sheet of paper seen from the edge.
        var facing = MathF.CopySign(MathF.Max(0.3f, MathF.Abs(heading)), heading);
        var ground = space.Ground(Depth);
        Brush.Glow(canvas, x + 14, ground + 6, _length * 0.55f, 13, Paper.Shade.Fade(0.26f * (1 - 0.75f * Ease.Clamp((ground - y) / 520))));
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(_length * facing, _length);
        canvas.RotateDegrees(4 * MathF.Cos(angle * 3 + _phase * 9));
        _fish.Draw(canvas, time + _phase * 20, new Fish.Swim(0.85f, _pace, 0.12f * (1 - MathF.Abs(heading))));
        canvas.Restore();
    }

    /// <summary>Moves it to where it is at a time; says how far it has come on its round.</summary>
    public float Swim(TankSpace space, float time)
    {
        var angle = (time / _round + _phase) * MathF.Tau;
        var room = space.Water.Inset(_length * 0.75f, 0);
        var top = space.Ceiling + _length * 0.4f;
        var low = Ease.Lerp(space.Back, space.Ground(Depth), 0.5f) - _length * 0.4f - (space.Back - space.Ceiling) * 0.1f;
        // Slowly along the tank and a little up and down on the way.
        At = new(room.MidX - room.Width / 2 * MathF.Asin(0.97f * MathF.Cos(angle)) / Widest,
            Ease.Lerp(top, low, _lane) + MathF.Min(24, (low - top) * 0.08f) * MathF.Sin(angle * 3 + _phase * 9));
        return angle;
    }

    /// <summary>Above all the fish, so that it can always be reached.</summary>
    public void DrawGift(SKCanvas canvas, float time)
    {
        if (Gift is { } gift) TankBubble.Draw(canvas, gift, GiftAt.X, GiftAt.Y + 4 * Ease.Wave(time, 2.6f, _phase), GiftRadius, time, _phase, GiftTaken);
    }

    public override void Dispose() => _fish.Dispose();
}
