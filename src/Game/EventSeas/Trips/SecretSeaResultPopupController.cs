/*
 * Shows how a secret sea trip ended: a picture, the score beside the one to beat, the rewards and
 * one button home. The four sealed classes at the end only fix the game mode, which picks the sea
 * that all values are read from. Build lays out the sheet and creates the score label, and OnPush
 * counts the score up in it, so OnPush relies on Build having run. The two paint methods read the
 * sea anew each time they are called.
 */
using System.Numerics;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Trips;

/// <summary>What a trip has come to. Everything on it is the player's already.</summary>
public abstract class SecretSeaResultPopupController(GameMode mode) : BrinefoldPopupController
{
    const float CountSeconds = 0.4f;
    /// <summary>
    /// The lowest area also sets the height of the sheet: Rewards.Bottom is 610, and 8 more make
    /// 618. Whoever moves the rewards down makes the sheet longer, too.
    /// </summary>
    static readonly SKRect Window = new(0, 0, 888, 306), Facts = new(0, 322, 888, 406), Rewards = new(0, 420, 888, 610);

    [Inject] readonly SecretSeas _seas = null!;

    Label _score = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>
    /// The null-forgiving mark holds only while SecretSeas lists a sea with this mode, so a result
    /// class for a new mode needs its sea there first.
    /// </summary>
    SecretSeaViewModelBase Sea => _seas.Of(mode)!;

    protected override IReadOnlyList<UiObject> Build()
    {
        AllowBgClose = false;
        var look = SecretSeaLook.Of(Sea);
        // Strictly greater: a trip that only equals the score to beat is no record.
        var isRecord = Sea.Score > Sea.ScoreToBeat;
        var sheet = new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName($"NAME_EVENT_{look.Term}_DONE"), Icon = look.Sign, SheetWidth = PopupArt.Medium, ContentHeight = Rewards.Bottom + 8, HasCloseButton = false,
            Content =
            [
                new ResultPicture(Sea) { Area = Window },
                new Picture(PaintFacts) { Area = Facts },
                _score = new Label { Area = new(Facts.Left + 170, Facts.Top, Facts.MidX - 32, Facts.Bottom), Size = 40, Weight = Weight.Heavy, Align = Alignment.MiddleRight, Color = Theme.Coral.Sink(0.08f) },
                new Picture(PaintRewards) { Area = Rewards },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_EVENT_SAIL_HOME"), Click = OnClickClose }],
        };
        // There is one seal at most, and an opened stage goes before a record: a trip that brought
        // both shows just the stage.
        if (Sea.OpenedStage > 0) return [sheet, new ResultSeal(LocalizeHelper.FromDescription("DESC_EVENT_STAGE_OPEN", Sea.OpenedStage))];
        return isRecord ? [sheet, new ResultSeal(LocalizeHelper.FromName("NAME_EVENT_RECORD"), Theme.Coral)] : [sheet];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        AudioHelper.Play(Fx.EFFECT_SEA_COUNT);
        // The animation counts in double, and BigInteger cuts off the fraction, so 7.9 on the way
        // is written as 7. Beyond 2^53 a double can't hold every whole number, so the last digits
        // of a huge score may differ.
        _score.PlayNumberAnimation(amount => _score.Text = SecretSeaWords.ScoreOf(Sea, new BigInteger(amount)), 0, (double)Sea.Score, CountSeconds);
    }

    void PaintFacts(SKCanvas canvas, SKRect area)
    {
        // The value stays empty here because the _score label lies over this card and does the
        // counting.
        Card(0, "NAME_EVENT_THIS_TRIP", "");
        Card(1, "NAME_EVENT_BEST_BEFORE", Sea.ScoreToBeat.IsZero ? "–" : SecretSeaWords.ScoreOf(Sea, Sea.ScoreToBeat));

        void Card(int column, string title, string value)
        {
            var cell = area.Column(column, 2);
            Panel.Card(canvas, cell, column == 0 ? Tint.Hex("#FFF3C9") : null);
            var room = cell.Inset(24, 0);
            Lettering.Draw(canvas, value, room.Right, room.MidY, 32, Theme.Ink, Weight.Heavy, SKTextAlign.Right);
            // The title gives up the right 150 of the room, which keeps it clear of a short value
            // written from the right edge.
            Words.Draw(canvas, LocalizeHelper.FromName(title), room with { Right = room.Right - 150 }, 25, Theme.InkSoft);
        }
    }

    void PaintRewards(SKCanvas canvas, SKRect area)
    {
        // Amounts of zero drop out in SecretSeaRewards.Of, so a trip that lists currencies but
        // brought none of them still gets the empty tray with the words in it.
        var rewards = SecretSeaRewards.Of(Sea.Rewards.Select(reward => new ItemBase((int)reward.Type, (double)reward.Amount)));
        var line = LocalizeHelper.FromDescription(Line);
        if (rewards.Count == 0)
        {
            Tray.Draw(canvas, area);
            Words.Block(canvas, line, area.Inset(60, 66), 25, Theme.InkSoft, align: SKTextAlign.Center);
            return;
        }
        // The tray ends 40 above the lower edge and the words begin 34 above it, which leaves 6
        // between them.
        RewardTray.Draw(canvas, area with { Bottom = area.Bottom - 40 }, rewards);
        Words.Draw(canvas, line, area with { Top = area.Bottom - 34 }, 23, Theme.InkSoft, Weight.Semi, SKTextAlign.Center);
    }

    /// <summary>Whoever caught nothing is told so kindly.</summary>
    string Line => mode switch
    {
        _ when Sea.Score.IsZero && Sea is not SecretSeaDamageViewModelBase => "DESC_EVENT_CONTEST_NONE",
        GameMode.GoldenFishery => "DESC_EVENT_FISHERY_DONE",
        GameMode.FishingContest => "DESC_EVENT_CONTEST_DONE",
        GameMode.ConquerorOfSea => "DESC_EVENT_RULER_DONE",
        _ => "DESC_EVENT_MONSTERS_DONE",
    };
}

public sealed class SecretSeaGoldenFisheryResultPopupController() : SecretSeaResultPopupController(GameMode.GoldenFishery);

public sealed class SecretSeaFishingContestResultPopupController() : SecretSeaResultPopupController(GameMode.FishingContest);

public sealed class SecretSeaConquerorOfSeaResultPopupController() : SecretSeaResultPopupController(GameMode.ConquerorOfSea);

/// <summary>
/// This mode has no arm of its own in Line and falls to the last one.
/// </summary>
public sealed class SecretSeaMonstersOfSeaResultPopupController() : SecretSeaResultPopupController(GameMode.MonsterOfSea);
