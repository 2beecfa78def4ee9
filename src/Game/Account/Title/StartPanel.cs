/*
 * Puts a large button, whose label and answer the caller picks, beside a card that shows the
 * account and gives TitleAnswer.Account when pressed. OnUpdate ties the Enter key to the large
 * button only. Show hands the account's details to the card, which paints them itself.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Outfits;
using Quellor.Art.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Account.Title;

/// <summary>One press, and the game goes on. Beside it: who plays.</summary>
public sealed class StartPanel : TitlePanel
{
    readonly PaperButton _main;
    readonly AccountCard _card;

    /// <param name="label">Of the main button.</param>
    /// <param name="answer">Given by the main button.</param>
    public StartPanel(string label, TitleAnswer answer)
    {
        SizeDelta = new(900, 180);
        Children =
        [
            _main = new PaperButton { Area = new(60, 12, 460, 124), Text = label, FontSize = 44, Click = Answer(answer) },
            _card = new AccountCard { Area = new(486, 26, 880, 110), Bleed = Panel.ShadowRoom, Click = Answer(TitleAnswer.Account) },
        ];
    }

    public void Show(string name, string note, Icon portrait) => _card.Show(name, note, portrait);

    protected override void OnUpdate() => EnterKey.Presses(_main);

    sealed class AccountCard : PaperButton
    {
        string _name = "", _note = "";
        /// <summary>
        /// Gives Paint a portrait to draw even before the first Show.
        /// </summary>
        Icon _portrait = OutfitIcons.All[0].Icon;

        public void Show(string name, string note, Icon portrait)
        {
            Show(ref _portrait, portrait);
            Show(ref _name, name);
            Show(ref _note, note);
        }

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            Panel.Sheet(canvas, area, 28);
            _portrait.At(canvas, area.Left + 46, area.MidY, Look == ButtonState.Hover ? 78 : 74);
            var text = new SKRect(area.Left + 94, area.Top + 8, area.Right - 24, area.Top + 46);
            Words.Draw(canvas, _name, text, 26, Theme.Ink, Weight.Heavy);
            // The note's strip begins 4 inside the name's and ends 28 below it: in a card whose
            // top is 0, the name takes 8 to 46 and the note 42 to 74.
            Words.Draw(canvas, _note, text with { Top = text.Bottom - 4, Bottom = text.Bottom + 28 }, 22, Theme.InkSoft, Weight.Semi);
            if (IsFocused) Button.Focus(canvas, area, 28);
        }
    }
}
