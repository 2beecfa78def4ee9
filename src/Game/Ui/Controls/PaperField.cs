/*
 * Wraps a text editor in a painted, focusable line that scrolls sideways. Typing, pointer and code
 * all change the text or caret through Edit, which compares the text before and after and tells
 * listeners of real changes. Each frame OnUpdate tells the input method where the caret stands,
 * then Arrange fits the label and scroll to the text. DrawOver adds selection, composition
 * underline and caret from the same measurements, so label, window and drawing must agree that
 * text starts at Edge minus the scroll.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A line to write in, with the system's input method for Chinese and Korean.</summary>
public sealed class PaperField : KitControl, IDragTarget
{
    const float Edge = 22, LetterSize = 28, BlinkSeconds = 1, CountRoom = 76;

    static readonly SKPaint Pen = new() { IsAntialias = true };

    readonly TextEditor _editor = new();
    readonly Label _label, _hint, _count;
    readonly UiObject _window;
    /// <summary>
    /// The written text plus any composition at the caret; the composition is not in the editor
    /// yet.
    /// </summary>
    string _shown = "";
    float _scroll;
    /// <summary>
    /// Clock time of the last edit or caret move, from which the caret's blinking is counted.
    /// </summary>
    double _blinkFrom;
    bool _wrong, _wasFocused;

    public PaperField()
    {
        SizeDelta = new(480, 64);
        Sound = null;
        // The fill is 36 narrower than the field, so the window starts at Edge - 4 = 18; the
        // label's own offset of 4 brings the text to Edge.
        AddChild(_window = new UiObject { Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2 + 8, 0), Clips = true });
        _window.AddChild(_hint = new Label { Anchor = Anchor.Fill, SizeDelta = new(-8, 0), Size = LetterSize, Color = Theme.InkSoft.Fade(0.7f) });
        _window.AddChild(_label = new Label { Anchor = Anchor.Left, Size = LetterSize, HasTags = false, Shrinks = false });
        AddChild(_count = new Label
        {
            Anchor = Anchor.RightStrip, AnchoredPosition = new(-Edge, 0), SizeDelta = new(CountRoom, 0),
            Size = 22, Weight = Weight.Semi, Align = Alignment.MiddleRight, Active = false,
        });
    }

    /// <summary>Told of every change, by the player or by code.</summary>
    public Action<string>? TextChanged { get; set; }

    /// <summary>The player pressed Enter.</summary>
    public Action<string>? Submitted { get; set; }

    public string Text
    {
        get => _editor.Text;
        // Code goes the same way as the player, so a new text clears the red edge and is told; an
        // equal one is not.
        set => Edit(() => _editor.Set(value));
    }

    public string Hint { get => _hint.Text; set => _hint.Text = value; }
    public int MaxLength { get => _editor.MaxLength; set => _editor.MaxLength = value; }

    /// <summary>Tells at the right end how much of <see cref="MaxLength"/> is written.</summary>
    public bool ShowsCount
    {
        get => _count.Active;
        set
        {
            _count.Active = value;
            // Moving by half the room while narrowing by all of it keeps the left edge in place:
            // at width 480 the window shrinks from 444 to 368, still starting at 18.
            _window.AnchoredPosition = new(value ? -CountRoom / 2 : 0, 0);
            _window.SizeDelta = new(-Edge * 2 + 8 - (value ? CountRoom : 0), 0);
            // Edit skips the count while it is hidden, so it is written anew here.
            Tell();
        }
    }

    /// <summary>What is written can't be taken: shows a red edge.</summary>
    public bool IsWrong { get => _wrong; set => Show(ref _wrong, value); }

    public void TakeFocus() => GameLoop.Current.Screen.Focus = this;

    /// <summary>Says what is wrong, and lets the player write it anew.</summary>
    /// <param name="rule">Where it is said.</param>
    public void Complain(Label rule, string term)
    {
        (IsWrong, rule.Text) = (true, LocalizeHelper.FromDescription(term));
        AudioHelper.Play(Fx.EFFECT_BUTTON_ERROR);
        TakeFocus();
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => Field.Ground(canvas, area, _wrong, IsFocused || _wrong);

    protected override void OnPointerDown(SKPoint at)
    {
        base.OnPointerDown(at);
        if (!IsUsable) return;
        TakeFocus();
        // Through Edit, so that the caret shows at once where it lands.
        Edit(() => _editor.MoveTo(PlaceAt(at)));
    }

    bool IDragTarget.WantsDrag(SKPoint from, SKPoint to) => IsUsable;

    void IDragTarget.DragStart(SKPoint at) { }

    /// <summary>
    /// The press has already placed the caret; dragging moves it on with selection.
    /// </summary>
    void IDragTarget.Drag(SKPoint at) => Edit(() => _editor.MoveTo(PlaceAt(at), selects: true));

    void IDragTarget.DragEnd(SKPoint at) { }

    protected override void OnKey(KeyPress press)
    {
        // Text goes in first and ends the handling, so that one press doesn't both write and act
        // as a command.
        if (press.Text.Length > 0) Edit(() => _editor.Insert(press.Text));
        // While signs are composed the keys belong to the input method.
        if (press.Text.Length > 0 || GameLoop.Current.Keys.Composition.Length > 0) return;
        // A held Enter submits once; its repeats go to the editor like other keys.
        if (press is { Key: Key.Enter, Repeats: false }) Submitted?.Invoke(Text);
        else Edit(() => _editor.Press(press, GameLoop.Current.Clipboard));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var keys = GameLoop.Current.Keys;
        if (IsFocused && IsUsable)
        {
            var corner = ToScreenPoint(new(Edge + CaretX() - _scroll, 0));
            keys.WritingAt = SKRect.Create(corner.X, corner.Y, 2, Height * ToScreen.ScaleY);
        }
        else if (_wasFocused) keys.WritingAt = null;
        // Paint draws the edge by focus, so a change of focus needs a new picture; compare before
        // _wasFocused is overwritten.
        if (_wasFocused != IsFocused) Refresh();
        _wasFocused = IsFocused;
        Arrange(keys.Composition);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Just the field that had focus clears the place, so that hiding another one leaves it
        // alone.
        if (_wasFocused) GameLoop.Current.Keys.WritingAt = null;
        _wasFocused = false;
    }

    protected override void DrawOver(SKCanvas canvas, float alpha)
    {
        if (!IsFocused) return;
        var (top, bottom) = (Height / 2 - 19, Height / 2 + 19);
        canvas.Save();
        // This draws in the field's own space, outside the window's clipping, so the same bounds
        // are cut here.
        canvas.ClipRect(new(Edge - 4, 0, Edge - 4 + _window.Width, Height));
        if (_editor.HasSelection)
        {
            Pen.Color = Theme.Aqua.Fade(0.35f * alpha);
            canvas.DrawRect(new(Edge + X(_editor.SelectionStart) - _scroll, top, Edge + X(_editor.SelectionEnd) - _scroll, bottom), Pen);
        }
        var composed = GameLoop.Current.Keys.Composition;
        var caret = Edge + CaretX() - _scroll;
        if (composed.Length > 0)
        {
            Pen.Color = Theme.Teal.Fade(alpha);
            // CaretX already stands behind the composition, so the underline runs back from it.
            canvas.DrawRect(new(caret - Lettering.Measure(composed, LetterSize), bottom - 3, caret, bottom), Pen);
        }
        // Seen for the first 0.55 of each second: after an edit at 10.0 it shows until 10.55 and
        // returns at 11.0.
        if ((GameLoop.Current.Clock.UnscaledTime - _blinkFrom) % BlinkSeconds < BlinkSeconds * 0.55)
        {
            Pen.Color = Theme.Teal.Fade(alpha);
            canvas.DrawRect(new(caret, top + 2, caret + 3, bottom - 2), Pen);
        }
        canvas.Restore();
    }

    void Edit(Action change)
    {
        var before = _editor.Text;
        change();
        // Off the stage the text can be set without asking for the running loop's clock.
        if (Stage is not null) _blinkFrom = GameLoop.Current.Clock.UnscaledTime;
        // A mere caret move restarts the blinking and ends here.
        if (before == _editor.Text) return;
        // Cleared before listeners are told, so that one of them may set it again.
        IsWrong = false;
        if (ShowsCount) Tell();
        TextChanged?.Invoke(_editor.Text);
    }

    void Tell()
    {
        _count.Text = $"{_editor.Letters}/{MaxLength}";
        // The colour turns as soon as the limit is reached, so 20/20 is already coral.
        _count.Color = _editor.Letters < MaxLength ? Theme.InkSoft : Theme.Coral.Sink(0.1f);
    }

    /// <summary>Shows the written text with what is being composed at the caret, moved so that the caret can be seen.</summary>
    void Arrange(string composition)
    {
        _shown = IsFocused && composition.Length > 0 ? _editor.Text.Insert(_editor.Caret, composition) : _editor.Text;
        _label.Text = _shown;
        _label.Color = IsInteractable ? Theme.Ink : Theme.InkSoft;
        _hint.Active = _shown.Length == 0;
        var room = _window.Width - 12;
        if (!IsFocused) _scroll = 0;
        else if (room > 0)
        {
            // Scrolls no further than the caret needs. With room 432 and the caret at 500, scroll
            // 0 becomes 68; with the caret back at 60 it becomes 60. The check for room above
            // keeps the lower bound from passing the upper, on which Clamp would throw.
            var caret = CaretX();
            _scroll = Math.Clamp(_scroll, MathF.Max(0, caret - room), MathF.Max(0, caret));
        }
        _label.AnchoredPosition = new(4 - _scroll, 0);
    }

    float CaretX() => IsFocused && GameLoop.Current.Keys.Composition is { Length: > 0 } composed ? X(_editor.Caret) + Lettering.Measure(composed, LetterSize) : X(_editor.Caret);

    float X(int place) => place == 0 ? 0 : Lettering.Measure(_editor.Text[..place], LetterSize);

    /// <summary>
    /// Finds the gap nearest to the pointer by passing each letter whose middle lies left of it.
    /// With letters 20 wide, x = 29 gives place 1 and x = 31 gives 2; beyond the text it stops at
    /// the end.
    /// </summary>
    int PlaceAt(SKPoint at)
    {
        var x = FromScreen(at).X - Edge + _scroll;
        var place = 0;
        while (place < _editor.Text.Length && (X(place) + X(place + 1)) / 2 < x) place++;
        return place;
    }
}
