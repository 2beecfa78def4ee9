using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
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
    bool _isSettled, _isSought;

    public TipBoard()
    {
        // Also above a panel beside the game.
        (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.Menu);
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
            (_owner, _since, _isSettled, _isSought, _note.Active) = (owner, loop.Clock.UnscaledTime, false, false, false);
            if (owner is null) return;
        }
        // What only came to light under a resting pointer, because a page above it closed, wasn't asked for.
        _isSought |= loop.Pointer.Moved;
        // Who presses a button knows it; who presses in vain would like to know more at once.
        var pressed = loop.Pointer.WentDown;
        if (pressed && _owner is Selectable { IsUsable: true }) (_isSettled, _note.Active) = (true, false);
        // A press beside what it explains may have changed that.
        if (_note.Active && loop.Pointer.WentUp && _owner?.Get<HasTip>() is { } told && told.Write() is { } now && now != _note.Tip) Show(_owner, now, told.IsBeside);
        if (_owner is null || _isSettled || (!pressed && (!_isSought || loop.Clock.UnscaledTime - _since < RestSeconds))) return;
        _isSettled = true;
        if (_owner.Get<HasTip>()?.Write() is { } tip) Show(_owner, tip, _owner.Get<HasTip>()!.IsBeside);
    }

    static UiObject? OwnerOf(SceneObject? hovered)
    {
        for (; hovered is not null; hovered = hovered.Parent)
            if (hovered.Get<HasTip>() is not null) return hovered as UiObject;
        return null;
    }

    void Show(UiObject owner, Tip tip, bool beside)
    {
        var (from, to) = (FromScreen(owner.ToScreenPoint(default)), FromScreen(owner.ToScreenPoint(new(owner.Width, owner.Height))));
        _note.Show(tip, new SKRect(from.X, from.Y, to.X, to.Y), new SKSize(Width, Height), beside);
        Tweens.Run(FadeSeconds, part => _note.Alpha = part).Unscaled().On(_note, "fade");
    }

    /// <summary>As large as the room that a tip may need around its owner.</summary>
    sealed class Note : Painted
    {
        const float Wide = 480, High = 320, Margin = 24;

        SKRect _at, _view;
        bool _isBeside;

        public Tip? Tip { get; private set; }

        public void Show(Tip tip, SKRect at, SKSize screen, bool beside)
        {
            var room = beside ? new SKRect(at.Left, at.MidY - High / 2, at.Right + Wide, at.MidY + High / 2) : RoomAboveOrBelow(at, screen);
            (Active, Tip, Area, _isBeside) = (true, tip, room, beside);
            at.Offset(-room.Left, -room.Top);
            _at = at;
            // Without room below it points down at things in the lower half.
            _view = SKRect.Create(-room.Left, -room.Top, screen.Width, beside ? screen.Height : room.Bottom + Margin).Inset(Margin);
            Refresh();
        }

        static SKRect RoomAboveOrBelow(SKRect at, SKSize screen)
        {
            var left = Math.Clamp(at.MidX - Wide / 2, 0, MathF.Max(0, screen.Width - Wide));
            return at.MidY < screen.Height / 2 ? new(left, at.Top, left + Wide, at.Bottom + High) : new(left, at.Top - High, left + Wide, at.Bottom);
        }

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            if (Tip is { } tip) Tooltip.Draw(canvas, _at, tip.Title, tip.Text, tip.Icon, within: _view, beside: _isBeside);
        }
    }
}
