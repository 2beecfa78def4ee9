using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Lobby.Tasks;

/// <summary>The place where a gift can be touched; its route shows it.</summary>
sealed class ActivityGift : KitControl
{
    public ActivityGift(ItemBase item, Action receive)
    {
        Add(new HasTip(() => ItemTips.Of(item)));
        Clicked += receive;
    }

    protected override bool HasPicture => false;

    protected override void Paint(SKCanvas canvas, SKRect area) { }
}
