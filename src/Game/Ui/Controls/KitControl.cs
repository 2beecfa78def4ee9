using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>Base of the game's controls: whatever answers a press also sounds, in the same frame. Some bear a red dot.</summary>
public abstract class KitControl : Selectable
{
    bool _showsDot;

    /// <summary>None for controls whose action has a sound of its own.</summary>
    public Fx? Sound { get; set; } = Fx.EFFECT_BUTTON_CLICK;

    /// <summary>For controls that have no picture of their own for the time when they can't be used.</summary>
    protected virtual bool FadesWhenUnusable => false;

    /// <summary>How much a red dot would matter here now; none when nothing waits.</summary>
    protected virtual DotRank? WantedDot => null;

    /// <summary>For the picture of a subclass: whether its dot is among the few that are shown.</summary>
    protected bool ShowsDot => _showsDot;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        Show(ref _showsDot, WantedDot is { } rank && RedDots.MayShow(this, rank));
        base.Draw(canvas, FadesWhenUnusable && State == SelectableState.Disabled ? alpha * 0.5f : alpha);
    }

    protected override void OnClick()
    {
        if (Sound is { } sound) AudioHelper.Play(sound);
        base.OnClick();
    }
}
