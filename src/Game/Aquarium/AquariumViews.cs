/*
 * Adds the pages and popups of the aquariums to ViewTemplates by their types; a new one needs its
 * own line in Register.
 */
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Navigation;

namespace Quellor.Game.Aquarium;

public static class AquariumViews
{
    public static void Register()
    {
        ViewTemplates.Add<AquariumPageController>();
        ViewTemplates.Add<NewAquariumPageController>();
        ViewTemplates.Add<FishDetailInfoPopupController>();
        ViewTemplates.Add<AquariumGoldRewardCollectPopupController>();
        ViewTemplates.Add<AquariumEquipmentRewardCollectPopupController>();
    }
}
