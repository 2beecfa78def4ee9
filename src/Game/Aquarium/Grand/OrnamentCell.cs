/*
 * Shows one ornament of the current tank as a card with a button that first sells it and later
 * feeds it. Refresh must come first: it stores the tank that Row, Paint and Explain read, and
 * picks what the button offers. A press only reports the place to the owner, which does the buying
 * or feeding and refreshes the cell afterwards.
 */
using Quellor.Art.Icons;
using Quellor.Art.Tanks;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>One of the four ornaments: to be bought, then to be fed.</summary>
sealed class OrnamentCell : Painted
{
    /// <summary>
    /// Counted from 0; an index into the tank's SubObjects.
    /// </summary>
    readonly int _place;
    readonly ICurrencyManageable _purse;
    readonly PaperPriceButton _button;
    NewAquariumModel? _tank;
    GrandLook _look = GrandLook.All[0];
    (NewAquariumModel?, bool, int) _painted;

    /// <param name="pressed">Its button was.</param>
    public OrnamentCell(int place, ICurrencyManageable purse, SKRect area, Action<int> pressed)
    {
        (_place, _purse, Area, TakesTouches) = (place, purse, area, true);
        Add(new HasTip(Explain));
        // Measured from the cell's own corner: the button keeps Edge free at the left, right and
        // bottom.
        AddChild(_button = new PaperPriceButton
        {
            Area = new(OrnamentCard.Edge, area.Height - OrnamentCard.Edge - OrnamentCard.ButtonHeight, area.Width - OrnamentCard.Edge, area.Height - OrnamentCard.Edge),
            Click = () => pressed(_place),
        });
    }

    /// <summary>
    /// Usable only after Refresh, and only while the place is below the number of ornaments.
    /// </summary>
    NewAquariumSubObject Row => _tank!.SubObjects[_place];

    public void Refresh(NewAquariumModel tank, GrandLook look)
    {
        (_tank, _look) = (tank, look);
        // A tank may have fewer ornaments than there are cells. With two of them, a cell at place
        // 2 goes inactive, and the return below keeps Row from reaching past the end of the list.
        Active = _place < tank.SubObjects.Count;
        if (!Active) return;
        Show(ref _painted, (tank, tank.HasSubObject(_place), tank.SubLevel(_place).Level));
        if (tank.HasSubObject(_place))
        {
            // Once owned, the button belongs to feeding; the return keeps the purchase price from
            // being written over it.
            FoodButton.Refresh(_button, _purse, Row.ExpGroupIndex, tank.SubLevel(_place));
            return;
        }
        _button.Icon = ItemHelper.GetCurrencySprite(Row.CurrencyTypeForUnlock);
        _button.Price = Row.CurrencyAmountForUnlock.ToPriceString();
        _button.Affordable = _purse.EnoughCurrency(Row.CurrencyTypeForUnlock, Row.CurrencyAmountForUnlock);
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // Before the first Refresh there is no tank, and nothing is drawn.
        if (_tank is not { } tank) return;
        var level = tank.SubLevel(_place).Level;
        var picture = Ornament.Icon(_look.World.Style, Row.AquariumEnvironmentIndex, GrandLook.StageOfOrnament(level));
        // A shortened duration is written as a time with a minus, the other abilities as a plain
        // number: a bonus of 5 reads +5.
        var (gain, worth) = Gain(tank.BonusOf(_place));
        OrnamentCard.Draw(canvas, area, picture, LocalizeHelper.FromName(Row.NameIndex), tank.HasSubObject(_place) ? StringDefines.ToFullLevelString(level) : "", gain, worth);
    }

    (Icon Gain, string Worth) Gain(int bonus) => Row.AquariumAbility1 switch
    {
        AquariumAbilityType.IncreaseObtainAmount => (TankIcons.More, $"+{bonus}"),
        AquariumAbilityType.DecreaseProductDuration => (TankIcons.Quicker, $"−{TimeText.Clock(bonus)}"),
        _ => (TankIcons.Roomier, $"+{bonus}"),
    };

    Tip? Explain()
    {
        if (_tank is not { } tank) return null;
        var gives = LocalizeHelper.FromDescription(
            $"DESC_AQUARIUM_GIVES_{Row.AquariumAbility1}",
            Row.AquariumAbility1 == AquariumAbilityType.DecreaseProductDuration ? TimeText.Clock(tank.BonusOf(_place)) : tank.BonusOf(_place));
        // Need is 0 at the top level, so a fully grown ornament shows no progress, nor does one
        // that isn't bought.
        var need = ObjectGrowth.Need(Row.ExpGroupIndex, tank.SubLevel(_place).Level);
        var grown = tank.HasSubObject(_place) && need > 0 ? $"\n{tank.SubLevel(_place).Exp.ToShortString()}/{need.ToShortString()}" : "";
        // The text key counts from 1 in four digits: place 0 asks for DESC_AQUARIUM_SUB_0001.
        return new Tip(LocalizeHelper.FromName(Row.NameIndex), $"{LocalizeHelper.FromDescription($"DESC_AQUARIUM_SUB_{_place + 1:0000}")}\n{gives}{grown}");
    }
}
