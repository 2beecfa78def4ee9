/*
 * Builds the lessons in the order that the saved index counts, from 1 on. The view model treats
 * the first index - 1 runners as done and queues the others, then holds each one's goal against
 * the main quest. Moving or inserting an entry therefore changes what existing saves mean.
 */
using Quellor.Art.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Tutorial.Flows;

namespace Quellor.Game.Tutorial;

/// <summary>All lessons in their order, which the save counts, and the goals at which they begin.</summary>
public static class TutorialFlows
{
    /// <summary>
    /// Must equal the number of entries in Make.
    /// </summary>
    public const int Count = 20;

    /// <summary>
    /// Makes new runners on each call. With a saved index of 4, three are marked as skipped and the
    /// rod gacha at goal 11203 comes next.
    /// </summary>
    public static List<TutorialFlowRunner> Make() =>
    [
        new TutorialFlow_CatchFish(11200),
        new TutorialFlow_UpgradeNormalAbility_AttackDamage(11201),
        new TutorialFlow_WaitForEndOfBossWave(11203),
        new TutorialFlow_EquipmentGacha(11203, GachaType.Rod, [ContentType.Equipment, ContentType.Gacha], [GachaType.Rod], CatMood.Startled),
        new TutorialFlow_EquipmentGacha(11208, GachaType.Reel, [], [GachaType.Rod, GachaType.Reel], CatMood.Musing),
        new TutorialFlow_ObtainCharacterSkill(11212),
        new TutorialFlow_EquipmentGacha(11215, GachaType.Lure, [], [GachaType.Rod, GachaType.Reel, GachaType.Lure], CatMood.Startled),
        new TutorialFlow_UseBaitBuff(11219),
        new TutorialFlow_UseCoinBuff(11220),
        new TutorialFlow_AssignFish(11225),
        new TutorialFlow_OpenAttendanceView(11226),
        new TutorialFlow_OpenMailView(11228),
        new TutorialFlow_SecretSea_GoldenFisheryArea(11229),
        new TutorialFlow_OpenAchievementUI(11233),
        new TutorialFlow_SecretSea_FishingContest(11236),
        new TutorialFlow_License(11237),
        new TutorialFlow_ObtainAquariumReward(11238),
        new TutorialFlow_SecretSea_ConquerorOfSea(11241),
        new TutorialFlow_ProSkillUpgrade(11242),
        new TutorialFlow_ArtifactGacha(11247),
    ];
}
