/*
 * Shows six abilities in a grid of two columns and three rows, each with icon, name and value.
 * OnStart lays touchable children over the grid for the tips, while Paint draws the visible cells.
 * Both go through Shown by index, so an ability's place in that array decides its cell and its tip
 * alike.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Account.Profile;

/// <summary>The six stats that players compare.</summary>
public sealed class ProfileStats : Painted
{
    /// <summary>
    /// Columns times Rows has to cover the length of Shown, now 2 × 3 for six.
    /// </summary>
    const int Columns = 2, Rows = 3;

    static readonly AbilityType[] Shown =
    [
        AbilityType.AttackDamage, AbilityType.Health, AbilityType.CriticalProb, AbilityType.CriticalDamagePercent, AbilityType.AttackSpeed, AbilityType.AddGoldPercent,
    ];

    [Inject] readonly CharacterViewModel _characterViewModel = null!;

    protected override void OnStart()
    {
        for (var i = 0; i < Shown.Length; i++)
        {
            // Anchors count rows from the bottom and the list from the top, so the row is flipped:
            // index 0 gets up = 2, the top third, and index 5 gets across = 1, up = 0. The
            // variables belong to one pass of the loop, so each tip keeps its own type.
            var (type, across, up) = (Shown[i], i % Columns, Rows - 1 - i / Columns);
            AddChild(new UiObject($"{type}")
            {
                AnchorMin = new((float)across / Columns, (float)up / Rows), AnchorMax = new((across + 1f) / Columns, (up + 1f) / Rows), TakesTouches = true,
                Components = [new HasTip(() => new Tip(type.GetAbilityNameString(), _characterViewModel.ExplainSources(type)))],
            });
        }
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Card(canvas, area);
        var list = area.Inset(20, 14);
        for (var i = 0; i < Shown.Length; i++)
        {
            // The 16 are the two gaps of 8 between three rows.
            var cell = list.Cell(i, Columns, (list.Height - 16) / Rows, 8);
            // Both columns draw back 18 from the middle, which leaves 36 more between them.
            if (i % Columns == 0) cell.Right -= 18;
            else cell.Left += 18;
            // Without a picture the whole call is skipped, TakeLeft included, so no room is set
            // aside for an icon.
            Pictures.Find(TableExtension.GetAbility(Shown[i]).IconIndex)?.At(canvas, cell.TakeLeft(42, 10).MidX, cell.MidY, 42);
            var value = ValueOf(Shown[i]);
            // The value takes its measured width first, and the name gets what remains.
            var worth = cell.TakeRight(Lettering.Measure(value, 25, Weight.Figures) + 2);
            Lettering.Draw(canvas, value, worth.Right, worth.MidY, 25, Theme.Ink, Weight.Figures, SKTextAlign.Right);
            Words.Draw(canvas, Shown[i].GetAbilityNameString(), cell, 24, Theme.InkSoft);
        }
    }

    /// <summary>
    /// Attack damage, taken before the bait buff, and health have calculations of their own; the
    /// others use the total, formatted to suit their type.
    /// </summary>
    string ValueOf(AbilityType type) => type switch
    {
        AbilityType.AttackDamage => _characterViewModel.GetAttackDamageBeforeApplyBaitBuff().ToShortString(),
        AbilityType.Health => _characterViewModel.GetCalculatedHealthAbility().ToShortString(),
        _ => _characterViewModel.GetTotalAbilityValue(type).ToAbilityString(type),
    };
}
