/*
 * Draws a tray with a pair of scales and lays a line of words and a retry button over it.
 * RankingListSubView uses it both for an empty board, without the button, and for a failed
 * request, with it; a click runs the callback given to the constructor. Show changes only the
 * words and the button, so the owner must also switch the note itself through Active.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Social.League;

/// <summary>Stands where a board has nothing to show, and says why.</summary>
public sealed class BoardNote : UiObject
{
    readonly Label _words;
    readonly PaperButton _retryButton;

    public BoardNote(Action retry) => Children =
    [
        new Picture((canvas, area) =>
        {
            Tray.Draw(canvas, area);
            HarbourIcons.Scales.At(canvas, area.MidX, area.MidY - 130, 190);
        }) { Anchor = Anchor.Fill },
        _words = new Label
        {
            Anchor = Anchor.Center, AnchoredPosition = new(0, -22), SizeDelta = new(820, 60),
            Size = 29, Weight = Weight.Heavy, Align = Alignment.MiddleCenter,
        },
        _retryButton = new PaperButton
        {
            Anchor = Anchor.Center, AnchoredPosition = new(0, -114), SizeDelta = new(300, 80),
            Text = LocalizeHelper.FromName("NAME_SERVER_RETRY"),
            Click = retry,
        },
    ];

    public void Show(string words, bool canRetry) => (_words.Text, _retryButton.Active) = (words, canRetry);
}
