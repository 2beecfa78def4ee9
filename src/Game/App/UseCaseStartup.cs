using Quellor.Engine.Injection;

namespace Quellor.Game.App;

/// <summary>The use cases of the game scene; each is made anew for whoever asks.</summary>
public static class UseCaseStartup
{
    public static void AddUseCases(Container container)
    {
    }
}
