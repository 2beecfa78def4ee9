/*
 * Draws nothing itself, but fades a set of graphics to the colour that belongs to the control's
 * state. Each state change picks one of five colours and starts a tween for each graphic in the
 * array that was filled at the first usable change.
 */
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A button whose tint reaches all pictures around its target.</summary>
public sealed class ButtonMultiGraphicTarget : KitControl
{
    Graphic[]? m_graphics;

    /// <summary>The pictures below its parent, the parent included, take the tint. They are looked up once.</summary>
    public Graphic? TargetGraphic { get; set; }
    public SKColor NormalColor { get; set; } = SKColors.White;
    public SKColor HighlightedColor { get; set; } = new(245, 245, 245);
    public SKColor PressedColor { get; set; } = new(200, 200, 200);
    public SKColor SelectedColor { get; set; } = new(245, 245, 245);
    public SKColor DisabledColor { get; set; } = new(200, 200, 200, 128);
    public float FadeDuration { get; set; } = 0.1f;

    protected override bool HasPicture => false;

    protected override void Paint(SKCanvas canvas, SKRect area) { }

    protected override void OnStateChanged(SelectableState state)
    {
        // While the control is inactive or the target has no parent, nothing is looked up or
        // cached, so the next state change tries again.
        if (!ActiveInHierarchy || TargetGraphic?.Parent is not { } parent) return;
        // Once filled, the array stays: graphics added later, or another TargetGraphic, don't
        // alter it.
        if (m_graphics is null)
        {
            var found = new List<Graphic>();
            parent.GetAllInChildren(found);
            m_graphics = [.. found];
        }
        var tint = state switch
        {
            SelectableState.Highlighted => HighlightedColor,
            SelectableState.Pressed => PressedColor,
            SelectableState.Selected => SelectedColor,
            SelectableState.Disabled => DisabledColor,
            _ => NormalColor,
        };
        foreach (var graphic in m_graphics)
        {
            // Starting from the present tint lets a change in mid-fade go on without a jump.
            var from = graphic.Tint;
            Tweens.Run(FadeDuration, t => graphic.Tint = Art.Core.Tint.Mix(from, tint, t)).Unscaled().On(graphic, "tint");
        }
    }
}
