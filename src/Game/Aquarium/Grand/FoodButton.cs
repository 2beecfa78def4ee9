using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>A button that feeds something says what the next press takes: what is lacking, or all that the player has.</summary>
static class FoodButton
{
    public static void Refresh(PaperPriceButton button, ICurrencyManageable purse, int curve, LevelInfo level)
    {
        var missing = ObjectGrowth.Missing(curve, level);
        var held = Math.Floor(purse.GetCurrencyAmount(CurrencyType.EnergyOfLife));
        button.Icon = missing > 0 ? ItemHelper.GetCurrencySprite(CurrencyType.EnergyOfLife) : null;
        button.Price = missing > 0 ? (held >= 1 ? Math.Min(missing, held) : missing).ToPriceString() : LocalizeHelper.FromDescription("DESC_LEVEL_MAX");
        button.Affordable = missing > 0 && held >= 1;
    }
}
