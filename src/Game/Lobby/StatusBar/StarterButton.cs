using Quellor.Art.Market;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop.Offers;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>The beginner's package, for as long as it can be had. It waits to be asked.</summary>
public sealed class StarterButton() : StatusButton(Goods.TackleBox, Product.NameIndex)
{
    static MasterData.Shop Product => MasterData.Shop.Manager.GetItemByProductId(PackageOffer.StarterPackage);

    protected override string Explain() => LocalizeHelper.FromDescription(Product.DescIndex);

    protected override void Open() => ConfirmPopupController.Open(new ConfirmPopupParameter(ConfirmType.NoticeInAppPackage, Product));
}
