using Quellor.Engine.Injection;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Save;

namespace Quellor.Game.Aquarium;

/// <summary>What the aquariums consist of, beside their view models.</summary>
public static class AquariumStartup
{
    public static void AddAquarium(Container container) => container
        .BindSingle<FishAquariumSetting>()
        .BindSingle<NewAquariumSetting>()
        .BindInterfacesAndSelf<AquariumDelegator>()
        .BindTransient<AquariumGetRewardUseCase>()
        .BindTransient<NewAquariumUnlockUseCase>()
        .BindTransient<NewAquariumUnlockGroupSlotUseCase>()
        .BindTransient<NewAquariumAssignFishUseCase>()
        .BindTransient<NewAquariumWithdrawFishUseCase>()
        .BindTransient<NewAquariumEnhanceMainObjectUseCase>()
        .BindTransient<NewAquariumEnhanceSubObjectUseCase>()
        .BindTransient<NewAquariumUnlockSubObjectUseCase>()
        .BindTransient<NewAquariumObtainFishRewardUseCase>()
        .BindTransient<NewAquariumObtainMainObjectRewardUseCase>();

    /// <summary>Pays for the time since the last visit.</summary>
    public static void CatchUp(Container container, double secondsAway)
    {
        container.Resolve<AquariumViewModel>().CheckOfflineSeconds(secondsAway);
        container.Resolve<NewAquariumViewModel>().CheckOfflineSeconds(secondsAway);
        BundleHelper.SaveToLocal(true); // or the same absence would be paid again after a crash
    }
}
