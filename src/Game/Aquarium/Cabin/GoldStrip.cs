/*
 * Shows the gold that has gathered, as an amount, a time and a bar, next to the button that
 * collects it. The constructor lays out the parts once and passes the button's click to the given
 * action, so nothing is collected in here. Refresh derives text, colours and bar from the view
 * model and has to be called again when that changes.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Aquarium.Cabin;

/// <summary>What lies in the jar, how far it is filled, and the way to empty it.</summary>
sealed class GoldStrip : UiObject
{
    public const float StripHeight = 114;

    readonly Label _amount, _time;
    readonly PaperBar _bar;

    public GoldStrip(Action collect)
    {
        var gold = ItemHelper.GetCurrencySprite(CurrencyType.Gold)!;
        TakesTouches = true;
        Add(new HasTip(static () => new Tip(LocalizeHelper.FromName("NAME_AQUARIUM_GOLD"), LocalizeHelper.FromDescription("DESC_AQUARIUM_GOLD"))));
        Children =
        [
            new Picture((canvas, area) =>
            {
                Panel.Sheet(canvas, area, 26);
                gold.At(canvas, area.Left + 57, area.MidY, 78);
            })
            { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom },
            _amount = new Label { Anchor = Anchor.TopLeft, AnchoredPosition = new(110, -14), SizeDelta = new(190, 42), Size = 38, Weight = Weight.Figures },
            _time = new Label
            {
                Anchor = Anchor.TopStrip, AnchoredPosition = new(-16, -14), SizeDelta = new(-670, 42),
                Size = 23, Weight = Weight.Semi, Align = Alignment.MiddleRight,
            },
            _bar = new PaperBar { Anchor = Anchor.BottomStrip, AnchoredPosition = new(-111, 20), SizeDelta = new(-442, 28) },
            CollectButton = new PaperButton
            {
                Anchor = Anchor.Right, AnchoredPosition = new(-18, 0), SizeDelta = new(290, 84),
                FontSize = 32, Text = LocalizeHelper.FromName("NAME_COLLECT"),
                Click = collect,
            },
        ];
    }

    public PaperButton CollectButton { get; }

    public void Refresh(AquariumViewModel aquarium)
    {
        // The filling is counted in minutes, and the time, the bar and the button's kind below go
        // by it.
        var (minutes, isEmpty) = (aquarium.StackedCount, aquarium.GetAssignedFishModels(AquariumViewModel.Tank).Count == 0);
        _amount.Text = ItemHelper.ToCurrencyString(CurrencyType.Gold, aquarium.GetGoldReward());
        // The order matters. A full jar says so even with no fish left, and an empty tank is
        // called empty only when no minutes remain; with minutes left over, the time is still
        // shown.
        _time.Text = aquarium.IsJarFull ? LocalizeHelper.FromDescription("DESC_AQUARIUM_FULL")
            : isEmpty && minutes == 0 ? LocalizeHelper.FromName("NAME_AQUARIUM_NOBODY")
            : LocalizeHelper.FromDescription("DESC_AQUARIUM_FILLED", TimeOf(minutes), TimeOf(AquariumViewModel.MostMinutes));
        _time.Color = aquarium.IsJarFull ? Theme.Coral.Sink(0.12f) : Theme.InkSoft;
        _bar.Color = aquarium.IsJarFull ? Theme.Leaf : Theme.Honey;
        // The cast keeps this from being an integer division, which would leave the bar at 0 until
        // the jar is full.
        _bar.Value = (float)minutes / AquariumViewModel.MostMinutes;
        // Pressed for nothing it still answers.
        CollectButton.Kind = minutes > 0 ? ButtonKind.Main : ButtonKind.Quiet;
    }

    /// <summary>
    /// Minutes are padded to two digits and hours are not: 125 becomes 125 / 60 = 2 and 125 % 60 =
    /// 5, so "2:05".
    /// </summary>
    public static string TimeOf(int minutes) => string.Create(CultureInfo.InvariantCulture, $"{minutes / 60}:{minutes % 60:00}");
}
