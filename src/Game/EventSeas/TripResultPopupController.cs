using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.EventSeas;

/// <summary>What a trip has come to: a picture, how well it went, and its rewards. Everything on it is the player's already.</summary>
public abstract class TripResultPopupController : BrinefoldPopupController
{
    protected static readonly SKRect Window = new(0, 0, 888, 306);

    /// <summary>Then the ship sails home by itself and goes on earning.</summary>
    const float PatienceSeconds = 30;
    const float CountSeconds = 0.4f;
    static readonly SKRect Facts = new(0, 322, 888, 406), Rewards = new(0, 420, 888, 610);

    readonly Label _score = new()
    {
        Area = new(Facts.Left + 170, Facts.Top, Facts.MidX - 32, Facts.Bottom), Size = 40, Weight = Weight.Heavy, Align = Alignment.MiddleRight, Color = Theme.Coral.Sink(0.08f),
    };

    SubmitButton _homeButton = null!;

    protected sealed override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>What the score counts, and beside it something to judge it by.</summary>
    protected abstract (string ScoreTitle, string OtherTitle, string Other) ReadFacts();

    /// <param name="room">Where they lie on the sheet.</param>
    protected abstract IReadOnlyList<UiObject> ShowRewards(SKRect room);

    /// <param name="picture">Fills the window.</param>
    protected PopupSheet Sheet(string title, Icon sign, UiObject picture)
    {
        AllowBgClose = false;
        picture.Area = Window;
        return new PopupSheet(this)
        {
            Title = title, Icon = sign, SheetWidth = PopupArt.Medium, ContentHeight = Rewards.Bottom + 8, HasCloseButton = false,
            Content = [picture, new Picture(PaintFacts) { Area = Facts }, _score, .. ShowRewards(Rewards)],
            Answers =
            [
                _homeButton = new SubmitButton
                {
                    Text = LocalizeHelper.FromName("NAME_EVENT_SAIL_HOME"), AutoSubmitTime = PatienceSeconds,
                    Click = OnClickClose,
                },
            ],
        };
    }

    protected override Task OnTransitionCompleteAsync()
    {
        _homeButton.StartTimer();
        return base.OnTransitionCompleteAsync();
    }

    protected void CountTo(double score, Func<double, string> write) => _score.PlayNumberAnimation(amount => _score.Text = write(amount), 0, score, CountSeconds);

    /// <summary>A kind word below the rewards, or in their place.</summary>
    protected static Label Line(string text, SKRect room, float size = 25, Weight weight = Weight.Bold) =>
        new(text) { Area = room.Inset(60, 0), Size = size, Weight = weight, Color = Theme.InkSoft, Wraps = true, Align = Alignment.MiddleCenter };

    void PaintFacts(SKCanvas canvas, SKRect area)
    {
        var (scoreTitle, otherTitle, other) = ReadFacts();
        PaintFact(canvas, area.Column(0, 2), scoreTitle, "", Tint.Hex("#FFF3C9"));
        PaintFact(canvas, area.Column(1, 2), otherTitle, other);
    }

    static void PaintFact(SKCanvas canvas, SKRect cell, string title, string value, SKColor? color = null)
    {
        Panel.Card(canvas, cell, color);
        var room = cell.Inset(24, 0);
        Lettering.Draw(canvas, value, room.Right, room.MidY, 32, Theme.Ink, Weight.Heavy, SKTextAlign.Right);
        Words.Draw(canvas, title, room with { Right = room.Right - 150 }, 25, Theme.InkSoft);
    }
}
