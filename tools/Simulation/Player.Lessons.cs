using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Licence;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Tutorial;

namespace Quellor.Simulation;

/// <summary>Listens to the ship's cat, and takes what it has to give.</summary>
public sealed partial class Player
{
    const int MiddleButton = 1;

    void FollowLessons()
    {
        var lessons = _game.Get<TutorialViewModel>();
        while (lessons.Current is { } lesson && lesson.Goal <= Goals.InProgressMainAchievementGid)
        {
            lessons.Open(lesson);
            if (lesson.Hints.Any(hint => hint.Gift is not null)) TakeGift(Goals.GetMainAchievementOrder(lesson.Goal));
            lessons.CompleteTutorialFlow();
        }
    }

    /// <param name="goal">At which the lesson begins, from 1.</param>
    void TakeGift(int goal)
    {
        GachaType? draw = goal switch { 4 => GachaType.Rod, 9 => GachaType.Reel, 16 => GachaType.Lure, 48 => GachaType.Artifact, _ => null };
        if (draw is { } type) _game.Get<GachaViewModel>().Gacha(_game.Get<GachaViewModel>().GetGachaInfo(type), MiddleButton, force: true);
        else if (goal == 21) _game.Get<BuffViewModel>().UseCoinBuffOnTutorial(0);
        else if (goal == 38) _game.Get<LicencePromoteUseCase>().Execute(forFree: true);
        else throw new InvalidOperationException($"Nobody knows the gift of the lesson at goal {goal}.");
    }
}
