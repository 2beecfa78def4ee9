using System.Numerics;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Effects;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>
/// The frame of a popup: the darkened game, a sheet with its title and close button, room for the contents, and the answers below
/// them. It pops in and fades out with its view.
/// </summary>
public sealed class PopupSheet : UiObject
{
    const float AnswerGap = 24;

    internal static readonly Anchor CloseCorner = Anchor.TopRight with { Pivot = new(0.5f) };
    internal static readonly Vector2 ClosePlace = new(-46, -42);

    readonly ViewController _view;
    readonly Scrim _scrim;
    readonly Picture _sheet;
    readonly CloseButton _closeButton;
    readonly UiObject _content, _answers;
    string _title = "";
    Icon? _icon;

    public PopupSheet(PopupController popup) : this((ViewController)popup)
    {
        popup.CloseButton = _closeButton;
        popup.BackgroundButton = _scrim;
    }

    public PopupSheet(SystemDialogController dialog) : this((ViewController)dialog) => dialog.CloseButton = _closeButton;

    PopupSheet(ViewController view)
    {
        (_view, Anchor) = (view, Anchor.Fill);
        view.FadesAsOne = true;
        Children =
        [
            _scrim = new Scrim(),
            _sheet = new Picture(PaintSheet)
            {
                Name = "Sheet", TakesTouches = true, Bleed = Panel.ShadowRoom,
                Components =
                [
                    view.Effector = new ViewControllerEffector { CanvasGroup = view, PopScale = 0.05f },
                    new AudioController { sfxType = Fx.EFFECT_POPUP_OPEN, executePoint = AudioController.ExecutePoint.Started },
                ],
                Children =
                [
                    _content = new UiObject("Content") { Anchor = Anchor.Fill },
                    _answers = new UiObject("Answers")
                    {
                        Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, PopupArt.Edge), SizeDelta = new(-PopupArt.Edge * 2, PopupArt.AnswerHeight),
                    },
                    _closeButton = new CloseButton { Anchor = CloseCorner, AnchoredPosition = ClosePlace },
                ],
            },
        ];
    }

    /// <summary>Of the whole sheet: PopupArt.Small, Medium or Large.</summary>
    public float SheetWidth { get; set; } = PopupArt.Small;

    /// <summary>Room for the contents; the answers have their own.</summary>
    public float ContentHeight { get; set; } = 200;

    public float ContentWidth => SheetWidth - PopupArt.Edge * 2;

    public string Title
    {
        get => _title;
        set
        {
            _title = value;
            _sheet.Refresh();
        }
    }

    /// <summary>Stands behind the title.</summary>
    public Icon? Icon
    {
        get => _icon;
        set
        {
            _icon = value;
            _sheet.Refresh();
        }
    }

    public bool HasCloseButton { get => _closeButton.Active; set => _closeButton.Active = value; }

    public IReadOnlyList<UiObject> Content { init => Put(_content, value); }

    /// <summary>Up to three, the main one last. Those that are inactive leave no gap.</summary>
    public IReadOnlyList<UiObject> Answers { init => Put(_answers, value); }

    /// <summary>Makes the sheet as high as a text needs, within reason: longer ones get smaller letters.</summary>
    public void FitContent(Label text, float others = 0) =>
        ContentHeight = Math.Clamp(text.Measure(ContentWidth).Y + 48, 150, 560) + others;

    /// <summary>Enter gives the main answer, once the popup stands there whole.</summary>
    protected override void OnUpdate()
    {
        if (_view.Showed) EnterKey.Presses(MainAnswer);
    }

    protected override void Arrange()
    {
        var count = 0;
        foreach (var answer in _answers.Children)
            if (answer.Active) count++;
        var below = count > 0 ? PopupArt.AnswerHeight + AnswerGap : 0;
        _sheet.SizeDelta = new(SheetWidth, PopupArt.Header + ContentHeight + below + PopupArt.Edge);
        _content.SizeDelta = new(-PopupArt.Edge * 2, ContentHeight - _sheet.SizeDelta.Y);
        _content.AnchoredPosition = new(0, (below + PopupArt.Edge - PopupArt.Header) / 2);
        if (count > 0) ArrangeAnswers(count);
    }

    void ArrangeAnswers(int count)
    {
        var width = MathF.Min(PopupArt.AnswerWidth + (count == 1 ? 60 : 0), (ContentWidth - AnswerGap * (count - 1)) / count);
        var x = -(width + AnswerGap) * (count - 1) / 2;
        foreach (var child in _answers.Children)
        {
            if (child is not UiObject { Active: true } answer) continue;
            answer.Anchor = Anchor.Center;
            answer.SizeDelta = new Vector2(width, PopupArt.AnswerHeight);
            answer.AnchoredPosition = new Vector2(x, 0);
            x += width + AnswerGap;
        }
    }

    /// <summary>The last one, if it stands out.</summary>
    PaperButton? MainAnswer
    {
        get
        {
            for (var i = _answers.Children.Count - 1; i >= 0; i--)
                if (_answers.Children[i] is PaperButton { Active: true } last) return last.Kind == ButtonKind.Main ? last : null;
            return null;
        }
    }

    void PaintSheet(SKCanvas canvas, SKRect area) => TitledPaper.Draw(canvas, area, _title, _icon);

    static void Put(UiObject parent, IReadOnlyList<UiObject> parts)
    {
        foreach (var part in parts) parent.AddChild(part);
    }
}
