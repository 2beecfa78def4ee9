using Quellor.Game.Navigation;
using Quellor.Game.Shop.Draws;

namespace Quellor.Game.Shop;

public static class ShopViews
{
    public static void Register()
    {
        ViewTemplates.Add<GachaPageController>();
        ViewTemplates.Add<EquipmentProbabilityPopupController>();
    }

    public static void Prepare() => NightSea.Prepare();
}
