using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Tips;

/// <summary>Shows the tip of what the pointer rests on. One for the whole screen, which it fills.</summary>
public sealed class TipBoard : UiObject
{
    const double RestSeconds = 0.3;
    const float FadeSeconds = 0.12f;

    readonly Note _note = new() { Active = false };
    UiObject? _hovered, _owner;
    double _since;
    bool _isSettled;

    public TipBoard()
    {
        Anchor = Anchor.Fill;
        Children = [_note];
    }

    public Tip? Shown => _note.Active ? _note.Tip : null;

    /// <summary>Takes the tip away until the pointer moves on. False when there was none.</summary>
    public bool Dismiss()
    {
        var isShown = _note.Active;
        (_isSettled, _note.Active) = (true, false);
        return isShown;
    }

    protected override void OnUpdate()
    {
        var loop = GameLoop.Current;
        var owner = loop.Screen.Hovered == _hovered ? _owner : OwnerOf(loop.Screen.Hovered);
        _hovered = loop.Screen.Hovered;
        if (owner != _owner)
        {
            (_owner, _since, _isSettled, _note.Active) = (owner, loop.Clock.UnscaledTime, false, false);
            if (owner is null) return;
        }
        // Who presses a button knows it; who presses in vain would like to know more at once.
        var pressed = loop.Pointer.WentDown;
        if (pressed && _owner is Selectable { IsUsable: true }) (_isSettled, _note.Active) = (true, false);
        if (_owner is null || _isSettled || (!pressed && loop.Clock.UnscaledTime - _since < RestSeconds)) return;
        _isSettled = true;
        if (_owner.Get<HasTip>()?.Write() is { } tip) Show(_owner, tip);
    }

    static UiObject? OwnerOf(SceneObject? hovered)
    {
        for (; hovered is not null; hovered = hovered.Parent)
            if (hovered.Get<HasTip>() is not null) return hovered as UiObject;
        return null;
    }

    void Show(UiObject owner, Tip tip)
    {
        var (from, to) = (FromScreen(owner.ToScreenPoint(default)), FromScreen(owner.ToScreenPoint(new(owner.Width, owner.Height))));
        _note.Show(tip, new SKRect(from.X, from.Y, to.X, to.Y), Width, Height);
        Tweens.Run(FadeSeconds, part => _note.Alpha = part).Unscaled().On(_note, "fade");
    }

    /// <summary>As large as the room that a tip may need above or below its owner.</summary>
    sealed class Note : Painted
    {
        const float Wide = 480, High = 320, Margin = 24;

        SKRect _at, _view;

        public Tip? Tip { get; private set; }

        public void Show(Tip tip, SKRect at, float screenWidth, float screenHeight)
        {
            var left = Math.Clamp(at.MidX - Wide / 2, 0, MathF.Max(0, screenWidth - Wide));
            var (top, bottom) = at.MidY < screenHeight / 2 ? (at.Top, at.Bottom + High) : (at.Top - High, at.Bottom);
            (Active, Tip, Area) = (true, tip, new SKRect(left, top, left + Wide, bottom));
            at.Offset(-left, -top);
            _at = at;
            // It points up at things in the upper half, and down at the others.
            _view = SKRect.Create(-left, -top, screenWidth, bottom + Margin).Inset(Margin);
            Refresh();
        }

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            if (Tip is { } tip) Tooltip.Draw(canvas, _at, tip.Title, tip.Text, tip.Icon, within: _view);
        }
    }
}
