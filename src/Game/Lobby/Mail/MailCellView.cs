/*
 * Draws one letter as a single picture with a button on top that opens it. SetCellData binds the
 * cell to a letter and starts the countdown; Paint reads the letter and the remaining time
 * whenever the picture is refreshed. Opening goes through MailViewModel, which removes the letter
 * from its list, so the cell may be bound to another one before ReceiveAsync goes on.
 */
using Quellor.Art.Fish;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.Mail;

/// <summary>One letter. Its stamp tells how long it keeps.</summary>
public sealed class MailCellView : BrinefoldCellView
{
    [Inject] readonly MailViewModel _mailViewModel = null!;

    readonly Picture _letter;
    readonly PaperButton _receiveButton;
    string _remainText = "";

    public MailCellView()
    {
        SizeDelta = new(1062, LetterRow.Height);
        Children =
        [
            _letter = new Picture(Paint) { Anchor = Anchor.Fill },
            _receiveButton = new PaperButton
            {
                Anchor = Anchor.Right, Pivot = new(0.5f), AnchoredPosition = new(-101, 4), SizeDelta = new(170, 68), Kind = ButtonKind.Calm, FontSize = 25,
                Sound = Fx.EFFECT_MAIL_OPEN, Click = () => ReceiveAsync().Forget(),
            },
        ];
    }

    /// <summary>
    /// Valid only after SetCellData; Paint therefore checks CellModel first.
    /// </summary>
    MailModel Letter => (MailModel)CellModel!;

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        _receiveButton.Text = LocalizeHelper.FromName("NAME_MAIL_OPEN");
        // A cell that is used again may still have its button locked by the previous letter's
        // request.
        _receiveButton.Interactable = true;
        if (Letter.ExpireDateTime is { } end)
        {
            _remainText = TimeText.LargestUnit(end - TimeHelper.UtcNow) ?? "";
            TimeSubscribe(end);
        }
        else _remainText = LocalizeHelper.FromName("NAME_MAIL_INFINITE");
        _letter.Refresh();
    }

    /// <summary>
    /// Ends when the cell is deactivated or LargestUnit has no unit left to name. The picture is
    /// redrawn only when the text differs, not at each tick.
    /// </summary>
    void TimeSubscribe(DateTime end) => TimeHelper.TimeInterval(1).TakeUntilDeactivated(this).TakeWhile(_ => TimeText.LargestUnit(end - TimeHelper.UtcNow) is not null).Subscribe(_ =>
    {
        // Time has passed since TakeWhile looked, so the result can be null here after all.
        var text = TimeText.LargestUnit(end - TimeHelper.UtcNow);
        if (text is null || text == _remainText) return;
        _remainText = text;
        _letter.Refresh();
    });

    void Paint(SKCanvas canvas, SKRect area)
    {
        if (CellModel is null) return;
        // The character codes of the id are summed, so a letter has the same fish at each drawing.
        // With ten fish, "ab" would give (97 + 98) % 10 = 5.
        var fish = FishCatalog.All[Letter.MailId.Sum(letter => letter) % FishCatalog.All.Length];
        LetterRow.Draw(canvas, area, Letter.Title, Letter.Description, _remainText, Letter.MailGroup == MailGroup.Purchase, fish);
    }

    async Task ReceiveAsync()
    {
        // Kept before the wait, since Letter follows whatever the cell shows.
        var letter = Letter;
        _receiveButton.Interactable = false;
        try
        {
            var items = await _mailViewModel.ReceiveMail(letter);
            if (items.Length == 0) return;
            _mailViewModel.IsDirty = true;
            if (IsAlive) MailSheet.ShowItems(items);
        }
        finally
        {
            // The cell may show another letter by now, which can be opened just as well.
            if (IsAlive) _receiveButton.Interactable = true;
        }
    }
}
