/*
 * Works through the tutorial without its screens. FollowLessons takes the current lesson if the
 * main quest has come far enough, opens the content that it unlocks, takes its gift, completes it
 * and asks for the next. FollowQuest calls this before each of its steps.
 */
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Tutorial;
using Quellor.Game.Tutorial.Flows;

namespace Quellor.Simulation;

/// <summary>Listens to the ship's cat, and takes what it has to give.</summary>
public sealed partial class Player
{
    const int MiddleButton = 1;

    void FollowLessons()
    {
        var lessons = _game.Get<TutorialViewModel>();
        // A lesson for a later goal ends the loop and waits. The loop relies on completion moving
        // Current on, or else the same lesson would come round again.
        while (lessons.Current is { } lesson && lesson.FlowRunner.AchievementGid <= Goals.InProgressMainAchievementGid)
        {
            foreach (var content in lesson.FlowRunner.OpenedContentTypeInThisFlow) _game.Get<ViewContentManager>().OpenContentFromTutorial(content);
            TakeGift(lesson.FlowRunner);
            lessons.CompleteTutorialFlow(lesson);
            lessons.TryStartTutorialFlow();
        }
    }

    void TakeGift(TutorialFlowRunner lesson)
    {
        // Lessons of other kinds bring no gift and fall through. The licence is free here, unlike
        // in LookAfterLicence.
        if (lesson is TutorialFlow_EquipmentGacha bottles) Draw(bottles.MyGachaType);
        else if (lesson is TutorialFlow_ArtifactGacha) Draw(GachaType.Artifact);
        else if (lesson is TutorialFlow_UseCoinBuff) _game.Get<BuffViewModel>().UseCoinBuffOnTutorial(0);
        else if (lesson is TutorialFlow_License) _game.Get<LicencePromoteUseCase>().Execute(forFree: true);

        // Hides the class's own Draw inside this method, and forces the draw instead of weighing
        // coins against savings.
        void Draw(GachaType type) => _game.Get<GachaViewModel>().Gacha(_game.Get<GachaViewModel>().GetGachaInfo(type), MiddleButton, force: true);
    }
}
