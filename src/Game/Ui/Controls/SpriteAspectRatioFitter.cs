using System.Numerics;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>Looks at a picture of any shape: the whole of it fits in, or it covers all that is seen.</summary>
public sealed class SpriteAspectRatioFitter : UiObject
{
    public enum AspectMode { FitInCamera, EnvelopeCamera }

    readonly UiObject _sprite = null!;

    public AspectMode Mode { get; init; }

    public required UiObject Sprite
    {
        get => _sprite;
        init => AddChild(_sprite = value);
    }

    public void UpdateScaler()
    {
        var size = new Vector2(Width, Height) / _sprite.SizeDelta;
        _sprite.Scale = new(Mode == AspectMode.FitInCamera ? MathF.Min(size.X, size.Y) : MathF.Max(size.X, size.Y));
    }

    protected override void Arrange() => UpdateScaler();
}
