/*
 * Paints the card at the top of the profile and carries the pencil button that opens the rename
 * popup. Paint cuts strips off the card's inner area from the top down: first the line with
 * licence and name, then the account line, and what is left holds the level badge and the
 * experience bar. Values are read afresh on each paint, so a change shows only after a refresh.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Licence;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Account.Profile;

/// <summary>Name, licence and level. The account's number isn't here: it signs in, and people show their profile around.</summary>
public sealed class ProfileHead : Painted
{
    [Inject] readonly AccountViewModel _accountViewModel = null!;
    [Inject] readonly LicenceViewModel _licenceViewModel = null!;
    [Inject] readonly IAuthenticationRepository _account = null!;

    public ProfileHead() => Children =
    [
        new RoundButton
        {
            Anchor = Anchor.TopRight, AnchoredPosition = new(-22, -13), SizeDelta = new(52, 52), Icon = SystemIcons.Pencil,
            Click = () => NavigationHelper.PushPopup(Popup.ChangeNickNamePopup),
        },
    ];

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var player = _accountViewModel.AccountData;
        Panel.Card(canvas, area);
        var room = area.Inset(22, 14);
        var line = room.TakeTop(50, 4);
        // Keeps the name clear of the pencil button, which is 52 wide and ends at the same 22
        // inset; 14 remain as a gap.
        line.Right -= 66;
        // Has to come before the name: it takes the seal's width off the line, and the name gets
        // the rest.
        DrawLicence(canvas, ref line);
        Words.Draw(canvas, player.AccountName, line, 40, Theme.Ink, Weight.Heavy);
        Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_PROFILE_SINCE", _account.CreateDate, AccountKind.NameOf(_account)), room.TakeTop(26, 8), 22, Theme.InkSoft, Weight.Semi);
        var level = StringDefines.ToFullLevelString(player.Level);
        // The badge grows with its text, 13 to each side, and the bar below starts 14 after it.
        var badge = Lettering.Measure(level, 22, Weight.Heavy) + 26;
        Badge.Label(canvas, room.Left + badge / 2, room.MidY, level, Theme.Coral, 22);
        // Share of the experience needed for the level: 50 of 200 gives 0.25, which fills a
        // quarter of the bar.
        var part = (float)(player.Exp / _accountViewModel.RequireExp);
        Bar.Draw(canvas, new(room.Left + badge + 14, room.MidY - 14, room.Right, room.MidY + 14), part, Theme.Aqua, text: Util.PartToPercent(part), dark: false);
    }

    void DrawLicence(SKCanvas canvas, ref SKRect line)
    {
        var grade = _licenceViewModel.CurrentLicenceGrade;
        // Without a licence the line stays uncut, so the name has all of it.
        if (grade == LicenceGradeType.None) return;
        var name = LocalizeHelper.FromName(LicenceGrade.Manager.GetItemByGrade(grade)!.NameIndex);
        // The 66 beyond the text are 48 on the left for the medal and 18 on the right.
        var width = Lettering.Measure(name, 22, Weight.Heavy) + 66;
        var seal = line.TakeRight(width);
        using (var plate = Curve.Round(seal.Middle(width, 40), 20)) Paper.Cut(canvas, plate, Theme.Honey.Lift(0.4f), Theme.Honey, rim: 1.5f, shadow: 4);
        CurrencyIcons.FishMedal.At(canvas, seal.Left + 24, seal.MidY, 42);
        Words.Draw(canvas, name, seal with { Left = seal.Left + 48 }, 22, Theme.Ink, Weight.Heavy);
    }
}
