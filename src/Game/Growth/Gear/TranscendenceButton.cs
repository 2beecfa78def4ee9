/*
 * Draws a button with its label above two prices, stones on the left and coins on the right.
 * SetPrices stores the texts together with whether each can be paid, and Paint works out all
 * colours from that.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Gear;

/// <summary>A button with two prices.</summary>
public sealed class TranscendenceButton : PaperButton
{
    (string Stones, bool EnoughStones, string Coins, bool EnoughCoins) _prices;

    public void SetPrices(int stones, bool enoughStones, int coins, bool enoughCoins) =>
        Show(ref _prices, ($"{stones}", enoughStones, $"{coins}", enoughCoins));

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var affordable = _prices is { EnoughStones: true, EnoughCoins: true };
        // Gets an empty text because the label is drawn separately, higher up, to leave room for
        // the prices. One missing currency is enough for the disabled look.
        Button.Draw(canvas, area, "", ButtonKind.Main, affordable ? Look : ButtonState.Disabled);
        var y = area.MidY - 3;
        var ink = affordable ? Theme.Cloud : Theme.InkSoft;
        Words.Draw(canvas, Text, new SKRect(area.Left + 14, y - 34, area.Right - 14, y + 6), 24, ink, Weight.Heavy, SKTextAlign.Center);
        Price(_prices.Stones, _prices.EnoughStones, CurrencyIcons.RiseStone, 0);
        Price(_prices.Coins, _prices.EnoughCoins, CurrencyIcons.StarCoin, 1);

        void Price(string amount, bool enough, Icon icon, int column)
        {
            // Each price is judged alone: with enough stones but too few coins, the stones turn
            // soft and only the coins get the alarm colour.
            var room = area.Inset(8, 0).Column(column, 2, 2);
            PriceButton.Price(canvas, room.MidX, y + 15, amount, icon, enough ? ink : Theme.Alarm.Sink(0.1f), room.Width, 21);
        }
    }
}
