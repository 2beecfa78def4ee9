using Quellor.Engine.Ui;
using Quellor.Game.App;

namespace Quellor.Game.Ui.Controls;

/// <summary>Base of the game's controls: whatever answers a press also sounds, in the same frame.</summary>
public abstract class KitControl : Selectable
{
    /// <summary>None for controls whose action has a sound of its own.</summary>
    public Fx? Sound { get; set; } = Fx.EFFECT_BUTTON_CLICK;

    protected override void OnClick()
    {
        if (Sound is { } sound) AudioHelper.Play(sound);
        base.OnClick();
    }
}
