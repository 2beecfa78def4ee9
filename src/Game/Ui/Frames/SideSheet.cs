using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>The frame of a panel at the right edge, beside the running game. It slides in from outside, and reaches down to the doors.</summary>
public sealed class SideSheet : Painted
{
    const float Edge = 24;

    /// <summary>At the right edge; a higher window lengthens what hangs there.</summary>
    public static readonly Anchor ToTheDoors = new(new(1, 0), new(1, 1), new(1, 1));

    readonly UiObject _content;
    string _title = "";
    Icon? _icon;

    public SideSheet(PopupController popup)
    {
        var area = SidePanel.Area;
        (Anchor, AnchoredPosition, SizeDelta) = (ToTheDoors, new(-Edge, -area.Top), new(area.Width, area.Height - Screen.Reference.Y));
        (TakesTouches, Bleed) = (true, Panel.ShadowRoom);
        var closeButton = new CloseButton { Anchor = PopupSheet.CloseCorner, AnchoredPosition = PopupSheet.ClosePlace };
        Children = [_content = new UiObject("Content") { Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2, -PopupArt.Header - Edge), AnchoredPosition = new(0, (Edge - PopupArt.Header) / 2) }, closeButton];
        Components =
        [
            popup.Effector = new ViewControllerEffector
            {
                CanvasGroup = popup, Motion = ViewControllerEffector.Style.LocalMoveFrom, LocalMoveValue = AnchoredPosition with { X = area.Width / 2 },
                Duration = 0.32f, Ease = Easing.OutCubic,
            },
        ];
        (popup.CloseButton, popup.FadesAsOne) = (closeButton, true);
    }

    /// <summary>For what isn't a list: a higher window doesn't lengthen it.</summary>
    public bool KeepsHeight
    {
        init
        {
            if (value) (Anchor, SizeDelta) = (Anchor.TopRight, new(SidePanel.Area.Width, SidePanel.Area.Height));
        }
    }

    public string Title
    {
        get => _title;
        set
        {
            _title = value;
            Refresh();
        }
    }

    public Icon? Icon
    {
        get => _icon;
        set
        {
            _icon = value;
            Refresh();
        }
    }

    public IReadOnlyList<UiObject> Content
    {
        init
        {
            foreach (var part in value) _content.AddChild(part);
        }
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => TitledPaper.Draw(canvas, area, _title, _icon);
}
