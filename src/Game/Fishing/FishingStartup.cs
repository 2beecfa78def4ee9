using Quellor.Engine.Injection;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing;

/// <summary>
/// What fishing consists of, beside its view models and the actors of its stage. Resolve the <see cref="GameManager"/> before the
/// lobby asks for the first trip.
/// </summary>
public static class FishingStartup
{
    public static void AddFishing(Container container) => container
        .BindSingle<FishSetting>()
        .BindSingle<FishingShareData>()
        .BindSingle<FishGenerator>()
        .BindSingle<GameTransitionController>()
        .BindSingle<GameManager>()
        .BindSingle<AnglerWardrobe>()
        .BindSingle<NewsPlace>()
        .BindInterfacesAndSelf<FishingScreens>();
}
