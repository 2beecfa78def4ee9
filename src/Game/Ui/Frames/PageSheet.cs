using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>The frame of a page: paper that fills the screen, and a head with the way back and the title.</summary>
public sealed class PageSheet : UiObject
{
    /// <summary>From the screen's edges to the contents.</summary>
    const float Side = 24, Top = PageArt.Head + 36;

    readonly Picture _head;
    readonly UiObject _content, _paper;
    string _title = "";
    Icon? _icon;

    public PageSheet(PageController page) : this(page.BackKey) { }

    /// <summary>For popups that fill the screen.</summary>
    public PageSheet(PopupController popup) : this(popup.OnClickClose) { }

    PageSheet(Action back)
    {
        Anchor = Anchor.Fill;
        Children =
        [
            _paper = new PageGround(),
            _head = new Picture((canvas, area) => PageArt.Header(canvas, area, _title, _icon, MoneyRoom))
            {
                Name = "Head", Anchor = Anchor.TopStrip, SizeDelta = new(0, PageArt.Head + 40), Bleed = 0,
            },
            _content = new UiObject("Content") { Anchor = Anchor.Fill, SizeDelta = new(-Side * 2, -Top - Side), AnchoredPosition = new(0, (Side - Top) / 2) },
            CloseButton = new BackButton { Click = back },
        ];
    }

    /// <summary>A picture of the page's own over the paper, below the head.</summary>
    public UiObject Ground { init => _paper.AddChild(value); }

    /// <summary>Off for pages that stand before a picture of their own.</summary>
    public bool HasPaper { init => _paper.Active = value; }

    public Selectable CloseButton { get; }

    /// <summary>Left free in the head for the currencies of the status bar.</summary>
    public float MoneyRoom { get; init; } = 900;

    public string Title
    {
        get => _title;
        set
        {
            _title = value;
            _head.Refresh();
        }
    }

    public Icon? Icon
    {
        get => _icon;
        set
        {
            _icon = value;
            _head.Refresh();
        }
    }

    public IReadOnlyList<UiObject> Content
    {
        init
        {
            foreach (var part in value) _content.AddChild(part);
        }
    }

    sealed class BackButton : Selectable
    {
        public BackButton() => Area = new(24, 10, 104, 90);

        protected override void Paint(SKCanvas canvas, SKRect area) =>
            Button.Round(canvas, area.MidX, area.MidY, State == SelectableState.Pressed ? 30 : 32, PageArt.Back,
                State == SelectableState.Highlighted ? ButtonState.Hover : ButtonState.Normal, iconSize: 1.1f);
    }
}
