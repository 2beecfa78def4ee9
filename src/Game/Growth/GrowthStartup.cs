/*
 * Registers the use cases and constellation services of growth with the container. AddGrowth is a
 * single chain of bindings and has to run before anything that injects one of these types is
 * resolved. EquipmentViewModel, for example, asks for EquipmentRecommendUseCase and
 * EquipmentEquipUseCase, both bound here.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;

namespace Quellor.Game.Growth;

/// <summary>What growth consists of, beside its view models. Use cases are made anew for whoever asks.</summary>
public static class GrowthStartup
{
    /// <summary>
    /// Transient use cases must not keep state between calls for others to find, since another
    /// asker gets another object. ConstellationSetting is different: it is created while
    /// registering, and that one instance is handed out. ConstellationAbilities is bound as a
    /// single, for state that its users share.
    /// </summary>
    public static void AddGrowth(Container container) => container
        .BindTransient<ItemSellingUseCase>()
        .BindTransient<LicencePromoteUseCase>()
        .BindTransient<LicenceResetUseCase>()
        .BindTransient<RequestAvatarListUseCase>()
        .BindTransient<AvatarEquipUseCase>()
        .BindTransient<AvatarObtainUseCase>()
        .BindTransient<ArtifactEnhanceUseCase>()
        .BindTransient<EquipmentRecommendUseCase>()
        .BindTransient<EquipmentEnhanceToCurrencyUseCase>()
        .BindTransient<EquipmentEnhanceToEquipmentUseCase>()
        .BindTransient<EquipmentEquipUseCase>()
        .BindTransient<EquipmentAllSyntheticUseCase>()
        .BindTransient<EquipmentSyntheticUseCase>()
        .BindTransient<EquipmentTransLevelUpUseCase>()
        .BindTransient<CharacterSkillObtainUseCase>()
        .BindTransient<CharacterSkillEnhanceUseCase>()
        .BindTransient<NormalAbilityUpgradeUseCase>()
        .BindTransient<ProSkillUpgradeUseCase>()
        .BindInstance(new ConstellationSetting())
        .BindSingle<ConstellationAbilities>()
        .BindTransient<ConstellationEquipUseCase>()
        .BindTransient<ConstellationUnlockSlotUseCase>()
        .BindTransient<ConstellationJewelrySyntheticUseCase>()
        .BindTransient<ConstellationJewelryInvestigateExpUseCase>()
        .BindTransient<ConstellationJewelryEnhanceUseCase>();
}
