using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Player.Views;

/// <summary>A button with a price, which shows by itself whether the player can pay it.</summary>
public sealed class CurrencyButtonModule : PaperPriceButton
{
    [Inject(Optional = true)] readonly ItemViewModel? _itemViewModel = null;

    public void SetWholeInfo(CurrencyVo value) => SetWholeInfo(value.Type, (double)value.Amount);

    public void SetWholeInfo(CurrencyType type, double amount)
    {
        Icon = ItemHelper.GetCurrencySprite(type);
        Price = ItemHelper.ToPriceString(type, amount);
        SetTextColor(_itemViewModel?.EnoughCurrency(type, amount) ?? true);
    }

    public void SetTextColor(bool enough) => Affordable = enough;
}
