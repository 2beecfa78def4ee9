/*
 * Shows two saves side by side, each with its level and time, and lets the player answer OK or
 * Cancel. The caller passes one SaveAtSignIn under LocalKey and one under CopyKey, and OnPush
 * turns them into cards in the row that Build left empty. Both buttons go through Answer. No save
 * is touched here: the caller acts on the result.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Account.Title;

/// <summary>One of the two saves that the player looks at before the choice.</summary>
public readonly record struct SaveAtSignIn(int Level, DateTime Time);

/// <summary>The server's copy is younger than the save on this device: take it over (OK) or quit (Cancel).</summary>
public sealed class LoginSyncDataPopupController : PopupController
{
    public const string LocalKey = "local", CopyKey = "copy";

    UiObject _cards = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_SYNC"), Icon = MenuIcons.FishBook, SheetWidth = PopupArt.Medium, ContentHeight = 330, HasCloseButton = false,
            Content =
            [
                new Label(LocalizeHelper.FromDescription("DESC_SYNC"))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(0, 110),
                    Size = 26, Wraps = true, Align = Alignment.MiddleCenter,
                },
                _cards = new Row { Anchor = Anchor.BottomStrip, SizeDelta = new(0, 190), Spacing = 24, Stretches = true },
            ],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_SERVER_QUIT"), Kind = ButtonKind.Quiet, Click = () => Answer(DialogResult.Cancel) },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_SYNC_IMPORT"), Click = () => Answer(DialogResult.Ok) },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // The sheet has no close button either, so that the player leaves by one of the two
        // answers and not by accident.
        SetActiveBackKey(false);
        // Without parameters the row stays empty, but both answers still work.
        if (parameters is null) return;
        _cards.AddChild(Card("NAME_SYNC_LOCAL", SystemIcons.Chest, parameters.GetValue<SaveAtSignIn>(LocalKey)));
        _cards.AddChild(Card("NAME_SYNC_COPY", SystemIcons.Lifebuoy, parameters.GetValue<SaveAtSignIn>(CopyKey)));
    }

    static UiObject Card(string term, Icon icon, SaveAtSignIn save) => new Picture((canvas, area) =>
    {
        Panel.Card(canvas, area);
        icon.At(canvas, area.Left + 70, area.MidY, 84);
        // The words start 130 from the card's left edge, to the right of the icon centred at 70,
        // and each line below takes its own strip of this area.
        var text = area with { Left = area.Left + 130, Right = area.Right - 16 };
        Words.Draw(canvas, LocalizeHelper.FromName(term), text with { Top = area.Top + 26, Bottom = area.Top + 62 }, 24, Theme.InkSoft, Weight.Semi);
        Words.Draw(canvas, StringDefines.ToFullLevelString(save.Level), text with { Top = area.Top + 66, Bottom = area.Top + 114 }, 38, Theme.Ink, Weight.Heavy);
        // The time is shown in the device's zone, in a fixed format that doesn't follow the
        // language. ToLocalTime takes a time of unspecified kind for UTC.
        Words.Draw(
            canvas, save.Time.ToLocalTime().ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture),
            text with { Top = area.Top + 122, Bottom = area.Top + 156 }, 22, Theme.InkSoft, Weight.Semi);
    })
    { Grows = 1 };

    /// <summary>
    /// The result is set first, because closing ends the caller's wait and the caller then reads
    /// it.
    /// </summary>
    void Answer(DialogResult result)
    {
        SetResult(result);
        OnClickClose();
    }
}
