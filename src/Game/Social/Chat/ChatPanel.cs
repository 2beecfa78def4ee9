/*
 * Lays out the unfolded radio: the scroll list with its empty-state label, the input field, and
 * the buttons to send, show blocked users and close. It holds no chat logic; the constructor takes
 * the actions to run, and the owner works on the controls through the properties. Paint draws the
 * titled paper behind them.
 */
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
        (Anchor, AnchoredPosition, SizeDelta, Bleed, TakesTouches) = (SideSheet.ToTheDoors, new(-24, -area.Top), new(area.Width, area.Height - Screen.Reference.Y), Panel.ShadowRoom, true);
        // The list loses the header above and 22 + 72 + 14 = 108 below, and moves by half the
        // difference, so it fills the space between. The input field stops 12 short of the send
        // button; it is 8 lower in height and sits 4 higher, which centres it on the button.
        Children =
        [
            Lines = new RecyclingScrollLoader
            {
                Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2, -PopupArt.Header - Edge - FootHeight - 14),
                AnchoredPosition = new(0, (Edge + FootHeight + 14 - PopupArt.Header) / 2),
                Padding = new(0, 8, 20, 8), CellTemplate = RecyclingScrollerResources.Add<ChatCellView>(),
                ActivateOnEmptyStateObj = Silence = new Label
                {
                    Anchor = Anchor.Fill,
                    Size = 28, Color = Theme.InkSoft, Wraps = true, Align = Alignment.MiddleCenter,
                },
            },
            Input = new PaperField
            {
                Anchor = Anchor.BottomLeft, AnchoredPosition = new(Edge, Edge + 4), SizeDelta = new(area.Width - Edge * 2 - SendWidth - 12, FootHeight - 8),
                MaxLength = SpokenText.MostLetters,
                TextChanged = textChanged,
                Submitted = _ =>
                {
                    // Submitting from the field obeys the button's state, so it can't get past the
                    // pause or a lost connection. SendButton is assigned after this lambda is made
                    // but before anybody can submit.
                    if (SendButton!.Interactable) send();
                },
            },
            SendButton = new PaperButton
            {
                Anchor = Anchor.BottomRight, AnchoredPosition = new(-Edge, Edge), SizeDelta = new(SendWidth, FootHeight),
                FontSize = 26,
                Click = send,
            },
            new RoundButton
            {
                Anchor = Anchor.TopRight, Pivot = new(0.5f), AnchoredPosition = new(-108, -42), SizeDelta = new(50, 50),
                Icon = HarbourIcons.Hushed,
                Click = showBlocked,
            },
            new CloseButton { Anchor = Anchor.TopRight, Pivot = new(0.5f), AnchoredPosition = new(-46, -42), Click = close },
        ];
        Components = [new FollowsLanguage()];
    }

    /// <summary>
    /// Filled by the owner, which sets itself as the data source before the first reload.
    /// </summary>
    public RecyclingScrollLoader Lines { get; }
    /// <summary>Instead of lines, until somebody speaks.</summary>
    public Label Silence { get; }
    /// <summary>
    /// Locked by the owner for guests, who read the reason in its hint.
    /// </summary>
    public PaperField Input { get; }
    /// <summary>
    /// Its label doubles as the countdown between two lines, so the owner sets the text and not
    /// this panel.
    /// </summary>
    public PaperButton SendButton { get; }

    /// <summary>
    /// The title is looked up on each paint, so a repaint is enough to show it in a new language.
    /// </summary>
    protected override void Paint(SKCanvas canvas, SKRect area) => TitledPaper.Draw(canvas, area, LocalizeHelper.FromName("NAME_CHAT"), HarbourIcons.Radio);
}
