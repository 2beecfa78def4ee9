using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>Base of the game's controls: whatever answers a press also sounds, in the same frame.</summary>
public abstract class KitControl : Selectable
{
    /// <summary>None for controls whose action has a sound of its own.</summary>
    public Fx? Sound { get; set; } = Fx.EFFECT_BUTTON_CLICK;

    /// <summary>For controls that have no picture of their own for the time when they can't be used.</summary>
    protected virtual bool FadesWhenUnusable => false;

    protected override void Draw(SKCanvas canvas, float alpha) =>
        base.Draw(canvas, FadesWhenUnusable && State == SelectableState.Disabled ? alpha * 0.5f : alpha);

    protected override void OnClick()
    {
        if (Sound is { } sound) AudioHelper.Play(sound);
        base.OnClick();
    }
}
