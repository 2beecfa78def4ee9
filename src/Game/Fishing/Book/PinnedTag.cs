using Quellor.Art.Book;
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>A reward on a pin. It swings a little, so that nobody overlooks it.</summary>
sealed class PinnedTag : Painted
{
    (Icon Icon, string Amount, string Reason) _reward;

    public PinnedTag(SKPoint at)
    {
        // Held by its pin.
        (Area, Pivot) = (new(at.X - 100, at.Y - 37, at.X + 100, at.Y + 45), new(0.5f, 1));
        AnchoredPosition = new(at.X, 37 - at.Y);
        (TakesTouches, Bleed, Active) = (true, 70, false);
    }

    public (Icon Icon, string Amount, string Reason) Reward { set => Show(ref _reward, value); }

    protected override void OnEnabled() => PinUp(this);

    /// <summary>Things are pinned to a page once it lies flat.</summary>
    public static void PinUp(UiObject thing)
    {
        thing.Scale = new(0.5f);
        Tweens.Scale(thing, 1, 0.28f).With(Easing.OutBack).Unscaled();
    }

    protected override void OnUpdate() => Rotation = 3.5f * Art.Core.Ease.Wave((float)GameLoop.Current.Clock.UnscaledTime, 2.6f, AnchoredPosition.X * 0.01f);

    protected override void Paint(SKCanvas canvas, SKRect area) => BookFish.Tag(canvas, new(area.MidX, 37), _reward.Icon, _reward.Amount, _reward.Reason);
}
