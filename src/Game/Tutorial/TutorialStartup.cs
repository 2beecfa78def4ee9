/*
 * Binds the tutorial's use cases as transient, and returns the container so that calls can be
 * chained.
 */
using Quellor.Engine.Injection;

namespace Quellor.Game.Tutorial;

public static class TutorialStartup
{
    public static void AddTutorial(Container container) => container
        .BindTransient<TutorialGetProgressUseCase>()
        .BindTransient<TutorialCompleteUseCase>()
        .BindTransient<TutorialFishCatchUseCase>();
}
