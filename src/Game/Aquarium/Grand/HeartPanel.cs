/*
 * Draws the panel of a tank's heart and its two buttons, whose clicks go to the actions handed to
 * the constructor. Refresh takes over the tank and sets everything that changes with level,
 * experience and pile; until its first call the panel is an empty sheet without a tip. OnUpdate
 * only moves the countdown on between two calls of Refresh. Name, icon and level are painted into
 * one picture, which is redrawn less often than the bar and the buttons are set.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Tanks;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>The heart of a great tank: its level, what it has made, when more comes, and what it would like to eat.</summary>
sealed class HeartPanel : UiObject
{
    public static readonly SKRect Place = new(24, 876, 676, 1056);

    readonly ICurrencyManageable _purse;
    readonly Picture _facts;
    readonly Label _next;
    readonly PaperBar _learnt;
    readonly PaperPriceButton _collect, _feed;
    NewAquariumModel? _tank;
    GrandLook _look = GrandLook.All[0];
    (NewAquariumModel, int Level, bool IsFull) _painted;
    /// <summary>
    /// The seconds now written in _next. Refresh sets -1, which isn't a time to show, so that the
    /// next OnUpdate writes the text again.
    /// </summary>
    int _shownSeconds;

    public HeartPanel(ICurrencyManageable purse, Action collect, Action feed)
    {
        _purse = purse;
        (Area, TakesTouches) = (Place, true);
        Add(new HasTip(Explain));
        Children =
        [
            _facts = new Picture(Paint) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom },
            _next = new Label { Area = new(500, 12, 604, 44), Size = 22, Weight = Weight.Figures, Color = Theme.InkSoft, Align = Alignment.MiddleRight },
            _learnt = new PaperBar { Area = new(186, 48, 638, 74), Color = Theme.Aqua },
            _collect = new PaperPriceButton
            {
                Area = new(186, 88, 406, 168),
                Kind = ButtonKind.Main, Text = LocalizeHelper.FromName("NAME_COLLECT"),
                Click = collect,
            },
            _feed = new PaperPriceButton { Area = new(418, 88, 638, 168), Text = LocalizeHelper.FromName("NAME_AQUARIUM_FEED"), Click = feed },
        ];
    }

    public void Refresh(NewAquariumModel tank, GrandLook look)
    {
        var (level, pile) = (tank.MainLevel, tank.Pile);
        (_tank, _look, _shownSeconds) = (tank, look, -1);
        // Experience and pile change often but have controls of their own, so the picture is
        // redrawn only for another tank, another level or a pile that turns full or stops being
        // so.
        if (_painted != (tank, level.Level, tank.IsPileFull)) _facts.Refresh();
        _painted = (tank, level.Level, tank.IsPileFull);
        var need = ObjectGrowth.Need(tank.MainObject.ExpGroupIndex, level.Level);
        // A need of 0 means the top level: the bar is shown full and nothing is divided by zero.
        // Otherwise 30 of 120 gives 0.25.
        _learnt.Value = need == 0 ? 1 : (float)(level.Exp / need);
        _learnt.Text = need == 0 ? LocalizeHelper.FromDescription("DESC_LEVEL_MAX") : $"{level.Exp.ToShortString()}/{need.ToShortString()}";
        _collect.Icon = tank.MainObject.AquariumProductType == AquariumProductType.Equipment ? MenuIcons.Gear : ItemHelper.GetCurrencySprite(CurrencyType.EnergyOfLife);
        _collect.Price = $"{pile.ToShortString()}/{tank.Limit.ToShortString()}";
        _collect.Kind = pile > 0 ? ButtonKind.Main : ButtonKind.Quiet;
        FoodButton.Refresh(_feed, _purse, tank.MainObject.ExpGroupIndex, level);
    }

    protected override void OnUpdate()
    {
        if (_tank is not { IsOpen: true } tank) return;
        // Rounded up, so 0.2 seconds left still read as 1; a date already past counts as 0.
        var seconds = tank.IsPileFull ? 0 : (int)Math.Max(0, Math.Ceiling((tank.NextProduct - TimeHelper.UtcNow).TotalSeconds));
        // Spares a new text while the second stays the same. A full pile and a product due now
        // both give 0, so the switch from clock to empty text relies on the -1 from Refresh.
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _next.Text = tank.IsPileFull ? "" : TimeText.Clock(seconds);
    }

    /// <summary>
    /// Built when the tip is asked for, so it tells the state of that moment. While the pile isn't
    /// full the text depends on the tank: index 3 reads DESC_AQUARIUM_MAIN_0003.
    /// </summary>
    Tip? Explain() => _tank is not { } tank ? null : new Tip(
        LocalizeHelper.FromName(tank.MainObject.NameIndex),
        $"{LocalizeHelper.FromDescription(tank.IsPileFull ? "DESC_AQUARIUM_PILE_FULL" : $"DESC_AQUARIUM_MAIN_{tank.Index:0000}")}\n{Produces(tank)}");

    /// <summary>"Life energy ×40 every 10 min"</summary>
    public static string Produces(NewAquariumModel tank) => LocalizeHelper.FromDescription(
        "DESC_AQUARIUM_PRODUCES", tank.Amount,
        tank.MainObject.AquariumProductType == AquariumProductType.Equipment ? LocalizeHelper.FromName("NAME_CONTENT_0003") : ItemHelper.GetTranslatedItemName((int)CurrencyType.EnergyOfLife),
        TimeText.Words(TimeSpan.FromSeconds(tank.Cycle)));

    void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Sheet(canvas, area, 22);
        if (_tank is not { } tank) return;
        var room = area.Inset(14, 12);
        // 14 + 156 + 16 = 186, the left edge of the bar and of the collect button; change them
        // together.
        var cell = room.TakeLeft(156, 16);
        using (var ground = Curve.Round(cell, 22))
        {
            Paper.Fill(canvas, ground, _look.World.Depths[0], _look.World.Depths[2]);
            Paper.Edge(canvas, ground, Paper.Shade.Fade(0.25f), -1, -3, 3);
        }
        _look.Icon.At(canvas, cell.MidX, cell.MidY - 6, 132);
        Badge.Label(canvas, cell.MidX, cell.Bottom - 12, StringDefines.ToFullLevelString(tank.MainLevel.Level), Theme.Coral);
        var head = room.TakeTop(32, 4);
        if (tank.IsPileFull) Words.Draw(canvas, LocalizeHelper.FromName("NAME_AQUARIUM_PILE_FULL"), head with { Left = head.Right - 110 }, 22, Theme.Coral.Sink(0.12f), align: SKTextAlign.Right);
        else SystemIcons.Hourglass.At(canvas, head.Right - 12, head.MidY, 28);
        // The name stops 134 before the right edge, clear of the words for a full pile or of the
        // hourglass and the clock label.
        Words.Draw(canvas, LocalizeHelper.FromName(tank.MainObject.NameIndex), head with { Right = head.Right - 134 }, 26, Theme.Ink, Weight.Heavy);
    }
}
