using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Wire;
using SkiaSharp;

namespace Quellor.Game.Social.Chat;

/// <summary>The radio unfolded: who is blocked, what was said, and the line to say something.</summary>
sealed class ChatPanel : Painted
{
    const float Edge = 22, FootHeight = 72, SendWidth = 132;

    public ChatPanel(Action send, Action showBlocked, Action close, Action<string> textChanged)
    {
        var area = SidePanel.Area;
        (Anchor, AnchoredPosition, SizeDelta, Bleed, TakesTouches) = (Anchor.TopRight, new(-24, -area.Top), new(area.Width, area.Height), TitledPaper.Bleed, true);
        Children =
        [
            Lines = new RecyclingScrollLoader
            {
                Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2, -PopupArt.Header - Edge - FootHeight - 14), AnchoredPosition = new(0, (Edge + FootHeight + 14 - PopupArt.Header) / 2),
                Padding = new(0, 8, 20, 8), CellTemplate = RecyclingScrollerResources.Add<ChatCellView>(),
            },
            Input = new PaperField { Anchor = Anchor.BottomLeft, AnchoredPosition = new(Edge, Edge + 4), SizeDelta = new(area.Width - Edge * 2 - SendWidth - 12, FootHeight - 8), MaxLength = SpokenText.MostLetters, TextChanged = textChanged },
            SendButton = new PaperButton { Anchor = Anchor.BottomRight, AnchoredPosition = new(-Edge, Edge), SizeDelta = new(SendWidth, FootHeight), FontSize = 26, Click = send },
            new RoundButton { Anchor = Anchor.TopRight, Pivot = new(0.5f), AnchoredPosition = new(-108, -42), SizeDelta = new(50, 50), Icon = HarbourIcons.Hushed, Click = showBlocked },
            new CloseButton { Anchor = Anchor.TopRight, Pivot = new(0.5f), AnchoredPosition = new(-46, -42), Click = close },
        ];
        Components = [new FollowsLanguage()];
    }

    public RecyclingScrollLoader Lines { get; }
    public PaperField Input { get; }
    public PaperButton SendButton { get; }

    protected override void Paint(SKCanvas canvas, SKRect area) => TitledPaper.Draw(canvas, area, LocalizeHelper.FromName("NAME_CHAT"), HarbourIcons.Radio);
}

/// <summary>The radio folded away: the newest line on a strip. A press unfolds it.</summary>
sealed class ChatStrip : PaperButton
{
    Said? _said;
    string _origin = "";

    public ChatStrip() => (Anchor, AnchoredPosition, SizeDelta) = (Anchor.BottomRight, new(-24, 148), new(SidePanel.Area.Width, 64));

    /// <param name="origin">For those who aren't anglers: who they are.</param>
    public void Say(Said said, string origin)
    {
        (_said, _origin) = (said, origin);
        Refresh();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area, 32, State == SelectableState.Highlighted ? 0.92f : 0.8f);
        HarbourIcons.Radio.At(canvas, area.Left + 42, area.MidY - 2, 54);
        var text = area with { Left = area.Left + 80, Right = area.Right - 24 };
        if (_said is not { } said)
        {
            Words.Draw(canvas, LocalizeHelper.FromName("NAME_CHAT"), text, 23, Theme.Cloud);
            return;
        }
        text.Left += Words.Draw(canvas, said.Name, text with { Right = text.MidX + 60 }, 23, Theme.Honey.Lift(0.25f), Weight.Heavy) + 14;
        if (_origin.Length > 0) text.Left += Words.Draw(canvas, _origin, text, 20, Theme.Cloud.Fade(0.65f), Weight.Semi) + 14;
        Words.Draw(canvas, said.Text, text, 23, Theme.Cloud);
    }
}
