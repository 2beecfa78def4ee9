using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop.Offers;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>The beginner's package, for as long as it can be had. It waits to be asked.</summary>
public sealed class StarterButton : Selectable
{
    public StarterButton()
    {
        (SizeDelta, Active) = (new(68, 68), false);
        Components = [new HasTip(static () => new Tip(LocalizeHelper.FromName(Product.NameIndex), LocalizeHelper.FromDescription(Product.DescIndex), Goods.TackleBox))];
        Clicked += OpenShop;
    }

    static MasterData.Shop Product => MasterData.Shop.Manager.GetItemByProductId(PackageOffer.StarterPackage);

    protected override void Paint(SKCanvas canvas, SKRect area) => Button.Round(canvas, area.MidX, area.MidY, State == SelectableState.Pressed ? 30 : 32, Goods.TackleBox,
        State == SelectableState.Highlighted ? ButtonState.Hover : ButtonState.Normal);

    static void OpenShop()
    {
        AudioHelper.Play_Button();
        ConfirmPopupController.Open(new ConfirmPopupParameter(ConfirmType.NoticeInAppPackage, Product));
    }
}
