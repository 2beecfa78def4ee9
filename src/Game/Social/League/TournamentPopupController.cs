/*
 * Lets the player pick a daily, weekly or monthly tournament from a sheet with one button per
 * entry in Terms. A click stores the first word of the button's text, sets the result to Ok and
 * closes the popup. Whoever opened it reads SelectedTournamentName afterwards, which stays empty
 * if no button was clicked.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Social.League;

/// <summary>Asks which of the league's big-fish tournaments is meant.</summary>
public sealed class TournamentPopupController : PopupController
{
    const float ButtonHeight = 88, Gap = 18, CatRoom = 190;

    static readonly string[] Terms = ["NAME_TOURNAMENT_DAY", "NAME_TOURNAMENT_WEEK", "NAME_TOURNAMENT_MONTH"];

    /// <summary>The first word on its button; none before the answer.</summary>
    public string SelectedTournamentName { get; private set; } = "";

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // Each button but the last is followed by a gap: 190 + 3 * (88 + 18) - 18 = 490. The
            // third starts 402 down and ends at exactly 490.
            Title = LocalizeHelper.FromName("NAME_TOURNAMENT"), Icon = SystemIcons.Trophy, ContentHeight = CatRoom + Terms.Length * (ButtonHeight + Gap) - Gap,
            Content =
            [
                new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.TopStrip, SizeDelta = new(0, CatRoom - Gap) },
                new SleepingCat(20) { Anchor = Anchor.Top, AnchoredPosition = new(-10, -112) },
                .. Terms.Select(TournamentButton),
            ],
        },
    ];

    void TournamentButton_Click(string name)
    {
        // The word comes from the localized text, so it changes with the language; text without a
        // space is kept whole.
        SelectedTournamentName = name.Split(' ')[0];
        SetResult(DialogResult.Ok);
        OnClickClose();
    }

    PaperButton TournamentButton(string term, int index)
    {
        var name = LocalizeHelper.FromName(term);
        return new PaperButton
        {
            Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -CatRoom - index * (ButtonHeight + Gap)), SizeDelta = new(0, ButtonHeight),
            Text = name, Kind = ButtonKind.Calm, Click = () => TournamentButton_Click(name),
        };
    }
}
