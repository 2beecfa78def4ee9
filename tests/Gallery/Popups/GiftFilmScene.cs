using Quellor.Game.Navigation;
using Quellor.Game.Player.Ads;

namespace Quellor.Gallery.Popups;

/// <summary>The gull on her errand; it ends by itself.</summary>
public sealed class GiftFilmScene : PopupScene
{
    public override double ShootAt => 3.7;

    protected override ViewController View() => new GiftFilmPopupController();
}
