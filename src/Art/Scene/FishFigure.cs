namespace Quellor.Art.Scene;

/// <summary>A fish at one moment.</summary>
/// <param name="At">Its middle; heights grow upwards.</param>
/// <param name="Length">From snout to the tail's root, in the world's units.</param>
public readonly record struct FishFigure(FishSprite Sprite, SKPoint At, float Length)
{
    /// <summary>1 looks left, -1 right; between them it is turning round.</summary>
    public float Facing { get; init; } = 1;
    /// <summary>Degrees by which the head points up.</summary>
    public float Tilt { get; init; }
    public Swim Swim { get; init; } = Swim.Cruising;
    public float Alpha { get; init; } = 1;
    /// <summary>Keeps fish of one kind from swimming in step.</summary>
    public float Phase { get; init; }

    /// <summary>From the fish's own units, in which it is one unit long, to the world's.</summary>
    public SKMatrix Place => SKMatrix.CreateTranslation(At.X, -At.Y)
        .PreConcat(SKMatrix.CreateScale(Length * (MathF.Abs(Facing) < 0.08f ? 0.08f : Facing), Length))
        .PreConcat(SKMatrix.CreateRotationDegrees(Tilt));

    public SKPoint Middle => new(At.X, -At.Y);

    public SKPoint Mouth(float time) => Place.MapPoint(Sprite.Mouth(time + Phase, Swim));

    public void Draw(SKCanvas canvas, float time, SKColorFilter? filter)
    {
        canvas.Save();
        canvas.Concat(Place);
        Sprite.Draw(canvas, time + Phase, Swim, filter, Alpha);
        canvas.Restore();
    }
}
