/*
 * Paints one field of the wheel for both the wheel's popup and the table of odds: a cell with the
 * prize and its amount, and the chance written below it.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Shop.Wheel;

/// <summary>What a field of the wheel brings, and how likely it is.</summary>
static class FieldPicture
{
    /// <summary>Colours only: what is won here has no grade.</summary>
    static readonly string[] Grounds = ["S", "RR", "B", "U"];

    public static void Draw(SKCanvas canvas, SKRect place, float cell, RouletteReward field, RouletteViewModel wheel)
    {
        // The colour follows the field's position and repeats after four: the field at index 5
        // gets the second one. First throws if the field isn't among wheel.Fields.
        var ground = Grounds[wheel.Fields.Index().First(other => other.Item == field).Index % Grounds.Length];
        ItemCell.Draw(
            canvas, place.MidX - cell / 2, place.Top, cell, ItemHelper.GetItemIconSprite(field.RewardGlobalIndex)!, Grade.Named(ground),
            ItemHelper.ToShortString(field.RewardGlobalIndex, field.RewardAmount), label: false);
        Words.Draw(
            canvas, AbilityExtension.ToPercentFullString(wheel.ChanceOf(field)),
            new(place.Left, place.Top + cell + 8, place.Right, place.Top + cell + 40), 24, Theme.Ink, align: SKTextAlign.Center);
    }
}
